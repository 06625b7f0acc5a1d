#pragma once

#include "data/record.hpp"
#include "data/save/rod_sets.hpp"
#include "engine/scene/component.hpp"

// The twelve cradles on the bank, in which the cast rods lie.
class CradleRod : public Component {
 public:
  void Created() override;

  void OpenCradle(bool f_Flg);  // shows those of the places in use, or hides all
  void Set_OpenAllRodObjActive();
  void Set_Cradle(int f_Index);  // lays the rod of that place into its cradle
  void Del_Cardle(int f_Index);  // takes it out
  Ref<Object> RodAt(int place) const { return List_CradleRod[place].RodObj; }

  // While the player looks at a bob, all cradles are out of sight. The object itself stays shown,
  // as by its name others tell that there is fishing here.
  Object& Layer() const { return *layer_; }

 private:
  struct Struct_CradleRod {
    Ref<Object> Obj;
    Ref<Object> RodObj;  // the rod that lies in it
  };
  Routine IEnum_Set_RodCradlePos(Ref<Object> f_Obj);
  bool IsHeld(bool in_retry) const;

  Numbered<Struct_CradleRod, rod_places> List_CradleRod;
  Ref<Object> layer_;
};
