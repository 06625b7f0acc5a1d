/*
 * Offers a paid retry after a lost fight, shows the lost fish swimming, and counts down to the new
 * fight. Set_Windows takes a copy of the fish and fills in prices and labels from it. A player's
 * choice goes through Choose and a question, automatic fishing's through BuyAtOnce without one;
 * both end in Btn_PopWindows_Yes, which pays, sets the Retry mode and starts the countdown.
 * RetryCount feeds prices and strength alike, so it goes up only after both have been taken for
 * the current purchase. Giving up closes the window and ends the fight.
 */
#include "landing/ui_retry_windows.hpp"

#include <algorithm>

#include "competitions/contest.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/screenshot.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_combo_attack.hpp"
#include "landing/ui_landing.hpp"
#include "rules/challenge.hpp"
#include "rules/fish.hpp"
#include "rules/item_buy.hpp"
#include "rules/play_kind.hpp"
#include "rules/size_records.hpp"

COMPONENT(UI_RetryWindows);

void UI_RetryWindows::Created() {
  OnPress("Frame/Btn_GiveUp", &UI_RetryWindows::Btn_GiveUp);
  OnPress("Frame/Btn_Normal", &UI_RetryWindows::Btn_Normal);
  OnPress("Frame/Btn_Special", &UI_RetryWindows::Btn_Special);
  OnPress("Frame/Btn_Raid", &UI_RetryWindows::Btn_RaidRetry);
  // They lead nowhere from here: the offer knows who needs the shop.
  for (const char* purse : {"UI_Gold", "UI_Dia", "UI_Eco"})
    OnPress(Part("TopMenu").Part(purse), [] {});
}

void UI_RetryWindows::OpenWindows(bool f_Flg) {
  constexpr int time_warning = 67;
  const auto contest = Contest::Now();
  // A contest that allows no retry ends the fight here, before the window opens.
  if (f_Flg && contest && contest->RefusesRetry()) return The<FishingMain>()->EndLostFight();
  GameWindow::OpenWindows(f_Flg);
  // The swimming routine has no end of its own, so closing has to stop it.
  if (!f_Flg) return FishMove.Stop();

  ShowFish();
  const auto& auto_play = *The<UI_AutoPlay>();
  const bool by_itself = auto_play.AutoOption.AutoPlay;
  SoundManger::instance->SoundStop(time_warning);
  The<UI_Landing>()->OpenCatching_LandingFail_Time(false);
  The<UI_ComboAttack>()->OpenWindows(false);
  The<UI_AutoPlay>()->OpenBtnAuto(false);
  The<Screenshot>()->Child("Btn_Photo")->Show(!by_itself);
  // Automatic fishing gives up at once unless it may use items and its RetryView is other than 1.
  // Otherwise the window stays open for Auto_Normal or Auto_Special.
  if (by_itself && (!auto_play.Get_AutoItemFlg() || auto_play.AutoOption.RetryView == 1))
    Auto_GiveUp();
}

int UI_RetryWindows::PriceOf(int type) const {
  // A raid retry starts from the normal price; the type is still passed on with the number of
  // retries bought so far.
  const int first = type == RetryType::Special ? Fish_Data.RetrySpGem : Fish_Data.RetryNorGem;
  return CommonScr::Get_RetryDia(first, RetryCount, type);
}

