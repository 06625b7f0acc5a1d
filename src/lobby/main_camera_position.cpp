/*
 * Picks a fixed camera place by the tutorial flag and the player's level, then turns and moves its
 * own object there. Nothing is kept between calls, so the place follows the profile as it is at
 * that moment.
 */
#include "lobby/main_camera_position.hpp"

#include "data/data_table.hpp"

COMPONENT(MainCameraPosition);

namespace {

// Where it stands as long as that area is the next to open.
struct Frontier {
  int next_area;
  Vec3 camera;
};
// The order matters, since PlaceFor takes the first row whose area is still locked. Areas 15 to 18
// have no row and never decide the place.
constexpr Frontier frontiers[] = {
    {2, {2.608081f, 57.533909f, -29.250271f}},    {3, {-11.33062f, 57.527458f, -49.921429f}},
    {4, {15.93686f, 57.512798f, -6.501173f}},     {5, {-18.062389f, 57.505112f, -62.334839f}},
    {6, {22.13835f, 57.494541f, -18.561171f}},    {7, {-2.205244f, 57.489731f, -4.991613f}},
    {8, {-18.16029f, 57.484009f, -45.98531f}},    {9, {21.165831f, 57.474701f, -29.447411f}},
    {10, {-18.160299f, 57.46751f, -5.000256f}},   {11, {-9.251766f, 57.461731f, -17.783091f}},
    {12, {22.235149f, 57.443199f, -34.74205f}},   {13, {-18.160299f, 57.544739f, -13.57858f}},
    {14, {-18.16029f, 57.541519f, -33.27594f}},   {19, {-18.124689f, 57.537609f, -61.080238f}},
    {20, {-18.158991f, 57.464489f, -64.660172f}}, {21, {-18.16029f, 57.532219f, -64.659866f}},
    {22, {-7.351903f, 57.523449f, -63.025749f}},  {23, {5.436246f, 57.519272f, -64.656097f}},
    {24, {11.82736f, 57.49762f, -49.76268f}},     {25, {21.139759f, 57.50779f, -64.658539f}},
    {26, {22.235161f, 57.505619f, -64.658707f}}};
constexpr Vec3 all_open{22.2349f, 57.500641f, -50.499451f};
constexpr Vec3 first_day{4.409953f, 57.53646f, -37.56252f};
constexpr Vec3 down{58.009f, 0.000415f, 0.000318f};

Vec3 PlaceFor(const Struct_ProfileData& player) {
  if (player.TutorialFlg == 0) return first_day;
  for (const Frontier& frontier : frontiers) {
    const auto* area = Data().S_T_LocalPoint_Data.Find(frontier.next_area);
    // A level equal to unlockLevel counts as open: if areas 2 and 3 open at 5 and 9, a player of
    // level 5 gets the place of area 3. An area that the table lacks is passed over.
    if (area && area->unlockLevel > player.Level) return frontier.camera;
  }
  return all_open;
}

}  // namespace

void MainCameraPosition::Set_CameraPositon() {
  Host().SetRotation(down);
  Host().SetPosition(PlaceFor(Profile()));
}
