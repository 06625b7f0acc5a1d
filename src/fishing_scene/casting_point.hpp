#pragma once

#include <vector>

#include "data/record.hpp"
#include "data/save/rod_sets.hpp"
#include "engine/scene/component.hpp"

// The twelve places on the water where the player's rods land their bobs. Each shows one marker, a
// cone, as far out as its rod reaches; a tap on it casts that rod. Place k belongs to rod set,
// bob and cradle k.
class CastingPoint : public Component {
 public:
  void Created() override;

  void OpenCastingPoint(bool f_Flg);  // shows those that can be cast at, or hides all
  void Set_TargetPoint(bool f_Flg, int f_Key);
  // How the last strike went there: the cone is green, or orange after a lost fish.
  void Set_PointState(int f_Index, bool f_Flg);
  void Set_RodCastingPos();  // moves the markers about; every sixth time back to where they were

  int Get_RodCastingNumber(int f_Point) const;  // how far its rod reaches, 1 to 11; 0 without a rod
  Ref<Object> Get_PointTransform(int f_Point) const;  // its marker
  Vec3 CastingPointPos(int f_Point) const;            // where its bob lands

 private:
  struct Struct_CastingPoint {
    Ref<Object> Root;
    bool State = true;
  };
  void Set_Point(int f_Key);
  std::vector<Vec3> BobsBeside(int point) const;  // of the other places, in the water
  Vec3 Aim(int point, int variant) const;  // one of the places around which its marker can stand

  Numbered<Struct_CastingPoint, rod_places> ST_CastingPoint;
  int CastingClickCount = 0;
};
