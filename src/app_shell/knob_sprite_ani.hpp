#pragma once

#include <string>
#include <vector>

#include "engine/scene/component.hpp"

// Shows pictures in turn on its object's sprite:
//   <sprite is="KnobSpriteAni"><set Sprite_List="Fire_1 Fire_2" SpeedTime="0.1"/></sprite>
class KnobSpriteAni : public Component {
 public:
  bool Configure(std::string_view name, std::string_view value) override;
  void Start() override { Play(); }
  void Play();  // each further call makes it quicker

 private:
  Routine IEnum_Play();

  std::vector<std::string> Sprite_List;
  float SpeedTime = 0;  // seconds for each picture
  float SpTimer = 0;
  size_t ListCount = 0;  // the next picture
};
