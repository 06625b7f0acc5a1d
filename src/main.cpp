#include "engine/engine.hpp"
int main() { Engine engine({ASSETS_FOLDER}); }
