#include "engine/motion/particles.hpp"
#include "lake.hpp"

namespace {

class Effects : public Lake {
 protected:
  // A strip of the picture for each tenth of a second. Look at them.
  template <class Draw>
  void Watch(float seconds, const std::string& sheet, Draw draw) {
    for (float passed = 0; passed < seconds; passed += 0.1f) {
      Run(0.1f);
      draw();
    }
    SaveSheet(sheet);
    EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
  }
  void Play(Object& effect) {
    if (auto particles = effect.Get<Particles>()) particles->Emit(true);
    effect.EachChild([&](Object& child) { Play(child); });
  }
};

}  // namespace

TEST_F(Effects, OnTheWater) {
  const std::vector<std::vector<const char*>> sheets = {
      {"Ring_in", "Bob_DropEffect", "Bob_RingLarge", "CornEffect", "Eco_Touch_1"},
      {"Landing_Fish_Move", "Landing_Fish_Dragged", "Landing_Fish_Max", "Landing_Fish_Turn"}};
  for (size_t sheet = 0; sheet < sheets.size(); sheet++) {
    std::vector<Ref<Object>> effects;
    for (const char* name : sheets[sheet]) {
      auto effect = engine.Instance(std::string("Prefabs/") + name, Root());
      ASSERT_TRUE(effect) << name;
      float place = float(sheets[sheet].size() - 1) / 2 - float(effects.size());
      effect->SetPosition({-4.5f, 0, place * 1.25f});
      effect->Get<Particles>()->Emit(true);
      effects.push_back(effect);
    }
    Watch(1.2f, "effects-water-" + std::to_string(sheet + 1), [&] { Keep(450, 630); });
    for (auto& effect : effects) effect->Destroy();
  }
}

TEST_F(Effects, OnTheScreen) {
  const std::vector<std::vector<const char*>> sheets = {
      {"Menu_Gold_Effect", "Menu_Dia_Effect", "Menu_Eco_Effect"},
      {"Succes_effect", "LevelUp_effect", "Gacha_Chest_effect", "Gacha_Fish_effect",
       "Gacha_Card_effect"}};
  constexpr float small = 0.45f;
  for (size_t sheet = 0; sheet < sheets.size(); sheet++) {
    Object& screen = Root().Add("Screen");
    screen.PutOnScreen();
    int place = 0;
    for (const char* name : sheets[sheet]) {
      auto effect = engine.Instance(std::string("Prefabs/") + name, screen);
      ASSERT_TRUE(effect) << name;
      effect->SetPosition({(float(place++) - float(sheets[sheet].size() - 1) / 2) * 250, 0, 0});
      effect->SetScale(sheet == 0 ? 1 : small);
      Play(*effect);
    }
    Watch(1.2f, "effects-screen-" + std::to_string(sheet + 1), [&] { KeepWidgets(260, 460); });
    screen.Destroy();
  }
}
