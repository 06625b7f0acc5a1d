// Plays for the player: casts every rod, waits for a bite, strikes, fights.
#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "fishing_scene/trash_system.hpp"
#include "kit/not_enough.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rising_view.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/ui_landing.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/auto_play.hpp"
#include "rules/rod_sets.hpp"

using Mode = Struct_FishingMode;

namespace {

Mode SceneMode() {
  return The<FishingMain>()->FishingMode;
}

// Waiting and Watching both count as being at the water. They don't tell whether rods still have
// to be cast, so NextStep asks AutoMode for that.
bool AtTheWater() {
  return SceneMode() == Mode::Waiting || SceneMode() == Mode::Watching;
}

const Struct_BobData& Bob(int place) {
  return The<Fishing_Bob2>()->BobData_Dic.At(place);
}

bool AnyRodOut() {
  return CommonScr::Get_CastingRodCount() > 0;
}

bool HasRod(int place) {
  return CommonScr::Get_RodMyItemKey(place) > 0;
}

bool NothingHoldsThePlay() {
  return !Hold::Any();
}

}  // namespace

// OpenOptionWindows comes here after it has found that AutoplayCoroutine isn't running, so a
// second loop isn't started beside the first.
void UI_AutoPlay::StartPlay() {
  StartRoutine(AutoplayCoroutine, IEnum_AutoLandingPlay());
}

// Without a running loop nothing below happens, so an idle call leaves the stick alone. The loop
// and its current step are separate routines, and both have to be stopped; a step left running
// could still cast or strike.
void UI_AutoPlay::StopPlay() {
  if (!AutoplayCoroutine.Running()) return;
  AutoplayCoroutine.Stop();
  step_.Stop();
  The<KnobJoyStick>()->JoyStickCenter();
  if (AtTheWater()) The<UI_PerfectCham>()->OpenWindows(true);
}

// Each step is chosen by what goes on in the scene, so that one that fails or ends otherwise than
// expected holds up nothing.
Routine UI_AutoPlay::IEnum_AutoLandingPlay() {
  // Sends NextStep to casting first, since at the water anything but Watching means that rods are
  // to be cast.
  AutoMode = Mode::Waiting;
  co_await Seconds(1);
  while (AutoOption.AutoPlay) {
    // One step runs at a time. The next is chosen from the scene as it is once this one has ended,
    // whether it finished its work or returned early.
    StartRoutine(step_, NextStep());
    co_await Until([this] { return !step_.Running(); });
  }
}

// At the water AutoMode decides: a finished cast sets it to Watching, and IEnum_Watching sets it
// back to Waiting when it ends, so the two steps alternate. Elsewhere the mode of the scene is
// enough.
Routine UI_AutoPlay::NextStep() {
  switch (SceneMode()) {
    case Mode::Waiting:
    case Mode::Watching:
      return AutoMode == Mode::Watching ? IEnum_Watching() : IEnum_Casting();
    case Mode::Landing:
      return IEnum_Landing();
    case Mode::Rising:
      return IEnum_Rising();
    case Mode::Fail:
      return IEnum_Retry();
    case Mode::Result:
      return IEnum_Result();
    default:
      return IEnum_LookOn();
  }
}

// Lets a frame pass in modes that ask for nothing, after which the loop chooses anew.
Routine UI_AutoPlay::IEnum_LookOn() {
  co_await NextFrame();
}

Routine UI_AutoPlay::IEnum_Casting() {
  AutoMode = Mode::Waiting;
  co_await Seconds(1);
  if (Hold::AnyOfTime()) co_await Until([] { return !Hold::AnyOfTime(); });
  The<Fishing_RisingView>()->OpenWindows(false);
  OpenBtnAuto(true);
  The<FishingMain>()->BackMainCamera(0.5f);

  AutoMode = Mode::Casting;
  bool any_rod = false;
  for (int place = 1; place <= rod_places && AutoOption.AutoPlay; place++) {
    // Asked before the skip below, so that a rod which needs no cast now still counts as tackle.
    any_rod = any_rod || HasRod(place);
    if (!HasRod(place) || Bob(place).Flg) continue;
    // A failed cast is tried again until it succeeds or IsRefused ends the play. With Props on, an
    // offer of repair is accepted after a second; with it off, the wait below lasts until the
    // player has closed the box.
    while (!Auto_Casting(place)) {
      if (IsRefused()) co_return;
      if (AutoOption.Props) {
        co_await Seconds(1);
        AnswerRepairOffer();
      }
      co_await Until([] { return !The<Fishing_UI_MessageBox>()->OpenFlg; });
      co_await Seconds(1);
    }
    co_await Until([] { return SceneMode() != Mode::Casting; });
    if (IsRefused()) co_return;  // what its bob needs was sold meanwhile
    co_await Seconds(1.5f);
  }
  if (!any_rod && !AnyRodOut()) co_return EndForWantOfTackle();
  co_await Seconds(2.4f);
  // AutoMode is still Casting here, which NextStep treats like Waiting: the rods are cast again.
  if (!AnyRodOut()) co_return;
  AutoMode = Mode::Watching;
  // The count of retries starts afresh with each completed round of casting.
  pRetryCount = 0;
}

