/*
 * Fills the shop's list with the goods for a tab and filter, shows the details of the chosen one
 * and offers it for sale. Tabs and filters first store their choice in the members and then go
 * through Set_NormalShopMode, which rebuilds NormalShop_ViewList and the rows from it. Rows are
 * numbered from 1, and 0 in chosen_ means that none is chosen. Open_UI_ItemInfo turns such a
 * number into Buy_ItemKey, which Btn_Buy then sells.
 */
#include "shops/ui_normal_shop.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/goods.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "shops/goods_values.hpp"

COMPONENT(UI_NormalShop);

namespace {

using CommonScr::Get_Language_Data;

constexpr int goes_to_the_mail = 5370;
constexpr int special_rods_level = 3;

// Grades "1" to "3", and "4" for the special ones where it is among them.
void ChooseGrade(Object& grades, int chosen) {
  // The buttons' names are their grades, so the text and colour come from the name: a chosen 2 is
  // yellow, a chosen special one green, and the others white.
  ChooseTab(grades, std::to_string(chosen));
  grades.EachChild([chosen](Object& button) {
    const int grade = Text::ToInt(button.Name());
    const bool special = grade == special_goods;
    const char* colour = grade != chosen ? "[FFFFFF]" : special ? "[72F812]" : "[FFE000]";
    CommonScr::SetText(button.Part("Text"),
                       colour + (special ? Get_Language_Data(5482)
                                         : Get_Language_Data(5481) + std::to_string(grade)));
  });
}

void ShowIcon(Object& slot, int item, const Struct_S_T_Data_ItemInfo& info) {
  const int count = Data().S_T_Item_Data.At(item).ClassifiedValue;
  const bool uncounted = static_cast<FishItemType>(info.ItemType) == FishItemType::Costume;
  CommonScr::Set_ItemIcon(slot, info.IconName, count, uncounted ? -1 : count, info.ItemGrade,
                          info.ItemLen, false);
}

}  // namespace

void UI_NormalShop::Created() {
  using S = UI_NormalShop;
  const std::pair<const char*, void (S::*)()> buttons[] = {
      {"Tabs/Rod", &S::Btn_Rod},         {"Tabs/Bait", &S::Btn_Bait},
      {"Tabs/Props", &S::Btn_Props},     {"Tabs/Booster", &S::Btn_Booster},
      {"Tabs/Costume", &S::Btn_Costume}, {"Info/Btn_Exit", &S::Btn_ItemInfo_Exit},
      {"Info/Btn_Buy", &S::Btn_Buy}};
  for (auto [path, handler] : buttons) OnPress(path, handler);
  const std::pair<const char*, void (S::*)(int)> choices[] = {
      {"Filter/Grades", &S::Btn_ShopType},
      {"Filter/RodGrades", &S::Btn_ShopType},
      {"Filter/Costume/Grades", &S::Btn_Costume_Garde},
      {"Filter/Costume/Types", &S::Btn_CostumeType}};
  // choose is copied into the handler, since the loop's own variable is gone by the time a button
  // is pressed.
  for (auto [group, choose] : choices)
    OnTab(group, [this, choose = choose](const std::string& number) {
      (this->*choose)(Text::ToInt(number));
    });
}

void UI_NormalShop::OpenWindows(bool f_Flg) {
  if (f_Flg) {
    // The setters just store and mark, so they must come before Btn_Costume, which builds the list
    // from what they stored. The reverse order would show the goods of the last visit's filter.
    Set_CostumeGrade(1);
    Set_CostumeType(1);
    Btn_Costume();
  }
  WindowPage::OpenWindows(f_Flg);
}

void UI_NormalShop::Btn_Rod() {
  // Goes back to grade 1 first, so that a grade picked on another tab isn't carried over into this
  // list.
  Set_ShopType(1);
  Set_NormalShopMode(MyBagMode::Rod);
}
void UI_NormalShop::Btn_Bait() {
  Set_ShopType(1);
  Set_NormalShopMode(MyBagMode::Bait);
}
void UI_NormalShop::Btn_Props() {
  Set_ShopType(1);
  Set_NormalShopMode(MyBagMode::Props);
}
void UI_NormalShop::Btn_Booster() {
  Set_NormalShopMode(MyBagMode::Booster);
}
void UI_NormalShop::Btn_Costume() {
  Set_NormalShopMode(MyBagMode::Costume);
}

