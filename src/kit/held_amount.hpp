#pragma once

#include "engine/scene/component.hpp"
#include "rules/purse.hpp"

// How much the player has of an item, or of a currency that has no counter of its own. In a
// window's header:
//
//   <include name="Carbon" file="Prefabs/Held" at="426 277"><set Of="100004"/></include>
//
// It may be any object that holds an "Icon" and a "Count".
class HeldAmount : public Component {
 public:
  bool Configure(std::string_view name, std::string_view value) override;
  void Created() override;
  void Of(PriceType currency);  // another one

 private:
  void ShowAmount();
  int key_ = Index_Gold;
};
