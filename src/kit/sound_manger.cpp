/*
 * Plays sounds and music as child objects named after their key, in one holder for each kind, so
 * that a lookup by name tells what is playing and destroying the child ends it. Clips are listed
 * once at creation, and their keys index Sound_List. Music runs through BgmPlay, which stops the
 * old piece, starts a looping one and, in some modes, a routine that adds occasional sounds. That
 * routine lives as long as BgmPlayFlg is set and its handle isn't stopped.
 */
#include "kit/sound_manger.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/sound/sound_player.hpp"

namespace {

constexpr int count_key = 32;  // the player switches it off together with the sound of a bite

}  // namespace

void SoundManger::Created() {
  // A second one removes itself before it adds anything, so the first keeps its place and its
  // sounds.
  if (instance) {
    Host().Destroy();
    return;
  }
  instance = this;
  Tr_Sound_tr = Host().Add("Sound");
  Tr_Bgm2_tr = Host().Add("Bgm2");
  // Who looks for a slot "7" by name shall find no sound.
  Tr_Sound_tr->Hide();
  Tr_Bgm2_tr->Hide();
  ListClips();
}

void SoundManger::ListClips() {
  constexpr std::string_view folder = "sounds/";
  for (const std::string& path : TheEngine().assets.List("sounds")) {
    std::string name = path.substr(folder.size());
    int key = Text::ToInt(name.substr(0, name.find('_')));
    // A key between two others may be nobody's: its number is what the log tells if it's played.
    while (Sound_List.size() <= static_cast<size_t>(key))
      Sound_List.push_back(Text::Plain(static_cast<int64_t>(Sound_List.size())));
    // If the list ends at key 5 and the next file has key 8, the loop fills 6, 7 and 8 with their
    // numbers, and this puts the name over the last.
    Sound_List[key] = name;
  }
}

void SoundManger::SoundPlay(int f_Key, float f_Volume, bool f_Loop, bool f_BgmFlg) {
  if (!HasKey(f_Key)) return;
  // Music passes this switch, as BgmPlay has already asked the one for music.
  if (!f_BgmFlg && Profile().System_Sound == 0) return;
  if (!f_BgmFlg && f_Key == count_key && Profile().BiteSound() == 0) return;
  AddPlayer(f_Key, f_Volume, f_Loop, f_BgmFlg, 1);
}

void SoundManger::SoundPlayOne(int f_Key, float f_Volume, bool f_Loop, bool f_Bgm) {
  if (Profile().System_Sound == 0 || !HasKey(f_Key)) return;
  std::string name = std::to_string(f_Key);
  if (Tr_Bgm2_tr->Child(name) || Tr_Sound_tr->Child(name)) return;
  AddPlayer(f_Key, f_Volume, f_Loop, f_Bgm, 0);
}

void SoundManger::SoundStop(int f_Key) {
  std::string name = std::to_string(f_Key);
  auto player = Tr_Bgm2_tr->Child(name);
  if (!player) player = Tr_Sound_tr->Child(name);
  if (player) player->Destroy();
}

void SoundManger::SoundAllClear() {
  Tr_Bgm2_tr->DestroyChildren();
  Tr_Sound_tr->DestroyChildren();
}

void SoundManger::BgmPlay(int f_Key, float f_Valum) {
  if (Profile().System_Bgm == 0) return;
  // Comes before the choice, so a key that no case handles, or a fight with its sound switched
  // off, leaves silence.
  BgmStop();
  Random& random = TheEngine().random;
  switch (f_Key) {
    case lobby_music:
      StartMusic(2, 1);
      break;
    case map_music:
      // StartMusic has to come before the routine: it sets BgmPlayFlg, without which the routine's
      // loop ends at once.
      StartMusic(0, 1);
      StartRoutine(BgmCoroutine, IEnum_Bgm(5, 6, 0.3f));
      break;
    case fishing_music:
      StartMusic(2, 1);
      StartRoutine(BgmCoroutine, IEnum_Bgm(5, 7, 0.3f));
      break;
    case fight_music:
      if (Profile().LandingSound() == 1) StartFightMusic(random.Int(56, 58), f_Valum);
      break;
    case thunder_music:
      StartMusic(random.Int(39, 41), f_Valum);
      StartRoutine(BgmCoroutine, IEnum_Bgm(5, 8, 0.2f));
      break;
    case evolution_music:
      StartMusic(86, 1);
      break;
  }
}

