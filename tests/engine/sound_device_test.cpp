#include <SDL.h>

#include <fstream>
#include <thread>

#include "engine/base/temporary_folder.hpp"
#include "engine/engine_test.hpp"

namespace {

// A sound card that writes what it plays into a file, quicker than it would be heard.
class SoundDevice : public EngineTest {
 protected:
  SoundDevice() {
    SDL_LogSetPriority(SDL_LOG_CATEGORY_AUDIO, SDL_NUM_LOG_PRIORITIES);
    setenv("SDL_AUDIODRIVER", "disk", 1);
    setenv("SDL_DISKAUDIOFILE", file.c_str(), 1);
    setenv("SDL_DISKAUDIODELAY", "1", 1);
    engine.sound.OpenDevice();
  }
  ~SoundDevice() override { unsetenv("SDL_AUDIODRIVER"); }

  // Whether the last tenth of a second becomes silent, or becomes something to hear.
  bool Turns(bool silent) {
    constexpr int tenth = 44100 / 10 * 4;
    for (int tries = 0; tries < 2000; tries++) {
      Frames(1);
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      std::ifstream played(file, std::ios::binary);
      if (!played.seekg(-tenth, std::ios::end)) continue;
      std::string last(tenth, '\0');
      played.read(last.data(), tenth);
      if ((last.find_first_not_of('\0') == std::string::npos) == silent) return true;
    }
    return false;
  }

  TemporaryFolder folder;
  std::filesystem::path file = folder.path / "played";
};

}  // namespace

TEST_F(SoundDevice, PlaysAClipUntilItIsStopped) {
  int voice = engine.sound.Play("011_button", 1, true);
  EXPECT_EQ(engine.sound.Play("011_button", 1, false), 0) << "twice at once is only louder";
  int music_anew = engine.sound.Play("011_button", 1, true);
  engine.sound.Stop(voice);
  EXPECT_TRUE(Turns(false));
  engine.sound.Stop(music_anew);
  engine.sound.Stop(engine.sound.Play("011_button", 1, true));
  EXPECT_TRUE(Turns(true));
}