// False tells that nothing was cast, but not why. IEnum_Casting learns that from the message box,
// through IsRefused and AnswerRepairOffer.
bool UI_AutoPlay::Auto_Casting(int f_Point) {
  auto& main = *The<FishingMain>();
  if (main.MainCamera_Bob_ZoomIn_Flg) return false;
  PlaySound(tap_sound);
  main.CastingPoint_Index = f_Point;
  if (AutoOption.Props) CommonScr::HookBaitToRefill();
  if (!main.CheckCastingItem(false)) return false;
  main.SetFishingMode(Mode::Casting);
  return true;
}

// Something is missing that no repair brings back. The notice stays, and the player has the word.
bool UI_AutoPlay::IsRefused() {
  // No open box means no refusal, and an offer of repair isn't one either. Any other open box ends
  // the play: AutoPlay goes off first, as OpenOptionWindows(false) would otherwise keep the
  // routine.
  const auto& box = *The<Fishing_UI_MessageBox>();
  if (!box.OpenFlg || box.AsksForRepair()) return false;
  AutoOption.AutoPlay = false;
  OpenOptionWindows(false);
  return true;
}

void UI_AutoPlay::AnswerRepairOffer() {
  auto& box = *The<Fishing_UI_MessageBox>();
  if (box.AsksForRepair()) box.Btn_Type2_Yes();
}

Routine UI_AutoPlay::IEnum_Watching() {
  while (AutoOption.AutoPlay && AtTheWater() && AnyRodOut()) {
    if (!NothingHoldsThePlay()) co_await Until(NothingHoldsThePlay);
    if (AutoCorn()) {
      co_await Seconds(1);
      AutoCornRepair();
    }
    if (const int place = Chk_RealSing(); place > 0) {
      co_await Seconds(1.5f);
      if (!NothingHoldsThePlay()) co_await Until(NothingHoldsThePlay);
      // The sign is asked for again because it can go during the waits above. If it has gone, the
      // loop simply watches on.
      if (Bob(place).Sign) {
        The<FishingMain>()->BobPoint_Index = place;
        The<FishingMain>()->LookAtBob(place);
        co_await Seconds(1.5f);
        if (!NothingHoldsThePlay()) co_await Until(NothingHoldsThePlay);
        // Looking at the bob took time too, so scene and bob are checked once more before the
        // strike. The watch ends either way, and the next casting step sees to rods that are in
        // again.
        if (AtTheWater() && Bob(place).Flg) The<UI_Landing>()->Btn_Catching(true);
        break;
      }
    }
    co_await NextFrame();
  }
  AutoMode = Mode::Waiting;
}

// The lowest place wins when several bobs show a sign. Places count from 1, which leaves 0 free
// for none.
int UI_AutoPlay::Chk_RealSing() const {
  for (int place = 1; place <= rod_places; place++)
    if (Bob(place).Sign && Bob(place).Obj) return place;
  return 0;
}

// Whether the shop for groundbait is open. It buys what it used last, if it may buy at all.
bool UI_AutoPlay::AutoCorn() {
  const DataTable& data = Data();
  const Struct_ProfileData& profile = data.MyProfileData;
  if (!Get_AutoItemFlg() || !AutoOption.CornPlay || profile.Level < data.Level_Corn) return false;
  // Buying repeats the last kind, so it needs a CornType from 1 to 3. With a CornCount of 0 and a
  // CornType of 0 the button isn't pressed at all.
  const bool buys = AutoOption.CornRepair && profile.CornType >= 1 && profile.CornType <= 3;
  if (profile.CornCount > 0 || buys) The<UI_CornWindows>()->Btn_Corn();
  return AutoOption.CornRepair && The<UI_CornWindows>()->ShopOpenFlg;
}

