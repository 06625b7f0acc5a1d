// A level gained: the window that celebrates it, and what it brings.
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_info.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

// What the player has still to get of a new level. The profile remembers it beside the level, so
// that it comes once, wherever the game ends.
enum Due { nothing, reward, reward_and_point };

constexpr int knows_how_to_land = 4;  // the level from which nothing shows it any more

// Returns a reference, so an assignment to the call changes the profile in memory. Saving it is
// left to the caller.
int& DueOfLevel() {
  return DataTable::instance->MyProfileData.Valum_38;
}

const Struct_S_T_Exp& Row(int level) {
  return DataTable::instance->S_T_Exp_Data.At(level);
}

// Moves the debt from reward_and_point to reward, so a second call adds no second point. The
// property data is saved here but the profile is not: PopupLevelWindows and GiveLevelReward do
// that afterwards.
void GivePropertyPoint() {
  if (DueOfLevel() != reward_and_point) return;
  DueOfLevel() = reward;
  DataTable& data = *DataTable::instance;
  data.MyChPropertyData.PointCount++;
  data.MyChPropertyData.NewMark = 1;
  data.Save_MyChProperty();
  News::instance->badges_changed.Tell();
}

}  // namespace

// Pays what the profile still owes, for instance when the game ended while the level window was
// open.
void UI_ResultWindows::Start() {
  GiveLevelReward();
}

void UI_ResultWindows::OweLevelReward() {
  // Set_PlayerExp saves the profile right after this call, so the new level and its debt are
  // stored together.
  DueOfLevel() = reward_and_point;
}

void UI_ResultWindows::PopupLevelWindows(bool f_Flg, int f_Level) {
  // LevelUpFlg also sends the experience bar to its end in IEnum_FillBar.
  PopupLevelWindowsFlg = LevelUpFlg = f_Flg;
  if (f_Flg) Set_PopupLevelWindows(f_Level);
  OpenPanel(Part("LevelUp"), f_Flg);
  // The reward is mailed on closing, and GiveLevelReward saves the profile itself.
  if (!f_Flg) return GiveLevelReward();
  Part<Particles>("LevelUp/Succes_effect").Emit(true);
  DataTable& data = *DataTable::instance;
  // Set_PopupLevelWindows has to read System_Guide before it is cleared here, or the notice about
  // the guide would never show.
  if (f_Level == knows_how_to_land) data.MyProfileData.System_Guide = 0;
  data.Save_MyProfileData();
}

void UI_ResultWindows::Set_PopupLevelWindows(int f_Level) {
  constexpr int fanfare = 68;
  PlaySound(fanfare);
  Set_ResultFishObjView(false);
  Write("LevelUp/Info/Level", "Lv" + std::to_string(DataTable::instance->MyProfileData.Level));
  ShowLevelRewards(f_Level);
  Set_NewStageText(false);
  const bool loses_guide =
      f_Level == knows_how_to_land && DataTable::instance->MyProfileData.System_Guide != 0;
  Part("LevelUp/Title").Show(!loses_guide);
  Part("LevelUp/Alone").Show(loses_guide);
  Write("LevelUp/Alone", CommonScr::Get_Language_Data(50044, CommonScr::Get_Language_Data(5568)));
  Part("LevelUp/Waiting").Show();
  After(3, &UI_ResultWindows::Invoke_Set_PopupLevelWindows);
  Set_RewardItemPopupInfo(false, 0);
  GivePropertyPoint();
}

void UI_ResultWindows::ShowLevelRewards(int f_Level) {
  constexpr float middle = 130;
  // At PlayMaxLevel the gained row stands in for the next one, the Next icon is hidden and the
  // other moves to the middle. With a maximum of 50, level 49 reads rows 49 and 50, while level 50
  // reads row 50 twice.
  const bool more = f_Level < DataTable::instance->S_T_PlayInfo_Data.PlayMaxLevel;
  const Struct_S_T_Exp &gained = Row(f_Level), &next = Row(more ? f_Level + 1 : f_Level);
  LevelUpItemKey = gained.ItemKey;
  LevelUpNextItemKey = next.ItemKey;
  Part("LevelUp/Rewards").SetScale(0);
  Object& icons = Part("LevelUp/Rewards/Icons");
  icons.SetPosition({more ? 0 : middle, 0, 0});
  icons.Part("Next").Show(more);
  CommonScr::Set_S_T_ItemIcon(icons.Part("1"), gained.ItemKey, gained.ItemCount);
  CommonScr::Set_S_T_ItemIcon(icons.Part("Next/2"), next.ItemKey, next.ItemCount);
}

void UI_ResultWindows::Invoke_Set_PopupLevelWindows() {
  constexpr int opened = 75;
  // The player may have closed the window during the three seconds of waiting.
  if (!PopupLevelWindowsFlg) return;
  PlaySound(opened);
  Part("LevelUp/Waiting").Hide();
  TheEngine().tweens.Scale(Part("LevelUp/Rewards"), 1, 0.2f);
  Set_NewStageText(true);
}

void UI_ResultWindows::Set_NewStageText(bool f_Flg) {
  const int text = Row(DataTable::instance->MyProfileData.Level).LevelUpDesc;
  Part("LevelUp/NewStage").Show(f_Flg && text > 0);
  if (text > 0) Write("LevelUp/NewStage/Text", text);
}

void UI_ResultWindows::Btn_PopupLevelClose() {
  if (!PopupLevelWindowsFlg) return;
  PopupLevelWindows(false, 0);
  Set_ResultFishObjView(true);
}

void UI_ResultWindows::GiveLevelReward() {
  // If the window did not open, the point is still owed. It is given first, which leaves the debt
  // at reward for the steps below.
  GivePropertyPoint();
  if (DueOfLevel() == nothing) return;
  DueOfLevel() = nothing;
  DataTable& data = *DataTable::instance;
  // The debt does not say which level it is for. The row comes from the present level, so the
  // reward has to be paid before another level is gained.
  const Struct_S_T_Exp& level = Row(data.MyProfileData.Level);
  // For a key that the item table knows, its ClassifiedValue is sent in place of the row's
  // ItemCount.
  const auto* item = data.S_T_Item_Data.Find(level.ItemKey);
  CommonScr::Set_AddMailBoxItem(level.ItemKey, item ? item->ClassifiedValue : level.ItemCount,
                                MailFrom::Level);
  data.Save_MyProfileData();
}

void UI_ResultWindows::Btn_RewardItemInfo(Object& f_Obj) {
  Set_RewardItemPopupInfo(true, f_Obj.Name() == "1" ? 1 : 2);
}

void UI_ResultWindows::Set_RewardItemPopupInfo(bool f_Flg, int f_Index) {
  auto& info = Part<RewardInfo>("LevelUp/RewardInfo");
  if (!f_Flg) return info.OpenWindows(false);
  Part<Particles>("LevelUp/Succes_effect").Emit(false);
  info.OpenFor(f_Index == 1 ? LevelUpItemKey : LevelUpNextItemKey);
}
