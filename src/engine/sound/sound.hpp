#pragma once

#include <chrono>
#include <future>
#include <list>
#include <string>
#include <string_view>
#include <unordered_map>

#include "engine/base/assets.hpp"

struct Mix_Chunk;

// Plays the clips in assets/sounds, on real time. A game without a sound card, a test and a
// headless run hear nothing, but clips have their lengths there too.
class Sound {
 public:
  explicit Sound(const Assets& assets) : assets_(assets) {}
  ~Sound();

  void OpenDevice();
  void Run();  // once a frame

  // In seconds; 0 for a clip that is missing, which the log tells once.
  float Length(std::string_view clip);

  // The volume lies between 0 and 1. The answer names the sound for Stop, also when it has long
  // ended. A tune, which is a long clip that loops, goes on where it was left.
  int Play(std::string_view clip, float volume, bool loop);
  void Stop(int voice);
  void Rewind(std::string_view tune);  // it begins anew with its next Play

 private:
  struct Clip {
    std::string path;  // empty where it is missing
    float seconds = 0;
    std::future<Mix_Chunk*> decoding;  // beside the game, since a tune takes longer than a frame
    Mix_Chunk* samples = nullptr;
    float left_at = 0;        // seconds into a tune
    float begins_at = 0;      // the same, of its first sample
    bool just_begun = false;  // in this frame; twice at once would only be louder
  };
  static constexpr int no_channel = -1;
  struct Voice {
    int number;
    Clip* clip;
    float volume;
    bool loop;
    int channel = no_channel;  // while the clip is being decoded or all channels are taken
    std::chrono::steady_clock::time_point begun;
  };
  Clip& Open(std::string_view name);
  void Begin(Voice& voice);
  bool Decode(Clip& clip);
  void Turn(Clip& tune);
  void Free(Clip& clip);

  const Assets& assets_;
  bool device_ = false;
  std::unordered_map<std::string, Clip> clips_;
  std::list<Voice> voices_;
  int last_voice_ = 0;
};
