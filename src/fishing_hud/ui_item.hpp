#pragma once

#include <array>

#include "data/save/bag.hpp"
#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"
#include "rules/bag_modes.hpp"

// The strip with what is in use: the rod's six pieces, boosters and burning items. A tap on one
// opens the bag there.
class UI_Item : public GameWindow {
 public:
  void Created() override;
  void Start() override { Set_UserItem(); }
  void Update() override;

  void Set_UserItem();
  void Set_MyItemIcon_Rod(int f_Index);  // shows the rod of that place
  void OpenBoosterDesc();                // tells for a while when a booster is used up
  // Tells above a button from which level on it can be used.
  void Open_LevelMessageBox(bool f_Flg, int f_Level, Vec3 f_Vect);

  void Btn_LocalPage();
  void Btn_PointChange();

 private:
  struct Slot {
    std::string path;
    MyBagMode list = MyBagMode::None;  // of the bag
    int item = -1;                     // its key there
  };
  void Clear();
  void ShowInUse(const Struct_MyItemData& item);
  void ShowRod(int bag_key);
  void ShowTackle(Slot& slot, const Struct_MyItemData& item);
  void ShowBooster(Slot& slot, const Struct_MyItemData& item);
  void Arrange();
  void OpenBag(const Slot& slot);
  Routine IEnum_CloseLevelMessageBox();
  Routine IEnum_TellOfBooster();

  std::array<Slot, 6> tackle_;  // rod, bait, bob, line, hook, light stick
  std::array<Slot, 10> in_use_;
  FishItemType light_ = FishItemType::None;  // of the hour
  int empty_boosters_ = 0;
  RoutineHandle level_box_, notice_;
};
