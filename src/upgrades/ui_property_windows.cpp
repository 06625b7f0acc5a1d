/*
 * Shows the skills on two boards with the details of the selected one, and lets the player raise
 * it or take back the points of a board. Mode picks the board and SelectIndex the skill; a press
 * on a tab or skill sets them and calls Set_Windows, which redraws the counts, the cells and
 * lastly the details. Cells are named by skill number, which SkillOf reads and Chosen writes.
 * While IEnum_PropertyUp celebrates, EffectUpFlg makes the buttons and Close do nothing.
 */
#include "upgrades/ui_property_windows.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/not_enough.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/badges.hpp"
#include "upgrades/skill_looks.hpp"

COMPONENT(UI_PropertyWindows);
MARK(Skills, [] {
  return Profile().Level >= CommonScr::skills_from_level && CommonScr::Alarm_ChProperty();
});

using Skill = CharacterPropertyType;

namespace {

constexpr int is_full = 5783;

// The parts' names must be the numbers of the enum: a cell named "7" stands for the skill whose
// value is 7.
Skill SkillOf(std::string_view name) {
  return static_cast<Skill>(Text::ToInt(name));
}

std::string NameOf(Skill skill) {
  return CommonScr::Get_Language_Data(
      Data().S_T_CharacterProperty.At(static_cast<int>(skill)).NameID);
}

Price PriceOf(Skill skill) {
  return {PriceType::ChProperty, CommonScr::Get_CharacterPropertyGrade_ItemCount(skill)};
}

// A text that follows a name, without its line break.
std::string AsAWhole(int text) {
  const std::string whole = CommonScr::Get_Language_Data(text);
  // Drops the breaks in front only. The text must hold something else as well: of nothing but
  // breaks, find_first_not_of gives npos and substr throws.
  return whole.substr(whole.find_first_not_of("\r\n"));
}

// What keeps it closed, where something does.
std::string WayTo(Skill skill) {
  // The points spent are tested first, so the skill before is named only once they suffice. With
  // 10 needed, 9 spent gives the text about points, while 10 goes on to Get_Condition. An empty
  // result means that the way is open.
  constexpr int after_points = 5747, after_the_one_before = 50400;
  const int points = CommonScr::Get_CharacterPropertyGrade_Point(skill);
  std::string way;
  if (points > CommonScr::Get_TotalAllPoint())
    way = CommonScr::Get_Language_Data(after_points, std::to_string(points));
  else if (!CommonScr::Get_Condition(skill))
    way = CommonScr::Get_Language_Data(after_the_one_before);
  return way;
}

}  // namespace

void UI_PropertyWindows::Created() {
  OnTab("Frame/Tabs",
        [this](const std::string& tab) { tab == "Fishing" ? BtnTab_Fishing() : BtnTab_Costume(); });
  for (const char* board : {"Frame/Boards/Fishing/Skills", "Frame/Boards/Costume/Skills"})
    OnTab(board, [this](const std::string& skill) { Btn_PropertyIcon(SkillOf(skill)); });
  OnPress("Frame/Info/Btn_Up", &UI_PropertyWindows::Btn_ProPertyUp);
  OnPress("Frame/Info/Btn_Init", &UI_PropertyWindows::Btn_Init);
  OnPress("Frame/Info/Btn_MailBox", &UI_PropertyWindows::Btn_MailBox);
  OnPress("Frame/Info/Btn_CoinShop", &UI_PropertyWindows::Btn_CoinShop);
}

void UI_PropertyWindows::OpenWindows(bool f_Flg) {
  // Read before the call to the base class, which may change OpenFlg. A repeated call with the
  // same value thus neither resets the choice nor clears the mark.
  const bool changes = OpenFlg != f_Flg;
  if (changes && f_Flg) {
    PlaySound(click_sound);
    CommonScr::Set_InitUserPropertyPoint();
    Mode = PropertyMode::Fishing;
    SelectIndex = Skill::LandingGold;
  }
  GameWindow::OpenWindows(f_Flg);
  if (!changes || f_Flg) return;
  // The mark is cleared and saved before AlarmPoint, so that the alarms are worked out from the
  // new value.
  Data().MyChPropertyData.NewMark = 0;
  Data().Save_MyChProperty();
  CommonScr::AlarmPoint();
}

void UI_PropertyWindows::Close() {
  if (!EffectUpFlg) GameWindow::Close();
}

void UI_PropertyWindows::Turn(PropertyMode board) {
  if (EffectUpFlg) return;
  Mode = board;
  // The selection must move along with the board, because Chosen looks for SelectIndex among the
  // cells of the board shown.
  SelectIndex = board == PropertyMode::Fishing ? Skill::LandingGold : Skill::Costume_Attack;
  Set_Windows();
}

