/*
 * Checks which place is recommended for a kind of fish, given the player's level and an optional
 * area. The places are built so that the share of a fish, the level and the area pull in different
 * directions.
 */
#include "rules/places.hpp"

#include "game_test.hpp"

class Places : public GameTest {};

TEST_F(Places, AFishIsFoundWhereItBitesMostAmongThoseThatAreOpen) {
  constexpr int roach = 1, eel = 2, pike = 3, challenges = 27;
  for (int kind : {roach, eel, pike})
    Data().S_T_Fish_Data.Set(kind, {.Key = kind, .RecordTabel_FishType = kind});
  const auto place = [](int key, int level, int first, int last, int carp = 0) {
    Struct_S_T_Stage stage{.Key = key, .LocalPoint = (key + 4) / 5, .Level = level};
    stage.FishFFishId_Min = first, stage.FishFFishId_Max = last, stage.FFishFPGen = 5000;
    stage.CarpFId_FishIndex[1] = carp, stage.CarpFId_Prob[1] = 5000, stage.CarpFPGen = 2000;
    Data().S_T_Stage_Data.Set(key, stage);
  };
  for (int area : {1, 2, challenges}) Data().S_T_LocalPoint_Data.Set(area, {.Key = area});
  place(1, 1, roach, eel);
  place(2, 2, eel, eel);
  place(3, 5, roach, roach);
  place(6, 9, eel, eel, pike);
  place(CommonScr::PlacesOf(challenges).End, 1, pike, pike);  // belongs to another area
  // Eel has half the bites at place 1 and all of them at place 2, so level 2 moves the answer
  // there. A fish that has no open place still gets a closed one, as eel in area 2 does; 0 means
  // that the area lacks the fish.
  struct {
    int level, kind, area, best;
  } cases[] = {{1, roach, 0, 1}, {1, eel, 0, 1},  {2, eel, 0, 2},  {5, roach, 0, 3},
               {1, eel, 2, 6},   {1, pike, 0, 6}, {9, pike, 0, 6}, {9, pike, 1, 0}};
  for (auto [level, kind, area, best] : cases) {
    Data().MyProfileData.Level = level;
    EXPECT_EQ(CommonScr::BestPlaceFor(kind, area), best) << level << " " << kind << " " << area;
  }
}
