#pragma once

#include <functional>
#include <optional>

#include "data/record.hpp"
#include "engine/base/date_time.hpp"
#include "rules/missions.hpp"
#include "rules/vocabulary.hpp"

// What the player has chosen on the way from one scene to the next. It lasts as long as the game
// runs and is never stored.
struct SaveData {
  static SaveData* instance;

  int LocalMapIndex = 0;  // area
  int StageMapIndex = 0;  // row of the stage table
  int PointMapIndex = 0;  // fishing point within the stage, 1 to 5
  bool WorldFlg = false;  // the flat world page was opened since the lobby
  int WorldCount = 0;     // open areas
  EnumRallyType RallyType = EnumRallyType::None;
  int RallyGameIndex = 0;
  int LobbyStageNumber = 1;  // the lobby's background, 1 to 25
  int RaidStage = 0;         // 0 when not in a raid
  int RaidStep = 0;
  int ChallengeIndex = 0;  // 0 when no challenge is played
};

// Switches that the designers set in assets/settings.json.
struct DefineData {
  static DefineData* instance;

  int PromotionFlg = 0;
  int GahchaBonus_EndYear = 0, GahchaBonus_EndMonth = 0, GahchaBonus_EndDay = 0;
  int EventShopFlg = 0;
  int BigFishRaid = 0;
  // Beginners up to these levels repair cheaper and learn faster, by so many percent.
  int EventLevel_1 = 0, EventLevelSell_1 = 0;
  int EventlLevel_2 = 0, EventlLevelSell_2 = 0;
  // The hours at which the day's events begin: gold, gold, experience.
  float DayEventTime1 = 0, DayEventTime2 = 0, DayEventTime3 = 0;
  // What the first three places in an area's size records add to experience and gold, in percent.
  int UserEventReward_A = 0, UserEventReward_B = 0, UserEventReward_C = 0;
  // For developers.
  int DebugDayEventGoldFlg = 0, DebugDayEventExpFlg = 0, DebugPatchFlg = 0, DebugLocalTimeFlg = 0;
  int DebugBigFishRaidFlg = 0;
  int DebugPlay = 0, DebugWinner_1 = 0, DebugWinner_2 = 0, DebugWinner_3 = 0;
  int DebugKorea = 0, DebugEnglish = 0, DebugChina = 0, DebugJapan = 0;
  FIELDS(PromotionFlg, GahchaBonus_EndYear, GahchaBonus_EndMonth, GahchaBonus_EndDay, EventShopFlg,
         BigFishRaid, EventLevel_1, EventLevelSell_1, EventlLevel_2, EventlLevelSell_2,
         DayEventTime1, DayEventTime2, DayEventTime3, UserEventReward_A, UserEventReward_B,
         UserEventReward_C, DebugDayEventGoldFlg, DebugDayEventExpFlg, DebugPatchFlg,
         DebugLocalTimeFlg, DebugBigFishRaidFlg, DebugPlay, DebugWinner_1, DebugWinner_2,
         DebugWinner_3, DebugKorea, DebugEnglish, DebugChina, DebugJapan)
};

// The numbers that the web host sets for all players; 0 until they have arrived.
struct ServerGameOption {
  Numbered<int, 30> Server_Opt;
  FIELDS(Server_Opt)
};

// What the rules tell the screen, and ask it. Without one, nothing shows and every rule still
// holds.
class GameUi {
 public:
  virtual ~GameUi() = default;
  // A currency bar counts from the amount that it showed; 0 shows the new one at once.
  struct Shown {
    int64_t gold = 0, dia = 0, eco = 0;
  };
  virtual void RefreshCounters(Shown /*before*/, bool /*count_up*/) {}
  virtual void ShowCurrencyEffect(PriceType /*currency*/, bool /*spent*/) {}
  virtual void RefreshBadges() {}    // of the lobby, and of the bag where it is open
  virtual void RefreshMissions() {}  // of the panel that shows the mission at hand
  virtual void ShowRaidButton(bool /*open*/) {}
  virtual void ShowSceneWidgets(bool /*shown*/) {}       // all of the scene's own, beneath a window
  virtual void Set_GamePlayPauseFlg(bool /*paused*/) {}  // the fishing, behind a window
  virtual void LetMapFollowDrags(bool /*follow*/) {}     // not while a window lies over it

  // Of the water that the player fishes. Away from it there is neither day nor night.
  virtual std::optional<bool> Get_TimeDay() const { return {}; }
  virtual bool IsCast(int /*point*/) const { return false; }
  virtual bool IsFighting() const { return false; }  // with a fish on the hook
  // From the strike until the fish is seen or lost for good. The hour doesn't change meanwhile.
  virtual bool HoldsClock() const { return false; }
};

// What the game remembers beside its tables and files.
struct GameState {
  GameState();
  ~GameState();

  SaveData save_data;
  DefineData define_data;
  ServerGameOption server_options;
  DateTime internet_time = DateTime::LocalNow();
  float time_scale = 0;                   // as it was last set; 0 until then
  Numbered<Stuct_RodSlot, 12> rod_slots;  // as the rod rack's rules last worked them out

  GameUi no_screen;
  GameUi* ui = &no_screen;

  // Who hears of what the player does, set by those that count it; and who puts the game into the
  // cloud.
  std::function<void(const Struct_MissionCondition& deed)> on_deed = [](const auto&) {};
  std::function<void(AchieveType deed, float value)> on_achievement = [](AchieveType, float) {};
  std::function<void()> save_to_cloud = [] {};
};

namespace CommonScr {

// The game's clock: internet time, or the device's where the network fails. Every rule that needs a
// day or an hour reads it.
DateTime& InterNetDateTime();

ServerGameOption& ServerGameOpt();
int Get_GameServerData(int f_Index);  // 0 for a number that there is none of

// 1 is normal play, 0.01 a pause behind a window, 0 stands still.
void Set_TimeScale(float f_Valum);
float Get_TimeScale();

void Init_Random();  // seeds the shared generator anew

GameUi& Ui();

}  // namespace CommonScr
