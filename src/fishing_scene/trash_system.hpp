#pragma once

#include <array>

#include "engine/base/geometry.hpp"
#include "engine/scene/component.hpp"

// Lets rubbish drift over the water while the player waits for bites. Taking a piece out earns eco
// points.
class TrashSystem : public Component {
 public:
  void Created() override;
  void Start() override;
  void Update() override { TrashManager(); }

  void CreateTrash();
  void Del_TrashObj(Ref<Object> f_Obj);  // takes a piece out
  void Del_AllEffect();
  void OpenWindows(bool f_Flg);

  int TrashCount = 0;                // pieces in the water
  Ref<Object> Tr_Tutorial_TrashObj;  // the one that the tutorial shows

 private:
  // Where a piece comes to rest.
  struct Struct_TrashPos {
    Vec3 Vect;
    bool Flg = false;  // taken, or a piece is on its way
  };
  void TrashManager();
  void Set_TrashPos(Object& f_Obj);
  int TakeFreePlace();  // -1 if there is none
  Routine IEnum_Del_TrashObj(Ref<Object> f_Obj);

  std::array<Struct_TrashPos, 7> TrashPos_List{{{{-4.3f, 0, 1.45f}},
                                                {{-4.0f, 0, -0.86f}},
                                                {{-3.0f, 0, -0.2f}},
                                                {{-4.0f, 0, 0.08f}},
                                                {{-2.9f, 0, 0.45f}},
                                                {{-3.74f, 0, -1.55f}},
                                                {{-3.59f, 0, -1.98f}}}};
  int TrashMaxCount = 0;
  float TrashTime = 0, TrashMaxTime = 0;  // seconds since the last piece, and until the next
  Ref<Object> Tr_Windows_tr, Tr_TrashObj_tr, Tr_Effect_tr, Tr_TrashText_obj;
};