void UI_PropertyWindows::Btn_PropertyIcon(Skill skill) {
  if (EffectUpFlg) return;
  SelectIndex = skill;
  Set_Windows();
}

Object& UI_PropertyWindows::Board() const {
  return Part(Mode == PropertyMode::Fishing ? "Frame/Boards/Fishing" : "Frame/Boards/Costume");
}

Object& UI_PropertyWindows::Chosen() const {
  return Board().Part("Skills/" + std::to_string(static_cast<int>(SelectIndex)));
}

void UI_PropertyWindows::Set_Windows() {
  constexpr int takes_a_point = 5740, levels_bring_points = 5793;
  constexpr Colour to_be_used{255, 214, 102}, none{255, 255, 255};
  const int spent = CommonScr::Get_TotalAllPoint();
  Write("Frame/Desc", CommonScr::Get_Language_Data(takes_a_point) + " " +
                          CommonScr::Get_Language_Data(levels_bring_points));
  CommonScr::BeginAfter(Part("Frame/Title"), Part("Frame/Desc"));
  Write("Frame/Spent/Count", std::to_string(spent));
  Write("Frame/Badges/Count", Text::Grouped(CommonScr::Held(PriceType::ChProperty)));
  const int64_t points = CommonScr::Held(PriceType::ChPropertyPoint);
  Write("Frame/Points/Count", Text::Grouped(points));
  Part<Label>("Frame/Points/Count").SetColour(points > 0 ? to_be_used : none);

  // Tab and board share one name, "Fishing" or "Costume", so Board().Name() serves for both and
  // the two must be named alike.
  ChooseTab(Part("Frame/Tabs"), Board().Name());
  ShowOnly(Part("Frame/Boards"), Board().Name());
  Board().Part("Needs").EachChild([spent](Object& column) {
    // A column bears the number of a skill and shows the points that skill needs. It is solid from
    // exactly that many spent: with 10 needed, 9 leaves it at half.
    const int needed = CommonScr::Get_CharacterPropertyGrade_Point(SkillOf(column.Name()));
    CommonScr::SetText(column.Part("Text"), std::to_string(needed));
    column.SetAlpha(needed <= spent ? 1 : 0.5f);
  });
  Board().Part("Skills").EachChild([this](Object& cell) {
    ShowSkill(cell, SkillOf(cell.Name()));
    cell.Part("Chosen").Show(SkillOf(cell.Name()) == SelectIndex);
  });
  // Comes after the cells, since the details copy their picture from the chosen cell.
  Set_InfoWindows();
}

void UI_PropertyWindows::Set_InfoWindows() const {
  const int grade = CommonScr::Get_CharacterGrade(SelectIndex);
  const int highest = CommonScr::HighestGrade(Mode);
  const bool full = grade >= highest;
  ShowSkillPicture(Part("Frame/Info"), Chosen().Part<Sprite>("Icon").Picture(),
                   CommonScr::Get_Condition(SelectIndex));
  Write("Frame/Info/Name", NameOf(SelectIndex));
  Write("Frame/Info/Grade", std::to_string(grade) + "/" + std::to_string(highest));
  ShowSkillSteps(Part("Frame/Info/Steps"), grade, highest);
  Write("Frame/Info/Now", SkillEffect(SelectIndex, grade));
  Part("Frame/Info/Next").Show(!full);
  // Asked for even at the highest grade, where the line above has hidden it.
  Write("Frame/Info/Next/Text", SkillEffect(SelectIndex, grade + 1));
  Part("Frame/Info/Full").Show(full);
  Write("Frame/Info/Full/Text", AsAWhole(is_full));

  // Empty both when the skill is open and when it is full; in the second case the whole Takes part
  // is hidden, so the two are not confused.
  const std::string closed = full ? "" : WayTo(SelectIndex);
  Part("Frame/Info/Takes").Show(!full);
  ShowOnly(Part("Frame/Info/Takes"), closed.empty() ? "Badges" : "Way");
  Write("Frame/Info/Takes/Way", closed);
  Part<PriceTag>("Frame/Info/Takes/Badges/Cost").Show(PriceOf(SelectIndex));
  // Refusal knows nothing of badges or of the skill before, so those are tested beside it. The
  // result changes only the picture, and Btn_ProPertyUp tests again when pressed.
  const bool can = closed.empty() && Refusal().empty() &&
                   CommonScr::Lacking({PriceOf(SelectIndex)}) == PriceType::None;
  Part<Sprite>("Frame/Info/Btn_Up").SetPicture(can ? "button.main" : "N_Button_off");
}

