/*
 * Lets the player turn a piece of old tackle into something new, or break it down into stones. A
 * tab picks a kind, the list shows the tackle of that kind from the bag, and the chosen bag key in
 * Select_ItemNum drives the stones and the preview at the right. Set_Windows draws all of it again
 * from the bag, so a press that changes something calls it afterwards. While works_ is set,
 * presses that would change or leave the window are ignored.
 */
#include "upgrades/ui_synthesis_windows.hpp"

#include <algorithm>

#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_card.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_info.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/item_names.hpp"
#include "rules/packs.hpp"
#include "upgrades/ui_make_view.hpp"

COMPONENT(UI_SynthesisWindows);

namespace {

// The names stand in the order of Enum_Synthesis_ItemType, because places in this array and values
// of the enum are cast into each other: "Hook" is at 3, as Hook is. The first is empty, for None.
constexpr const char* tabs[] = {"", "Bob", "Line", "Hook", "Kemi"};

// Day and night Kemi share one tab. Other types give None, which neither FirstWithTackle nor
// ShowTabs asks for.
Enum_Synthesis_ItemType TabOf(FishItemType type) {
  using enum Enum_Synthesis_ItemType;
  switch (type) {
    case FishItemType::Bob:
      return Bob;
    case FishItemType::Line:
      return Line;
    case FishItemType::Hook:
      return Hook;
    case FishItemType::KemiDay:
    case FishItemType::KemiNight:
      return Kemi;
    default:
      return None;
  }
}

// Amounts go by the keys of what they are, and items have some too.
Price AsPrice(const CommonScr::Stones& stones) {
  return {static_cast<PriceType>(stones.item), stones.count};
}

}  // namespace

void UI_SynthesisWindows::Created() {
  OnTab("Frame/Tabs", [this](const std::string& tab) {
    Btn_Tab(static_cast<Enum_Synthesis_ItemType>(std::ranges::find(tabs, tab) - tabs));
  });
  OnPress("Frame/Make/Btn_Synthesis", &UI_SynthesisWindows::Btn_Synthesis);
  OnPress("Frame/Make/Btn_Decomposition", &UI_SynthesisWindows::Btn_Decomposition);
  OnPress("Frame/Make/Btn_ItemInfo", &UI_SynthesisWindows::Btn_ItemInfo);
  OnPress("Frame/Make/Btn_Shop", &UI_SynthesisWindows::Btn_Shop);
}

void UI_SynthesisWindows::OpenWindows(bool f_Flg) {
  // A window that is already open keeps its tab and choice when it is opened again.
  if (f_Flg && !OpenFlg) {
    PlaySound(click_sound);
    Synthesis_ItemType = FirstWithTackle();
    Select_ItemNum = 0;
  }
  GameWindow::OpenWindows(f_Flg);
}

void UI_SynthesisWindows::Close() {
  if (!works_) GameWindow::Close();
}

void UI_SynthesisWindows::Btn_Tab(Enum_Synthesis_ItemType kind) {
  if (works_) return;
  Synthesis_ItemType = kind;
  Select_ItemNum = 0;
  Part<RowList>("Frame/List").ScrollTo(0);
  Set_Windows();
}

void UI_SynthesisWindows::Btn_SelectMyItem(int item) {
  if (works_) return;
  Select_ItemNum = item;
  Set_Windows();
  // SynthesisOf gives null where there is no recipe, so that is checked before the stones are.
  const Struct_S_T_Synthesis* recipe = CommonScr::SynthesisOf(item);
  if (recipe && CommonScr::HasStonesFor(*recipe)) TellThatItCanBeMade();
}

// Lets the stones' icons grow from nothing to full size, and plays the sound once they have, after
// the same 0.2 seconds.
void UI_SynthesisWindows::TellThatItCanBeMade() {
  constexpr int ready = 18;
  constexpr float seconds = 0.2f;
  Part("Frame/Make/Stones").EachChild([](Object& stone) {
    stone.Part("Icon").SetScale(0);
    TheEngine().tweens.Scale(stone.Part("Icon"), 1, seconds);
  });
  After(seconds, [] { PlaySound(ready); });
}

