/*
 * Puts bobs into the water, takes them out, and shows or freezes them. Set_Bob builds the model,
 * light, ring and line under the holder of its place and enters the bob in BobData_Dic, from which
 * the other methods work. Flg there marks a place as cast, which FishingMain::IsCast reads, so it
 * decides whether CastingPoint offers the place again. Start sets off the routine IEnum_BobSign.
 */
#include "fishing_scene/fishing_bob.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/bob_light.hpp"
#include "fishing_scene/bob_line.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/rod_sets.hpp"

COMPONENT(Fishing_Bob2);

Fishing_Bob2::Fishing_Bob2() {
  // Each place has an entry from the start, so that the loops below can use At before anything is
  // cast.
  for (int place = 1; place <= rod_places; place++) BobData_Dic.Set(place, {});
}

void Fishing_Bob2::Created() {
  Bind(layer_, "Windows");
}

void Fishing_Bob2::Start() {
  StartRoutine(IEnum_BobSign());
}

void Fishing_Bob2::Set_Bob(int f_Point) {
  constexpr int first_splash = 36, last_splash = 38;
  const auto* stick = LightStickInBag();
  const auto* light = stick ? LightRow(*stick) : nullptr;
  int bob_key = CommonScr::Get_UserItemKey(FishItemType::Bob, f_Point);
  const auto* row = Data().S_T_FishBob_Data.Find(bob_key);
  // Both are needed before anything is touched, so a failed cast leaves the holder as it was. The
  // log shows key 0 when the light stick is what's missing, and only then is the player asked
  // about the bag.
  if (!light || !row) {
    Log::Error("Set_Bob :: Error : " + std::to_string(light ? bob_key : 0));
    if (!light) The<Fishing_UI_MessageBox>()->AskForBag();
    return;
  }

  Object& holder = layer_->Part(std::to_string(f_Point));
  // Clears away the model, ring and line of an earlier cast, which all hang on this holder.
  holder.DestroyChildren();
  auto model = TheEngine().Instance("3DObj/Bob/Prefabs/" + row->ProbName, holder);
  if (!model) return;
  PlaySound(TheEngine().random.Int(first_splash, last_splash + 1));
  model->SetWorldPosition(The<CastingPoint>()->CastingPointPos(f_Point));
  model->SetRotation({-90, -90, 0});

  DrawDistance(f_Point, 0);
  Struct_BobData bob = WithChances(f_Point);
  bob.Obj = model;
  PutLight(bob, *stick, *light);
  bob.RingEffect = TheEngine().Instance("Prefabs/Ring_in", holder);
  if (bob.RingEffect) bob.RingEffect->SetPosition(model->Position());
  BobData_Dic.Set(f_Point, bob);
  if (auto line = TheEngine().Instance("3DObj/Bob/Line", holder))
    line->Get<BobLine>()->Tie(f_Point, *model);

  Set_CastingAnimation(f_Point);
  The<CastingPoint>()->Set_TargetPoint(false, f_Point);
  const auto& main = *The<FishingPlay>();
  // The player is looking at another bob, so the new one has to be put out of sight like the rest.
  if (main.MainCamera_Bob_ZoomIn_Flg && main.BobPoint_Index != f_Point)
    Set_PlayTime(false, main.BobPoint_Index);
}

// On its way into the water, with what the bait makes of the chances there.
Struct_BobData Fishing_Bob2::WithChances(int place) const {
  const DataTable& data = Data();
  const auto* bait =
      data.S_T_FishBait_Data.Find(CommonScr::Get_UserItemKey(FishItemType::Bait, place));
  const auto& chances = data.S_T_PlayInfo_Data;
  // Without a bait row the chance of a real bite is 0, while that of a nibble stays.
  return {
      .Flg = true,
      .PreSignStartPr = static_cast<float>(chances.PreSignProb),
      .RealSignStartPr = bait ? bait->FRealSignalPer * static_cast<float>(chances.PreRealProb) : 0,
      .PresigTryMaxCount = Get_TryMaxCount(),
      .AnimationFlg = true};
}

void Fishing_Bob2::Del_BobObj(int f_Index, bool f_PointFlg) {
  constexpr int sound = 87;
  auto* bob = BobData_Dic.Find(f_Index);
  if (!bob) return;
  PlaySound(sound);
  SignCheckTime = 0;
  if (!bob->Sign) Log::Warning("Del_BobObj :: Sign false Index : " + std::to_string(f_Index));
  layer_->Part(std::to_string(f_Index)).DestroyChildren();
  // Frees the place for IsCast, which must happen before the delayed Set_TargetPoint, or that
  // would refuse to show it.
  bob->Flg = bob->Sign = bob->PreSign = false;
  if (f_PointFlg) After(2, [f_Index] { The<CastingPoint>()->Set_TargetPoint(true, f_Index); });
}

void Fishing_Bob2::OpenWindows(bool f_Flg) {
  if (!f_Flg) return layer_->Hide();
  if (The<FishingPlay>()->MainCamera_Bob_ZoomIn_Flg) return;
  layer_->Show();
  // 0 is no place, so none is left out.
  Set_PlayTime(true, 0);
}

void Fishing_Bob2::Set_PlayTime(bool f_Flg, int f_Index) {
  for (int place = 1; place <= rod_places; place++) {
    auto& bob = BobData_Dic.At(place);
    // With (false, 3) bob 3 is left entirely alone and the others vanish and stop. With (true, 3)
    // all are shown and move again, but the PlayTimeFlg of 3 keeps its value.
    if (place != f_Index) bob.PlayTimeFlg = f_Flg;
    if (!bob.Obj || (!f_Flg && place == f_Index)) continue;
    bob.Obj->SetScale(f_Flg ? 1 : 0);
    if (bob.RingEffect) bob.RingEffect->Show(f_Flg);
    Set_AnimationPlay(place, f_Flg);
  }
}

void Fishing_Bob2::Set_AnimationPlay(int f_Index, bool f_Flg) {
  if (auto& bob = BobData_Dic.At(f_Index); bob.Obj)
    bob.Obj->Get<Animator>()->SetSpeed(f_Flg ? 1 : 0);
}

void Fishing_Bob2::Set_Bob_AllStop_RealAniTime() {
  // Bobs with only PreSign set move on; the stopped ones need Set_AnimationPlay with true to go
  // on.
  for (int place = 1; place <= rod_places; place++)
    if (BobData_Dic.At(place).Sign) Set_AnimationPlay(place, false);
}
