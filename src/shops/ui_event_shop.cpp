/*
 * Sells the goods of one table for one of two means, the event's item or experience, and ShopMode
 * says which. Set_Windows fills the whole window from that mode, and both tabs go through
 * ShowPage, which sets the mode and fills it again. Every card's button carries the key of its row
 * to Btn_Buy, which either tells the player that he has too little or asks first. Only a yes
 * reaches Btn_Popup1_Yes, where the purchase is made and the window is filled anew.
 */
#include "shops/ui_event_shop.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"

COMPONENT(UI_EventShop);

namespace {

using CommonScr::Get_Language_Data;

constexpr int slots = 5;

// The event's item, by its key in the item table.
int ItemThatPays(const Struct_EventShop& goods) {
  return CommonScr::Get_StItemKey(goods.CostType);
}

// Event prices are written in full after an "x". Experience from 1000 on is cut to whole
// thousands, so 999 stays 999, 1500 becomes 1K and 250000 becomes 250K.
std::string PriceText(const Struct_EventShop& goods, Enum_EventShopMode mode) {
  constexpr int64_t thousand = 1000;
  const int64_t price = CommonScr::EventPrice(goods, mode);
  if (mode == Enum_EventShopMode::Event) return "x " + Text::Plain(price);
  return price < thousand ? Text::Plain(price) : Text::Grouped(price / thousand) + "K";
}

// The event's item can stand among the question's prices because its item key serves as a
// PriceType. Experience is not put there, so its amount is written into the text instead.
Question WhetherToBuy(const Struct_EventShop& goods, Enum_EventShopMode mode) {
  constexpr int pieces = 51500, buy_it = 5032, experience = 5843;
  Question question{CommonScr::Get_AllItemName(goods.ItemIndex) + "[-] " +
                    Get_Language_Data(pieces, std::to_string(goods.Count))};
  if (mode == Enum_EventShopMode::Event)
    question.prices = {{static_cast<PriceType>(ItemThatPays(goods)), goods.Cost}};
  else
    question.text +=
        "\n[FFD666]" + Get_Language_Data(experience) + " " + PriceText(goods, mode) + "[-]";
  question.text += Get_Language_Data(buy_it);
  return question;
}

std::string TooFew(const Struct_EventShop& goods, Enum_EventShopMode mode) {
  constexpr int too_little_experience = 5845, more_of_these = 5369;
  return mode == Enum_EventShopMode::Exp ? Get_Language_Data(too_little_experience)
                                         : CommonScr::Get_AllItemName(ItemThatPays(goods)) + "[-]" +
                                               Get_Language_Data(more_of_these);
}

}  // namespace

void UI_EventShop::Created() {
  OnPress("Frame/Tabs/Event", &UI_EventShop::Btn_TabEvent);
  OnPress("Frame/Tabs/Exp", &UI_EventShop::Btn_TabExp);
}

void UI_EventShop::OpenWindows(bool f_Flg) {
  // Without an event shop a request to open is passed on as a request to close, and neither the
  // mode nor the sound is touched.
  const bool open = f_Flg && CommonScr::HasEventShop();
  if (open) {
    // Set before the base class opens the window, so that each opening begins with the event's
    // page, whatever was looked at last.
    ShopMode = Enum_EventShopMode::Event;
    PlaySound(tap_sound);
  }
  GameWindow::OpenWindows(open);
}

void UI_EventShop::ShowPage(Enum_EventShopMode page) {
  ShopMode = page;
  Set_Windows();
}

void UI_EventShop::Set_Windows() {
  const auto& table = Data().S_T_EventShop_Data;
  const bool event = ShopMode == Enum_EventShopMode::Event;
  // The first row speaks for the whole page: its CostType gives the icon for all the buttons, and
  // what is held is counted by it. Row 1 must therefore exist, and all rows should cost the same
  // item.
  const std::string icon =
      event ? CommonScr::Get_ItemIconString(ItemThatPays(table.At(1))) : "Icon_Exp";
  ChooseTab(Part("Frame/Tabs"), event ? "Event" : "Exp");
  const int64_t held = CommonScr::HeldForEvent(table.At(1), ShopMode);
  Part<Sprite>("Frame/Held/Icon").SetPicture(icon);
  Write("Frame/Held/Count", (event ? "x " : "") + Text::Grouped(held));
  constexpr int as_you_fish = 5812, during_a_festival = 51400;
  const bool festival = CommonScr::EventFishBite();
  Part("Frame/Collect").Show(event);
  Part<Sprite>("Frame/Collect/Icon").SetPicture(icon);
  Write("Frame/Collect/Text", festival ? as_you_fish : during_a_festival);
  Part("Frame/Festival").Show(festival);
  for (int slot = 1; slot <= slots; slot++) {
    Object& card = Part("Frame/Goods/" + std::to_string(slot));
    const Struct_EventShop* goods = table.Find(slot);
    // A slot is hidden if the table has no row for it or if its item has no icon. The check below
    // relies on this, since goods may be dereferenced only on a card that is shown.
    card.Show(goods && !CommonScr::Get_ItemIconString(goods->ItemIndex).empty());
    if (!card.Shown()) continue;
    card.Part<Sprite>("Btn_Buy/Icon").SetPicture(icon);
    Set_Slot(card, *goods);
  }
}

void UI_EventShop::Set_Slot(Object& card, const Struct_EventShop& goods) {
  card.Part<Sprite>("Icon").SetPicture(CommonScr::Get_ItemIconString(goods.ItemIndex));
  CommonScr::SetText(card.Part("Name"), CommonScr::Get_AllItemName(goods.ItemIndex));
  CommonScr::SetText(card.Part("Count"), std::to_string(goods.Count));
  Object& button = card.Part("Btn_Buy");
  // The grey picture is only a hint. The button still answers, and Btn_Buy then tells what is
  // lacking.
  const bool lacking =
      CommonScr::HeldForEvent(goods, ShopMode) < CommonScr::EventPrice(goods, ShopMode);
  button.Get<Sprite>()->SetPicture(lacking ? "N_Button_off" : "button");
  CommonScr::SetText(button.Part("Cost"), PriceText(goods, ShopMode));
  // Only the key is kept in the handler, so a tap looks the row up again.
  OnPress(button, [this, key = goods.Key] { Btn_Buy(key); });
}

void UI_EventShop::Btn_Buy(int f_Key) {
  // A copy, which the handler of the question takes along, because this function has long returned
  // when the player answers.
  const Struct_EventShop goods = Data().S_T_EventShop_Data.At(f_Key);
  if (CommonScr::HeldForEvent(goods, ShopMode) < CommonScr::EventPrice(goods, ShopMode))
    return Ask("Question", Notice(TooFew(goods, ShopMode)));
  Ask("Question", WhetherToBuy(goods, ShopMode), [this, goods] { Btn_Popup1_Yes(goods); });
}

void UI_EventShop::Btn_Popup1_Yes(const Struct_EventShop& goods) {
  constexpr int in_the_mail = 5235;
  // The amount was checked before the question, but the purchase has the last word. If it fails,
  // the player gets the same notice as for too little.
  if (!CommonScr::BuyEventGoods(goods, ShopMode))
    return Ask("Question", Notice(TooFew(goods, ShopMode)));
  // The amount held has changed, and with it perhaps which buttons are grey.
  Set_Windows();
  if (CommonScr::IsMailed(goods.ItemIndex)) Ask("Question", Notice(in_the_mail));
}
