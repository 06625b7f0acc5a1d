// What the first day lays over the scene: the guide and his words, finger, arrows, rings.
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "rules/mail.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

constexpr float slide = 0.2f;

}  // namespace

// Opening the popup brings back the tap on the words, so OpenFinger or TakeTap(false) must come
// after this call.
void UI_TutorialGame::Say(int heading, int text, Speech speech) {
  OpenNpc(true);
  OpenPopupWindows(true, speech.shade, speech.slide);
  PopupDescText(heading, text);
}

// Finger, ring and callout stay up; they have their own calls to close them.
void UI_TutorialGame::FallSilent() {
  OpenNpc(false);
  OpenPopupWindows(false);
}

void UI_TutorialGame::OpenNpc(bool f_Flg, int f_Type) {
  static constexpr Vec3 away{-776, -236, 0}, here{-568, -236, 0};
  static const char* const looks[] = {"Npc1", "Npc3", "Npc4"};
  Object& npc = Part("Npc");
  // A type outside 1 to 3 keeps the look he has.
  if (f_Flg && f_Type >= 1 && f_Type <= 3) Part<Sprite>("Npc/Img").SetPicture(looks[f_Type - 1]);
  // A guide who is already here isn't slid in again with each new speech.
  if (f_Flg == npc_here_) return;
  npc_here_ = f_Flg;
  // Shown on the way out too, so that he is seen leaving; the end of the slide hides him.
  npc.Show();
  npc.SetPosition(f_Flg ? away : here);
  // The end of the slide asks npc_here_ and not the flag of this call. If he is called back while
  // leaving, he stays visible.
  TheEngine().tweens.Position(npc, f_Flg ? here : away, slide, Ease::Linear,
                              {.arrived = [this] { Part("Npc").Show(npc_here_); }});
}

void UI_TutorialGame::OpenPopupWindows(bool f_Flg, bool f_BlackFlg, bool f_AniFlg) {
  static constexpr Vec3 below{0, -111, 0}, here{0, 230, 0};
  Object& popup = Part("Popup");
  // Read before Show changes it. The box slides up just when the popup was closed, so one speech
  // after another stays in place.
  const bool open = popup.Shown();
  popup.Show(f_Flg);
  if (!f_Flg) return;
  Part("Popup/Shade").Show(f_BlackFlg);
  TakeTap(true);
  Object& box = Part("Popup/Box");
  if (f_AniFlg && !open) {
    box.SetPosition(below);
    TheEngine().tweens.Position(box, here, slide);
  } else {
    box.SetPosition(here);
  }
}

// A heading of 0 hides the name tab.
void UI_TutorialGame::PopupDescText(int f_Index1, int f_Index2) {
  Part("Popup/Box/Speech/Heading").Show(f_Index1 != 0);
  if (f_Index1 != 0) Write("Popup/Box/Speech/Heading/Text", f_Index1);
  Write("Popup/Box/Speech/Text", f_Index2);
}

void UI_TutorialGame::OpenFinger(TutorialFinger::Target target, bool f_Black) {
  Part<TutorialFinger>("Finger").Point(std::move(target));
  Part("Finger/Windows/Shade").Show(f_Black);
  if (!f_Black) return;
  // The finger brings its own shade, and the player has to tap the thing itself, so the popup
  // gives up its shade and its tap.
  Part("Popup/Shade").Hide();
  TakeTap(false);
}

// Whether a tap at his words leads on. Their arrow says so.
void UI_TutorialGame::TakeTap(bool taken) {
  Part("Popup/Touch").Show(taken);
  Part("Popup/Box/Speech/Next").Show(taken);
}

// The finger's shade goes with it. The popup's shade and tap don't come back by this; the next Say
// sets them.
void UI_TutorialGame::CloseFinger() {
  Part<TutorialFinger>("Finger").Hide();
}

void UI_TutorialGame::OpenPopupArrow(const char* target, float f_Rot, int f_TextIndex,
                                     Vec3 f_TextPos) {
  OpenPopupArrow(TutorialFinger::At(target), f_Rot, f_TextIndex, f_TextPos);
}
void UI_TutorialGame::OpenPopupArrow(TutorialFinger::Target target, float f_Rot, int f_TextIndex,
                                     Vec3 f_TextPos) {
  OpenBanner(CommonScr::Get_Language_Data(f_TextIndex), f_TextPos);
  // After OpenBanner, which hides the arrow.
  Part<TutorialFinger>("Callout/Arrow").PointFrom(f_Rot, std::move(target));
}

