/*
 * Shows one of four boxes with a text, and acts on the button that answers it. The long
 * OpenWindows slows or holds the play and can turn a lack of money into an offer of the shop;
 * OpenWindows2 lets time go on and leads to the bag. Both fill the box through ShowBox and, for a
 * repair, ShowOffer. What the answer needs later, the currency and whether yes means bag or shop,
 * is kept in fields between opening and pressing.
 */
#include "fishing_scene/fishing_ui_message_box.hpp"

#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/item_icons.hpp"
#include "kit/not_enough.hpp"
#include "kit/price_tag.hpp"
#include "rules/bag_trade.hpp"
#include "rules/scene_answers.hpp"

COMPONENT(Fishing_UI_MessageBox);

namespace {

bool PlaysByItself() {
  return The<UI_AutoPlay>()->Get_AutoFlg();
}

// Clears the option first and then runs the same Btn_Auto as a press on the auto button. While
// auto play is off it does nothing.
void StopAutoPlay() {
  if (!PlaysByItself()) return;
  The<UI_AutoPlay>()->AutoOption.AutoPlay = false;
  The<UI_AutoPlay>()->Btn_Auto();
}

}  // namespace

void Fishing_UI_MessageBox::Created() {
  using Box = Fishing_UI_MessageBox;
  const std::pair<const char*, void (Box::*)()> buttons[] = {
      {"Type1/Btn_Yes", &Box::Btn_Type1_Yes}, {"Type1/Btn_No", &Box::Btn_Type1_No},
      {"Type2/Btn_Yes", &Box::Btn_Type2_Yes}, {"Type2/Btn_No", &Box::Btn_Type2_No},
      {"Type3/Btn_Yes", &Box::Btn_Type3_Yes}, {"Type3/Btn_No", &Box::Btn_Type3_No},
      {"Type4/Btn_Yes", &Box::Btn_Type4_Yes}};
  for (const auto& [path, handler] : buttons) OnPress(path, handler);
}

// The buttons close the box through here, so the hold on time ends with the window whichever
// answer is given.
void Fishing_UI_MessageBox::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
  if (!f_Flg) time_hold_.LetGo();
}

void Fishing_UI_MessageBox::OpenWindows(bool f_Flg, int f_Language, Fishing_MessageBoxType f_Type,
                                        PriceType f_PriceType, int f_Count, std::string f_Str,
                                        int bag_key) {
  constexpr int no_gold = 5098, no_eco = 5100;
  // These numbers, 5099 included, say that a currency ran out. The text then comes from the shop
  // offer, for the currency that ShowOffer noted last, and not from f_PriceType. Without a yes to
  // offer, the box becomes Type4, which has a single button.
  const bool poor = f_Language >= no_gold && f_Language <= no_eco;
  if (poor) {
    const Question offer = OfferShopFor(Msg2_PriceType, f_Language);
    f_Str = offer.text;
    if (!offer.yes) f_Type = Fishing_MessageBoxType::Type4;
  }
  // The 0 makes OpenWindows2 take f_Str, which now holds the offer's text.
  OpenWindows2(f_Flg, poor ? 0 : f_Language, f_Type, f_PriceType, f_Count, std::move(f_Str),
               bag_key);
  // OpenWindows2 has just set this to true, so it can only be cleared after that call.
  leads_to_bag_ = false;
  if (!f_Flg) return;
  // Auto play isn't slowed by a question about a repair; any other box opened this way sets the
  // pace of time until it closes.
  const bool goes_on = PlaysByItself() && f_Type == Fishing_MessageBoxType::Type2;
  if (!goes_on) time_hold_.Time(CommonScr::Scene().PaceBeneathMenus());
  if (poor) StopAutoPlay();
}

void Fishing_UI_MessageBox::OpenWindows2(bool f_Flg, int f_Language, Fishing_MessageBoxType f_Type,
                                         PriceType f_PriceType, int f_Count, std::string f_Str,
                                         int bag_key) {
  leads_to_bag_ = true;
  if (f_Flg) {
    ShowBox(f_Type, f_Language != 0 ? CommonScr::Get_Language_Data(f_Language) : f_Str);
    if (f_Type == Fishing_MessageBoxType::Type2) ShowOffer(f_PriceType, f_Count, bag_key);
  }
  OpenWindows(f_Flg);
}

void Fishing_UI_MessageBox::AskForBag(int f_Language) {
  OpenWindows2(true, f_Language, Fishing_MessageBoxType::Type3, PriceType::None, 0, "", 0);
}

void Fishing_UI_MessageBox::ShowBox(Fishing_MessageBoxType type, const std::string& text) {
  const std::string name = "Type" + std::to_string(static_cast<int>(type));
  // Type3 shows the part "Type3" alone. None would give "Type0", and if there is no such part, no
  // text is written.
  ShowOnly(Ground(), name);
  if (Ground().Child(name)) Write(name + "/Desc", text);
}

void Fishing_UI_MessageBox::ShowOffer(PriceType currency, int price, int bag_key) {
  constexpr int off = 5623;
  // Kept beyond this box: if the repair can't be paid, the next box offers the shop for this
  // currency.
  Msg2_PriceType = currency;
  Part<PriceTag>("Type2/Price").Show({currency, price});
  CommonScr::Set_MyItemIcon(Part("Type2/ItemIcon"), bag_key);
  const float percent = CommonScr::RepairDiscount(bag_key);
  // A discount of 0 hides the label; 10 would show "10%" and the text after it.
  Part("Type2/Premium").Show(percent != 0);
  Write("Type2/Premium/Text", Text::Plain(percent) + "%" + CommonScr::Get_Language_Data(off));
}

bool Fishing_UI_MessageBox::AsksForRepair() const {
  // ShowBox switches the parts only on opening, so Type2 may still be the chosen part of a closed
  // box. Hence OpenFlg is asked too.
  return OpenFlg && Part("Type2").Shown();
}

void Fishing_UI_MessageBox::Btn_Type2_Yes() {
  // Closed before the repair, so a box that the repair opens isn't shut again by this answer.
  OpenWindows(false);
  The<FishingMain>()->RepairItem();
}

// Refusing the repair also ends auto play.
void Fishing_UI_MessageBox::Btn_Type2_No() {
  OpenWindows(false);
  StopAutoPlay();
}

void Fishing_UI_MessageBox::Btn_Type3_Yes() {
  OpenWindows(false);
  if (leads_to_bag_) return The<FishingMain>()->OpenMyBag();
  OpenShopFor(Msg2_PriceType);
}

// Outside auto play the notice just closes. Otherwise the option is cleared and its window opened,
// so the player can choose anew.
void Fishing_UI_MessageBox::Btn_Type4_Yes() {
  OpenWindows(false);
  if (!PlaysByItself()) return;
  The<UI_AutoPlay>()->AutoOption.AutoPlay = false;
  The<UI_AutoPlay>()->OpenOptionWindows(true);
}
