// What the player lets automatic fishing do.
#include <algorithm>

#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "fishing_scene/menu.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "rules/bag.hpp"
#include "rules/play_kind.hpp"
#include "rules/rod_sets.hpp"
#include "shops/ui_coin_shop_windows.hpp"

// Holds the player's settings for automatic fishing, shows them in a window and turns them into
// starting or stopping the play. Created loads AutoOption and binds the buttons, whose handlers
// change a field and in many cases go on to OpenOptionWindows, which saves the settings. Opening
// the window stops a play that is switched off; closing it starts or stops the routine by
// AutoOption.AutoPlay, so handlers must set that field before the call. Set_Windows writes the
// fields into the window, and Update drives the clearing of trash and the clock of paid time.
COMPONENT(UI_AutoPlay);

namespace {

constexpr Colour white, at_work{105, 231, 255};

Object& AutoButton() {
  return The<Menu>()->Host().Part("Btn_Auto");
}

}  // namespace

void UI_AutoPlay::Created() {
  // Has to come before the buttons are bound, since the loop over the photo fish takes its length
  // from PhotoIndex_dic.
  AutoOption = Data().Load_MyAutoPlay();

  using W = UI_AutoPlay;
  const std::pair<const char*, void (W::*)()> buttons[] = {
      {"Frame/Play/Auto", &W::Btn_Option_AutoPlay},
      {"Frame/Retry/View", &W::Btn_Option_RetryView},
      {"Frame/Btn_Shop", &W::Btn_Shop},
      {"Frame/Btn_MailBox", &W::Btn_MailBox},
      {"Frame/Item/Btn_Use", &W::Btn_UseItem},
      {"Frame/Item/Btn_Release", &W::Btn_Release},
      {"Frame/Item/NextItem", &W::Btn_NextItem}};
  for (auto [path, handler] : buttons) OnPress(path, handler);
  // For handlers that need an argument or a particular field; the table above holds those that are
  // plain methods.
  const auto on = [this](const std::string& path, auto handler) { OnPress(Part(path), handler); };
  on("Frame/Play/Props", [this] { Flip(AutoOption.Props); });
  on("Frame/Corn/Auto", [this] { FlipGroundbait(AutoOption.CornPlay); });
  on("Frame/Corn/Repair", [this] { FlipGroundbait(AutoOption.CornRepair); });
  on("Frame/Retry/Normal",
     [this] { ChooseRetry(AutoOption.RetryNormal, AutoOption.RetrySpecial); });
  on("Frame/Retry/Special",
     [this] { ChooseRetry(AutoOption.RetrySpecial, AutoOption.RetryNormal); });
  on("Frame/Retry/Btn_RetryAdd", [this] { Set_RetryCount(AutoOption.RetryCount + 1); });
  on("Frame/Retry/Btn_RetrySum", [this] { Set_RetryCount(AutoOption.RetryCount - 1); });
  on("Frame/Result/Sell", [this] { ChooseResult(sell); });
  on("Frame/Result/Life", [this] { ChooseResult(release); });
  on("Frame/Result/Mutil", [this] { ChooseResult(take_turns); });

  // These names are the group numbers of the paid items, with no 5 or 7. Btn_AutoItem and
  // Btn_ChkBox read the number back from the name of the pressed object, so the names must match
  // that table.
  for (const char* group : {"1", "2", "3", "4", "6", "8"}) {
    OnPress("Frame/Item/MyItem/" + std::string(group), &W::Btn_AutoItem);
    OnPress("Frame/Item/CheckBox/" + std::string(group), &W::Btn_ChkBox);
  }

  on("Frame/Photo/Btn_SelectFish", [this] { SetPhotoPopupWindows(true); });
  on("Frame/Photo/Btn_FishSize", [this] { OpenPopupFishSizeWindows(true); });
  on("PhotoFish/Frame/Btn_Exit", [this] {
    SetPhotoPopupWindows(false);
    OpenOptionWindows(true);
  });
  for (int kind = 1; kind <= AutoOption.PhotoIndex_dic.Count(); kind++)
    OnPress("PhotoFish/Frame/Fish/" + std::to_string(kind), &W::Btn_SelectPhotoFish);

  on("FishSize/Frame/Btn_Exit", [this] { OpenPopupFishSizeWindows(false); });
  constexpr std::pair<const char*, float> steps[] = {{"Add", 0.1f},  {"Add2", 1},  {"Add3", 10},
                                                     {"Sum", -0.1f}, {"Sum2", -1}, {"Sum3", -10}};
  for (auto [name, step] : steps) {
    // The step is captured by value, because the handler runs long after this pass of the loop.
    on("FishSize/Frame/1/" + std::string(name),
       [this, step] { ChangeFishSize(AutoOption.PhotoFishSize1, step); });
    on("FishSize/Frame/2/" + std::string(name),
       [this, step] { ChangeFishSize(AutoOption.PhotoFishSize2, step); });
  }
}

