#pragma once

#include "engine/scene/component.hpp"
#include "rules/struct_fish.hpp"

// The photo of a catch: its fish moves in it, and stickers tell what is special about it.
class CatchPhoto : public Component {
 public:
  void Take(const Struct_Fish& fish);
  void PutAway();
  void ShowSize(float size);
  void ShowProof();  // who has caught it, when and how
  void ShowFish(bool shown);
  void Touch();

 private:
  static std::string PlaceName();
  void PutFishIn();
  Routine IEnum_Swim();
  Struct_Fish fish_;
  Ref<Object> model_;
  std::string code_;
};
