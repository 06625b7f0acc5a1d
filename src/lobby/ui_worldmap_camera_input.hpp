#pragma once

#include "engine/scene/component.hpp"

// Lets the player drag the world map: what lies under the finger stays there. When the finger
// leaves, the camera glides to a stop.
class UI_WorldmapCameraInput : public Component {
 public:
  void Start() override;
  void Update() override;
  bool Configure(std::string_view name, std::string_view value) override;

  // Off, it remembers where the camera stands, and on again puts it back there.
  void SetUse(bool use, bool forceSetFirstPosition);
  void Unuse();

  // Whether the press at hand has moved the map, and so is no tap.
  bool Dragged() const;

 private:
  void MoveCamera();
  void BeginDrag();
  void Follow();
  void Glide();
  void MoveTo(Vec3 place);
  Vec3 UnderFinger() const;
  bool ShowsThePicture() const;

  float panDrag = 3.5f;  // how fast a glide ends
  bool useCamera = true;
  bool isPanning = false;
  Vec2 mouseOrigin;
  Vec3 held_;  // the place on the map that the finger took hold of
  Vec3 firstCameraPosition, lastCameraPosition, lastCameraRotation;
  Vec3 velocity_;
};
