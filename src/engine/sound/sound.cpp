#include "engine/sound/sound.hpp"

#include <SDL_mixer.h>

#include <algorithm>
#include <cmath>
#include <optional>

#include "engine/base/log.hpp"

namespace {

constexpr int rate = 44100;
constexpr int buffer = 512;  // samples; a press is heard within 12 ms
constexpr int channels = 32;
constexpr int fade = 150;           // milliseconds; a sound that is cut off would click
constexpr float kept_seconds = 20;  // longer clips, the tunes, are freed when nobody plays them

uint64_t Number(const std::string& bytes, size_t at, int size) {  // the lowest byte comes first
  uint64_t number = 0;
  for (int i = size; i-- > 0;) number = number << 8 | static_cast<uint8_t>(bytes[at + i]);
  return number;
}

// The first page of an Ogg Vorbis file tells its rate, the last one how many samples have passed.
std::optional<float> SecondsOf(const std::string& file) {
  constexpr size_t rate_at = 40, samples_at = 6, page_header = 27;
  size_t last = file.rfind("OggS");
  if (!file.starts_with("OggS") || file.size() < rate_at + 4 || last + page_header > file.size())
    return std::nullopt;
  const auto samples = static_cast<double>(Number(file, rate_at, 4));  // in a second
  if (samples == 0) return std::nullopt;
  return static_cast<float>(static_cast<double>(Number(file, last + samples_at, 8)) / samples);
}

}  // namespace

Sound::~Sound() {
  if (!device_) return;
  for (auto& [name, clip] : clips_) Free(clip);
  Mix_CloseAudio();
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

void Sound::OpenDevice() {
  if (device_) return;
  device_ = Mix_OpenAudio(rate, MIX_DEFAULT_FORMAT, 2, buffer) == 0;
  if (!device_) {
    Log::Warning(std::string("No sound card, the game stays silent: ") + Mix_GetError());
    return;
  }
  Mix_Init(MIX_INIT_OGG);  // now, since clips are decoded side by side
  Mix_AllocateChannels(channels);
}

float Sound::Length(std::string_view clip) {
  return Open(clip).seconds;
}

int Sound::Play(std::string_view name, float volume, bool loop) {
  Clip& clip = Open(name);
  // Music that starts over would fall silent, as its first player only ends with the frame.
  if (!device_ || clip.path.empty() || (clip.just_begun && !loop)) return 0;
  clip.just_begun = true;
  voices_.push_back({++last_voice_, &clip, volume, loop});
  Begin(voices_.back());
  return last_voice_;
}

void Sound::Stop(int number) {
  auto voice = std::find_if(voices_.begin(), voices_.end(),
                            [number](const Voice& one) { return one.number == number; });
  if (voice == voices_.end()) return;
  if (voice->channel == no_channel) {
    voices_.erase(voice);
    return;
  }
  // One that is about to fade in is silent yet, and what is silent can't fade out.
  if (!Mix_FadeOutChannel(voice->channel, fade)) Mix_HaltChannel(voice->channel);
  Clip& clip = *voice->clip;
  if (!voice->loop || clip.seconds <= kept_seconds) return;
  const std::chrono::duration<float> played = std::chrono::steady_clock::now() - voice->begun;
  clip.left_at = std::fmod(clip.begins_at + played.count(), clip.seconds);
}

void Sound::Rewind(std::string_view tune) {
  Open(tune).left_at = 0;
}

void Sound::Run() {
  std::erase_if(voices_, [](const Voice& voice) {
    bool ended = voice.channel != no_channel && !Mix_Playing(voice.channel);
    return ended || voice.clip->path.empty();
  });
  for (Voice& voice : voices_)
    if (voice.channel == no_channel) Begin(voice);
  for (auto& [name, clip] : clips_) {
    clip.just_begun = false;
    auto plays_it = [&](const Voice& voice) { return voice.clip == &clip; };
    if (clip.samples && clip.seconds > kept_seconds &&
        std::none_of(voices_.begin(), voices_.end(), plays_it))
      Free(clip);
  }
}

Sound::Clip& Sound::Open(std::string_view name) {
  auto [entry, is_new] = clips_.try_emplace(std::string(name));
  Clip& clip = entry->second;
  if (!is_new) return clip;
  auto path = assets_.Find("sounds/" + entry->first);
  auto file = path ? ReadFile(*path) : std::nullopt;
  auto seconds = file ? SecondsOf(*file) : std::nullopt;
  if (!seconds) {
    Log::Error("The sound \"" + entry->first + "\" is missing or no Ogg Vorbis file");
    return clip;
  }
  clip.path = path->string();
  clip.seconds = *seconds;
  return clip;
}

// Does nothing until the clip is decoded and a channel is free; Run tries again.
void Sound::Begin(Voice& voice) {
  if (!Decode(*voice.clip)) return;
  for (int channel = 0; channel < channels; channel++) {
    auto holds_it = [channel](const Voice& other) { return other.channel == channel; };
    if (std::any_of(voices_.begin(), voices_.end(), holds_it)) continue;
    Mix_Volume(channel, static_cast<int>(std::clamp(voice.volume, 0.0f, 1.0f) * MIX_MAX_VOLUME));
    voice.begun = std::chrono::steady_clock::now();
    // A tune that is joined in the middle would begin with a tick.
    voice.channel = voice.loop ? Mix_FadeInChannel(channel, voice.clip->samples, -1, fade)
                               : Mix_PlayChannel(channel, voice.clip->samples, 0);
    return;
  }
}

bool Sound::Decode(Clip& clip) {
  if (clip.samples) return true;
  if (!clip.decoding.valid())
    clip.decoding = std::async(std::launch::async, Mix_LoadWAV, clip.path.c_str());
  if (clip.decoding.wait_for(std::chrono::seconds(0)) != std::future_status::ready) return false;
  clip.samples = clip.decoding.get();
  Turn(clip);
  if (clip.samples) return true;
  Log::Error("The sound \"" + clip.path + "\" can't be decoded");
  clip.path.clear();
  return false;
}

// A loop is a ring: turned to where it was left, it begins there.
void Sound::Turn(Clip& tune) {
  tune.begins_at = tune.left_at;
  if (!tune.samples || tune.left_at == 0) return;
  constexpr uint32_t sample = 2 * sizeof(int16_t);  // both channels
  const uint32_t bytes = static_cast<uint32_t>(tune.left_at * rate) * sample;
  uint8_t* begin = tune.samples->abuf;
  std::rotate(begin, begin + std::min(bytes, tune.samples->alen), begin + tune.samples->alen);
}

void Sound::Free(Clip& clip) {
  if (clip.decoding.valid()) clip.samples = clip.decoding.get();
  Mix_FreeChunk(clip.samples);
  clip.samples = nullptr;
}