void UI_NormalShop::Btn_ShopType(int f_Grade) {
  Set_ShopType(f_Grade);
  Set_NormalShopMode(NormalShop_Mode);
}
void UI_NormalShop::Btn_Costume_Garde(int f_Grade) {
  Set_CostumeGrade(f_Grade);
  Set_NormalShopMode(NormalShop_Mode);
}
void UI_NormalShop::Btn_CostumeType(int f_Type) {
  Set_CostumeType(f_Type);
  Set_NormalShopMode(NormalShop_Mode);
}

void UI_NormalShop::Set_ShopType(int f_Index) {
  ShopType = f_Index;
  // Both rows of buttons are marked, whichever is in view, as ShowFilter swaps them by tab and
  // level without marking anything.
  ChooseGrade(Part("Filter/Grades"), f_Index);
  ChooseGrade(Part("Filter/RodGrades"), f_Index);
}
void UI_NormalShop::Set_CostumeGrade(int f_Index) {
  CostuemGrade = f_Index;
  ChooseGrade(Part("Filter/Costume/Grades"), f_Index);
}
// Each button stands for two types.
void UI_NormalShop::Set_CostumeType(int f_Index) {
  constexpr float enlarged = 1.2f;
  // Gives the first type of the button's pair: 1 gives 1, 2 gives 3, 3 gives 5.
  costume_type_ = static_cast<CostumeType>(f_Index * 2 - 1);
  Object& types = Part("Filter/Costume/Types");
  ChooseTab(types, std::to_string(f_Index));
  types.EachChild([&](Object& button) {
    button.SetScale(Text::ToInt(button.Name()) == f_Index ? enlarged : 1);
  });
}

// Boosters have no grades to choose from, and the room of those for themselves.
RowList& UI_NormalShop::List() const {
  return Part<RowList>(NormalShop_Mode == MyBagMode::Booster ? "Lists/Boosters" : "Lists/Wares");
}

void UI_NormalShop::ShowFilter() {
  const bool special = NormalShop_Mode == MyBagMode::Rod && Profile().Level >= special_rods_level;
  ShowOnly(Part("Filter"), NormalShop_Mode == MyBagMode::Booster   ? ""
                           : NormalShop_Mode == MyBagMode::Costume ? "Costume"
                           : special                               ? "RodGrades"
                                                                   : "Grades");
}

void UI_NormalShop::Set_NormalShopMode(MyBagMode f_Mode) {
  // Must come before the mode changes. It refreshes List(), which goes by NormalShop_Mode, and the
  // rows there read NormalShop_ViewList, so list, mode and keys still have to belong together.
  Btn_ItemInfo_Exit();
  NormalShop_Mode = f_Mode;
  ChooseTab(Part("Tabs"), CommonScr::TabOf(f_Mode));
  ShowFilter();
  ShowOnly(Part("Lists"), List().Host().Name());
  const bool clothes = f_Mode == MyBagMode::Costume;
  NormalShop_ViewList = CommonScr::GoodsOnSale(Profile().Level, f_Mode,
                                               clothes ? CostuemGrade : ShopType, costume_type_);
  List().Fill(static_cast<int>(NormalShop_ViewList.size()),
              [this](Object& row, int index) { Set_MyBagImg(row, index + 1); });
  List().ScrollTo(0);
}

