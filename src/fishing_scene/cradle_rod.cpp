/*
 * Keeps the rod models that lie in the cradles on the bank. Set_Cradle makes a rod hidden, and a
 * routine shows it and lets it slide into place; Del_Cardle destroys it. Showing cradles or rods
 * all at once first passes IsHeld, which refuses while the view must not change.
 */
#include "fishing_scene/cradle_rod.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "rules/rod_sets.hpp"

COMPONENT(CradleRod);

void CradleRod::Created() {
  Bind(layer_, "Windows");
  for (int place = 1; place <= rod_places; place++)
    List_CradleRod[place].Obj = Part("Windows/" + std::to_string(place));
}

// In a fight, and while the player looks at a bob, the cradles stay as they are.
bool CradleRod::IsHeld(bool in_retry) const {
  const auto& main = *The<FishingPlay>();
  if (main.MainCamera_Bob_ZoomIn_Flg) return true;
  // In a retry the caller decides: OpenCradle passes true and leaves the cradles alone, while
  // Set_OpenAllRodObjActive passes false and may show the rods.
  return main.FishingMode == Struct_FishingMode::Retry ? in_retry : IsFightOrLost(main.FishingMode);
}

void CradleRod::OpenCradle(bool f_Flg) {
  if (IsHeld(true)) return;
  for (const auto& [place, set] : Data().MySetItemData)
    List_CradleRod[place].Obj->Show(f_Flg && (set.Open != 0 || set.Rod != 0));
}

void CradleRod::Set_OpenAllRodObjActive() {
  if (IsHeld(false)) return;
  for (int place = 1; place <= rod_places; place++)
    if (auto& rod = List_CradleRod[place].RodObj) rod->Show();
}

void CradleRod::Del_Cardle(int f_Index) {
  if (f_Index < 1 || f_Index > rod_places) return;
  if (auto& rod = List_CradleRod[f_Index].RodObj) rod->Destroy();
}

void CradleRod::Set_Cradle(int f_Index) {
  const auto* row = Data().S_T_FishRod_Data.Find(CommonScr::Get_RodItemKey(f_Index));
  if (!row) return;
  auto& cradle = List_CradleRod[f_Index];
  auto rod = TheEngine().Instance("3DObj/Rod/Prefabs/Rod/" + row->PrefabLengthName,
                                  cradle.Obj->Part("Rod"));
  if (!rod) return;
  cradle.RodObj = rod;
  rod->Hide();
  // With the layer hidden no routine starts, and the rod stays hidden until
  // Set_OpenAllRodObjActive shows it.
  if (layer_->Shown()) StartRoutine(IEnum_Set_RodCradlePos(rod));
}

// It is laid down a little too far out, and slides back to where it rests.
Routine CradleRod::IEnum_Set_RodCradlePos(Ref<Object> f_Obj) {
  co_await Seconds(0.4f);
  // The rod may have been destroyed during a wait, by Del_Cardle for one, so it is tested after
  // each.
  if (!f_Obj) {
    Log::Error("IEnum_Set_RodCradlePos :: Error");
    co_return;
  }
  f_Obj->Show();
  f_Obj->SetPosition({-0.006f, -0.013f, 0.165f});
  co_await Seconds(0.1f);
  if (f_Obj) TheEngine().tweens.Position(*f_Obj, {}, 0.2f);
}