void UI_RetryWindows::Set_Windows() {
  // Copied first, because PriceOf and the labels below read it.
  Fish_Data = The<Fishing_Rod_Landing>()->Fish_Data;
  RetryNorGem = PriceOf(RetryType::Normal);
  RetrySpGem = PriceOf(RetryType::Special);
  const bool in_raid = CommonScr::Get_RaidStageFlg();
  const bool raid_fish = in_raid && Fish_Data.RaidFish;

  Set_Background();
  Write("Frame/Desc", in_raid ? "[FFDB09]" + CommonScr::Get_Language_Data(5826)
                              : CommonScr::Get_Language_Data(5037));
  Write("Frame/Name", Fish_Data.NameId ? CommonScr::Get_Language_Data(Fish_Data.NameId) : "");
  Write("Frame/Size", CommonScr::Centimetres(Fish_Data.FishSize));
  ShowOnly(Part("Frame/Grade"), std::to_string(Fish_Data.FishGrade));
  const auto contest = Contest::Now();
  Write("Frame/Rally", contest ? contest->Standing() : "");

  Part("Frame/MySize").Show(!raid_fish);
  if (const auto* row = Data().S_T_Fish_Data.Find(Fish_Data.FishKey))
    Write("Frame/MySize", CommonScr::Get_Language_Data(5334) + " [FFE200]" +
                              CommonScr::Centimetres(CommonScr::Get_RecordTable_MyFishMaxSize(
                                  row->RecordTabel_FishType)));

  const auto offer = [&](const std::string& button, int type) {
    // True for the raid button with a raid's fish, and for the other two without one, so a raid's
    // fish has a single offer.
    Part(button).Show((type == RetryType::Raid) == raid_fish);
    Write(button + "/Price", Text::Grouped(static_cast<int64_t>(PriceOf(type))));
    if (type != RetryType::Raid)
      Write(button + "/Hp", "-" + Text::Plain(CommonScr::Get_RetryHp(RetryCount, type)) + "%");
  };
  offer("Frame/Btn_Normal", RetryType::Normal);
  offer("Frame/Btn_Special", RetryType::Special);
  offer("Frame/Btn_Raid", RetryType::Raid);

  Part("Frame/RaidHp").Show(raid_fish);
  if (raid_fish) {
    // The share of strength left, from 0 to 1 for the bar: 0.25 is written as 25%.
    const float left = The<Fish>()->CurrentHp / Fish_Data.Hp;
    Part<Bar>("Frame/RaidHp").SetValue(left);
    Write("Frame/RaidHp/Label", Text::Grouped(left * 100, 0) + "%");
  }
}

void UI_RetryWindows::Set_Background() {
  const DataTable& data = Data();
  // Later choices override earlier ones. The area comes from the save unless the played mission's
  // stage names one, a rally that is no challenge replaces its picture, and a raid replaces both.
  // An area without a row falls back to fishbook_back.
  int area = SaveData::instance->LocalMapIndex;
  if (const auto* mission = CommonScr::PlayedMission())
    if (const auto* stage = data.S_T_Stage_Data.Find(mission->StageIndex)) area = stage->LocalPoint;
  const auto* place = data.S_T_LocalPoint_Data.Find(area);
  std::string picture = place ? place->LocalPointImageName : "fishbook_back";
  if (CommonScr::Get_RallyStageFlg() && !CommonScr::Get_ChallengeFlg()) picture = "info_18";
  if (CommonScr::Get_RaidStageFlg()) picture = "fishbook_back";
  Part<Sprite>("Frame/Bg").SetPicture(picture);
}

void UI_RetryWindows::ShowFish() {
  constexpr float event_scale = 0.47f;
  constexpr float least = 0.6f, growth = 0.26f;  // a small fish is worth a look too
  Object& holder = Part("Frame/View/Fish");
  // The former fish goes before anything can return early, so without a prefab the view is left
  // empty and not showing the wrong fish.
  holder.DestroyChildren();
  FishMove.Stop();
  if (Fish_Data.PrefabName.empty()) return;
  auto fish = TheEngine().Instance("3DObj/Fish/Prefabs/" + Fish_Data.PrefabName, holder);
  if (!fish) return;
  fish->Get<Animator>()->Play("Idle");
  // Event fish have one fixed size. For the others a model scale of 1 gives 0.86, and a tiny fish
  // still gets a little over 0.6.
  const float scale =
      Fish_Data.EventFish
          ? event_scale
          : least + growth * CommonScr::Get_Fish3DObjScale(Fish_Data.FishKey, Fish_Data.FishSize).x;
  TheEngine().tweens.Scale(*fish, scale, 0.2f);
  StartRoutine(FishMove, IEnum_FishMove());
}

Routine UI_RetryWindows::IEnum_FishMove() {
  constexpr int swim = 65;
  struct Leg {
    const char* to;
    float seconds;
  };
  // The fish starts at M2 and rounds the three marks in 18 seconds, over and over. It is the
  // holder that moves, not the model inside it.
  static constexpr Leg legs[] = {{"M3", 8}, {"M1", 5}, {"M2", 5}};
  Object& view = Part("Frame/View");
  Object& fish = view.Part("Fish");
  fish.SetPosition(view.Part("M2").Position());
  for (;;) {
    for (const Leg& leg : legs) {
      const Vec3 to = view.Part(leg.to).Position();
      const Vec3 way = to - fish.Position();
      PlaySound(swim);
      // The heading comes from the way across x and z: straight along z is 0 degrees, along x is
      // 90. The turn takes 0.4 seconds while the fish is already under way.
      TheEngine().tweens.Rotation(fish, {0, std::atan2(way.x, way.z) * 180 / pi, 0}, 0.4f);
      TheEngine().tweens.Position(fish, to, leg.seconds, Ease::InOut);
      co_await Seconds(leg.seconds);
    }
  }
}

