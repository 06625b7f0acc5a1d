#pragma once

#include "engine/scene/component.hpp"
#include "rules/rallies.hpp"

// The first three of a game on their steps, and the player's own record with its prize:
// Prefabs/RallyPodium. The player's fish has its colours, those of rivals are black.
class RallyPodium : public Component {
 public:
  void Show(EnumRallyType type, int game, RallyRanks ranks);
};
