/*
 * Opens the view of a newly made thing for a rod, a line and a costume, each with another way of
 * making it. The fixture hangs the window under the lobby's UI root itself, and every case opens
 * it, reads the title, counts the visible lines and closes it again.
 */
#include "upgrades/ui_make_view.hpp"

#include "data/texts.hpp"
#include "game_test.hpp"
#include "play.hpp"
#include "rules/item_names.hpp"

class NewThing : public GameTest {
 protected:
  NewThing() {
    LoadPlayer();
    game->engine.scenes.Load("Lobby");
    Run(0.2f);
    Object& screen = *game->engine.tree.Find("UI Root");
    const Ref<Object> view = game->engine.Instance("windows/UI_MakeView", screen);
    view_ = view->Get<UI_MakeView>();
  }
  // Returns the first key in table order with this type and grade 5, or 0 if there is none.
  int First(FishItemType type) {
    for (const auto& [key, item] : Data().S_T_Item_Data)
      if (item.Type == static_cast<int>(type) && item.Grade == 5) return key;
    return 0;
  }
  int Lines() {
    int lines = 0;
    // Shown adds 1 for a visible line and 0 for a hidden one, so unused lines do not count.
    view_->Host().Part("Windows/Lines").EachChild([&](Object& line) { lines += line.Shown(); });
    return lines;
  }
  Ref<UI_MakeView> view_;
};

TEST_F(NewThing, ShowsWhatItCanDo) {
  const struct {
    FishItemType type;
    UprgaedItemMode made;
    int title, lines;
  } cases[] = {{FishItemType::Rod, UprgaedItemMode::Evolution, 5364, 4},
               {FishItemType::Line, UprgaedItemMode::Synthesis, 5892, 3},
               {FishItemType::Costume, UprgaedItemMode::Make, 5005, 2}};
  for (const auto& [type, made, title, lines] : cases) {
    view_->OpenWindows(true, First(type), made);
    // Gives the view a second to appear before its title and lines are read.
    Run(1);
    Shot("made " + std::to_string(title));
    EXPECT_EQ(Read("UI_MakeView/Windows/Title"), CommonScr::Get_Language_Data(title));
    EXPECT_EQ(Lines(), lines);
    Tap("UI_MakeView/Windows/Btn_Exit");
    Run(0.3f);
    EXPECT_FALSE(Shows("UI_MakeView/Windows"));
  }
  EXPECT_EQ(Log::ErrorCount(), 0);
}
