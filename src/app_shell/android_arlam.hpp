#pragma once

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"
#include "engine/scene/component.hpp"

// Notices for later, kept through restarts. Each shows on the screen when it is due, or as soon as
// the game runs again.
class AndroidArlam : public Component {
 public:
  static inline Ref<AndroidArlam> instance;
  void Created() override;
  void Update() override;

  // In so many days, and parts of them. Answers the notice's id, 0 if there will be none.
  int ScheduleCustom(int f_TitleID, int f_MsgID, double f_Day);
  void Cancel(int f_Id);
  void CancelAll();

 private:
  struct Notice {
    int Key = 0;
    int64_t Due = 0;
    int Title = 0, Message = 0;  // ids of their texts
    FIELDS(Key, Due, Title, Message)
  };
  void Load();
  void Save();

  OrderedMap<int, Notice> notices_;
};
