#pragma once

#include "engine/scene/component.hpp"

// Lets the player drag the world map. The finger pushes the camera, the more the further it is from
// where it came down; when it leaves, the camera glides to a stop.
class UI_WorldmapCameraInput : public Component {
 public:
  void Created() override;
  void Start() override;
  void Update() override;
  bool Configure(std::string_view name, std::string_view value) override;

  void Set_CameraMoveFlg(bool f_Flg) { CameraMoveFlg = f_Flg; }
  // Off, it remembers where the camera stands, and on again puts it back there.
  void SetUse(bool use, bool forceSetFirstPosition);
  void Unuse();
  bool CameraMoveFlg = true;  // no window lies over the map

  // Whether the press at hand has moved the map, and so is no tap.
  bool Dragged() const;

 private:
  void MoveCamera();
  void Glide(Vec3 acceleration);
  bool ShowsThePicture() const;

  float panSpeed = 4000;  // metres a second, each second, for a drag over the whole screen
  float panDrag = 3.5f;
  bool useCamera = true;
  bool isPanning = false;
  Vec2 mouseOrigin;
  Vec3 firstCameraPosition, lastCameraPosition, lastCameraRotation;
  Vec3 velocity_;
};
