/*
 * Fishes once at each place of the map, from loading the scene through cast and bite to the start
 * of the fight, and stops at the first logged error. The places are dealt out to the groups by the
 * test parameter. One game goes through all places of a group, so rod and tackle are renewed each
 * time.
 */
#include "data/define_data.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "rules/places.hpp"

namespace {

// Those of the map; rallies, challenges and the raid are held at the same ones.
std::vector<int> PlacesOfTheMap() {
  std::vector<int> places;
  for (int area = 1; area <= 26; area++) {
    if (area > 14 && area < CommonScr::first_far_isle) continue;  // there are none
    const KeyRange here = CommonScr::PlacesOf(area);
    for (int place = here.Start; place <= here.End; place++) places.push_back(place);
  }
  return places;
}

// In groups that run side by side.
constexpr size_t groups = 4;
class EveryPlace : public AtTheWater, public testing::WithParamInterface<size_t> {
 protected:
  void Wait(float seconds) {
    constexpr float longest_frame = 0.1f;
    // Uses long frames to keep the run short. A wait is rounded up to whole frames: 0.25 s would
    // take three.
    for (float passed = 0; passed < seconds; passed += longest_frame)
      game->engine.Frame(longest_frame);
  }
};

}  // namespace

TEST_P(EveryPlace, CanBeFishedAt) {
  LoadPlayer();
  Mount(1, FirstItem(FishItemType::Rod));
  DefineData::instance->DebugRealBob = 1;  // no nibbles before the bite
  const std::vector<int> places = PlacesOfTheMap();
  // Group 1 takes the entries 1, 5, 9 and so on, so no place is fished twice or left out.
  for (size_t i = GetParam(); i < places.size(); i += groups) {
    const int place = places[i];
    SCOPED_TRACE("stage " + std::to_string(place));
    Data().MyItemData.At(Data().MySetItemData.At(1).Rod).Count = 1;
    Equip(1);
    SaveData::instance->StageMapIndex = place;
    SaveData::instance->LocalMapIndex = Data().S_T_Stage_Data.At(place).LocalPoint;
    game->engine.scenes.Load("Fishing");
    Wait(1.3f);
    TapInTheWorld("CastingPoint/1");
    Wait(4);
    TapInTheWorld("Fishing_Bob/Windows/1");
    // Gives the bite up to 300 frames of 0.1 s, which is 30 s, and then goes on either way; the
    // check of the mode below decides.
    for (int frame = 0; frame < 300 && !The<Fishing_Bob2>()->Get_Sign(); frame++) Wait(0.1f);
    Wait(0.5f);
    Tap("UI_Landing/Windows/Btn_Catching/Button");
    ASSERT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Landing);
    Wait(0.6f);
    for (const auto& line : Log::Lines()) ASSERT_NE(line.level, Log::Level::Error) << line.text;
  }
}
INSTANTIATE_TEST_SUITE_P(All, EveryPlace, testing::Range(size_t(0), groups));