// Goes through the bag anew on each call, so a piece that has left it drops out at the next
// drawing.
std::vector<int> UI_SynthesisWindows::Listed(Enum_Synthesis_ItemType kind) {
  std::vector<int> keys;
  for (const auto& [key, item] : Data().MyItemData)
    if (CommonScr::IsOldTackle(item) && TabOf(CommonScr::Get_ItemType(key)) == kind)
      keys.push_back(key);
  return keys;
}

// Tries the kinds in the order of the tabs. With no old tackle at all it falls back to Bob, whose
// list is then empty.
Enum_Synthesis_ItemType UI_SynthesisWindows::FirstWithTackle() {
  using enum Enum_Synthesis_ItemType;
  for (auto kind : {Bob, Line, Hook, Kemi})
    if (!Listed(kind).empty()) return kind;
  return Bob;
}

void UI_SynthesisWindows::ShowTabs() const {
  ChooseTab(Part("Frame/Tabs"), tabs[static_cast<int>(Synthesis_ItemType)]);
  // Starts from 1, as None has no tab. A kind without tackle gets an empty text and not a 0.
  for (int kind = 1; kind < static_cast<int>(std::size(tabs)); kind++) {
    const size_t count = Listed(static_cast<Enum_Synthesis_ItemType>(kind)).size();
    Write(std::string("Frame/Tabs/") + tabs[kind] + "/Count",
          count > 0 ? std::to_string(count) : "");
  }
}

void UI_SynthesisWindows::Set_Windows() {
  CommonScr::BeginAfter(Part("Frame/Title"), Part("Frame/Desc"));
  ShowTabs();
  const std::vector<int> old = Listed(Synthesis_ItemType);
  // The choice is checked before the list, the stones and the preview are drawn, since all three
  // read it. A key that isn't under this tab, as when the piece is gone, becomes 0.
  if (std::ranges::find(old, Select_ItemNum) == old.end()) Select_ItemNum = 0;
  Part("Frame/Empty").Show(old.empty());
  Part<RowList>("Frame/List").Fill(old, [this](Object& card, int item) {
    ShowItemCard(card, item, item == Select_ItemNum);
    for (const char* of_no_use : {"Count", "TuringGrade"}) card.Part(of_no_use).Hide();
    OnPress(card, [this, item] { Btn_SelectMyItem(item); });
  });
  ShowStones();
  Set_MakeWindows();
}

void UI_SynthesisWindows::ShowStones() const {
  constexpr int owned = 5276;
  constexpr Colour enough{255, 255, 255}, lacking{255, 107, 92};
  const Struct_S_T_Synthesis* recipe = CommonScr::SynthesisOf(Select_ItemNum);
  for (int colour = 1; colour <= synthesis_colours; colour++) {
    Object& stone = Part("Frame/Make/Stones/" + std::to_string(colour));
    const int held = CommonScr::Get_StoneItemCount(static_cast<Enum_SynStoneType>(colour));
    // Without a recipe every need is 0, so each stone is half transparent and its number white.
    // With 5 needed and 3 held the stone is opaque and its number has the colour for lacking.
    const int needed = recipe ? recipe->Stone[colour] : 0;
    stone.SetAlpha(needed > 0 ? 1 : 0.5f);
    CommonScr::SetText(stone.Part("Count"), Text::Grouped(int64_t{needed}));
    stone.Part<Label>("Count").SetColour(held < needed ? lacking : enough);
    CommonScr::SetText(stone.Part("Owned"),
                       CommonScr::Get_Language_Data(owned) + " " + Text::Grouped(int64_t{held}));
  }
}

