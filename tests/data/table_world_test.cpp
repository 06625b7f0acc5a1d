/*
 * Checks fish, stages and areas against each other and against the models and maps they name. Fish
 * and Stages go through their tables row by row. Areas instantiates the world map and the map of
 * an area, compares the points found there with the stages that CommonScr::PlacesOf gives for it,
 * and at the end asks whether the area's fish can be caught at all.
 */
#include "table_content.hpp"

TEST_F(TableContent, Fish) {
  NeedsFish("the game", 70001);
  NeedsFish("the tutorial", 70041);
  for (int key : photo_fish) NeedsFish("auto play", key);
  NeedsFishModel("the event", "F_E1");
  // Fish may share a model; insert succeeds once for a name, so the model is looked for once.
  std::set<std::string> models;
  for (const auto& [key, fish] : data.S_T_Fish_Data) {
    std::string row = Row("S_T_Fish", key);
    NeedsText(row, fish.FishNameTableId);
    NeedsText(row, fish.Desc);
    NeedsPicture(row, fish.IconImageName);
    if (models.insert(fish.PrefabName).second) NeedsFishModel(row, fish.PrefabName);
    if (!(0 < fish.LimitMinSize && fish.LimitMinSize < fish.MaxSize1 &&
          fish.MaxSize1 <= fish.MaxSize2))
      Wrong(row, "its sizes don't rise");
  }
}

TEST_F(TableContent, Stages) {
  Needs("the raid", "S_T_Stage", data.S_T_Stage_Data, data.RaidStageNumber);
  for (const auto& [key, stage] : data.S_T_Stage_Data) {
    std::string row = Row("S_T_Stage", key);
    Needs(row, "S_T_LocalPoint", data.S_T_LocalPoint_Data, stage.LocalPoint);
    for (int text :
         {stage.StageNameStringID, stage.StageDescriptionStringID, stage.WaterGrassStringID})
      NeedsText(row, text);
    if (!game->engine.assets.Find("3DObj/Stage/Prefabs/" + stage.PrefabName))
      Wrong(row, "no stage model \"" + stage.PrefabName + "\"");
    for (int fish : FishAt(stage)) NeedsFish(row, fish);
    for (int fish : stage.CarpFId_FishIndex) NeedsFish(row, fish);
    // One of the three must reach 10000 by itself: 4000, 6000 and 9999 are reported, as they
    // aren't added up.
    if (std::max({stage.FFishFPGen, stage.GFishFPGen, stage.CarpFPGen}) < 10000)
      Wrong(row, "no family always bites");
    // The raid's other fish come from the last stage that says 0 and fits the player's level.
    if (stage.WaterDepthMin == 0 && key != CommonScr::PlacesOf(stage.LocalPoint).Start)
      Wrong(row, "only an area's first point may have a depth of 0");
  }
}

TEST_F(TableContent, Areas) {
  int stages = int(data.S_T_Stage_Data.Count());
  Object& root = game->engine.tree.Root();
  auto world = game->engine.Instance("3DObj/WorldMap/WorldMap", root);
  for (const auto& [key, area] : data.S_T_LocalPoint_Data) {
    std::string row = Row("S_T_LocalPoint", key);
    NeedsText(row, area.LocalPointNameID);
    NeedsPicture(row, area.LocalPointImageName);
    int times[] = {area.FTimeFeed1Start, area.FTimeFeed1End, area.FTimeFeed2Start,
                   area.FTimeFeed2End, area.TotalDayNightTime};
    if (!std::ranges::is_sorted(times)) Wrong(row, "its feeding times don't follow each other");
    // The night must last longer than 300: with a total of 1200, one that starts at 900 is already
    // reported.
    if (area.StartNightTimeRate + 300 >= area.TotalDayNightTime) Wrong(row, "it has no night");
    // The checks above hold for area 27 too, those below don't.
    if (key == 27) continue;  // only challenges are played there
    if (!world->Child("Point/" + std::to_string(key))) Wrong(row, "the world has no such point");
    auto map = game->engine.Instance("3DObj/LocalMap/Profabs/" + area.LocalMapName, root);
    // A missing map gives no points, and so a count of 0 in the finding below.
    auto points = map ? map->Child("Point") : Ref<Object>();
    int count = 0;
    if (points) points->EachChild([&](Object&) { count++; });
    // Both ends count: places 4 to 6 want three points.
    if (count != CommonScr::PlacesOf(key).End - CommonScr::PlacesOf(key).Start + 1)
      Wrong(row, "its map has " + std::to_string(count) + " points");

    // The first point may not ask for a lower level than its area; equal levels pass. A missing
    // stage leaves level as it was, so the next point is measured against the last one found.
    int level = area.unlockLevel;
    for (int point = CommonScr::PlacesOf(key).Start; point <= CommonScr::PlacesOf(key).End;
         point++) {
      const Struct_S_T_Stage* stage = data.S_T_Stage_Data.Find(point);
      if (!stage || stage->LocalPoint != key) {
        Wrong(row, "it has no stage " + std::to_string(point));
        continue;
      }
      if (stage->Level < level) Wrong(row, "the levels of its points don't rise");
      level = stage->Level;
    }
    if (CommonScr::PlacesOf(key).Start > stages)
      Wrong(row, "raids look for their fish from a lower key on");
    std::set<int> caught = FishOf(key);
    if (key == 1) caught.insert(std::begin(photo_fish), std::end(photo_fish));
    // The key of a fish tells its area: 70000 to 70099 belong to area 1, 70100 to 70199 to area 2.
    // Those whose FishType_1 is 3 are excused.
    for (const auto& [fish, record] : data.S_T_Fish_Data)
      if (fish / 100 == 699 + key && record.FishType_1 != 3 && !caught.contains(fish))
        Wrong(row, "nobody can catch its fish " + std::to_string(fish));
  }
}
