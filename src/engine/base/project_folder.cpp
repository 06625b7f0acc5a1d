/*
 * Returns the path that the macro PROJECT_FOLDER holds at compile time.
 */
#include "engine/base/project_folder.hpp"

std::filesystem::path ProjectFolder() {
  return PROJECT_FOLDER;
}
