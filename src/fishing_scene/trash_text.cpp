/*
 * Writes the points, places the text over the piece, keeps it within the screen's width and lets
 * it rise by 150 before it removes itself. Without a shown camera it isn't moved, but still goes.
 */
#include "fishing_scene/trash_text.hpp"

#include <algorithm>

#include "engine/engine.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "engine/world/world.hpp"
#include "kit/labels.hpp"

COMPONENT(TrashText);

void TrashText::Set_TrashText(const Object& f_TargetObj, int f_Count) {
  CommonScr::SetText(Child("Count"), "+" + std::to_string(f_Count));
  if (TheEngine().world.ShownCamera()) {
    World2UiCoordinate::Convert(Host(), f_TargetObj.WorldPose().at);
    Vec3 at = Host().Position();
    // Positions count from the middle: a screen of 1000 and a sprite of 200 allow -400 to 400.
    const float reach = (TheEngine().screen.Size().x - Host().Get<Sprite>()->Size().x) / 2;
    at.x = std::clamp(at.x, -reach, reach);
    Host().SetPosition(at);
    TheEngine().tweens.Position(Host(), at + Vec3{0, 150, 0}, 0.4f);
  }
  StartRoutine(IEnum_Remove());
}

// On real time, as it rises: a window that pauses the game doesn't keep it.
Routine TrashText::IEnum_Remove() {
  co_await RealSeconds(1);
  Host().Destroy();
}