// Gives the first reason that holds, or an empty text if none does. The highest grade comes first,
// so a finished skill is never said to lack points.
std::string UI_PropertyWindows::Refusal() const {
  constexpr int no_points = 5781, too_few_spent = 5782;
  const int needed = CommonScr::Get_CharacterPropertyGrade_Point(SelectIndex);
  if (CommonScr::Get_CharacterGrade(SelectIndex) >= CommonScr::HighestGrade(Mode))
    return "[D1FD00]" + NameOf(SelectIndex) + "[-]" + CommonScr::Get_Language_Data(is_full);
  if (CommonScr::Held(PriceType::ChPropertyPoint) <= 0)
    return CommonScr::Get_Language_Data(no_points);
  if (CommonScr::Get_TotalAllPoint() < needed)
    return CommonScr::Get_Language_Data(too_few_spent, std::to_string(needed));
  return "";
}

void UI_PropertyWindows::Btn_ProPertyUp() {
  constexpr int upgrade_it = 5779;
  // A skill that fails Get_Condition is passed over without a notice; the details already show
  // what keeps it closed.
  if (EffectUpFlg || !CommonScr::Get_Condition(SelectIndex)) return;
  if (const std::string why = Refusal(); !why.empty()) return Ask("Question", Notice(why));
  const auto offer = [skill = SelectIndex] {
    return Offer{
        .text = "[D1FD00]" + NameOf(skill) + "[-]" + CommonScr::Get_Language_Data(upgrade_it),
        .prices = {PriceOf(skill)}};
  };
  // The purchase counts as done as soon as the grade is raised; the celebration runs on by itself
  // afterwards.
  Buy("Question", offer, [this] {
    if (!CommonScr::RaiseSkill(SelectIndex)) return false;
    StartRoutine(IEnum_PropertyUp());
    return true;
  });
}

// Grade and badges have changed hands already; the way to the next skill opens at the end. It is
// short, as there are many points to spend.
Routine UI_PropertyWindows::IEnum_PropertyUp() {
  constexpr int rises = 72, shines = 90, risen = 71;
  constexpr float shining = 0.6f, opening = 0.5f;
  // Lives in the coroutine to its end, and so keeps EffectUpFlg tied to the whole celebration
  // across the waits.
  Busy celebrates(EffectUpFlg);
  PlaySound(rises);
  PlaySound(shines);
  co_await NextFrame();
  Set_Windows();
  Object& cell = Chosen();
  // Not each cell has a way onwards, hence the empty Ref. Whether it opens is read from the
  // redrawn bar before that is set back to 0 to be filled again.
  const auto way = cell.Child("Way") ? cell.Child("Way")->Get<Bar>() : Ref<Bar>();
  const bool opens = way && way->Value() > 0;
  if (opens) way->SetValue(0);
  auto& sparks = Part<Particles>("Frame/Effect");
  // Adds only the positions of Boards and of the cell, so the parts between them must lie at zero
  // for the sparks to meet the cell.
  sparks.Host().SetPosition(Part("Frame/Boards").Position() + cell.Position());
  sparks.Emit(true);
  TheEngine().tweens.Scale(cell, 1.2f, 0.3f, Ease::BounceOut);
  co_await RealSeconds(shining);
  PlaySound(risen);
  sparks.Emit(false);
  TheEngine().tweens.Scale(cell, 1, 0.2f);
  // Fills the bar over half a second: at 0.25 s it stands at 0.5. The last step falls short of the
  // end, so the bar is set to 1 afterwards.
  for (float passed = 0; opens && passed < opening; passed += TheEngine().time.real_delta) {
    way->SetValue(passed / opening);
    co_await NextFrame();
  }
  if (opens) way->SetValue(1);
}

void UI_PropertyWindows::Btn_Init() {
  constexpr int fishing = 5786, costumes = 5867, points_are_back = 5785, given_back = 18;
  const bool of_fishing = Mode == PropertyMode::Fishing;
  // Counts the points of the shown board alone; with none spent there, the player is not asked at
  // all.
  const int spent =
      of_fishing ? CommonScr::Get_TotalFishingPoint() : CommonScr::Get_TotalCostumePoint();
  if (EffectUpFlg || spent == 0) return;
  Ask("Question",
      {.text = CommonScr::Get_Language_Data(of_fishing ? fishing : costumes), .for_good = true},
      [this] {
        CommonScr::InitPropertyPoint(Mode);
        Set_Windows();
        Ask("Question", Notice(points_are_back));
        PlaySound(given_back);
      });
}

void UI_PropertyWindows::Btn_MailBox() {
  if (!EffectUpFlg) The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Mail);
}

void UI_PropertyWindows::Btn_CoinShop() {
  // Badges are the currency here, the same one that PriceOf asks for a grade.
  if (!EffectUpFlg) OpenShopFor(PriceType::ChProperty);
}
