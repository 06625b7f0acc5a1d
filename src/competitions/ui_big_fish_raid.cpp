/*
 * Runs the raid alongside FishingPlay, whose changes of mode drive it. Leaving mode None opens the
 * window and sets the weather; Update then takes time off the clock and, once it is empty and
 * MayEnd agrees, sends the player back to the lobby. Hits on a raid fish add up gold in
 * BonusGoldCount, which Caught books, ShowCaught sends flying and Paid follows by counting the
 * fish. RaidFishCount rises in Paid, so whatever runs before it still sees the number without the
 * fish at hand.
 */
#include "competitions/ui_big_fish_raid.hpp"

#include <algorithm>
#include <cmath>

#include "app_shell/app_exit.hpp"
#include "app_shell/scene_manager.hpp"
#include "catch_results/ui_big_fish_raid_gacha.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/main_camera.hpp"
#include "fishing_scene/thunder.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "rules/counters.hpp"
#include "rules/item_buy.hpp"
#include "rules/play_kind.hpp"
#include "rules/raid.hpp"

COMPONENT(UI_BigFishRaid);

using Mode = Struct_FishingMode;

namespace {

constexpr int few_seconds = 60, last_seconds = 10;

bool IsRaidFishHooked() {
  return The<Fishing_Rod_Landing>()->Fish_Data.RaidFish;
}

// Casting, a failed fight and the offer of a retry cost no time, though the clock stays in view
// for them.
bool TimeRuns(Mode mode) {
  return mode == Mode::Waiting || mode == Mode::Watching || mode == Mode::Landing;
}
bool ShowsClock(Mode mode) {
  return TimeRuns(mode) || mode == Mode::Casting || mode == Mode::Fail || mode == Mode::Retry;
}

}  // namespace

void UI_BigFishRaid::Created() {
  bonus_at_ = Part("BonusGold").Position();
}

bool UI_BigFishRaid::Runs() const {
  return CommonScr::Get_RaidStageFlg();
}

void UI_BigFishRaid::Set_Windows() {
  const DataTable& data = Data();
  const SaveData& chosen = *SaveData::instance;
  // The clock is filled here and not for each fish: one allowance has to last for the whole raid.
  RaidTime = static_cast<float>(data.S_T_PlayInfo_Data.BigfishRaidTime);
  const auto* fish =
      data.S_T_Fish_Data.Find(CommonScr::Get_RaidFishKey(chosen.RaidStage, chosen.RaidStep));
  Part<Sprite>("Clock/Fish").SetPicture(fish ? fish->IconImageName : "");
  Set_TextEffect(false);
  OpenBonusGold(false);
}

void UI_BigFishRaid::ModeChanged(Mode before, Mode now) {
  if (before == Mode::None) {
    OpenWindows(true);
    Set_3DObjWeather();
  }
  // Going back to the water drops the gold of the last fish. This stands before the check for a
  // raid fish, so it happens whatever was on the hook.
  if (now == Mode::Waiting || now == Mode::Watching) OpenBonusGold(false);
  if (!IsRaidFishHooked()) return;
  // A fight that goes on after a retry keeps its panel and its gold, and is not called out a
  // second time.
  if (now == Mode::Landing && before != Mode::Retry) Set_TextEffect(true);
  if (now == Mode::RisingView || now == Mode::Fail) NoteFight(now == Mode::RisingView);
  if (now == Mode::Result) Part("BonusGold").Hide();
}

// With the last fish the step is cleared, and what it brings is the player's in the same moment.
void UI_BigFishRaid::NoteFight(bool landed) {
  CommonScr::SetRaidResult(landed, RaidFishCount);
  // Paid has not counted this fish yet, hence the + 1: with three to land, the last one arrives
  // here while the count is still 2.
  if (landed && RaidFishCount + 1 >= CommonScr::raid_fish_to_land)
    The<UI_BigFishRaidGacha>()->WinCards();
}

void UI_BigFishRaid::Update() {
  if (OpenFlg) UpdateRaidTime();
}

void UI_BigFishRaid::UpdateRaidTime() {
  constexpr Vec3 below_mission{0, -177, 0};
  const Mode mode = The<FishingPlay>()->FishingMode;
  // The clock also stands still while the question about leaving the game is open, and it stops at
  // 0, which IsOver relies on.
  if (TimeRuns(mode) && !The<AppExit>()->OpenFlg)
    RaidTime = std::max(RaidTime - TheEngine().time.delta, 0.0f);
  if (IsOver() && MayEnd()) OpenPopupWindows();

  Part("Clock").Show(ShowsClock(mode));
  Part("Clock").SetPosition(AtRest(mode) ? below_mission : Vec3{});
  Part("Count").Show(AtRest(mode));
  Write("Count/Label",
        std::to_string(RaidFishCount) + " / " + std::to_string(CommonScr::raid_fish_to_land));
  // The label is written once per whole second and not in every frame, which also gives the beat
  // its rhythm.
  if (static_cast<int>(RaidTime) != shown_seconds_) ShowTime();
}

// The last minute beats each second.
void UI_BigFishRaid::ShowTime() {
  constexpr int hurry = 67;
  const int before = std::exchange(shown_seconds_, static_cast<int>(RaidTime));
  const bool few = RaidTime < few_seconds;
  Write("Clock/Label", Get_TimeText());
  Part<Sprite>("Clock/Ground").SetPicture(few ? "hud.warning" : "hud");
  if (few && !IsOver()) TheEngine().tweens.Play(Part("Clock/Label"));
  // Both values are needed to catch the step down to 10, such as from 11. A clock that starts at
  // or below 10 stays silent.
  if (shown_seconds_ == last_seconds && before > last_seconds) PlaySound(hurry);
}

