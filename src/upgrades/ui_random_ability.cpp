/*
 * Lets the player choose a piece of gear, fill the places with stones and trade them for an
 * ability. RandomMode holds the tab, Select_MyItemIndex the gear and placed_ the stones by key,
 * with 0 for an empty place. A placed stone is only set aside: the counts shown are those held
 * less those placed, until Roll passes gear and stones to GiveAbility. While IEnum_Btn_Random
 * plays, RandomEffectFlg holds off buttons and Close; at the end the places are emptied and all is
 * redrawn.
 */
#include "upgrades/ui_random_ability.hpp"

#include <algorithm>

#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_card.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/not_enough.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/badges.hpp"
#include "rules/bag.hpp"
#include "rules/item_names.hpp"
#include "upgrades/ui_ability_view.hpp"

COMPONENT(UI_RandomAbility);
// Lit until the window has been opened once; OpenWindows then sets the value to 1.
MARK(Ability, [] { return Data().MyLocalGameData.Valum[AbilitiesSeen] == 0; });

namespace {

constexpr const char* tabs[] = {"", "Rod", "Prop", "Coustom"};  // by Enum_RandomAbility

const Struct_S_T_FishItem& Row(int stone) {
  return Data().S_T_FishItem_Data.At(stone);
}

std::vector<int> GearOf(Enum_RandomAbility kind) {
  return CommonScr::UsedFirst(
      [kind](const Struct_MyItemData& item) { return CommonScr::AbilityGearOf(item) == kind; });
}

void ShowStone(Object& stone, int key) {
  CommonScr::Set_ItemIconBg(stone.Part("Bg"), Row(key).Grade);
  stone.Part<Sprite>("Icon").SetPicture(Row(key).IconName);
}

}  // namespace

void UI_RandomAbility::Created() {
  OnTab("Frame/Tabs", [this](const std::string& tab) {
    // The position in the array is the value of the enum, so "Prop" at 2 becomes the value 2. The
    // empty name in front keeps the others in step.
    Btn_Tab(static_cast<Enum_RandomAbility>(std::ranges::find(tabs, tab) - tabs));
  });
  OnTab("Frame/Work/Stones", [this](const std::string& stone) { Btn_Stone(Text::ToInt(stone)); });
  for (int place = 1; place <= std::ssize(placed_); place++)
    OnPress(Part("Frame/Work/Rest/Places/" + std::to_string(place) + "/Btn_Exit"),
            [this, place] { Btn_StoneExit(place); });
  OnPress("Frame/Work/Btn_Random", &UI_RandomAbility::Btn_Random);
  OnPress("Frame/Work/Btn_Shop", &UI_RandomAbility::Btn_Shop);
  OnPress("Frame/Work/Btn_CoinShop", &UI_RandomAbility::Btn_CoinShop);
}

void UI_RandomAbility::OpenWindows(bool f_Flg) {
  // A reference, so that setting it below changes the stored value before it is saved.
  int& seen = Data().MyLocalGameData.Valum[AbilitiesSeen];
  if (f_Flg && !OpenFlg) {
    RandomMode = Enum_RandomAbility::Rod;
    Select_MyItemIndex = 0;
    placed_ = {};
  }
  GameWindow::OpenWindows(f_Flg);
  if (!f_Flg || seen != 0) return;
  // Set before AlarmPoint, or the mark above would still find 0 and stay lit.
  seen = 1;
  Data().Save_MyLocalGameData();
  CommonScr::AlarmPoint();
}

void UI_RandomAbility::Close() {
  if (!RandomEffectFlg) GameWindow::Close();
}

void UI_RandomAbility::Set_Windows() {
  constexpr int own_ability = 5953;
  Write("Frame/Desc", own_ability);
  CommonScr::BeginAfter(Part("Frame/Title"), Part("Frame/Desc"));
  ShowGear();
  ShowWork();
}

