// The second lesson: gifts by mail, and what to do with them in the bag. It begins where the
// profile says that the first trip has ended in the lobby.
#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "mail/ui_mail_box_windows.hpp"
#include "rules/item_buy.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

using Scene = Enum_TutorialScene;

}  // namespace

bool UI_TutorialGame::StepInBag(Enum_TutorialScene scene) {
  Part("Callout/Touch").Show();  // a tap anywhere does what the arrow points at
  Part("Callout/Arrow").FollowEdge({});
  switch (scene) {
    case Scene::Scene_37:
      FallSilent();
      OpenPopupArrow({-473, -168, 0}, 180, 5471);
      return true;
    case Scene::Scene_38:
      OpenPopupArrow({282, 192, 0}, 0, 5472);
      return true;
    case Scene::Scene_39:
      StartRoutine(IEnum_Set_Scene_39());
      return true;
    case Scene::Scene_40:
      StartRoutine(IEnum_WaitForBag(false));
      return true;
    case Scene::Scene_41:
      StartRoutine(IEnum_WaitForBag(true));
      return true;
    case Scene::Scene_42:
      OpenPopupArrow({53, -97.3f, 0}, 90, 5556, {0, -188, 0});
      return true;
    case Scene::Scene_43:
      StartRoutine(IEnum_Set_Scene_43());
      return true;
    case Scene::Scene_44:
      The<UI_MyBag>()->Btn_Bait();
      OpenPopupArrow({-238, -24, 0}, 90, 5557, {0, -121, 0});
      return true;
    case Scene::Scene_45:
      OpenPopupArrow({58, -143, 0}, 0, 5555);
      return true;
    case Scene::Scene_46:
      StartRoutine(IEnum_Set_Scene_46());
      return true;
    case Scene::Scene_47:
      The<UI_MyBag>()->Btn_Props();
      OpenPopupArrow({-363, -148, 0}, 90, 5558, {0, -237, 0});
      return true;
    case Scene::Scene_48:
      OpenPopupArrow({58, -139, 0}, 0, 5555);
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
  auto bag = The<UI_MyBag>();
  switch (scene) {
    case Scene::Scene_37:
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
      if (bag->OpenFlg)
        bag->Btn_Use();
      else
        The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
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
    default:
      return false;
  }
}

void UI_TutorialGame::Choose(size_t number) {
  auto bag = The<UI_MyBag>();
  if (number < bag->Listed().size()) bag->Set_UI_ItemInfo(bag->Listed()[number]);
}

Routine UI_TutorialGame::IEnum_Set_Scene_39() {
  co_await Seconds(1);
  The<UI_MybagWindows>()->Btn_Back();
  ClosePopupArrow();
  co_await Seconds(0.5f);
  OpenPopupArrow({404, -205, 0}, -90, 5474);
}

Routine UI_TutorialGame::IEnum_WaitForBag(bool with_items) {
  co_await Until([with_items] {
    auto bag = The<UI_MyBag>();
    return bag && bag->OpenFlg && (!with_items || bag->Listed().size() > 1);
  });
  if (with_items) {
    Choose(1);
    OpenPopupArrow({63, -137, 0}, 0, 5555);
  } else {
    OpenPopupArrow({-242, -19, 0}, 90, 5554, {0, -113, 0});
  }
}

void UI_TutorialGame::GiveGold(int amount, Vec3 place) {
  OpenBanner(CommonScr::Get_Language_Data(5473, std::to_string(amount)), place);
  CommonScr::Item_Buy(PriceType::Gold, 0, amount, false, true);
}

Routine UI_TutorialGame::IEnum_Set_Scene_43() {
  GiveGold(100, {0, -113, 0});
  co_await Seconds(2);
  Part("Callout/Arrow").Show();
  Part("Callout/Arrow").SetPosition({476, 85, 0});
}

Routine UI_TutorialGame::IEnum_Set_Scene_46() {
  GiveGold(150, {});
  co_await Seconds(2);
  ClosePopupArrow();
  co_await Seconds(0.5f);
  Btn_PopupClick();
}

Routine UI_TutorialGame::IEnum_Set_Scene_49() {
  GiveGold(200, {});
  co_await Seconds(2);
  ClosePopupArrow();
  co_await Seconds(0.5f);
  The<UI_MybagWindows>()->Btn_Back();
  co_await Seconds(1);
  Say(5476, 5475);
}
