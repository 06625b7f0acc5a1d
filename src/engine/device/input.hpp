#pragma once

class Engine;

// Hands the moves of fingers, mouse and keys since the last frame to the game. False when the
// player closes the window.
bool ReadInput(Engine& engine);
