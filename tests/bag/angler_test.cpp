/*
 * Checks that the models exist and leaves one picture of the angler in every set for the eye to
 * judge. A test fills the bag with worn costumes first and then sets up a wardrobe, whose angler
 * is dressed from them. WearSet therefore has to come before Stand for each place.
 */
#include "bag/angler.hpp"

#include "engine/scene/layout_tag.hpp"
#include "engine/world/diorama.hpp"
#include "game_test.hpp"
#include "play.hpp"

namespace {

constexpr int sets = 7, clothes = 8, first_clothes = 90001;
constexpr int furnished = 3;  // the first set with what stands around him
constexpr int groups = 3, first_furniture = 90061;

class AnglerTest : public GameTest {
 protected:
  AnglerTest() { LoadPlayer(); }
  ~AnglerTest() override { EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text; }

  // The costume's number is looked up in the ItemKey column, while the bag entry is stored under
  // the key of the item row. A number without a row adds nothing and reports nothing.
  void Wear(int costume) {
    for (const auto& [key, item] : Data().S_T_Item_Data)
      if (item.Type == static_cast<int>(FishItemType::Costume) && item.ItemKey == costume)
        Data().MyItemData.Set(key, {.Key = key, .ItemKey = key, .UseFlg = 1});
  }
  // All that he wears of one set; of what stands around him there are three kinds each.
  void WearSet(int set, int kind) {
    Data().MyItemData.Clear();
    for (int piece = 0; piece < clothes; piece++) Wear(first_clothes + (set - 1) * clothes + piece);
    if (set < furnished) return;
    // Set 4, group 1, kind 2 gives 90061 + (1 * 3 + 1) * 3 + 2 = 90075.
    for (int group = 0; group < groups; group++)
      Wear(first_furniture + ((set - furnished) * groups + group) * groups + kind);
  }
  void Stand(int place) {
    constexpr float wide = 176, high = 343;
    Object& holder = game->engine.tree.Root().Add("Stage");
    holder.PutOnScreen();
    // Place 0 lies at x = -540 in the upper row; place 7 begins the lower row at the same x.
    holder.SetPosition(
        {float(place % sets - sets / 2) * (wide + 4), place < sets ? 175.f : -175.f, 0});
    Add<Diorama>(holder).SetSize({wide, high});
    game->engine.Instance("3DObj/Place/Wardrobe", holder)->Child("Angler")->Get<Angler>()->Dress();
  }
};

}  // namespace

TEST_F(AnglerTest, EveryCostumeHasItsModel) {
  for (const auto& [key, costume] : Data().S_T_Costume_Data)
    EXPECT_TRUE(game->engine.assets.Find("3DObj/Angler/" + costume.IconName)) << costume.IconName;
}

// Look at him: each set has to suit him.
TEST_F(AnglerTest, LeavesPicturesOfAllSets) {
  for (int place = 0; place < 2 * sets; place++) {
    // The added place / sets shifts the kind in the second row: set 3 shows kind 2 at place 2, but
    // kind 1 at place 9.
    WearSet(place % sets + 1, (place + place / sets) % groups);
    Stand(place);
  }
  Run(0.3f);
  Shot("angler");
}
