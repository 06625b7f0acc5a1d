/*
 * Decides which places on the water can be cast at, and shows at each one the marker that fits the
 * length of its rod. The rod of a place gives a casting number from 1 to 11, which names the child
 * of the place's Root that serves as marker and picks its distance out. Shuffling moves those same
 * markers, and CastingPointPos reads the marker's position when a bob comes down, so a bob lands
 * where its cone was last put.
 */
#include "fishing_scene/casting_point.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/model.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "rules/random.hpp"
#include "rules/rod_rack.hpp"
#include "rules/rod_sets.hpp"

COMPONENT(CastingPoint);

namespace {

constexpr int distances = 11;
constexpr float distance_x[] = {-0.38f, 0.25f, 0.9f, 1.58f, 2.26f, 2.98f,
                                3.68f,  4.33f, 5,    5.66f, 6.33f};
// Shifts around the undisturbed spot, numbered from 1 by Aim. Number 1 has to stay {0, 0}, as
// Set_RodCastingPos uses it for the reset and when no other fits.
constexpr Vec2 variants[] = {{0, 0},          {0.38f, 0}, {0.3f, 0.34f}, {0.33f, -0.3f}, {0, -0.4f},
                             {-0.3f, -0.27f}, {-0.4f, 0}, {-0.3f, 0.3f}, {0, 0.46f}};
constexpr int variant_count = std::size(variants);
constexpr int clicks_to_reset = 6;
constexpr Colour hooked = Colour::Hex(0x3EDC6A), lost = Colour::Hex(0xFF8A24);

bool InRange(int point) {
  return point >= 1 && point <= rod_places;
}

// With nothing taken yet every place is free; one exactly 0.6 away still is.
bool IsFree(Vec3 place, const std::vector<Vec3>& taken) {
  constexpr float apart = 0.6f;
  return std::ranges::all_of(taken, [&](Vec3 other) { return Length(other - place) >= apart; });
}

}  // namespace

void CastingPoint::Created() {
  for (int point = 1; point <= rod_places; point++)
    ST_CastingPoint[point].Root = Part(std::to_string(point));
}

void CastingPoint::OpenCastingPoint(bool f_Flg) {
  // All are hidden first, so that the early return below leaves none on show during a fight or a
  // look at a bob.
  for (int point = 1; point <= rod_places; point++) ST_CastingPoint[point].Root->Hide();
  const auto& main = *The<FishingPlay>();
  if (!f_Flg || IsFightOrLost(main.FishingMode) || main.MainCamera_Bob_ZoomIn_Flg) return;
  for (const auto& [point, set] : Data().MySetItemData) {
    if ((set.Open == 0 && set.Rod < 1) || main.IsCast(point)) continue;
    ST_CastingPoint[point].Root->Show();
    Set_Point(point);
  }
}

void CastingPoint::Set_TargetPoint(bool f_Flg, int f_Key) {
  const auto& main = *The<FishingPlay>();
  // In a fight even a request to hide is ignored. Showing is checked afresh here, because
  // Fishing_Bob2::Del_BobObj asks for it 2 seconds late, when the place may have been cast at
  // again.
  if (!InRange(f_Key) || IsFight(main.FishingMode)) return;
  if (!f_Flg) return ST_CastingPoint[f_Key].Root->Hide();
  if (main.MainCamera_Bob_ZoomIn_Flg || main.IsCast(f_Key)) return;
  if (Data().MySetItemData.At(f_Key).Open == 0) return;
  ST_CastingPoint[f_Key].Root->Show();
  Set_Point(f_Key);
}

void CastingPoint::Set_Point(int f_Key) {
  auto& point = ST_CastingPoint[f_Key];
  // A longer or shorter rod uses another child, so the marker of the former one must go first.
  // Without a rod no marker follows, and the shown Root stays empty.
  point.Root->EachChild([](Object& marker) { marker.Hide(); });
  auto marker = Get_PointTransform(f_Key);
  if (!marker) return;
  marker->Show();
  marker->Part<Model>("CastingPoint/Cone").SetColour(point.State ? hooked : lost);
}

// Only stores the outcome; the cone takes its colour the next time Set_Point runs for that place.
void CastingPoint::Set_PointState(int f_Index, bool f_Flg) {
  if (InRange(f_Index)) ST_CastingPoint[f_Index].State = f_Flg;
}

int CastingPoint::Get_RodCastingNumber(int f_Point) const {
  const auto* rod = Data().S_T_FishRod_Data.Find(CommonScr::Get_RodItemKey(f_Point));
  return rod ? CommonScr::Get_CastingPoint_Number(static_cast<int>(rod->RodLength)) : 0;
}

Ref<Object> CastingPoint::Get_PointTransform(int f_Point) const {
  int distance = InRange(f_Point) ? Get_RodCastingNumber(f_Point) : 0;
  // Whoever gets a marker from here also knows that the casting number is 1 to 11, which Aim
  // relies on.
  if (distance < 1 || distance > distances) return {};
  return ST_CastingPoint[f_Point].Root->Child(std::to_string(distance));
}

Vec3 CastingPoint::CastingPointPos(int f_Point) const {
  auto marker = Get_PointTransform(f_Point);
  return marker ? marker->WorldPose().at : Vec3{};
}

void CastingPoint::Set_RodCastingPos() {
  constexpr int tries = 50;
  // Runs 1, 2, 3, 4, 5, 0: the sixth call puts every marker back to variant 1.
  CastingClickCount = (CastingClickCount + 1) % clicks_to_reset;
  std::vector<Vec3> aims;
  for (const auto& [point, set] : Data().MySetItemData) {
    auto marker = Get_PointTransform(point);
    if (set.Open == 0 || !marker) continue;
    // Compared in world space, since each marker's position is relative to its own Root: with the
    // markers already placed in this round, and with the bobs of other places.
    const auto fits = [&](int variant) {
      const Vec3 there = ST_CastingPoint[point].Root->WorldPose().Point(Aim(point, variant));
      return variant != Get_RodCastingNumber(point) && IsFree(there, aims) &&
             IsFree(there, BobsBeside(point));
    };
    const auto variant = CommonScr::DrawFitting(tries, 1, variant_count, fits);
    // The reset and the fallback to variant 1 both skip the distance test, so markers can then
    // stand closer together than 0.6.
    marker->SetPosition(Aim(point, CastingClickCount == 0 ? 1 : variant.value_or(1)));
    aims.push_back(marker->WorldPose().at);
  }
}

std::vector<Vec3> CastingPoint::BobsBeside(int point) const {
  std::vector<Vec3> bobs;
  for (const auto& [place, bob] : The<Fishing_Bob2>()->BobData_Dic)
    if (place != point && bob.Obj) bobs.push_back(bob.Obj->WorldPose().at);
  return bobs;
}

// Relative to the place's Root. Casting number 3 with variant 2 gives x = 0.9 + 0.38 = 1.28 and z
// = 0 - 0.03 = -0.03. Number 0 would index before the array, so a marker must have been found
// first.
Vec3 CastingPoint::Aim(int point, int variant) const {
  const Vec2 moved = variants[variant - 1];
  return {distance_x[Get_RodCastingNumber(point) - 1] + moved.x, 0, moved.y - 0.03f};
}
