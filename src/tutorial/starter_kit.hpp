#pragma once

// What a new player gets for the first day: some of it by mail, the tackle at once. Every place of
// the rack that the player has is ready to cast; there is one rod, for the first of them.
namespace StarterKit {

void Give();

}  // namespace StarterKit
