// The second lesson: gifts by mail, and what to do with them in the bag. It begins where the
// profile says that the first trip has ended in the lobby.
#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/row_list.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "mail/ui_mail_box_windows.hpp"
#include "rules/item_buy.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

using Scene = Enum_TutorialScene;

constexpr Vec3 above_rack{0, 120, 0};
constexpr float left = 180, up = 90, down = -90, right = 0;

// One of the things in the bag's list.
TutorialFinger::Target Card(int number) {
  // Gives a function, so that the row is looked up when it is called, and not here.
  return [number] { return The<UI_MyBag>()->Host().Part<RowList>("Windows/List").Row(number); };
}

// The same button would take it out of use.
bool IsInUse(int key) {
  const auto* item = Data().MyItemData.Find(key);
  return item && item->UseFlg == 1;
}

}  // namespace

// Sets up a step: where the arrow points and which text goes with it. TapInBag carries out what
// the arrow points at, so the two must agree step by step, down to the card numbers. False means
// that the step isn't one of this lesson.
bool UI_TutorialGame::StepInBag(Enum_TutorialScene scene) {
  Part("Callout/Touch").Show();  // a tap anywhere does what the arrow points at
  switch (scene) {
    case Scene::Scene_37:
      FallSilent();
      OpenPopupArrow("UI_Menu/SideMenu/Notices/Btn_MailBox", left, 5471);
      return true;
    case Scene::Scene_38:
      OpenPopupArrow("UI_MailBox/Windows/Btn_AllReceive", down, 5472);
      return true;
    case Scene::Scene_39:
      // Steps that must wait for a window or a pause run as routines; true is returned at once,
      // before they are done.
      StartRoutine(IEnum_Set_Scene_39());
      return true;
    case Scene::Scene_40:
      StartRoutine(IEnum_WaitForBag(false));
      return true;
    case Scene::Scene_41:
      StartRoutine(IEnum_WaitForBag(true));
      return true;
    case Scene::Scene_42:
      OpenPopupArrow("RodWindows/Frame/Rod/7", down, 5556, above_rack);
      return true;
    case Scene::Scene_43:
      StartRoutine(IEnum_Set_Scene_43());
      return true;
    case Scene::Scene_44:
      // Turns to the bait before pointing, so that the card is one of the bait's list.
      The<UI_MyBag>()->Btn_Bait();
      OpenPopupArrow(Card(1), up, 5557, {0, -121, 0});
      return true;
    case Scene::Scene_45:
      OpenPopupArrow("UI_MyBag/Windows/Info/Btn/Bait/Btn_Use", down, 5555);
      return true;
    case Scene::Scene_46:
      StartRoutine(IEnum_Set_Scene_46());
      return true;
    case Scene::Scene_47:
      The<UI_MyBag>()->Btn_Props();
      OpenPopupArrow(Card(4), up, 5558, {0, -121, 0});
      return true;
    case Scene::Scene_48:
      OpenPopupArrow("UI_MyBag/Windows/Info/Btn/Props/Btn_Use", down, 5555);
      return true;
    case Scene::Scene_49:
      StartRoutine(IEnum_Set_Scene_49());
      return true;
    default:
      return false;
  }
}

// True if the lesson goes on with it.
bool UI_TutorialGame::TapInBag(Enum_TutorialScene scene) {
  // Steps 37 to 40 don't use the bag, which may not be there yet; the later ones take for granted
  // that it is.
  auto bag = The<UI_MyBag>();
  switch (scene) {
    case Scene::Scene_37:
      // A missing window is passed over and the lesson still goes on, here and for the mails.
      if (auto menu = The<Lobby_UI_Menu>()) menu->Btn_MailBox();
      return true;
    case Scene::Scene_38:
      if (auto mails = The<UI_MailBoxWindows>()) mails->Btn_AllReceive();
      return true;
    case Scene::Scene_39:
      PopupPauseFlg = false;
      The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
      return true;
    case Scene::Scene_40:
      return true;
    case Scene::Scene_41:
    case Scene::Scene_45:
    case Scene::Scene_48:
      // With the bag shut, the tap opens it again. With it open, the chosen thing is used unless
      // it already is, and the step ends as long as the bag is open.
      if (!bag->OpenFlg)
        The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
      else if (!IsInUse(bag->ItemInfoWindows_MyItem_Key))
        bag->Btn_Use();
      return bag->OpenFlg;
    case Scene::Scene_42:
      if (auto place = Find("RodWindows/Frame/Rod/7")) bag->Btn_SelectRod(*place);
      return true;
    case Scene::Scene_43:
      bag->OpenItemInfo_RodWindowsExit();
      return true;
    case Scene::Scene_44:
      Choose(1);
      return true;
    case Scene::Scene_47:
      Choose(4);
      return true;
    // Steps 46 and 49 come here too: their routines lead on by themselves, so a tap does nothing
    // for them here.
    default:
      return false;
  }
}

void UI_TutorialGame::Choose(size_t number) {
  auto bag = The<UI_MyBag>();
  // A list that is too short leaves the choice as it was. Numbers count from 0, so 1 is the second
  // thing listed.
  if (number < bag->Listed().size()) bag->Set_UI_ItemInfo(bag->Listed()[number]);
}

Routine UI_TutorialGame::IEnum_Set_Scene_39() {
  co_await Seconds(1);
  The<UI_MybagWindows>()->OpenWindows(false);
  ClosePopupArrow();
  co_await Seconds(0.5f);
  OpenPopupArrow("UI_Menu/SideMenu/Dock/Btn_MyBag", down, 5474);
}

Routine UI_TutorialGame::IEnum_WaitForBag(bool with_items) {
  // An open bag may have nothing listed yet. Choose(1) needs two entries, so step 41 waits for
  // more than one; step 40 just points at the card.
  co_await Until([with_items] {
    auto bag = The<UI_MyBag>();
    return bag && bag->OpenFlg && (!with_items || bag->Listed().size() > 1);
  });
  if (with_items) {
    Choose(1);
    OpenPopupArrow("UI_MyBag/Windows/Info/Btn/Rod/Btn_Use", down, 5555);
  } else {
    OpenPopupArrow(Card(1), up, 5554, {0, -113, 0});
  }
}

void UI_TutorialGame::GiveGold(int amount, Vec3 place) {
  OpenBanner(CommonScr::Get_Language_Data(5473, std::to_string(amount)), place);
  CommonScr::Item_Buy(PriceType::Gold, 0, amount, false, true);
}

Routine UI_TutorialGame::IEnum_Set_Scene_43() {
  GiveGold(100, above_rack);
  co_await Seconds(2);
  // Just the message goes; the arrow stays and moves to the exit button, whose work the tap for
  // this step does.
  Part("Callout/Message").Hide();
  Part<TutorialFinger>("Callout/Arrow")
      .PointFrom(right, TutorialFinger::At("RodWindows/Frame/Btn_Exit"));
}

Routine UI_TutorialGame::IEnum_Set_Scene_46() {
  GiveGold(150, {});
  co_await Seconds(2);
  ClosePopupArrow();
  co_await Seconds(0.5f);
  // Called from here, so that the lesson doesn't wait for the player's tap.
  Btn_PopupClick();
}

Routine UI_TutorialGame::IEnum_Set_Scene_49() {
  GiveGold(200, {});
  co_await Seconds(2);
  ClosePopupArrow();
  co_await Seconds(0.5f);
  The<UI_MybagWindows>()->OpenWindows(false);
  co_await Seconds(1);
  Say(5476, 5475);
}
