/*
 * Shows the free packs of one tab as cards and lets the player take them. Btn_ClickEvent stores
 * the tab in TabMode, has Set_UI_ItemInfo_List build the cards from it, and then scrolls to the
 * first pack that isn't gone. Taking a pack rebuilds the cards by the same method but leaves out
 * that scrolling. Each card is filled by Set_UI_ItemInfo_Info, with ShowGoods laying out what is
 * inside.
 */
#include "shops/ui_package_shop.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_info.hpp"
#include "rules/packs.hpp"
#include "shops/pack_goods.hpp"

COMPONENT(UI_PackageShop);

namespace {

using CommonScr::Get_Language_Data;

constexpr int first_tab = 1;

// More than three packs are narrower, so that the fourth peeps out.
constexpr size_t most_wide_ones = 3;
constexpr float wide = 364, narrow = 344;

// In one line or two, the upper one as long as the lower or longer. Seven are smaller.
void ShowGoods(Object& holder, const Struct_S_T_Package& pack, RewardInfo& info) {
  std::vector<PackageGoods> goods;
  // Places with no key are dropped first, so that the layout counts just real goods and leaves no
  // gaps.
  std::copy_if(pack.Goods.begin(), pack.Goods.end(), std::back_inserter(goods),
               [](const PackageGoods& one) { return one.Key > 0; });
  const int count = static_cast<int>(goods.size());
  const bool small = count > 6;
  const float step = small ? 84 : 108;
  // Five goods give three above and two below: with a step of 108 the upper ones stand at x -108,
  // 0 and 108, the lower at -54 and 54, and the lines at y 54 and -54. Up to three share one line
  // at y 0.
  const int upper = count <= 3 ? count : (count + 1) / 2;
  // The holder is filled again with each redrawing, and the old cells would otherwise stay under
  // the new.
  holder.DestroyChildren();
  for (int place = 0; place < count; place++) {
    auto cell =
        TheEngine().Instance(small ? "Prefabs/PackGoodsSmall" : "Prefabs/PackGoods", holder);
    const bool below = place >= upper;
    const int in_line = below ? count - upper : upper, number = below ? place - upper : place;
    const float x = static_cast<float>(number) - static_cast<float>(in_line - 1) / 2;
    const float y = count == upper ? 0 : below ? -0.5f : 0.5f;
    cell->SetPosition({x * step, y * step, 0});
    ShowPackGoods(*cell, goods[static_cast<size_t>(place)], info);
  }
}

}  // namespace

void UI_PackageShop::Created() {
  OnTab("Tabs", [this](const std::string& tab) { Btn_ClickEvent(Text::ToInt(tab)); });
}

void UI_PackageShop::OpenWindows(bool f_Flg) {
  if (f_Flg) Btn_ClickEvent(first_tab);
  WindowPage::OpenWindows(f_Flg);
}

// What can still be taken is in view.
void UI_PackageShop::Btn_ClickEvent(int f_Tab) {
  TabMode = f_Tab;
  Set_UI_ItemInfo_List();
  const auto packs = CommonScr::PacksOn(TabMode);
  const auto left = std::ranges::find_if_not(packs, CommonScr::IsSoldOut);
  // Both lists are moved, as which of them is in view was settled by the number of packs. If all
  // packs are sold out, the lists stay at the start.
  for (const char* list : {"Lists/Wide", "Lists/Narrow"}) {
    Part<RowList>(list).ScrollTo(0);
    if (left != packs.end())
      Part<RowList>(list).ScrollToRow(static_cast<int>(left - packs.begin()));
  }
}

void UI_PackageShop::Set_UI_ItemInfo_List() {
  constexpr int by_mail = 5370, for_beginners = 5272;
  for (const auto& [key, tab] : Data().S_T_PackageShopList_Data)
    Write("Tabs/" + std::to_string(key) + "/Text", tab.NameID);
  ChooseTab(Part("Tabs"), std::to_string(TabMode));
  Write("Desc", Get_Language_Data(by_mail) +
                    (TabMode == first_tab ? " " + Get_Language_Data(for_beginners) : ""));

  // Copied into the filling function, so rows filled later still find their pack.
  const auto packs = CommonScr::PacksOn(TabMode);
  const bool many = packs.size() > most_wide_ones;
  const std::string list = many ? "Narrow" : "Wide";
  ShowOnly(Part("Lists"), list);
  Part<RowList>("Lists/" + list)
      .Fill(static_cast<int>(packs.size()), [this, many, packs](Object& card, int place) {
        const float width = many ? narrow : wide;
        for (const char* ground : {"Ground", "Band", "Veil"}) {
          auto& sprite = card.Part<Sprite>(ground);
          sprite.SetSize({width, sprite.Size().y});
        }
        Set_UI_ItemInfo_Info(card, place, packs[static_cast<size_t>(place)]);
      });
}

void UI_PackageShop::Set_UI_ItemInfo_Info(Object& card, int place, int key) {
  constexpr int grounds = 6;
  const Struct_S_T_Package& pack = Data().S_T_Package_Data.At(key);
  const bool sold_out = CommonScr::IsSoldOut(key);
  const bool korean = Profile().Language() == CommonScr::korean;
  // Six grounds take turns: place 0 has EventShop1, place 5 EventShop6, and place 6 EventShop1
  // again.
  card.Part<Sprite>("Ground").SetPicture("EventShop" + std::to_string(place % grounds + 1));
  CommonScr::SetText(card.Part("Name"), pack.PackageNameID);
  card.Part<Sprite>("Banner").SetPicture(pack.EventTextImgName);
  // The banner picture is for Korean; with another language it is hidden and the promise is
  // written as text instead.
  card.Part("Banner").Show(korean);
  CommonScr::SetText(card.Part("Promise"), korean ? "" : Get_Language_Data(pack.EventProduct));
  ShowGoods(card.Part("Goods"), pack, Part<RewardInfo>("RewardInfo"));
  card.Part("Btn_Buy").Show(!sold_out);
  card.Part("Veil").Show(sold_out);
  card.Part("SoldOut").Show(sold_out);
  OnPress(card.Part("Btn_Buy"), [this, key] { Btn_BuyPackage(key); });
}

void UI_PackageShop::Btn_BuyPackage(int f_Key) {
  constexpr int taken = 19, all_yours = 5173;
  // If the pack isn't taken, nothing is redrawn, played or said here.
  if (!CommonScr::TakePack(f_Key)) return;
  Set_UI_ItemInfo_List();
  PlaySound(taken);
  Ask("Question", Notice(all_yours));
}
