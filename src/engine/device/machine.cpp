/*
 * Reads the model from the DMI entry in sysfs, and the system's name and release from uname.
 */
#include "engine/device/machine.hpp"

#include <sys/utsname.h>

#include <fstream>

std::string Machine::Model() {
  std::ifstream file("/sys/devices/virtual/dmi/id/product_name");
  std::string name;
  // If the file can't be opened, the name stays empty and "unknown" is returned.
  std::getline(file, name);
  return name.empty() ? "unknown" : name;
}

std::string Machine::System() {
  utsname names{};
  uname(&names);
  return std::string(names.sysname) + " " + names.release;
}
