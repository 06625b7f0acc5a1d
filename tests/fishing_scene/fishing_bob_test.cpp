#include "fishing_scene/fishing_bob.hpp"

#include "engine/motion/animator.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "rules/bag.hpp"

class FishingBobs : public AtTheWater {
 protected:
  // Casts the first rods of the rack.
  void Cast(int rods) {
    const int bait = Use(FishItemType::Bait), bob = Use(FishItemType::Bob),
              line = Use(FishItemType::Line), hook = Use(FishItemType::Hook);
    Use(FishItemType::KemiDay);
    for (int place = 1; place <= rods; place++) {
      auto& set = Data().MySetItemData.At(place);
      set.Bait = bait;
      set.Bob = bob;
      set.Line = line;
      set.Hook = hook;
      The<CradleRod>()->Set_Cradle(place);
      The<Fishing_Bob2>()->Set_Bob(place);
    }
    The<FishingMain>()->SetFishingMode(Struct_FishingMode::Watching);
  }
  int Use(FishItemType type) {
    CommonScr::Item_Buy(PriceType::None, FirstItem(type), 10, false, false);
    int key = std::prev(Data().MyItemData.end())->first;
    Data().MyItemData.At(key).UseFlg = 1;
    return key;
  }
  // In seconds.
  template <class Condition>
  float Wait(Condition condition) {
    constexpr float longest = 60;
    double begin = game->engine.time.scene;
    auto passed = [&] { return float(game->engine.time.scene - begin); };
    while (!condition() && passed() < longest) Frames(1);
    return passed();
  }
  const Struct_BobData& Bob(int place) { return The<Fishing_Bob2>()->BobData_Dic.At(place); }
  bool Nibbles() {
    const auto& bobs = The<Fishing_Bob2>()->BobData_Dic;
    return std::any_of(bobs.begin(), bobs.end(), [](auto& bob) { return bob.second.PreSign; });
  }
  void ExpectNoErrors() {
    EXPECT_EQ(Log::ErrorCount(), 0);
    for (const auto& line : Log::Lines())
      if (line.level == Log::Level::Error) ADD_FAILURE() << line.text;
  }
};

TEST_F(FishingBobs, TwelveLieOnTheWaterWithTheirLines) {
  Enter(1, 12);
  Cast(12);
  Run(0.3f);
  Shot("bobs-landing");
  Run(5);
  Shot("bobs-twelve");
  The<Fishing_Bob2>()->Bob_Animation(5, false);
  Run(0.2f);
  Shot("bobs-nibble");
  The<Fishing_Bob2>()->Bob_Animation(8, true);
  Run(2);
  Shot("bobs-bite");
  ExpectNoErrors();
}
