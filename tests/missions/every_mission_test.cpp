/*
 * Proves that the missions a player can draw can also be completed. The fixture first plays
 * through the deeds of the game and records them in done, then gathers fish from the places into
 * caught. Fulfil replays these records to the rules of one mission after another until it is
 * complete, so the tests depend on the constructor having collected everything beforehand.
 */
#include <map>

#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/trash_system.hpp"
#include "landing/fish_creation.hpp"
#include "landing/ui_landing.hpp"
#include "rules/bag_trade.hpp"
#include "rules/goods.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"
#include "rules/places.hpp"
#include "rules/tuning.hpp"

namespace {

using Deeds = std::vector<Struct_MissionCondition>;

// A player who does all that there is to do, and what the game tells the missions of it.
class EveryMission : public AtTheWater {
 protected:
  EveryMission() {
    Enter(1, 1);
    Data().MyProfileData.Level = 20;
    Data().MyProfileData.CornType = Data().MyProfileData.CornCount = 1;
    auto& info = Data().S_T_PlayInfo_Data;
    info.TrashStartPtr = 10000;
    // With equal bounds the wait for rubbish no longer varies. This has to be set before the
    // fishing scene is loaded.
    info.TrashTimeMin = info.TrashTimeMax = 2;
    game->engine.scenes.Load("Fishing");
    Run(1.2f);
    // The listener is tied to the FishingMain of the scene just loaded, so it can't be added
    // sooner; and whatever is done before it is added would be missing from done.
    News::instance->deed_done.Reach(*The<FishingMain>(),
                                    [this](const auto& deed) { done.push_back(deed); });
    Strike();
    TakeRubbish();
    The<UI_CornWindows>()->Btn_Corn();
    for (MyBagMode kind : {MyBagMode::Rod, MyBagMode::Bait, MyBagMode::Booster})
      CommonScr::SendGoods(CommonScr::GoodsOnSale(20, kind, 1, CostumeType()).at(0));
    CommonScr::Repair(Data().MySetItemData.At(1).Rod);
    CommonScr::Item_Buy(PriceType::None, FirstItem(FishItemType::Rod), 1, false, false);
    CommonScr::StartTuning(std::prev(Data().MyItemData.end())->first);
    Catch();
  }
  void Strike() {
    Cast(1);
    Run(5);
    Tap("Fishing_Bob/Windows/1");
    Run(0.8f);
    auto& bobs = *The<Fishing_Bob2>();
    // The bob is made to give its sign here, and the strike waits until that sign has run to 0.95.
    bobs.Bob_Animation(1, true);
    while (bobs.Get_BobSignTime(1) < 0.95f) Frames(1);
    The<UI_Landing>()->Btn_Catching(false);
    Run(1);
  }
  void TakeRubbish() {
    The<FishingMain>()->SetFishingMode(Struct_FishingMode::Watching);
    const Object& pieces = The<TrashSystem>()->Host().Part("Windows/TrashObj");
    for (int second = 0; second < 60 && pieces.Children().empty(); second++) Run(1);
    // ASSERT needs a function that returns void, so it couldn't stand in the constructor. It also
    // leaves only this function: the constructor goes on with the next deed.
    ASSERT_FALSE(pieces.Children().empty());
    The<TrashSystem>()->Del_TrashObj(pieces.ChildAt(0));
    Run(0.5f);
  }
  // Fish from all places; of each kind the largest and the best.
  void Catch() {
    constexpr int fish_each = 150;
    SaveData& place = *SaveData::instance;
    FishCreation water;
    for (const auto& [area, point] : Data().S_T_LocalPoint_Data)
      for (int key = CommonScr::PlacesOf(area).Start; key <= CommonScr::PlacesOf(area).End; key++) {
        // The range of keys may have gaps, and a key without a row is passed over.
        const auto* stage = Data().S_T_Stage_Data.Find(key);
        if (!stage || area == 27) continue;  // only challenges are played there
        place.LocalMapIndex = area;
        place.StageMapIndex = key;
        place.PointMapIndex = key - CommonScr::PlacesOf(area).Start + 1;
        std::map<int, Struct_MissionCondition> largest, best;
        // The catch is a sample: a fish that doesn't turn up in these draws is missing from
        // caught, so a smaller number makes a mission more likely to seem impossible.
        for (int i = 0; i < fish_each; i++) {
          water.CreateFishData(1, false);
          const Struct_Fish& fish = water.Fish_Data;
          // The order matters: area, kind, size and grade become Condition_2 to Condition_5, and
          // the comparisons below read the size from Condition_4 and the grade from Condition_5.
          const Struct_MissionCondition deed{Deed::Caught, area, fish.FishKey, fish.FishSize,
                                             fish.FishGrade};
          auto& large = largest[fish.FishKey];
          // Sizes of 30, 45 and 40 leave the 45. The best grade is kept apart, as the largest fish
          // needn't have it and a mission may ask for either.
          if (fish.FishSize > large.Condition_4) large = deed;
          auto& good = best[fish.FishKey];
          if (fish.FishGrade > good.Condition_5) good = deed;
        }
        for (const auto& fish : {largest, best})
          for (const auto& [kind, deed] : fish) caught[stage->Level].push_back(deed);
      }
    // These three deeds aren't played but made up, with area 1 and a fish from the places that
    // open first. They need a catch, so they come after the loop.
    for (int deed : {Deed::Sold, Deed::Released, Deed::KeptInPond})
      done.push_back({deed, 1, caught.begin()->second.front().Condition_3});
  }

