/*
 * Runs a page with tabs for grade and kind, a list, and the details of the chosen line. Tabs and
 * lines all go through Turn, which stores the new state and calls Set_Windows. That asks the
 * derived class for Listed, then for ShowLine on each line and ShowChosen for the details, and the
 * remaining helpers are there for those methods to draw with.
 */
#include "upgrades/workshop_page.hpp"

#include <algorithm>

#include "bag/info_rod_set.hpp"
#include "data/data_table.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/item_values.hpp"
#include "kit/labels.hpp"
#include "kit/price_tag.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/news.hpp"

void WorkshopPage::Created() {
  OnTab("Grades", [this](const std::string& grade) { Turn(Text::ToInt(grade), kind_); });
  OnTab("Kinds", [this](const std::string& kind) {
    Turn(grade_, static_cast<FishItemType>(Text::ToInt(kind)));
  });
  OnPress("Info/Thing/Btn_RodSet", &WorkshopPage::Btn_RodSet);
  // What can be paid has changed.
  News::instance->currencies_changed.Reach(*this, [this](auto...) {
    if (OpenFlg) Set_Windows();
  });
}

void WorkshopPage::OpenWindows(bool f_Flg) {
  // Opening a page that is already open keeps its tabs and choice.
  if (f_Flg && !OpenFlg) {
    grade_ = first_grade;
    kind_ = FishItemType::Rod;
    chosen_ = 0;
  }
  WindowPage::OpenWindows(f_Flg);
}

void WorkshopPage::Turn(int grade, FishItemType kind, int chosen) {
  grade_ = grade;
  kind_ = kind;
  chosen_ = chosen;
  Set_Windows();
}

void WorkshopPage::Set_Windows() {
  ChooseTab(Part("Grades"), std::to_string(grade_));
  ChooseTab(Part("Kinds"), std::to_string(static_cast<int>(kind_)));
  const std::vector<int> listed = Listed();
  // A choice that is still listed stays, and so does the scroll position, as when a line is
  // pressed or a currency changes. A change of tab sets chosen_ to 0, for no thing, so the first
  // one is chosen and the list starts at the top.
  const bool anew = std::ranges::find(listed, chosen_) == listed.end();
  if (anew) chosen_ = listed.empty() ? 0 : listed.front();
  auto& list = Part<RowList>("List");
  list.Fill(listed, [this](Object& line, int key) {
    ShowLine(line, key);
    line.Part("Select").Show(key == chosen_);
    OnPress(line, [this, key] { Turn(grade_, kind_, key); });
  });
  if (anew) list.ScrollTo(0);
  Part("Empty").Show(listed.empty());
  Part("Ghost").Show(listed.empty());
  Part("Info").Show(!listed.empty());
  // ShowChosen can rely on chosen_ being a listed key, since it isn't called for an empty list.
  if (!listed.empty()) ShowChosen();
}

FishItemType WorkshopPage::KindOf(int item) {
  const FishItemType type = CommonScr::Get_St_ItemType(item);
  // Day and night Kemi share the tab of KemiDay.
  return type == FishItemType::KemiNight ? FishItemType::KemiDay : type;
}

bool WorkshopPage::IsOnTab(int item) const {
  return Data().S_T_Item_Data.At(item).Grade == grade_ && KindOf(item) == kind_;
}

void WorkshopPage::ShowProduct(int item) {
  // Kept for Btn_RodSet, as chosen_ is a key from the derived class's list and need not be the
  // item shown here.
  product_ = item;
  CommonScr::Set_S_T_ItemIcon(Part("Info/Thing/ItemIcon"), item, 0);
  Part("Info/Thing/ItemIcon/Count").Hide();
  Write("Info/Name", CommonScr::Get_StItemName(item));
  ShowValues(Part("Info/Lines"), ItemValues(Data().S_T_Item_Data.At(item)));
  Part("Info/Thing/Btn_RodSet")
      .Show(kind_ == FishItemType::Rod && CommonScr::Get_S_T_Key_RodSetEffect(item));
}

void WorkshopPage::ShowCosts(const std::vector<Price>& prices, bool paid) {
  int number = 0;
  for (const Price& price : prices) {
    // The tags are numbered from 1, and the layout needs one for each price.
    auto& tag = Part<PriceTag>("Info/Costs/" + std::to_string(++number) + "/Price");
    paid ? tag.ShowGain(price) : tag.Show(price);
  }
}

void WorkshopPage::ShowState(Object& line, int text, const char* tag) {
  constexpr float left = -107, margin = 12;
  Object& state = line.Part("State");
  state.Show(text != 0);
  if (text == 0) return;
  CommonScr::SetText(state.Part("Text"), text);
  const float width = state.Part<Label>("Text").TextWidth() + 2 * margin;
  state.Get<Sprite>()->SetPicture(tag);
  state.Get<Sprite>()->SetSize({width, state.Get<Sprite>()->Size().y});
  // Keeps the left edge in place however long the text is: one 50 wide gives a width of 74 and a
  // centre at -107 + 37 = -70.
  state.SetPosition({left + width / 2, state.Position().y, 0});
}

void WorkshopPage::Btn_RodSet() {
  Part<UI_InfoRodSet>("UI_InfoRodSet")
      .OpenWindows_RodKey(true, Data().S_T_Item_Data.At(product_).ItemKey);
}