// Called while the shop is open. With groundbait in stock it closes the shop; otherwise it presses
// the button of the last kind and, if no popup follows, leaves the closing to a later call. A
// popup is taken as a lack of Eco: the play ends and the player is asked about the shop for it.
void UI_AutoPlay::AutoCornRepair() {
  const Struct_ProfileData& profile = Profile();
  auto& shop = *The<UI_CornWindows>();
  if (profile.CornCount > 0) return shop.OpenCornShopWindows(false);
  if (profile.CornType == 1) shop.Btn_Eco1();
  if (profile.CornType == 2) shop.Btn_Eco2();
  if (profile.CornType == 3) shop.Btn_Eco3();
  if (!shop.ShopPopupWindowsFlg) return;
  shop.ShopPopupWindows(false);
  shop.OpenCornShopWindows(false);
  AutoOption.AutoPlay = false;
  OpenOptionWindows(true);
  Ask("Popup", NotEnough(PriceType::Eco), [] { OpenShopFor(PriceType::Eco); });
}

Routine UI_AutoPlay::IEnum_Landing() {
  AutoMode = Mode::Landing;
  OpenBtnAuto(false);
  while (AutoOption.AutoPlay && SceneMode() == Mode::Landing) {
    AutoLandingRod();
    co_await Seconds(0.5f);
    co_await NextFrame();
  }
}

// Pulls against the fish, until the line could break.
void UI_AutoPlay::AutoLandingRod() {
  const auto& landing = *The<Fishing_Rod_Landing>();
  const float margin = Data().S_T_PlayInfo_Data.LandingGuideTime;
  // With a WaringMaxTime of 5 and a margin of 1, the stick pulls while WarningTime_Full is below 4
  // and is centred from 4 on.
  if (landing.WaringMaxTime <= landing.WarningTime_Full + margin)
    The<KnobJoyStick>()->JoyStickCenter();
  else
    RasingFishRod();
}

// Pulls to the side away from the fish: right while its x is below 190, left from 190 on. Without
// a FishInfo object the stick stays as it was.
void UI_AutoPlay::RasingFishRod() {
  constexpr float middle = 190;
  auto fish = Find("FishInfo");
  if (!fish) return;
  if (fish->Position().x < middle)
    The<KnobJoyStick>()->JoyStickRightMax();
  else
    The<KnobJoyStick>()->JoyStickLeftMax();
}

Routine UI_AutoPlay::IEnum_Rising() {
  AutoMode = Mode::Rising;
  RasingFishRod();
  co_await Until([] { return SceneMode() != Mode::Rising; });
}

Routine UI_AutoPlay::IEnum_Retry() {
  // The mode can change before the window opens, and waiting for the window alone would then never
  // end.
  co_await Until([] { return SceneMode() != Mode::Fail || The<UI_RetryWindows>()->OpenFlg; });
  if (SceneMode() != Mode::Fail) co_return;
  AutoMode = Mode::Retry;
  if (AutoOption.RetryView == yes && Get_AutoItemFlg()) co_await Seconds(4);
  // The player may have answered during the four seconds, so the window is checked again.
  if (The<UI_RetryWindows>()->OpenFlg) AnswerRetryOffer();
  co_await NextFrame();
}

void UI_AutoPlay::AnswerRetryOffer() {
  auto& offer = *The<UI_RetryWindows>();
  const bool normal = AutoOption.RetryNormal == yes, special = AutoOption.RetrySpecial == yes;
  const int price = normal ? offer.RetryNorGem : offer.RetrySpGem;
  const bool may = (normal || special) && Get_AutoItemFlg() && Get_PhotoScreenshotFish();
  // With a RetryCount of 3, the offer is accepted at counts 0, 1 and 2 and given up at 3, which
  // also sets the count back to 0.
  if (!may || Profile().Dia < price || pRetryCount >= AutoOption.RetryCount) {
    pRetryCount = 0;
    return offer.Auto_GiveUp();
  }
  pRetryCount++;
  Log::Info("pRetryCount-2 " + std::to_string(pRetryCount));
  if (normal)
    offer.Auto_Normal();
  else
    offer.Auto_Special();
}

// Update calls this again and again; TrashFlg keeps a single delayed call pending.
void UI_AutoPlay::AutoTrash() {
  if (TrashFlg || !AutoOption.AutoPlay || The<TrashSystem>()->TrashCount <= 0 || !AtTheWater())
    return;
  TrashFlg = true;
  After(10, &UI_AutoPlay::Invoke_AutoTrash);
}

void UI_AutoPlay::Invoke_AutoTrash() {
  TrashFlg = false;
  auto& trash = *The<TrashSystem>();
  // All of this may have changed during the delay. One piece goes per call, and AutoTrash arranges
  // the next while any are left.
  if (!AutoOption.AutoPlay || trash.TrashCount <= 0 || !AtTheWater()) return;
  if (auto piece = trash.Host().Part("Windows/TrashObj").ChildAt(0)) trash.Del_TrashObj(piece);
}