void UI_AutoPlay::Start() {
  // Closing the window acts on the loaded settings: if AutoPlay was saved as on, the play starts
  // right here.
  OpenOptionWindows(false);
  OpenBtnAuto(true);
}

void UI_AutoPlay::Update() {
  AutoTrash();
  UpdateAutoTimer();
}

void UI_AutoPlay::OpenBtnAuto(bool f_Flg) {
  constexpr float not_here = 0.15f;
  Object& button = AutoButton();
  button.Show(f_Flg && !The<FishingPlay>()->TutorialGameFlg);
  // In a raid the button stays visible but pale, and Btn_Auto turns the press down unless
  // DebugPlay is set.
  button.SetAlpha(CommonScr::Get_RaidStageFlg() ? not_here : 1);
  button.Part("Running").Show(AutoOption.AutoPlay);
}

void UI_AutoPlay::Btn_Auto() {
  if (CommonScr::Get_RaidStageFlg() && !DefineData::instance->DebugPlay) return;
  PlaySound(click_sound);
  // Pressing the button ends a running play, because OpenOptionWindows(true) stops it once
  // AutoPlay is off. The player switches it on again in the window.
  AutoOption.AutoPlay = false;
  OpenOptionWindows(true);
}

// Saves before anything else, so that callers need only change AutoOption. Switching AutoPlay on
// in the open window starts nothing yet; the play begins when the window closes.
void UI_AutoPlay::OpenOptionWindows(bool f_Flg) {
  Data().Save_MyAutoPlay(AutoOption);
  if (f_Flg) {
    if (!AutoOption.AutoPlay) StopPlay();
    return GameWindow::OpenWindows(true);
  }
  SetPhotoPopupWindows(false);
  GameWindow::OpenWindows(false);
  // A play that is already under way goes on undisturbed, with its button and timer as they are.
  // Without this, StartPlay would start the routine over again.
  if (AutoOption.AutoPlay && AutoplayCoroutine.Running()) return;
  if (AutoOption.AutoPlay)
    StartPlay();
  else
    StopPlay();
  AutoButton().Part("Running").Show(AutoOption.AutoPlay);
  AutoButton().Part<Label>("Text").SetColour(AutoOption.AutoPlay ? at_work : white);
  // The timer shows while the play is on and an item has been put to use, even if its minutes have
  // run out.
  Set_AutoTimer(AutoOption.AutoPlay && AutoOption.TimeType > 0);
}

