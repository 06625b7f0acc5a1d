/*
 * Mounts six copies of one rod and reads from the colour tag that begins each line which steps the
 * window counts as reached. The window is opened first for a rod from the bag, then closed, then
 * opened for a rod known only by its row in the rod table.
 */
#include "bag/info_rod_set.hpp"

#include "game_test.hpp"
#include "play.hpp"

TEST_F(GameTest, TheRodSetWindowLightsTheStepsReached) {
  LoadEverything();
  Data().MyProfileData.Language() = 1;
  Object& scene = game->engine.tree.Root().Add("scene");
  scene.PutOnScreen();
  auto popup = game->engine.Instance("windows/UI_InfoRodSet", scene)->Get<UI_InfoRodSet>();
  int rod = 0;
  for (const auto& [key, item] : Data().S_T_Item_Data)
    if (item.Type == 1 && Data().S_T_FishRod_Data.At(item.ItemKey).SetEffectType == 1) rod = key;
  for (int place = 1; place <= 6; place++) {
    Data().MyItemData.Set(place, {.Key = place, .ItemKey = rod, .UseFlg = 1});
    Data().MySetItemData.Set(place, {.Key = place, .Rod = place});
  }
  auto grey = [](const char* line) {
    return Read("UI_InfoRodSet/Windows/Frame/" + std::string(line)).starts_with("[797979]");
  };
  popup->OpenWindows_MyItemKey(true, 1);
  Run(0.3f);
  Shot("rod set");
  EXPECT_FALSE(grey("Desc3") || grey("Desc6"));
  EXPECT_TRUE(grey("Desc9") && grey("Desc12"));
  popup->OpenWindows_MyItemKey(false, 0);
  EXPECT_FALSE(game->engine.tree.Find("UI_InfoRodSet/Windows")) << "closing needs no rod";
  // This takes the key of the rod table, not of the bag. The step of three is expected grey
  // although six such rods are still mounted.
  popup->OpenWindows_RodKey(true, Data().S_T_Item_Data.At(rod).ItemKey);
  EXPECT_TRUE(grey("Desc3")) << "a rod on offer";
}
