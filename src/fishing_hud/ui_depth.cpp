/*
 * Turns the slider's value into a depth between the stage's limits and writes it in metres and
 * centimetres, while the bob is looked at and the fishing mode is at rest.
 */
#include "fishing_hud/ui_depth.hpp"

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/slider.hpp"
#include "fishing_scene/fishing_play.hpp"

COMPONENT(UI_Depth);

void UI_Depth::Set_Depth() {
  const auto* stage = Data().S_T_Stage_Data.Find(SaveData::instance->StageMapIndex);
  // An unknown stage leaves both limits as they were, 0 at first.
  if (!stage) return;
  Depth_Min = stage->WaterDepthMin;
  Depth_Max = stage->WaterDepthMax;
}

void UI_Depth::Update() {
  const auto& main = *The<FishingPlay>();
  Ground().Show(main.LooksAtBob() && AtRest(main.FishingMode));
  if (Ground().Shown()) UpdateDepth_Text();
}

void UI_Depth::UpdateDepth_Text() {
  const auto range = static_cast<float>(std::abs(Depth_Max - Depth_Min));
  // Limits 5 and 45 with the slider at 0.5 give 25, written 2m50cm. 30 gives 3m, 7 gives 70cm and
  // 0 an empty text.
  const int depth =
      static_cast<int>(Part<Slider>("Slider").Value() * range + static_cast<float>(Depth_Min));
  const int centimetres = depth % 10 * 10;
  std::string text = depth >= 10 ? std::to_string(depth / 10) + "m" : "";
  if (centimetres > 0) text += std::to_string(centimetres) + "cm";
  Write("Count", text);
}
