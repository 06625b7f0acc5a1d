/*
 * Plays the property window through its buttons and compares the texts shown and the player's
 * stored grades, points and badges. The fixture starts from a fixed set of grades, and a test
 * changes single fields through the reference mine before or between taps. Open must come first,
 * because Touch, Choose, Asked and Answer address parts of the opened window. An error logged
 * during a test fails it at the end.
 */
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "kit/not_enough.hpp"
#include "lobby/in_the_lobby.hpp"
#include "upgrades/ui_property_windows.hpp"

namespace {

class SkillWindow : public InTheLobby {
 protected:
  SkillWindow() {
    Profile().Level = 23;
    // This assignment resets the fields it does not name, so the grades have to be set after it.
    mine = {.PointCount = 3, .ItemCount = 31};
    mine.LandingExp = mine.SellGold = 5;
    mine.LandingGold = mine.ChemAttack = 4;
    mine.LifeEco = 2;
  }
  ~SkillWindow() override { EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text; }
  void Open() {
    Tap("SideMenu/Dock/Btn_Upgrade");
    Run(0.3f);
    Tap("SideMenu/Dock/Upgrade/Btn_Property");
    Run(0.3f);
  }
  void Touch(const std::string& part) {
    Tap(window + part);
    Run(0.3f);
  }
  void Choose(int skill) { Touch("Frame/Boards/Fishing/Skills/" + std::to_string(skill)); }
  std::string Asked() { return Read(window + "Question/Windows/Frame/Desc"); }
  void Answer(bool yes) {
    Touch(std::string("Question/Windows/Frame/") + (yes ? "Btn_Yes" : "Btn_No"));
  }
  std::string Text(int id) { return CommonScr::Get_Language_Data(id); }
  const std::string window = "UI_PropertyWindows/Windows/";
  Struct_MyChProperty& mine = Data().MyChPropertyData;
};

constexpr int strike = 4, quick_attacks = 10;

}  // namespace

TEST_F(SkillWindow, RaisesASkillForAPointAndBadges) {
  mine.NewMark = 1;
  // The skill stands at 4, so the row for grade 5 holds the price. The player gets exactly that
  // many badges, and 0 are left after the purchase.
  const int price = Data().S_T_CharacterProperty.At(strike).Grade[5].Item;
  mine.ItemCount = price;
  Open();
  Choose(strike);
  Touch("Frame/Info/Btn_Up");
  Shot("skill question");
  // Declining must leave the grade at 4 before the same question is accepted.
  Answer(false);
  EXPECT_EQ(mine.ChemAttack, 4);
  Touch("Frame/Info/Btn_Up");
  Answer(true);
  EXPECT_EQ(mine.ChemAttack, 5);
  EXPECT_EQ(mine.ItemCount, 0);
  EXPECT_EQ(mine.PointCount, 2);
  Shot("skill rises");
  // Both taps fall into the time in which the rise is still shown. They must change nothing: the
  // old skill stays chosen and the window stays open until the three seconds below are over.
  Choose(quick_attacks);
  Touch("Frame/Btn_Exit");
  EXPECT_EQ(The<UI_PropertyWindows>()->SelectIndex, CharacterPropertyType::ChemAttack);
  EXPECT_TRUE(Shows(window + "Frame"));
  Run(3);
  Shot("skill full");
  Touch("Frame/Btn_Exit");
  EXPECT_FALSE(Shows(window + "Frame"));
  EXPECT_FALSE(Shows("SideMenu/Dock/Upgrade/Btn_Property/Alarm")) << "nothing new waits there";
  // Empties the data in memory, so the values checked next can only come from what the purchase
  // saved.
  mine = {};
  Data().Load_MyChPropertyData();
  EXPECT_EQ(mine.ChemAttack, 5);
  EXPECT_EQ(mine.NewMark, 0);
}

TEST_F(SkillWindow, TellsWhatTheNextGradeLacks) {
  Open();
  Choose(strike);
  auto told = [&] {
    Touch("Frame/Info/Btn_Up");
    const std::string text = Asked();
    // Closes the question without buying: No if there is such a button, otherwise Yes, which is
    // then the only answer.
    Answer(!Shows(window + "Question/Windows/Frame/Btn_No"));
    return text;
  };
  mine.ItemCount = 0;
  EXPECT_EQ(told(), NotEnough(PriceType::ChProperty).text);
  // Badges are still at 0, so both are lacking now, and the text about points is expected to win.
  mine.PointCount = 0;
  EXPECT_EQ(told(), Text(5781));
  // Points suffice again and badges are still missing, yet at grade 5 the text has to end with
  // 5783 instead of naming the badges.
  mine.PointCount = 5;
  mine.ChemAttack = 5;
  EXPECT_TRUE(told().ends_with(Text(5783)));
  Choose(quick_attacks);
  Touch("Frame/Info/Btn_Up");
  EXPECT_FALSE(Shows(window + "Question/Windows"))
      << "what keeps it closed stands above the button";
  EXPECT_EQ(Read(window + "Frame/Info/Takes/Way"),
            CommonScr::Get_Language_Data(
                5747, std::to_string(Data().S_T_CharacterProperty.At(quick_attacks).NeedPoint)));
}

TEST_F(SkillWindow, ResetsOneBoard) {
  mine.Costume_Combo = 2;
  Open();
  Touch("Frame/Tabs/Costume");
  Touch("Frame/Info/Btn_Init");
  EXPECT_EQ(Asked(), Text(5867));
  Answer(true);
  EXPECT_EQ(Asked(), Text(5785));
  Answer(true);
  // The 3 points at the start and the 2 from Costume_Combo make 5. SellGold belongs to another
  // board and keeps its grade.
  EXPECT_EQ(mine.PointCount, 5);
  EXPECT_EQ(mine.SellGold, 5);
  Touch("Frame/Info/Btn_Init");
  EXPECT_FALSE(Shows(window + "Question/Windows")) << "there is nothing to give back";
}

TEST_F(SkillWindow, LeadsToTheMailAndIsThereAfterwards) {
  Open();
  Touch("Frame/Tabs/Costume");
  Touch("Frame/Info/Btn_MailBox");
  EXPECT_TRUE(Shows("UI_MailBox/Windows"));
  // Changed while the mail covers the window, so reading 77 afterwards proves that the count is
  // refreshed on the way back.
  mine.ItemCount = 77;
  Tap("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  Run(0.3f);
  EXPECT_EQ(Read(window + "Frame/Badges/Count"), "77");
  EXPECT_EQ(The<UI_PropertyWindows>()->Mode, PropertyMode::Coustume);
}

TEST_F(SkillWindow, SpeaksAllLanguages) {
  Open();
  for (int language = 1; language <= 4 && Watched(); language++) {
    Profile().Language() = language;
    // The previous round ended on the costume tab, and Choose only reaches skills of the fishing
    // board.
    Touch("Frame/Tabs/Fishing");
    Choose(strike);
    Shot("skills-" + std::to_string(language));
    Choose(14);
    Shot("skills-closed-" + std::to_string(language));
    Touch("Frame/Tabs/Costume");
    Shot("skills-costumes-" + std::to_string(language));
  }
}