void UI_NormalShop::ShowFirst(FishItemType tackle) {
  if (tackle == FishItemType::Rod)
    Btn_Rod();
  else if (tackle == FishItemType::Bait)
    Btn_Bait();
  else
    Btn_Props();
  // Finds the first ware of that type among those on sale. The place counts from 0 and the number
  // from 1: the third ware has place 2 for scrolling and number 3 for choosing. If there is none,
  // the tab stays open with nothing chosen.
  const auto ware = std::ranges::find(NormalShop_ViewList, tackle, CommonScr::Get_St_ItemType);
  if (ware == NormalShop_ViewList.end()) return;
  const auto place = static_cast<int>(ware - NormalShop_ViewList.begin());
  Open_UI_ItemInfo(true, place + 1, NormalShop_Mode);
  List().ScrollToRow(place);
}

void UI_NormalShop::Set_MyBagImg(Object& row, int f_Key) {
  // at() throws for a number beyond the list, and for 0 too, since subtracting 1 from an unsigned
  // 0 wraps round to a huge index.
  const int item = NormalShop_ViewList.at(static_cast<size_t>(f_Key) - 1);
  ShowIcon(row.Part("ItemIcon"), item, CommonScr::Get_S_T_Item_Data_InfoData(item));
  CommonScr::SetText(row.Part("Name"), CommonScr::Get_StItemName(item));
  row.Part<PriceTag>("Price").Show(CommonScr::GoodsPrice(item));
  row.Part("Owned").Show(NormalShop_Mode == MyBagMode::Costume &&  // one is enough
                         CommonScr::Get_MyItemKey2(item) > 0);
  row.Part("Chosen").Show(f_Key == chosen_);
  // Bound anew whenever the row is filled, so a press chooses the ware that the row shows now.
  OnPress(row, [this, f_Key] { Open_UI_ItemInfo(true, f_Key, NormalShop_Mode); });
}

void UI_NormalShop::Open_UI_ItemInfo(bool f_Flg, int f_Key, MyBagMode f_Mode) {
  // Set before Refresh, because the rows compare their number with it to show the mark.
  chosen_ = f_Flg ? f_Key : 0;
  Part("Info").Show(f_Flg);
  Part("Guide").Show(!f_Flg);
  List().Refresh();
  if (!f_Flg) return;

  Buy_ItemKey = NormalShop_ViewList.at(static_cast<size_t>(f_Key) - 1);
  const auto info = CommonScr::Get_S_T_Item_Data_InfoData(Buy_ItemKey);
  ShowIcon(Part("Info/ItemIcon"), Buy_ItemKey, info);
  Write("Info/Name", CommonScr::Get_StItemName(Buy_ItemKey));
  Write("Info/Desc", info.DescID);
  ShowValues(Part("Info"), GoodsValues(Buy_ItemKey));
  Part<PriceTag>("Info/Btn_Buy/Price").Show(CommonScr::GoodsPrice(Buy_ItemKey));

  const float discount = CommonScr::Get_PermiarValum(EnumPremiar::BoosterRepair);
  const bool booster = f_Mode == MyBagMode::Booster;
  if (booster)
    Write("Info/ItemIcon/Count",
          std::to_string(Data().S_T_Item_Data.At(Buy_ItemKey).ClassifiedValue));
  // The discount is shown for boosters alone, and one of 0 isn't announced.
  Part("Info/Discount").Show(booster && discount > 0);
  Write("Info/Discount/Text", Text::Plain(discount) + "%" + Get_Language_Data(5623));
}

void UI_NormalShop::Btn_Buy() {
  const std::string text = CommonScr::Get_StItemName(Buy_ItemKey) + "[-]" +
                           Get_Language_Data(5032) + "\n[AAC3D7]" +
                           Get_Language_Data(goes_to_the_mail);
  // The item's key is copied into both functions. The details are closed and another ware may be
  // chosen while the question is still open, and a copy keeps price and goods those of the ware
  // that was asked about.
  const auto offer = [text, item = Buy_ItemKey] {
    return Offer{.text = text,
                 .prices = {CommonScr::GoodsPrice(item)},
                 .to_everybody = true,
                 .yes = 5068,
                 .no = 5086};
  };
  Buy("Question", offer, [item = Buy_ItemKey] { CommonScr::SendGoods(item); });
  Btn_ItemInfo_Exit();
}