void UI_SynthesisWindows::Set_MakeWindows() const {
  const Struct_S_T_Synthesis* recipe = CommonScr::SynthesisOf(Select_ItemNum);
  Object& old = Part("Frame/Make/Old");
  old.Show(CommonScr::Set_MyItemIcon(old.Part("ItemIcon"), Select_ItemNum));
  old.Part("ItemIcon/Count").Hide();
  if (old.Shown()) CommonScr::SetText(old.Part("Name"), CommonScr::Get_MyItemName(Select_ItemNum));
  Object& made = Part("Frame/Make/New");
  made.Show(recipe != nullptr);
  const bool possible = recipe && CommonScr::HasStonesFor(*recipe);
  Part("Frame/Make/Glow").Show(possible);
  Part<Sprite>("Frame/Make/Btn_Synthesis").SetPicture(possible ? "N_Button_4" : "N_Button_off");
  // The new side is hidden by now and the button drawn as off, so nothing further needs filling.
  if (!recipe) return;
  const int item = recipe->Make_St_ItemKey;
  CommonScr::Set_S_T_ItemIcon(made.Part("ItemIcon"), item, 0);
  made.Part("ItemIcon/Count").Hide();
  CommonScr::SetText(made.Part("Name"), CommonScr::Get_StItemName(item));
  Part<RewardInfo>("RewardInfo").OpenOn(made.Part("ItemIcon"), item);
}

void UI_SynthesisWindows::Btn_Synthesis() {
  constexpr int choose_first = 5893, too_few_stones = 5894;
  if (works_) return;
  if (Select_ItemNum == 0) return Ask("Question", Notice(choose_first));
  // Synthesise makes the exchange and returns the key of what was made. A 0 means that nothing
  // was, and leads on to the offer of the shop.
  if (const int made = CommonScr::Synthesise(Select_ItemNum))
    return StartRoutine(IEnum_Synthesis(made));
  // The offer depends on whether a pack holds the kind of stone that this piece would break into.
  const bool in_a_pack =
      CommonScr::IsInAPack(AsPrice(CommonScr::StonesIn(Select_ItemNum)).currency);
  Ask("Question", OfferShop(too_few_stones, in_a_pack), &UI_SynthesisWindows::Btn_Shop);
}

// The new thing is in the mail already.
Routine UI_SynthesisWindows::IEnum_Synthesis(int made) {
  constexpr int works = 90;
  // The exchange was made before the routine began, so the wait is only for show. Meanwhile works_
  // keeps Close and the buttons that check it from doing anything.
  Busy working(works_);
  PlaySound(works);
  Part("Frame/Make/Effect").Show();
  co_await RealSeconds(2);
  Part("Frame/Make/Effect").Hide();
  Set_Windows();
  Part<UI_MakeView>("UI_MakeView").OpenWindows(true, made, UprgaedItemMode::Synthesis);
}

void UI_SynthesisWindows::Btn_Decomposition() {
  constexpr int break_it_down = 5895, breaks = 13;
  const Price gain = AsPrice(CommonScr::StonesIn(Select_ItemNum));
  if (works_ || gain.amount <= 0) return;
  // Nothing is broken until the player agrees: the question shows the stones to be gained, and the
  // work waits in the callback.
  Ask("Question",
      {.text = CommonScr::Get_Language_Data(break_it_down), .prices = {gain}, .for_good = true},
      [this] {
        PlaySound(breaks);
        CommonScr::BreakIntoStones(Select_ItemNum);
        Set_Windows();
      });
}

void UI_SynthesisWindows::Btn_ItemInfo() {
  // With nothing chosen there is no such item and Find gives null, so the press does nothing.
  const Struct_MyItemData* item = Data().MyItemData.Find(Select_ItemNum);
  if (item) Part<RewardInfo>("RewardInfo").OpenFor(item->ItemKey);
}

void UI_SynthesisWindows::Btn_Shop() {
  constexpr int with_stones = 5;
  if (!works_) The<UI_MybagWindows>()->Open_PackageShop(with_stones);
}