void UI_TutorialGame::OpenBanner(const std::string& text, Vec3 place, const std::string& picture) {
  constexpr float beside_picture = 34;
  Part("Callout").Show();
  Part<TutorialFinger>("Callout/Arrow").Hide();
  Object& message = Part("Callout/Message");
  message.Show();
  message.SetPosition(place);
  // Grows from nothing to full size in 0.1 seconds.
  message.SetScale(0);
  TheEngine().tweens.Scale(message, 1, 0.1f);
  Write("Callout/Message/Text", text);
  // Moves the text aside to make room for the picture.
  Part("Callout/Message/Text").SetPosition({picture.empty() ? 0 : beside_picture, 0, 0});
  Part("Callout/Message/Picture").Show(!picture.empty());
  Part<Sprite>("Callout/Message/Picture").SetPicture(picture);
}

void UI_TutorialGame::ClosePopupArrow() {
  Part("Callout").Hide();
}

void UI_TutorialGame::OpenBlackRound(bool f_Flg, Ref<Object> target) {
  Part("Ring").Show(f_Flg);
  // Placed once, where the target is now. Without a target the ring shows where it last stood.
  if (f_Flg && target) World2UiCoordinate::Convert(Part("Ring"), target->WorldPose().at);
}

void UI_TutorialGame::OpenJoystick(bool f_Flg, int f_Type) {
  // 1 shows the pull to the right, 2 the one to the left; another type shows neither.
  Part("Joystick/Right").Show(f_Flg && f_Type == 1);
  Part("Joystick/Left").Show(f_Flg && f_Type == 2);
}

void UI_TutorialGame::OpenNumberImg(bool f_Flg, int f_Index) {
  Part("Number").Show(f_Flg);
  if (f_Flg) Part<Sprite>("Number").SetPicture("Number_" + std::to_string(f_Index));
}

void UI_TutorialGame::OpenMessageText(int f_Index) {
  Part("Message").Show();
  Write("Message/Text", f_Index);
  // Doesn't hold up the caller, so a routine can go on while the message stands.
  After(4, [this] { Part("Message").Hide(); });
}

void UI_TutorialGame::OpenProductWindows(bool f_Flg) {
  constexpr int fanfare = 18;
  Object& gifts = Part("Popup/Product");
  gifts.Show(f_Flg);
  if (!f_Flg) return;
  // Opening the window isn't just a display: it also sends the default costume.
  CommonScr::Send_DefaultCoustumeItem();
  const auto& kit = Data().S_T_Account;
  // Counts the slots by itself: 0 to 5 go to the upper row, 6 to 11 to the lower, so the seventh
  // item lands in Lower/Slot1. The 5 goods and 7 pieces of tackle fill exactly 12. Tackle without
  // a row takes no slot, and the next moves up.
  auto show = [this, slot = 0](int key, int count) mutable {
    const std::string place = slot < 6 ? "Upper/Slot" : "Lower/Slot";
    CommonScr::Set_S_T_ItemIcon(
        Part("Popup/Product/Frame/" + place + std::to_string(slot++ % 6 + 1)), key, count);
  };
  show(Index_Gold, kit.Gold);
  show(Index_Dia, kit.Dia);
  show(Index_Eco, kit.Eco);
  show(Index_Stone, kit.Stone);
  show(Index_NorCarbon, kit.NorCarbon);
  for (int key : {kit.ItemRod_1, kit.ItemBob, kit.ItemBait_1, kit.ItemLine, kit.ItemHook,
                  kit.ItemKemiDay, kit.ItemKemiNight})
    if (const auto* row = Data().S_T_Item_Data.Find(key)) show(key, row->ClassifiedValue);
  gifts.SetScale(0);
  TheEngine().tweens.Scale(gifts, 1, 0.1f);
  PlaySound(fanfare);
}

void UI_TutorialGame::Set_ResultFish(bool f_Flg, int f_FishIndex) {
  Part("ResultFish").Show(f_Flg);
  const auto* fish = Data().S_T_Fish_Data.Find(f_FishIndex);
  // An unknown fish leaves the picture as it was.
  if (f_Flg && fish) Part<Sprite>("ResultFish/Fish").SetPicture(fish->IconImageName);
}

// Changes the words alone; Scene_29_1 brings the text in.
void UI_TutorialGame::TellOfTension(int text) {
  Write("TensionText/Text", text);
}

void UI_TutorialGame::PlaySuccess() {
  constexpr int success = 34;
  // The first child of "Success" must carry the particles, whatever else is added there.
  Part("Success").ChildAt(0)->Get<Particles>()->Burst();
  PlaySound(success);
}