void UI_AutoPlay::Set_Windows() {
  const Struct_AutoOptin& option = AutoOption;
  Write("Frame/Level", "Lv " + std::to_string(Profile().Level));
  Set_GoldEcoDesc();

  ShowSwitch("Frame/Play/Auto", option.AutoPlay);
  ShowSwitch("Frame/Play/Props", option.Props);
  ShowGroup("Frame/Corn", 5710);
  ShowSwitch("Frame/Corn/Auto", option.CornPlay);
  ShowSwitch("Frame/Corn/Repair", option.CornRepair);

  ShowGroup("Frame/Retry", 5706);
  Tick("Frame/Retry/View", option.RetryView == yes);
  Tick("Frame/Retry/Normal", option.RetryNormal == yes);
  Tick("Frame/Retry/Special", option.RetrySpecial == yes);
  Write("Frame/Retry/Count", Text::Plain(int64_t{option.RetryCount}));

  // Whatever is neither sell nor release counts as taking turns, just as SellsNext treats it.
  const bool turns = option.ResultType_Sell != sell && option.ResultType_Sell != release;
  Tick("Frame/Result/Sell", option.ResultType_Sell == sell);
  Tick("Frame/Result/Life", option.ResultType_Sell == release);
  Tick("Frame/Result/Mutil", turns);
  Write("Frame/Result/Mutil/Text",
        CommonScr::Get_Language_Data(5089) + "/" + CommonScr::Get_Language_Data(5090));

  ShowGroup("Frame/Item", 50000);
  Set_AutoItem();
  SelectItemFrame();
  Set_InfoUsePlayItem();
  ShowSwitch("Frame/Item/NextItem", option.NextItemFlg);
  // More than display when the flag is on: ticks of items that the bag no longer holds are
  // removed, and the settings are saved.
  Open_NextItemCheckBox(option.NextItemFlg);

  ShowGroup("Frame/Photo", 5700);
  Set_PhotoFish();
  Set_FishSize("Frame/Photo/Size1", "Frame/Photo/Size2");
}

void UI_AutoPlay::ShowSwitch(const std::string& path, bool on) {
  Part<Sprite>(path + "/Icon").SetPicture(on ? "Button_On" : "Button_Off");
}

void UI_AutoPlay::Tick(const std::string& path, bool on) {
  Part(path + "/Check").Show(on);
}

// These services need paid time: the title tells whether there is any.
void UI_AutoPlay::ShowGroup(const std::string& group, int title) {
  const bool on = Get_AutoItemFlg();
  Write(group + "/Title/Text",
        (on ? "[9EF8F7]" : "[929A9A]") + CommonScr::Get_Language_Data(title));
  Part(group + "/Title/Switch_On").Show(on);
  Part(group + "/Title/Switch_Off").Show(!on);
}

void UI_AutoPlay::Btn_Option_AutoPlay() {
  AutoOption.AutoPlay = !AutoOption.AutoPlay;
  // The switch is already on when the tackle is checked. If something is missing,
  // EndForWantOfTackle turns it off again and closes the window, so no play starts.
  if (AutoOption.AutoPlay && !CheckCastingItem()) return EndForWantOfTackle();
  OpenOptionWindows(true);
  The<UI_PerfectCham>()->OpenWindows(true);
}

// Serves both the switch in the window and a casting step that finds no rod. AutoPlay goes off
// first, as closing the window with it on would start the play.
void UI_AutoPlay::EndForWantOfTackle() {
  AutoOption.AutoPlay = false;
  OpenOptionWindows(false);
  The<Fishing_UI_MessageBox>()->AskForBag();
}

// A rod and all else that a cast needs, for day and night.
bool UI_AutoPlay::CheckCastingItem() const {
  bool rod = false;
  for (int place = 1; place <= rod_places && !rod; place++)
    rod = CommonScr::Get_RodMyItemKey(place) > 0;
  // One rod at any place is enough, but each of the tackle kinds must have something chosen: a
  // single key of 0 fails the check.
  return rod && std::ranges::all_of(CommonScr::tackle_kinds, [](FishItemType type) {
           return CommonScr::Get_PorpesMyItemKey(type) > 0;
         });
}

// The reference must be to a field of AutoOption, since that is what OpenOptionWindows saves.
void UI_AutoPlay::Flip(bool& option) {
  option = !option;
  OpenOptionWindows(true);
}

