/*
 * Switches the workshop between its two pages and leads on to the mail, the shop and the packs.
 * Mode says which page is to be open; the page buttons set it, and Set_Windows carries it out by
 * going through the table of pages. A further page needs a row in that table and a button bound in
 * Created.
 */
#include "upgrades/ui_upgrade_item_windows.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "engine/scene/the.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"

COMPONENT(UI_UpgradeItemWindows);

namespace {

// The button and the window are names of children of "Frame"; title and text are numbers of texts.
struct Page {
  UprgaedItemMode mode;
  const char *button, *window;
  int title, text;
};
constexpr Page pages[] = {
    {UprgaedItemMode::Make, "Btn_Make", "UI_MakeWindows", 5183, 5418},
    {UprgaedItemMode::Evolution, "Btn_Evolution", "UI_EvolutionWindows", 5359, 5419}};

}  // namespace

void UI_UpgradeItemWindows::Created() {
  using W = UI_UpgradeItemWindows;
  OnPress("Frame/Btn_Make", &W::Btn_Make);
  OnPress("Frame/Btn_Evolution", &W::Btn_Evolution);
  OnPress("Frame/Btn_Mail", &W::Btn_Mail);
  OnPress("Frame/Btn_Shop", &W::Btn_Shop);
  OnPress("Frame/Btn_PackageShop", &W::Btn_PackageShop);
}

void UI_UpgradeItemWindows::OpenWindows(bool f_Flg) {
  // Set before the base class opens the window, so that the page last used doesn't come back.
  if (f_Flg) Mode = UprgaedItemMode::Make;
  GameWindow::OpenWindows(f_Flg);
  if (f_Flg) return;
  // The pages are windows with an open state of their own, so they have to be closed along with
  // the workshop.
  for (const Page& page : pages)
    Part<GameWindow>("Frame/" + std::string(page.window)).OpenWindows(false);
}

void UI_UpgradeItemWindows::Set_Windows() {
  for (const Page& page : pages) {
    const bool open = page.mode == Mode;
    Part<GameWindow>("Frame/" + std::string(page.window)).OpenWindows(open);
    if (!open) continue;
    ChooseTab(Part("Frame"), page.button);
    Write("Frame/Title", page.title);
    Write("Frame/Desc", page.text);
  }
  CommonScr::BeginAfter(Part("Frame/Title"), Part("Frame/Desc"));
}

void UI_UpgradeItemWindows::Btn_Make() {
  Mode = UprgaedItemMode::Make;
  Set_Windows();
}

void UI_UpgradeItemWindows::Btn_Evolution() {
  Mode = UprgaedItemMode::Evolution;
  Set_Windows();
}

void UI_UpgradeItemWindows::Btn_Mail() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Mail);
}

void UI_UpgradeItemWindows::Btn_Shop() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Shop);
}

void UI_UpgradeItemWindows::Btn_PackageShop() {
  OpenShopFor(PriceType::NorCarbon);
}
