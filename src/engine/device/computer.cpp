/*
 * Answers the game's questions about a desktop from environment variables, the list of network
 * interfaces and SDL. SystemLanguage builds on Locale, so both follow the same variables.
 */
#include <SDL.h>
#include <ifaddrs.h>
#include <net/if.h>

#include <cstdlib>

#include "engine/base/log.hpp"
#include "engine/device/device.hpp"

std::string Computer::Locale() const {
  // The first variable that is set and not empty decides.
  for (const char* name : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
    const char* value = std::getenv(name);
    if (!value || !*value) continue;
    std::string locale = value;
    // "ko_KR.UTF-8" becomes "ko_KR"; without a dot the whole value stays.
    return locale.substr(0, locale.find('.'));
  }
  return "en_US";
}

Device::Language Computer::SystemLanguage() const {
  std::string language = Locale().substr(0, 2);
  if (language == "ko") return Language::Korean;
  if (language == "ja") return Language::Japanese;
  // Only the first two letters count, so zh_CN and zh_TW both end here.
  if (language == "zh") return Language::Chinese;
  return Language::Other;
}

// Some interface other than the loopback is up and has an address.
bool Computer::NetworkReachable() const {
  ifaddrs* first = nullptr;
  if (getifaddrs(&first) != 0) return false;
  bool reachable = false;
  for (ifaddrs* each = first; each; each = each->ifa_next) {
    // An entry may come without an address, so the pointer is checked before its family is read.
    if (!each->ifa_addr || (each->ifa_flags & IFF_LOOPBACK)) continue;
    int family = each->ifa_addr->sa_family;
    bool has_address = family == AF_INET || family == AF_INET6;
    reachable = reachable || (has_address && (each->ifa_flags & IFF_UP));
  }
  freeifaddrs(first);
  return reachable;
}

void Computer::OpenAddress(const std::string& address) {
  if (address.empty()) return;  // the settings name none
  if (SDL_OpenURL(address.c_str()) != 0) Log::Warning("can't open " + address);
}
