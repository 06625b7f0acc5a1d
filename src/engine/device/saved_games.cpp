#include "engine/device/saved_games.hpp"

#include "engine/scene/fence.hpp"

void SavedGames::Run() {
  // What an answer asks for is answered in the next frame.
  for (const auto& answer : std::exchange(answers_, {}))
    Fence(answer, [] { return "an answer about saved games"; });
}
