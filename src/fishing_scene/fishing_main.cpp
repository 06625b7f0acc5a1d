#include "fishing_scene/fishing_main.hpp"

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/stage_time_manager.hpp"

COMPONENT(FishingMain);

void FishingMain::Created() {
  AnswerAs(*this);
}

void FishingMain::Start() {
  Set_MapData();
}

void FishingMain::Set_MapData() {
  constexpr int first_stage = 1;
  const auto& stages = DataTable::instance->S_T_Stage_Data;
  int& stage = SaveData::instance->StageMapIndex;
  if (!stages.Holds(stage)) {
    if (stage != 0) Log::Error("there is no stage " + std::to_string(stage));
    stage = first_stage;
  }
  TheEngine().Instance("3DObj/Stage/Prefabs/" + stages.At(stage).PrefabName, *Find("Map/Stage"));
  The<CastingPoint>()->OpenCastingPoint(true);
  The<CradleRod>()->OpenCradle(true);
  The<StageTimeManager>()->Set_TimeData();
}

std::optional<bool> FishingMain::Get_TimeDay() const {
  return The<StageTimeManager>()->Get_TimeDay();
}

bool FishingMain::IsCast(int point) const {
  const auto* bob = The<Fishing_Bob2>()->BobData_Dic.Find(point);
  return bob && bob->Flg;
}

bool FishingMain::HoldsClock() const {
  using Mode = Struct_FishingMode;
  return FishingMode == Mode::Landing || FishingMode == Mode::Rising ||
         FishingMode == Mode::RisingView || FishingMode == Mode::Fail || FishingMode == Mode::Retry;
}

void FishingMain::SetFishingMode(Struct_FishingMode f_Mode) {
  FishingMode = f_Mode;
}