// 125 seconds read as 2 minutes and 5 seconds; 45 seconds leave out the minutes.
std::string UI_BigFishRaid::Get_TimeText() const {
  const int minutes = shown_seconds_ / 60;
  std::string text;
  if (minutes >= 1) text = std::to_string(minutes) + CommonScr::Get_Language_Data(5008);
  return text + std::to_string(shown_seconds_ % 60) + CommonScr::Get_Language_Data(5038);
}

void UI_BigFishRaid::OpenPopupWindows() {
  constexpr int time_is_up = 5825;
  // UpdateRaidTime comes here in every frame once the time is up, so an open notice must not be
  // asked again.
  if (!Part<QuestionBox>("Notice").OpenFlg)
    Ask("Notice", Notice(time_is_up), &UI_BigFishRaid::Btn_PopupCon);
}

void UI_BigFishRaid::Btn_PopupCon() {
  The<SceneManager>()->SetLoadScene("Lobby", true);
}

void UI_BigFishRaid::Set_TextEffect(bool f_Flg) {
  // A call that is still running is stopped first, or its end would hide the new one too early.
  call_.Stop();
  Part("Call").Hide();
  if (!f_Flg) return;
  OpenBonusGold(true);
  StartRoutine(call_, IEnum_Call());
}

// First the player reads how well the strike was timed, in the same place.
Routine UI_BigFishRaid::IEnum_Call() {
  constexpr float shake = 0.6f;
  co_await Seconds(2);
  // The fight may have ended during the two seconds, and then nothing is called out.
  if (The<FishingPlay>()->FishingMode != Mode::Landing) co_return;
  Part("Call").Show();
  The<MainCamera>()->SetCameraShake(shake);
  CommonScr::Vibrate();
  // Lightning needs a thunder object that exists and is shown, which depends on the weather of the
  // step.
  if (auto thunder = The<Thunder>(); thunder && thunder->Host().Shown()) thunder->Set_Thunder();
  co_await Seconds(1.2f);
  TheEngine().tweens.Scale(Part("Call/Ribbon"), 0, 0.1f);
  // This wait is as long as the shrinking of the ribbon, so that it is hidden only when it has
  // gone.
  co_await Seconds(0.1f);
  Part("Call").Hide();
}

void UI_BigFishRaid::OpenBonusGold(bool f_Flg) {
  if (!f_Flg) BonusGoldCount = 0;
  Object& panel = Part("BonusGold");
  // The flight of the last gold left the panel at the player's counter, so it is put back to its
  // place from the layout.
  panel.SetPosition(bonus_at_);
  panel.Show(f_Flg);
  Write("BonusGold/Count", "+" + Text::Grouped(int64_t{BonusGoldCount}));
}

void UI_BigFishRaid::Set_BonusGold(float f_Dmg) {
  constexpr int coin = 19;
  if (!IsRaidFishHooked()) return;
  PlaySound(coin);
  BonusGoldCount += CommonScr::RaidGold(f_Dmg);
  Write("BonusGold/Count", "+" + Text::Grouped(int64_t{BonusGoldCount}));
  TheEngine().tweens.Play(Part("BonusGold"));
}

bool UI_BigFishRaid::Caught(const Struct_Fish& fish) {
  // The count is kept after booking, because the flight still shows it. ShowCaught must therefore
  // come later, as it sets the count to 0.
  if (fish.RaidFish) CommonScr::Item_Buy(PriceType::Gold, 0, BonusGoldCount, false, true);
  return false;
}

void UI_BigFishRaid::ShowCaught(const Struct_Fish& fish) {
  if (fish.RaidFish) ResultWindowsGoldMoving();
}

// It shows beside what the player owns, and flies into it.
void UI_BigFishRaid::ResultWindowsGoldMoving() {
  constexpr Vec3 beside{-170, 0, 0};
  Object& panel = Part("BonusGold");
  // The distance on the screen is added to the panel's own position. If the counter lies 300 to
  // the right and 200 up from a panel at 0, 0, the flight starts at 130, 200 and ends at 300, 200.
  const Vec2 way =
      Find("Menu/Windows/TopBar/Sliding/TopMenu/UI_Gold")->ScreenSpot().at - panel.ScreenSpot().at;
  const Vec3 counter = panel.Position() + Vec3{way.x, way.y, 0};
  panel.SetPosition(counter + beside);
  panel.Show();
  TheEngine().tweens.Position(panel, counter, 0.4f, Ease::InOut,
                              {.delay = 1, .arrived = [&panel] { panel.Hide(); }});
  CommonScr::TellEarned({PriceType::Gold, std::exchange(BonusGoldCount, 0)});
}

// The next one is the stronger. The third ends the raid.
bool UI_BigFishRaid::Paid(const Struct_Fish& fish, int /*gold*/, int /*eco*/) {
  if (!fish.RaidFish) return false;
  // Counting comes first, so the comparison includes this fish. Going back to Waiting also clears
  // the bonus through ModeChanged.
  if (++RaidFishCount < CommonScr::raid_fish_to_land)
    The<FishingPlay>()->SetFishingMode(Mode::Waiting);
  else
    The<UI_BigFishRaidGacha>()->OpenWindows(true);
  return true;
}