  // Does what advances a mission until it is done; false where nothing does.
  bool Fulfil(int level, int times,
              const std::function<MissionAdvance(Struct_MissionCondition)>& tell) {
    // Tells the same deed up to as many times as the mission asks for. With an amount of 3 the
    // third telling completes it; a deed that doesn't count leaves it open, and the next one is
    // tried.
    const auto repeat = [&](const Struct_MissionCondition& deed) {
      const auto counted = CommonScr::ByKindOfFish(deed);
      for (int i = 0; i < times; i++)
        if (tell(counted).completed != 0) return true;
      return false;
    };
    if (std::ranges::any_of(done, repeat)) return true;
    // Only fish from places open at this level count, so a mission that needs a later place fails.
    for (const auto& [opens_at, fish] : caught)
      if (opens_at <= level && std::ranges::any_of(fish, repeat)) return true;
    return false;
  }

  // Deeds that are tried at whatever level, unlike the fish below.
  Deeds done;
  std::map<int, Deeds> caught;  // by the level from which on one may fish there
};

}  // namespace

TEST_F(EveryMission, CanBeDoneByWhoeverGetsIt) {
  constexpr int special = 1, kinds = 6;
  // The flag keeps daily and special missions apart, as the same key may occur in both tables.
  std::set<std::pair<bool, int>> tried;
  for (const auto& [level, row] : Data().S_T_Exp_Data)
    for (int kind = special; kind <= kinds; kind++)
      for (int key = row.DailySM[kind].Start; key <= row.DailySM[kind].End; key++) {
        const bool daily = kind != special;
        // A mission listed at several levels is tried only at the first one met.
        if (!tried.insert({daily, key}).second) continue;
        auto& drawn = daily ? Data().MyDailyMission : Data().MySpecialMission;
        const auto& table = daily ? Data().S_T_MissionDay : Data().S_T_MissionSpecial;
        // The mission under test is the only one drawn and dated today, so a completion can come
        // from no other.
        drawn.Clear();
        drawn.Set(1, {.Day = day, .MissionKey = key});
        EXPECT_TRUE(Fulfil(level, table.At(key).Condition_6,
                           daily ? CommonScr::AdvanceDaily : CommonScr::AdvanceSpecial))
            << (daily ? "daily " : "special ") << key << " at level " << level;
      }
  // Also fails when a table has a mission that no level ever draws, since it would never get into
  // tried.
  EXPECT_EQ(tried.size(), Data().S_T_MissionDay.Count() + Data().S_T_MissionSpecial.Count());
}

TEST_F(EveryMission, OfTheWorldLeadsToTheNext) {
  // Gathering the fish left this at the last place visited.
  SaveData::instance->StageMapIndex = 1;
  // Key order is needed because each mission is at hand only once the one before it is done. For
  // the same reason the checks inside stop the test at the first failure.
  for (const auto& [key, mission] : OrderedMap(Data().MyMissionWorld)) {
    ASSERT_TRUE(CommonScr::IsAtHand(Data().MyMissionWorld.At(key))) << key;
    // A level of 120 also lets in the fish of places that open late, as this test is about the
    // order and not about levels.
    ASSERT_TRUE(Fulfil(120, mission.Condition_6, CommonScr::AdvanceWorld)) << key;
  }
}