void SoundManger::BgmStop() {
  BgmPlayFlg = false;
  SoundStop(BgmNum);
  BgmCoroutine.Stop();
  BgmCoroutine2.Stop();
  Tr_Bgm2_tr->DestroyChildren();
}

void SoundManger::FishEffect() {
  // No StartMusic goes before this, so the flag is set here. BgmStop ends the effect, as it shares
  // the handle with the music modes.
  BgmPlayFlg = true;
  StartRoutine(BgmCoroutine, IEnum_Bgm(4, 8, 0.2f));
}

Routine SoundManger::IEnum_Bgm(int f_Key1, int f_Key2, float f_Valum) {
  Engine& engine = TheEngine();
  float timer = 0;
  // The first sound, too, waits for a pause of 100 to 200 real seconds, and each pause after it is
  // drawn anew.
  float next = engine.random.Real(100, 200);
  while (BgmPlayFlg) {
    timer += engine.time.real_delta;
    if (timer > next) {
      timer = 0;
      next = engine.random.Real(100, 200);
      SoundPlayOne(engine.random.Int(f_Key1, f_Key2), f_Valum, false, false);
    }
    co_await NextFrame();
  }
}

Routine SoundManger::IEnum_Bgm2(int f_Key, float f_Time, float f_Valum) {
  float timer = 0;
  while (BgmPlayFlg) {
    timer += TheEngine().time.real_delta;
    if (timer > f_Time) {
      timer = 0;
      SoundPlayOne(f_Key, f_Valum, false, true);
    }
    co_await NextFrame();
  }
}

// AddPlayer indexes Sound_List without a check of its own, so SoundPlay and SoundPlayOne ask here
// first.
bool SoundManger::HasKey(int key) const {
  int count = static_cast<int>(Sound_List.size());
  if (0 <= key && key < count) return true;
  Log::Warning("SoundPlay : Sound_List.Count : " + std::to_string(count) +
               " / Key : " + std::to_string(key));
  return false;
}

void SoundManger::StartMusic(int key, float volume) {
  SoundPlay(key, volume, true, true);
  // Kept so that BgmStop knows which key to stop.
  BgmNum = key;
  BgmPlayFlg = true;
}

// Other music goes on where it was left; a fight has a beginning.
void SoundManger::StartFightMusic(int key, float volume) {
  TheEngine().sound.Rewind(Sound_List[key]);
  StartMusic(key, volume);
}

void SoundManger::AddPlayer(int key, float volume, bool loop, bool music, float seconds_after) {
  Object& player = (music ? Tr_Bgm2_tr : Tr_Sound_tr)->Add(std::to_string(key));
  const std::string& clip = Sound_List[key];
  Add<SoundPlayer>(player).Play(clip, volume, loop);
  // A clip of 2 seconds leaves after 3 when SoundPlay started it, but after 2 from SoundPlayOne,
  // which can't play the key again until the object is gone. A looping player stays until
  // something stops it.
  if (!loop) StartRoutine(IEnum_Remove(player, TheEngine().sound.Length(clip) + seconds_after));
}

Routine SoundManger::IEnum_Remove(Ref<Object> player, float seconds) {
  co_await RealSeconds(seconds);
  // SoundStop or a clearing may have destroyed the player during the wait.
  if (player) player->Destroy();
}

void PlaySound(int key, float volume) {
  // Works only once a SoundManger has been created, since that sets the instance.
  SoundManger::instance->SoundPlay(key, volume);
}

void CommonScr::Vibrate() {
  if (Profile().System_Vibrate != 0) TheEngine().device->Vibrate();
}
