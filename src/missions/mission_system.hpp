#pragma once

#include <deque>
#include <vector>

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

  enum Family { Daily, World, Special };
  struct Completed {
    Family family;
    int key;
  };
  void Announce(const std::vector<Completed>& together);  // one or two, as soon as there is room
  void Btn_Exit();                                        // on to the next ones

  int Day_Key = 0, World_Key = 0, Special_Key = 0;
  bool Day_CompleteFlg = false, World_CompleteFlg = false, Special_CompleteFlg = false;
  bool Open_CompleteWindowsFlg = false;

 private:
  using Advance = MissionAdvance(const Struct_MissionCondition&);
  bool Note(MissionAdvance advance, int& key, bool& completed);
  bool CountAlone(const Struct_MissionCondition& deed, Advance& advance, Family family, int& key,
                  bool& completed);
  Routine IEnum_CompleteWindows();
  void Open_CompleteWindows(const std::vector<Completed>& together);
  void Close_CompleteWindows();
  void FitBox(bool two_missions);
  void Set_Slot(Ref<Object> slot, const Completed& done);
  void ShowReward(Ref<Object> reward, int item, int amount);

  std::deque<std::vector<Completed>> waiting_;
  RoutineHandle show_;
  Ref<Object> window_, slot_1_, slot_2_;
};
