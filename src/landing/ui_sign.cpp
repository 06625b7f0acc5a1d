/*
 * Shows a call sign above a bob and hands a tap on it to FishingMain. OpenSign switches it and
 * Update keeps it over the bob in each frame.
 */
#include "landing/ui_sign.hpp"

#include "data/data_table.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(UI_Sign);

void UI_Sign::Created() {
  OnPress("Windows/Call", &UI_Sign::LookAtBob);
}

void UI_Sign::LookAtBob() {
  if (bob_) The<FishingMain>()->TapCall(*bob_);
}

void UI_Sign::Set_Bob(Ref<Object> bob) {
  bob_ = bob;
}

// Another call while it shows takes it away.
void UI_Sign::OpenSign(bool f_Flg, bool f_Time) {
  constexpr int bell = 31;
  constexpr float shown_seconds = 2;
  Flg = f_Flg && !Flg;
  if (Flg) {
    const auto* cast = The<Fishing_Bob2>()->BobData_Dic.Find(The<FishingMain>()->BobPoint_Index);
    // A bob given by Set_Bob is kept; otherwise the one at the current point is taken, if there is
    // a cast.
    if (!bob_ && cast) bob_ = cast->Obj;
    if (Profile().BiteSound() == 1) PlaySound(bell);
    if (f_Time) After(shown_seconds, [this] { OpenSign(false, true); });
  }
  // Applies the change at once, without waiting for the next frame.
  Update();
}

// It goes with its bob, which a look at another one hides.
void UI_Sign::Update() {
  constexpr Vec2 over_bob{0, 108}, over_rings{0, 292};  // those that guide the strike
  const bool seen = Flg && bob_ && bob_->ShownInTree() && bob_->Scale().x > 0;
  Part("Windows").Show(seen && Profile().System_Sign == 1);
  if (!seen) return;
  auto& place = Part<World2UiCoordinate>("Windows");
  place.Set_WorldTarget(bob_);
  // With the camera at the bob the sign moves up from 108 to 292, clear of the rings.
  place.SetOffset(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg ? over_rings : over_bob);
}
