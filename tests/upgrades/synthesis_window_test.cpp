/*
 * Takes a fishing line through the synthesis window: refused without a choice, refused without
 * stones, made into something new, and another one broken into stones. Things come from Give,
 * whose keys also name the rows in the list. OpenIt must run before Touch, Asked and Answer, which
 * work on the open window. The second test only takes pictures in each language.
 */
#include "bag/open_bag.hpp"
#include "rules/packs.hpp"
#include "rules/synthesis.hpp"

namespace {

class SynthesisWindow : public OpenBag {
 protected:
  void OpenIt() {
    Tap("SideMenu/Dock/Btn_Upgrade");
    Run(0.3f);
    Tap("SideMenu/Dock/Upgrade/Btn_Synthesis");
    Run(0.3f);
  }
  void Touch(const std::string& part) {
    Tap(window + part);
    Run(0.3f);
  }
  std::string Asked() { return Read(window + "Question/Windows/Frame/Desc"); }
  void Answer(bool yes) {
    Touch(std::string("Question/Windows/Frame/") + (yes ? "Btn_Yes" : "Btn_No"));
  }
  const std::string window = "UI_SynthesisWindows/Windows/";
};

}  // namespace

TEST_F(SynthesisWindow, MakesSomethingNewOrStones) {
  const int line = Give(142, 1), other = Give(141, 1);
  OpenIt();
  Shot("synthesis nothing");
  // Nothing is chosen yet, so the button has to answer with text 5893 instead of starting.
  Touch("Frame/Make/Btn_Synthesis");
  EXPECT_EQ(Asked(), Text(5893));
  Answer(true);
  Touch("Frame/Tabs/Line");
  Touch("Frame/List/Rows/" + std::to_string(line));
  Touch("Frame/Make/Btn_Synthesis");
  EXPECT_EQ(Asked(), Text(5894));
  Answer(false);
  constexpr int its_pack = 40;
  CommonScr::Send_PackageItems(its_pack);
  // Drops whatever the pack brought, so that the single mail counted further down can only be the
  // new thing.
  Data().MyMailBox.Clear();
  Touch("Frame/Make/Btn_Synthesis");
  // The question must now be a shorter beginning of text 5894, with the rest left out.
  EXPECT_TRUE(Text(5894).starts_with(Asked()) && Asked() != Text(5894)) << "no shop has any more";
  Answer(false);
  EXPECT_NE(Mine(line), nullptr);

  const Struct_S_T_Synthesis recipe = *CommonScr::SynthesisOf(line);
  // Gives exactly what the recipe asks for. Stone items follow one another by colour, so colour 1
  // is item 2615 and colour 3 is item 2617.
  for (int colour = 1; colour <= synthesis_colours; colour++)
    if (recipe.Stone[colour] > 0) Give(2614 + colour, recipe.Stone[colour]);
  Touch("Frame/List/Rows/" + std::to_string(line));
  Touch("Frame/Make/Btn_Synthesis");
  // The old line is used up as soon as the work starts, not when it ends.
  EXPECT_EQ(Mine(line), nullptr);
  Shot("synthesis works");
  // A second tap during the work must not make a second thing; the mailbox check below expects
  // just one.
  Touch("Frame/Make/Btn_Synthesis");
  Run(2.5f);
  Shot("synthesis done");
  Touch("UI_MakeView/Windows/Btn_Exit");
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);

  Touch("Frame/List/Rows/" + std::to_string(other));
  Touch("Frame/Make/Btn_Decomposition");
  Shot("synthesis break");
  Answer(true);
  EXPECT_EQ(Mine(other), nullptr);
  // The recipe has used up the stones given above, so what is counted here came from breaking the
  // other line.
  EXPECT_EQ(CommonScr::Get_StoneItemCount(Enum_SynStoneType::Green),
            3 * Data().S_T_PlayInfo_Data.SynthesisStone);
}

TEST_F(SynthesisWindow, SpeaksAllLanguages) {
  std::vector<int> lines;
  for (int item : {142, 141, 141, 143, 141, 141, 142, 141, 141, 141})
    lines.push_back(Give(item, 1));
  const int counts[] = {12, 34, 18, 8, 6};
  for (int i = 0; i < 5; i++) Give(2615 + i, counts[i]);
  OpenIt();
  for (int language = 1; language <= 4 && Watched(); language++) {
    Profile().Language() = language;
    Touch("Frame/Tabs/Line");
    // Languages count from 1 and the list from 0: language 4 shows lines[3], which is item 143.
    Touch("Frame/List/Rows/" + std::to_string(lines[size_t(language) - 1]));
    Shot("synthesis-" + std::to_string(language));
  }
  Touch("Frame/Make/Btn_ItemInfo");
  Shot("synthesis info");
}
