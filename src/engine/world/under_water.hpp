#pragma once

#include "engine/scene/component.hpp"

// Gives the world a camera's view from under water, blue and near, while the camera is below its
// level: <camera is="UnderWater"><set underwaterLevel="0"/></camera>
class UnderWater : public Component {
 public:
  bool Configure(std::string_view name, std::string_view value) override;
  void Created() override;
  void LateUpdate() override;

 private:
  float underwaterLevel = 7;  // height in the world
  Ref<Object> fog_;
};