void UI_RandomAbility::Btn_Tab(Enum_RandomAbility gear) {
  if (RandomEffectFlg) return;
  RandomMode = gear;
  // No item is chosen for now; ShowGear then takes the first of the new tab. The stones stay in
  // their places.
  Select_MyItemIndex = 0;
  Part<RowList>("Frame/List").ScrollTo(0);
  Set_Windows();
}

void UI_RandomAbility::Btn_ClickEvent(int item) {
  if (RandomEffectFlg) return;
  Select_MyItemIndex = item;
  Set_Windows();
}

void UI_RandomAbility::ShowGear() {
  for (auto kind : {Enum_RandomAbility::Rod, Enum_RandomAbility::Prop, Enum_RandomAbility::Coustom})
    Write("Frame/Tabs/" + std::string(tabs[static_cast<int>(kind)]) + "/Count",
          std::to_string(GearOf(kind).size()));
  ChooseTab(Part("Frame/Tabs"), tabs[static_cast<int>(RandomMode)]);
  const std::vector<int> gear = GearOf(RandomMode);
  // Mends the choice before the cards and ShowWork use it. With gear 31 and 40 and a choice of 25,
  // which is gone, 31 is taken; without any gear it becomes 0.
  if (std::ranges::find(gear, Select_MyItemIndex) == gear.end())
    Select_MyItemIndex = gear.empty() ? 0 : gear.front();
  Part("Frame/Empty").Show(gear.empty());
  Part<RowList>("Frame/List").Fill(gear, [this](Object& card, int item) {
    ShowItemCard(card, item, item == Select_MyItemIndex);
    card.Part("Count").Hide();
    OnPress(card, [this, item] { Btn_ClickEvent(item); });
  });
}

void UI_RandomAbility::ShowWork() {
  Object& gear = Part("Frame/Work/Rest/ItemIcon");
  // The answer of Set_MyItemIcon tells whether there is gear to show, and the tuning level is
  // asked for only then.
  gear.Show(CommonScr::Set_MyItemIcon(gear, Select_MyItemIndex));
  gear.Part("Count").Hide();
  if (gear.Shown())
    CommonScr::Set_SlotTuringGrade(gear.Part("TuringGrade"),
                                   CommonScr::Get_MyItem_FisRodLevel(Select_MyItemIndex));
  Write("Frame/Work/Ability/Text", CommonScr::Get_RandomAbilityItemInfo(Select_MyItemIndex, false));
  ShowStones();
}

void UI_RandomAbility::ShowStones() {
  // Must come before the drawing, so that neither places nor counts show stones the player no
  // longer has.
  PutBackWhatIsGone();
  for (size_t i = 0; i < placed_.size(); i++) {
    Object& place = Part("Frame/Work/Rest/Places/" + std::to_string(i + 1));
    ShowOnly(place, placed_[i] ? "Stone" : "Free");
    place.Part("Btn_Exit").Show(placed_[i] != 0);
    if (placed_[i]) ShowStone(place.Part("Stone"), placed_[i]);
  }
  for (size_t i = 0; i < std::size(CommonScr::ability_stones); i++) {
    Object& kind = Part("Frame/Work/Stones/" + std::to_string(i + 1));
    const int stone = CommonScr::ability_stones[i], left = Left(stone);
    ShowStone(kind, stone);
    CommonScr::SetText(kind.Part("Count"), Text::Grouped(int64_t{left}));
    kind.SetAlpha(left > 0 ? 1 : 0.4f);
  }
  Part("Frame/Work/Rest/Glow").Show(IsReady());
  Part<Sprite>("Frame/Work/Btn_Random").SetPicture(IsReady() ? "button.main" : "N_Button_off");
}

// Stones can be sold while the shop lies over this window.
void UI_RandomAbility::PutBackWhatIsGone() {
  // Left is worked out anew for each place, so only as many go as are lacking. With 2 held and 3
  // of a kind placed it is -1; emptying the first of them brings it to 0, and the other two stay.
  for (int& stone : placed_)
    if (stone && Left(stone) < 0) stone = 0;
}

