/*
 * Reads the command line into the options. Flags stand alone, the others take the next word as
 * their value, and the first bad word makes Read answer false, with what it had read so far kept.
 */
#include "options.hpp"

#include "engine/base/text.hpp"

const char* const Options::usage = R"(Usage: run [OPTION...]
  --headless      plays without a window, as fast as it can, for 5 seconds unless told otherwise;
                  fails if the log has errors
  --seconds N     ends after N seconds of play
  --shot FILE     writes the last frame as a PNG
  --size WxH      of the window or picture, in pixels (1280x720)
  --scene NAME    begins with this scene (Start); Lobby and Fishing with a player of their own,
                  so that your game stays as it is
  --help          shows this
)";

namespace {

bool ReadSize(std::string_view text, int& width, int& height) {
  constexpr int largest = 8192;
  auto sides = Text::Split(text, 'x');
  // Width and height are written before the range is checked, so they hold good only if this is
  // true: 1280x720 passes, 0x720 and 9000x720 fail.
  return sides.size() == 2 && Text::TryInt(sides[0], width) && Text::TryInt(sides[1], height) &&
         width > 0 && height > 0 && width <= largest && height <= largest;
}

}  // namespace

bool Options::Read(int count, const char* const* words) {
  for (int i = 1; i < count; i++) {
    std::string_view word = words[i];
    if (word == "--help") {
      help = true;
      continue;
    }
    if (word == "--headless") {
      headless = true;
      continue;
    }
    // Steps on to the value, which may itself begin with dashes; an option at the very end has
    // none and fails.
    if (++i == count) return false;
    const char* value = words[i];
    bool sound = true;
    if (word == "--shot")
      shot = value;
    else if (word == "--scene")
      scene = value;
    else if (word == "--seconds")
      sound = Text::TryFloat(value, seconds) && seconds > 0;
    else if (word == "--size")
      sound = ReadSize(value, width, height);
    else
      sound = false;
    if (!sound) return false;
  }
  return true;
}
