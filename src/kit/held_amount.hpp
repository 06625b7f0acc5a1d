#pragma once

#include "engine/scene/component.hpp"
#include "rules/purse.hpp"

// How much the player has of a currency that has no counter of its own, in a window's header:
//
//   <include name="Carbon" file="Prefabs/Held" at="426 277"><set Of="100004"/></include>
class HeldAmount : public Component {
 public:
  bool Configure(std::string_view name, std::string_view value) override;
  void Created() override;
  void Of(PriceType currency);  // another one

 private:
  void ShowAmount();
  PriceType currency_ = PriceType::Gold;
};
