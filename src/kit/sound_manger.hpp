#pragma once

#include <string>
#include <vector>

#include "engine/scene/component.hpp"

// What BgmPlay takes, by where the player is.
enum Music {
  lobby_music = 1,
  map_music,
  fishing_music,
  fight_music,
  thunder_music,
  evolution_music
};

// What PlaySound takes, where more than one window needs it.
enum WindowSound {
  tap_sound = 9,
  leave_sound,
  click_sound,
  open_sound,
  done_sound = 34,
  refused_sound = 87
};

// The one place that plays the game's sounds. Each has a key, which its file in assets/sounds
// starts with: "011_button" is 11. While it plays, an object with the key as its name stands for
// it.
class SoundManger : public Component {
 public:
  static inline Ref<SoundManger> instance;
  void Created() override;

  // f_BgmFlg tells music, which the player can switch off apart from the other sounds.
  void SoundPlay(int f_Key, float f_Volume = 1, bool f_Loop = false, bool f_BgmFlg = false);
  // Only if the sound isn't already playing.
  void SoundPlayOne(int f_Key, float f_Volume, bool f_Loop, bool f_Bgm);
  void SoundStop(int f_Key);  // one of them; music comes first
  void SoundAllClear();

  // The volume is that of a fight or a thunderstorm; all else has its own.
  void BgmPlay(int f_Key, float f_Valum);
  void BgmStop();
  // Frogs, birds and water now and then, as in some of the music modes.
  void FishEffect();

  Routine IEnum_Bgm(int f_Key1, int f_Key2, float f_Valum);
  Routine IEnum_Bgm2(int f_Key, float f_Time, float f_Valum);

  std::vector<std::string> Sound_List;  // clips by key
  Ref<Object> Tr_Sound_tr;              // holds the sounds that play
  Ref<Object> Tr_Bgm2_tr;               // and the music
  int BgmNum = 0;
  bool BgmPlayFlg = false;
  RoutineHandle BgmCoroutine, BgmCoroutine2;

 private:
  void ListClips();
  bool HasKey(int key) const;
  void StartMusic(int key, float volume);
  void StartFightMusic(int key, float volume);
  // A player that doesn't loop goes so long after its clip has ended.
  void AddPlayer(int key, float volume, bool loop, bool music, float seconds_after);
  Routine IEnum_Remove(Ref<Object> player, float seconds);
};

void PlaySound(int key, float volume = 1);  // once

namespace CommonScr {

void Vibrate();  // unless the player has switched it off

}  // namespace CommonScr