// Below zero when more are placed than held, which PutBackWhatIsGone looks for.
int UI_RandomAbility::Left(int stone) const {
  return CommonScr::Get_RandomStoneCount(stone) -
         static_cast<int>(std::ranges::count(placed_, stone));
}

bool UI_RandomAbility::IsReady() const {
  return Select_MyItemIndex > 0 && std::ranges::count(placed_, 0) == 0;
}

void UI_RandomAbility::Btn_Stone(int position) {
  constexpr int is_put_in = 18;
  const int stone = CommonScr::ability_stones[position - 1];
  // The first empty place, which may lie between filled ones after Btn_StoneExit. It can be the
  // end of the array, so it is tested before it is written through.
  const auto free = std::ranges::find(placed_, 0);
  if (RandomEffectFlg || Select_MyItemIndex == 0 || free == placed_.end() || Left(stone) <= 0)
    return;
  PlaySound(is_put_in);
  *free = stone;
  ShowStones();
  Object& place = Part("Frame/Work/Rest/Places/" + std::to_string(free - placed_.begin() + 1));
  const Vec3 from = Part("Frame/Work/Stones/" + std::to_string(position)).Position();
  // The stone starts where its stock lies, as seen from its new place, and glides to zero. With
  // the stock at x 100 and the place at x 40, it starts at x 60.
  place.Part("Stone").SetPosition(from - place.Position());
  TheEngine().tweens.Position(place.Part("Stone"), {}, 0.2f);
}

void UI_RandomAbility::Btn_StoneExit(int place) {
  if (RandomEffectFlg) return;
  placed_[static_cast<size_t>(place) - 1] = 0;
  ShowStones();
}

void UI_RandomAbility::Btn_Random() {
  constexpr int replace_it = 50020;
  if (RandomEffectFlg || !IsReady()) return;
  // Gear without an ability has nothing to lose, so the question is left out.
  if (Data().MyItemData.At(Select_MyItemIndex).AbilityKind() <= 0) return Roll();
  Ask("Question", {.text = CommonScr::Get_Language_Data(replace_it), .for_good = true},
      &UI_RandomAbility::Roll);
}

void UI_RandomAbility::Roll() {
  // When GiveAbility refuses, nothing is played and the stones stay placed.
  if (CommonScr::GiveAbility(Select_MyItemIndex, placed_)) StartRoutine(IEnum_Btn_Random());
}

// The gear has its ability already; the player learns it when the stones have done their work.
Routine UI_RandomAbility::IEnum_Btn_Random() {
  constexpr int works = 90;
  Busy rolls(RandomEffectFlg);
  PlaySound(works);
  // The places still hold the keys of the stones just used, which the pictures need; they are
  // therefore emptied only at the end.
  for (size_t i = 0; i < placed_.size(); i++)
    Part<Sprite>("Frame/Work/Circle/Stones/" + std::to_string(i + 1))
        .SetPicture(Row(placed_[i]).IconName);
  CommonScr::Set_MyItemIcon(Part("Frame/Work/Circle/ItemIcon"), Select_MyItemIndex);
  Part("Frame/Work/Circle/ItemIcon/Count").Hide();
  Part("Frame/Work/Rest").Hide();
  Part("Frame/Work/Circle").Show();
  co_await RealSeconds(2);
  Part<UI_AbilityView>("UI_AbilityView").OpenFor(Select_MyItemIndex);
  // Waits until the player has closed the view, so the empty places do not appear before the
  // result was seen.
  co_await Until([this] { return !Part<UI_AbilityView>("UI_AbilityView").OpenFlg; });
  Part("Frame/Work/Circle").Hide();
  Part("Frame/Work/Rest").Show();
  // Emptied before the redraw, or the stones used would be taken off the counts a second time.
  placed_ = {};
  Set_Windows();
}

void UI_RandomAbility::Btn_Shop() {
  constexpr int with_stones = 5;
  if (!RandomEffectFlg) The<UI_MybagWindows>()->Open_PackageShop(with_stones);
}

void UI_RandomAbility::Btn_CoinShop() {
  if (!RandomEffectFlg) OpenShopFor(PriceType::RandomStone);
}
