#pragma once

#include <filesystem>

#include "engine/picture/canvas.hpp"

// Pictures in memory, made by the processor. Whoever asks for one frees it; none where that fails.

// A box whose look is given in pixels.
SDL_Surface* BoxSurface(const BoxLook& look, int width, int height);
// An SVG or PNG file at the size at which it will be seen.
SDL_Surface* FileSurface(const std::filesystem::path& path, int width, int height);
