// The weather of each step, from a fair day to the storm over the last one.
#include <algorithm>

#include "competitions/ui_big_fish_raid.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/light.hpp"
#include "engine/world/water.hpp"
#include "fishing_scene/day_night_texture_automatically_replace.hpp"

namespace {

struct Weather {
  float hour;  // of the raid's own sky: day, dusk, or the storm that it has for a night
  float sun;
  bool fog, rain, thunder, mirrors;
};
constexpr Weather weathers[] = {{0, Light::full_sun, false, false, false, true},
                                {0, Light::full_sun, false, false, false, true},
                                {1, 1, true, false, false, true},
                                {2, 0, true, false, false, false},
                                {2, 0, true, true, true, false}};

}  // namespace

void UI_BigFishRaid::Set_3DObjWeather() {
  const int step =
      std::clamp(SaveData::instance->RaidStep, 1, static_cast<int>(std::size(weathers)));
  const Weather& weather = weathers[step - 1];
  Object& stage = *Find("Stage_Raid");
  stage.Part("Fog").Show(weather.fog);
  stage.Part("Weather_Rain1").Show(weather.rain);
  stage.Part("Thunder").Show(weather.thunder);
  auto& sky = stage.Part<DayNightTextureAutomaticallyReplace>("Landscape_01");
  sky.textures.fill(weather.hour);
  sky.ChangeTexture(0);
  Find("Directional light")->Get<Light>()->SetIntensity(weather.sun);
  Find("Daylight Water")->Get<Water>()->Set_WaterMode(weather.mirrors ? 1 : 0);
}
