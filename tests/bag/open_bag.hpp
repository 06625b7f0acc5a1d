#pragma once

#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "game_test.hpp"
#include "play.hpp"
#include "rules/bag.hpp"
#include "rules/bag_keys.hpp"

// A player in the lobby with an empty bag and money, whom the test gives what it needs.
class OpenBag : public GameTest {
 protected:
  OpenBag() {
    LoadPlayer();
    auto& profile = Data().MyProfileData;
    profile.Level = 60;
    profile.Gold = profile.Dia = profile.Eco = 100'000;
    Data().MyItemData.Clear();
    Data().EmptyRodSlotsOfLostItems();
    game->engine.scenes.Load("Lobby");
    Run(0.2f);
  }
  ~OpenBag() override { EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text; }

  // The key of a new thing in the bag, with so many uses left.
  int Give(int item, int count) {
    Struct_MyItemData mine{.Key = CommonScr::NextBagKey(), .ItemKey = item, .Count = count};
    mine.GradeLevel = Data().S_T_Item_Data.At(item).Grade;
    Data().MyItemData.Set(mine.Key, mine);
    return mine.Key;
  }
  const Struct_MyItemData* Mine(int key) { return Data().MyItemData.Find(key); }

  void Open(MyBagMode mode = MyBagMode::Rod) {
    The<UI_MybagWindows>()->OpenWindows(true);
    The<UI_MyBag>()->Set_MyBagMode(mode, true, -1);
    Run(0.3f);
  }
  static constexpr const char* bag = "UI_MyBag/Windows/";
  void Touch(const std::string& part) {
    Tap(bag + part);
    Run(0.3f);
  }
  void Choose(int key) { Touch("List/Rows/" + std::to_string(key)); }
  void Press(const std::string& button) {
    const char* const groups[] = {"Rod", "Bait", "Props", "Booster", "Normal"};
    for (const char* group : groups)
      if (game->engine.tree.Find(bag + ("Info/Btn/" + std::string(group))))
        return Touch("Info/Btn/" + std::string(group) + "/" + button);
    ADD_FAILURE() << "no buttons";
  }
  // What the box asks or tells; empty while there is none.
  std::string Asked() {
    auto box = game->engine.tree.Find(bag + std::string("Question/Windows/Frame/Desc"));
    return box ? Read(bag + std::string("Question/Windows/Frame/Desc")) : "";
  }
  void Answer(bool yes) {
    Touch(yes ? "Question/Windows/Frame/Btn_Yes" : "Question/Windows/Frame/Btn_No");
  }
  std::string Text(int id) { return CommonScr::Get_Language_Data(id); }
};