void UI_AutoPlay::FlipGroundbait(bool& option) {
  constexpr int opens_at_level = 5247;
  const DataTable& data = Data();
  // The required level itself is enough, the same bound that AutoCorn uses. Below it the option
  // stays as it was and a notice names the level.
  if (data.MyProfileData.Level >= data.Level_Corn) return Flip(option);
  OpenPopupWindows(CommonScr::Get_Language_Data(opens_at_level, std::to_string(data.Level_Corn)));
}

void UI_AutoPlay::Btn_Option_RetryView() {
  AutoOption.RetryView = AutoOption.RetryView == no ? yes : no;
  OpenOptionWindows(true);
}

// At most one of the two stays chosen, and both may be off. With Normal on, a press on Special
// moves the choice there; a second press on Special leaves neither, and AnswerRetryOffer then
// gives up each time.
void UI_AutoPlay::ChooseRetry(int& wanted, int& other) {
  const bool chosen = wanted == no;
  wanted = chosen ? yes : no;
  if (chosen) other = no;
  OpenOptionWindows(true);
}

void UI_AutoPlay::Set_RetryCount(int count) {
  // Holds the count between 1 and 10: adding to 10 leaves 10, and taking from 1 leaves 1.
  AutoOption.RetryCount = std::clamp(count, 1, 10);
  Data().Save_MyAutoPlay(AutoOption);
  Write("Frame/Retry/Count", Text::Plain(int64_t{AutoOption.RetryCount}));
}

void UI_AutoPlay::ChooseResult(Policy policy) {
  AutoOption.ResultType_Sell = policy;
  OpenOptionWindows(true);
  // Taking turns begins with a sale: SellsNext returns this flag and then reverses it. Choosing
  // the policy again starts the turns over.
  if (policy == take_turns) FishSell_MutilFlg = true;
}

void UI_AutoPlay::Btn_Shop() {
  auto& shop = *The<UI_CoinShopWindows>();
  shop.OpenWindows(true);
  shop.Btn_Tab_AutoPlay();
}

// The options step aside for the bag, which brings them back.
void UI_AutoPlay::Btn_MailBox() {
  auto& bag = *The<UI_MybagWindows>();
  bag.OpenWindows(true, MyBagTabMode::Mail);
  // The window is scaled to nothing instead of being closed, since OpenOptionWindows(false) would
  // start or stop the play. If the bag didn't open, the options stay in view.
  if (bag.OpenFlg) Ground().SetScale(0);
}

void UI_AutoPlay::OpenPopupWindows(const std::string& text) {
  Ask("Popup", Notice(text));
}

// The sizes appear in two places. While the panel is open its own labels are written; on closing,
// the labels of the main window catch up with what was changed.
void UI_AutoPlay::OpenPopupFishSizeWindows(bool f_Flg) {
  OpenPanel(Part("FishSize"), f_Flg);
  if (f_Flg)
    Set_FishSize("FishSize/Frame/1/Valum", "FishSize/Frame/2/Valum");
  else
    Set_FishSize("Frame/Photo/Size1", "Frame/Photo/Size2");
}

void UI_AutoPlay::ChangeFishSize(float& size, float step) {
  constexpr float smallest = 15, largest = 150;
  // A step past a bound stops at it: 145 and a step of 10 give 150, 15 and a step of -0.1 stay at
  // 15. Each press is saved at once.
  size = std::clamp(size + step, smallest, largest);
  Data().Save_MyAutoPlay(AutoOption);
  Set_FishSize("FishSize/Frame/1/Valum", "FishSize/Frame/2/Valum");
}

void UI_AutoPlay::Set_FishSize(const std::string& first, const std::string& second) {
  Write(first, CommonScr::Centimetres(AutoOption.PhotoFishSize1));
  Write(second, CommonScr::Centimetres(AutoOption.PhotoFishSize2));
}