void UI_RetryWindows::Btn_GiveUp() {
  // Presses do nothing during automatic fishing, which calls Auto_GiveUp directly.
  if (!The<UI_AutoPlay>()->AutoOption.AutoPlay) Auto_GiveUp();
}

void UI_RetryWindows::Auto_GiveUp() {
  OpenWindows(false);
  The<FishingMain>()->EndLostFight();
}

void UI_RetryWindows::Choose(int type) {
  if (The<UI_AutoPlay>()->AutoOption.AutoPlay) return;
  // The price is fixed here and paid on confirmation. If the player has too few, the shop is
  // offered instead and Retry_Type keeps its old value.
  CostDia = PriceOf(type);
  if (Profile().Dia < CostDia)
    return Ask("NotEnough", OfferShopFor(PriceType::Dia, 5221),
               &UI_RetryWindows::Btrn_PopWindow2_Yes);
  Retry_Type = type;
  const bool normal = type == RetryType::Normal;
  // The question names what the fish keeps, the button what it loses: a loss of 30 percent reads
  // as 70 here.
  const auto strength = Text::Plain(100 - CommonScr::Get_RetryHp(RetryCount, type));
  const std::string what = type == RetryType::Raid
                               ? CommonScr::Get_Language_Data(5826)
                               : CommonScr::Get_Language_Data(normal ? 5048 : 5050, strength);
  const std::string price = "[FBCF08]" + CommonScr::Get_Language_Data(5018) + " " +
                            std::to_string(CostDia) + "[-]" +
                            CommonScr::Get_Language_Data(normal ? 5049 : 5051);
  Ask("Confirm", {.text = what + "\n" + price, .for_good = true},
      &UI_RetryWindows::Btn_PopWindows_Yes);
}

void UI_RetryWindows::BuyAtOnce(int type) {
  CostDia = PriceOf(type);
  // Too little to pay ends it silently, with the window still open and nothing bought.
  if (Profile().Dia < CostDia) return;
  Retry_Type = type;
  Btn_PopWindows_Yes();
}

void UI_RetryWindows::Btn_PopWindows_Yes() {
  if (!OpenFlg) return;  // it is paid once
  // The raid fish's strength is saved before the mode changes. RetryHp must be worked out before
  // RetryCount goes up, or it would be that of the next retry and not the one shown on the button.
  // A raid retry leaves RetryHp untouched.
  RaidCurrentHp = The<Fish>()->CurrentHp;
  if (Retry_Type != RetryType::Raid) RetryHp = CommonScr::Get_RetryHp(RetryCount, Retry_Type);
  RetryCount++;
  OpenWindows(false);
  CommonScr::Item_Buy(PriceType::Dia, 0, -CostDia, false, true);
  SoundManger::instance->BgmPlay(fishing_music, 1);
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Retry);
  Retry_Start_TimeCount(true);
}

void UI_RetryWindows::Btrn_PopWindow2_Yes() {
  OpenShopFor(PriceType::Dia);
}

void UI_RetryWindows::Retry_Start_TimeCount(bool f_Flg) {
  // Stops a count already running, so a new call starts again from three, and a call with false
  // cancels the retry mode that would follow.
  count_.Stop();
  Child("Count")->Show(f_Flg);
  if (!f_Flg) return;
  The<Fish>()->Set_Animator(0);
  StartRoutine(count_, IEnum_TimeCount());
}

Routine UI_RetryWindows::IEnum_TimeCount() {
  // One second for each number, so the fight restarts three seconds after the payment.
  for (const char* number : {"Number_3", "Number_2", "Number_1"}) {
    Set_TimeCount(number);
    co_await Seconds(1);
  }
  Child("Count")->Hide();
  The<FishingMain>()->StartRetryMode();
}

void UI_RetryWindows::Set_TimeCount(const char* picture) {
  constexpr int tick = 66;
  Object& count = Host().Part("Count");
  count.Part<Sprite>("Img").SetPicture(picture);
  // Each number springs up from nothing in 0.2 seconds.
  count.SetScale(0);
  TheEngine().tweens.Scale(count, 1, 0.2f);
  PlaySound(tick);
}
