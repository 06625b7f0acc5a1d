#pragma once

#include "engine/scene/component.hpp"
#include "rules/news.hpp"

// The player's gold, diamonds and eco points: windows/TopMenu. The amounts run to the new ones when
// they change.
class TopMenu : public Component {
 public:
  void Created() override;
  void Start() override { Set_MyGoldItem({}, false); }
  void Set_MyGoldItem(AmountsBefore before, bool run);

 private:
  void ShowEffect(PriceType currency, bool spent);
};
