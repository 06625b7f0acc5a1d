#pragma once

#include <filesystem>

// The folder that the game was built from. Its own file knows it, so that all others compile the
// same in every checkout and a compiler cache serves them all.
std::filesystem::path ProjectFolder();
