/*
 * Keeps the count of perfect strikes and shows it in two forms, a plain number over the water and
 * a bar of seven steps beside a bob. The count also sets how late in the bite the next strike must
 * come to be perfect. Set_AddPerfacChamCount turns the seventh into a big fish and starts over.
 * Delayed opening and closing share later_, which OpenWindows stops, so the latest request wins.
 */
#include "landing/ui_perfect_cham.hpp"

#include <algorithm>
#include <cmath>

#include "data/data_table.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_fish.hpp"

COMPONENT(UI_PerfectCham);

namespace {

constexpr int chain_length = 7;
constexpr float moment = 2;  // seconds

}  // namespace

void UI_PerfectCham::Created() {
  OnPress("ZoomOut", &UI_PerfectCham::Btn_Icon);
}

// Each perfect strike makes the next a thousandth of the bite harder. Strikes are timed in whole
// thousandths too: both have to be rounded alike.
float UI_PerfectCham::Get_PerfectMaxTime() const {
  // With an excellent time of 0.95, a count of 0 gives (950 - 6) / 1000 = 0.944, and a count of 6
  // gives the full 0.95. A negative count is treated as 0, and one of seven or more asks for 1.
  if (PerfecChamCount >= chain_length) return 1;
  const float hardest = Data().S_T_PlayInfo_Data.Casting_Excellent_Time;
  const int easier = chain_length - 1 - std::max(PerfecChamCount, 0);
  return static_cast<float>((std::round(double{hardest} * 1000) - easier) / 1000);
}

void UI_PerfectCham::Set_AddPerfacChamCount() {
  // A count of 6 becomes 7 here and falls through: the chain restarts at 0 and the fish on the
  // hook is replaced by a big one, in its data first, as the model is built from that.
  if (++PerfecChamCount < chain_length) return;
  PerfecChamCount = 0;
  auto& landing = *The<Fishing_Rod_Landing>();
  landing.CreateFishData(The<FishingPlay>()->BobPoint_Index, true);
  The<Fish>()->ShowModel(landing.Fish_Data);
  The<UI_Fish>()->Set_OpenBighit(true);
}

void UI_PerfectCham::Set_TimeCount(bool f_Flg, float f_MyTime) {
  Part("Time").Show(f_Flg);
  Part("Struck").Hide();
  if (!f_Flg) return;
  const std::string time =
      Text::Grouped(f_MyTime, 3) + " / " + Text::Grouped(Get_PerfectMaxTime(), 3);
  // Both labels get the text now, though Struck stays hidden until ClosePerfectChamTime swaps it
  // in for Time.
  Write("Time/Count", time);
  Write("Struck/Count", time);
}

void UI_PerfectCham::OpenWindows(bool f_Flg) {
  later_.Stop();
  const bool open = f_Flg && !The<UI_AutoPlay>()->AutoOption.AutoPlay && Profile().TutorialFlg != 0;
  GameWindow::OpenWindows(open);
  OpenMessgeBox(false);
  if (open) return OpenPerfectCham(1, false);
  Part("ZoomOut").Hide();
  Part("ZoomIn").Hide();
}

void UI_PerfectCham::Invoke_OpenWindows() {
  OpenWindows(false);
  // Has to follow OpenWindows, which would stop the routine just started.
  StartRoutine(later_, IEnum_OpenLater(true));
}

// The time of the strike stays beside its grade: the stick takes the corner.
void UI_PerfectCham::ClosePerfectChamTime() {
  Part("ZoomOut").Hide();
  Part("ZoomIn").Hide();
  // Asks whether Time is shown before the next line hides it.
  Part("Struck").Show(Part("Time").Shown());
  Part("Time").Hide();
  later_.Stop();
  StartRoutine(later_, IEnum_OpenLater(false));
}

Routine UI_PerfectCham::IEnum_OpenLater(bool open) {
  co_await Seconds(moment);
  OpenWindows(open);
}

void UI_PerfectCham::OpenPerfectCham(int f_Type, bool f_CamerBackFlg) {
  constexpr Vec3 outside{-998, -246, 0}, place{-841, -246, 0};
  // Coming back from a bob means over the water whatever the type. Type 1 without that flag does
  // nothing while the camera is at a bob.
  const bool over_water =
      f_CamerBackFlg || (f_Type == 1 && !The<FishingPlay>()->MainCamera_Bob_ZoomIn_Flg);
  if (!over_water && f_Type != 2) return;
  Object& beside_bob = Part("ZoomIn");
  Part("ZoomOut").Show(over_water);
  beside_bob.Show(!over_water);
  if (over_water) {
    Write("ZoomOut/Number/Count", Text::Plain(int64_t{PerfecChamCount}));
  } else {
    beside_bob.SetPosition(outside);
    TheEngine().tweens.Position(beside_bob, place, 0.2f);
    Set_PerfectChame();
  }
  Set_TimeCount(!over_water, 0);
}

void UI_PerfectCham::Set_PerfectChame() {
  constexpr Colour done, open{255, 255, 255, 100};
  // At a count of 3, steps 1 to 3 have the full colour and 4 to 7 are faint.
  for (int step = 1; step <= chain_length; step++)
    Part<Sprite>("ZoomIn/Bar/" + std::to_string(step) + "/Img")
        .SetColour(PerfecChamCount >= step ? done : open);
  const bool next_is_big = PerfecChamCount >= chain_length - 1;
  Object& big_hit = Part("ZoomIn/Bighit");
  big_hit.SetAlpha(next_is_big ? 1 : 0.5f);
  if (next_is_big)
    TheEngine().tweens.Play(big_hit);
  else
    TheEngine().tweens.Stop(big_hit);
  Write("ZoomIn/Count", Text::Plain(int64_t{PerfecChamCount}));
}

void UI_PerfectCham::Btn_Icon() {
  // Presses are ignored while the message is open, so they start no further timer to close it.
  if (!MessageFlg) OpenMessgeBox(true);
}

void UI_PerfectCham::OpenMessgeBox(bool f_Flg) {
  MessageFlg = f_Flg;
  OpenPanel(Part("Message"), f_Flg);
  if (f_Flg) After(moment, [this] { OpenMessgeBox(false); });
}
