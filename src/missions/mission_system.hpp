#pragma once

#include "engine/scene/component.hpp"
#include "rules/missions.hpp"

// Hears of what the player does, lets the missions count it, and shows a window over the scene for
// what is completed, one after the other. It lives through all scenes.
class MissionSystem : public Component {
 public:
  void Created() override;

  // All missions; and each family alone, as the catch results ask for them.
  bool Set_MissionCondition(const Struct_MissionCondition& deed);
  bool Set_MissionDayCondition(const Struct_MissionCondition& deed);
  bool Set_MissionWorldCondition(const Struct_MissionCondition& deed);
  bool Set_MissionSpecialCondition(const Struct_MissionCondition& deed);

  enum Type { None, Daily, World, DailyAndWorld, Special };
  void Open_CompleteWindows(bool f_Flg, int f_Type, int f_Key);
  void Btn_Exit();  // on to the next one

  int Day_Key = 0, World_Key = 0, Special_Key = 0;
  bool Day_CompleteFlg = false, World_CompleteFlg = false, Special_CompleteFlg = false;
  bool Open_CompleteWindowsFlg = false;

 private:
  bool Note(MissionAdvance advance, int& key, bool& completed);
  void Announce(Type type);
  Routine IEnum_CompleteWindows();
  void FitBox(bool two_missions);
  void Set_Slot(Ref<Object> slot, int type, int key);
  void ShowReward(Ref<Object> reward, int item, int amount);

  struct Completed {
    Type type;
    int key, world_key;  // the latter beside a daily one
  };
  std::vector<Completed> waiting_;
  RoutineHandle show_;
  Ref<Object> window_, slot_1_, slot_2_;
};
