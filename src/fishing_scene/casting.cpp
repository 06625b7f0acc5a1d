// A rod is cast, laid into its cradle, and its bob comes down.
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "rules/rod_sets.hpp"

void FishingMain::CastingAnimation() {
  constexpr int swing = 20;
  PlaySound(swing);
  BobPoint_Index = CastingPoint_Index;
  The<Fishing_Rod_Landing>()->CreateRodData(CastingPoint_Index);
  StartRoutine(IEnum_Casting(CastingPoint_Index));
}

// Another cast may begin meanwhile, so each keeps its own place.
Routine FishingMain::IEnum_Casting(int place) {
  Rod_OnItsWay[place] = true;
  The<CradleRod>()->Del_Cardle(place);
  The<CastingPoint>()->OpenCastingPoint(false);
  TakeCastingRod(place);
  Set_MySetItemData(place);
  co_await Seconds(1);
  casting_rod_->Hide();
  The<CradleRod>()->Set_Cradle(place);
  co_await Seconds(0.2f);
  Rod_OnItsWay[place] = false;
  The<Fishing_Bob2>()->Set_Bob(place);
  The<UI_CornWindows>()->Set_RodProb(true);
  co_await Seconds(2);
  if (!AtRest(FishingMode)) co_return;  // a fish was struck meanwhile, or a contest has ended
  SetFishingMode(Struct_FishingMode::Watching);
  The<CastingPoint>()->OpenCastingPoint(true);
}

void FishingMain::TakeCastingRod(int place) {
  // How it is held for each place, in degrees.
  static constexpr Vec3 poses[rod_places] = {
      {-8.96f, 55.55f, 6.16f},   {-9.53f, 61.29f, 5.24f},    {-10.05f, 67.71f, 4.14f},
      {-10.46f, 74.36f, 2.96f},  {-10.70f, 80.21f, 1.88f},   {-10.82f, 84.80f, 0.99f},
      {-10.84f, 94.18f, -0.73f}, {-10.62f, 102.49f, -2.25f}, {-9.93f, 114.43f, -4.42f},
      {-9.65f, 117.88f, -5.01f}, {-8.86f, 125.93f, -6.31f},  {-8.46f, 129.52f, -6.85f}};
  PutRodInto(*casting_rod_, place);
  casting_rod_->SetRotation(poses[place - 1]);
  casting_rod_->Show();
  auto rod = casting_rod_->ChildAt(0);
  if (auto motion = rod ? rod->Get<Animator>() : Ref<Animator>()) motion->Play("Casting");
}

// Where there is no such model, the one at hand stays.
void FishingMain::PutRodInto(Object& holder, int place) {
  if (place < 1 || place > rod_places) return;
  const auto* row = Data().S_T_FishRod_Data.Find(CommonScr::Get_RodItemKey(place));
  if (!row) return;
  auto before = holder.Children();
  if (!TheEngine().Instance("3DObj/Rod/Prefabs/Mesh/" + row->MeshName, holder)) return;
  for (auto& rod : before) rod->Destroy();
}
