#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "data/save/auto_options.hpp"
#include "data/save/cloud_save_time.hpp"
#include "data/save/local_game.hpp"
#include "data/save/player_files.hpp"
#include "data/save/player_state.hpp"
#include "data/save/promotion.hpp"
#include "data/save/rallies.hpp"
#include "data/save/version.hpp"
#include "data/tables/constants.hpp"
#include "data/tables/contests.hpp"
#include "data/tables/draws.hpp"
#include "data/tables/fish.hpp"
#include "data/tables/items.hpp"
#include "data/tables/levels.hpp"
#include "data/tables/missions.hpp"
#include "data/tables/shops.hpp"
#include "data/tables/stages.hpp"
#include "data/tables/texts.hpp"
#include "data/tables/upgrades.hpp"
#include "engine/base/ordered_map.hpp"
#include "engine/scene/component.hpp"

struct Settings;

// All of the game's data while it runs: the tables that come with it, and the player's records.
//
// A table is read once, by its Load operation, and never changes. A player record is a value: copy
// it out, change it, put it back, and call its Save, which rewrites the record's whole file: it
// reads so from then on, and reaches the disk together with all else that the frame has saved. A
// load lowers its flag and raises it when the records are there; start-up waits for it.
class DataTable : public Component, public PlayerState {
 public:
  static inline Ref<DataTable> instance;

  DataTable(const Settings& settings, const std::filesystem::path& folder);  // of its files

  // What the player files are encrypted with. The first 16 characters are the key.
  static std::string PASSWORD, KEY;

  // Texts of no record's own, kept in the folder of the player files and in their form. An empty
  // one deletes its file.
  std::filesystem::path PathForDocumentFile(std::string_view name) const;
  std::string AESEncrypt128(std::string_view text) const;
  std::string AESDecrypt128(std::string_view base64) const;
  void BinarySerialize(std::string_view text, std::string_view name);
  std::optional<std::string> BinaryDeserialize(std::string_view name);

  // Settings. The levels are those from which the player may use a thing.
  int GameVipMaxLevel = 15;
  int MyDailyMissionMaxCount = 5;
  int MySpecialMissionMaxCount = 1;
  int Pond_DefCount = 3;  // room for fish, at first and at most
  int Pond_ExpansionMaxCount = 8;
  int Level_ChangePoint = 4;
  int Level_LocalPage = 7;
  int Level_Corn = 3;
  int Level_Rally = 5;
  float LocalPointBaitAddPercent = 3;  // more big fish with the bait that a point prefers
  int Cafe_Dia = 200;                  // the gift for opening the community page
  int RaidStageNumber = 900;
  std::string GameVersion;  // as the player sees it

  // Items. The row names its kind and the row of that kind's own table.
  OrderedMap<int, Struct_S_T_Item> S_T_Item_Data;
  OrderedMap<int, Sturct_S_T_FishRod> S_T_FishRod_Data;
  OrderedMap<int, Sturct_S_T_FishBait> S_T_FishBait_Data;
  OrderedMap<int, Sturct_S_T_FishLine> S_T_FishLine_Data;
  OrderedMap<int, Sturct_S_T_FishBob> S_T_FishBob_Data;
  OrderedMap<int, Sturct_S_T_FishHook> S_T_FishHook_Data;
  OrderedMap<int, Sturct_S_T_FishBooster> S_T_FishBooster_Data;
  OrderedMap<int, Sturct_S_T_FishKemi> S_T_FishKemi_Data;
  OrderedMap<int, Struct_S_T_FishItem> S_T_FishItem_Data;
  OrderedMap<int, Sturect_S_T_Costume> S_T_Costume_Data;
  OrderedMap<int, Struct_DebugItemData> S_T_DeubgItemData;

  // What betters items and the player.
  OrderedMap<int, Struct_S_T_RodSetEffect> S_T_RodSetEffect_Data;
  OrderedMap<int, Struct_S_T_Evolution> S_T_Evolution_Data;
  OrderedMap<int, Struct_S_T_Synthesis> S_T_Synthesis;
  OrderedMap<int, Struct_S_T_CharacterProperty> S_T_CharacterProperty;
  OrderedMap<int, Struct_S_T_Exp> S_T_Exp_Data;
  OrderedMap<int, Struct_S_T_VipExp> S_T_VipExp_Data;

  // Fish and where they live.
  OrderedMap<int, Struct_S_T_Fish> S_T_Fish_Data;
  OrderedMap<int, Struct_S_T_Stage> S_T_Stage_Data;
  OrderedMap<int, Struct_S_T_LocalPoint> S_T_LocalPoint_Data;

  // Shops, and what draws can give.
  OrderedMap<int, Struct_S_T_Shop> S_T_Shop_Data;
  OrderedMap<int, Struct_CoinShop> S_T_CoinShop_Data;
  OrderedMap<int, Struct_EventShop> S_T_EventShop_Data;
  OrderedMap<int, Struct_S_T_PackageShopList> S_T_PackageShopList_Data;
  OrderedMap<int, Struct_S_T_Package> S_T_Package_Data;
  OrderedMap<int, Struct_LuckShop> S_T_LuckShop;
  OrderedMap<int, Struct_GachaItem> S_T_GachaItem_Data;
  OrderedMap<int, Struct_GachaProb> S_T_GachaProd_Data;
  OrderedMap<int, Struct_LuxuryBoxProb> S_T_LuxuryBoxProb_Data;
  OrderedMap<int, Struct_PondGachaProb> S_T_PondGachaProb_Data;
  OrderedMap<int, Struct_S_T_ResultItemBox> S_T_ResultItemBox_Data;
  OrderedMap<int, Struct_S_T_RaidRewardItem> S_T_RaidRewardItem;

  // Missions and contests.
  OrderedMap<int, Struct_S_T_Mission> S_T_MissionDay;
  OrderedMap<int, Struct_S_T_Mission> S_T_MissionSpecial;
  OrderedMap<int, Struct_Challenge> S_T_Challenge;
  OrderedMap<int, Struct_S_T_FishRaid> S_T_FishRaid;
  OrderedMap<int, Struct_S_T_Rally_BigFish> S_T_Rally_BigFish_Data;
  OrderedMap<int, Struct_S_T_Rally_MaxCount> S_T_Rally_MaxCount_Data;

  // The numbers that tune the game, and its texts in four languages.
  Struct_S_T_Account S_T_Account;
  Struct_S_T_PlayInfo S_T_PlayInfo_Data;
  Struct_S_T_FormulaValue S_T_FormaulaValue_Data;
  OrderedMap<int, Struct_S_T_Language> S_T_Language_Data;
  OrderedMap<int, Struct_S_T_Language> S_T_Language_Eng_Data;
  OrderedMap<int, Struct_S_T_Language> S_T_Language_Ch_Data;
  OrderedMap<int, Struct_S_T_Language> S_T_Language_Jr_Data;

  // Their loading. A long table calls LoadingStep now and then, for the start screen to show.
  std::function<void()> LoadingStep;
  // Set by the rules: players from before the default costumes get those that they lack.
  std::function<void()> GrantDefaultCostumes;
  void Load_S_T_Item_Data();
  void Load_S_T_FishRod_Data();
  void Load_S_T_FishBait_Data();
  void Load_S_T_FishLine_Data();
  void Load_S_T_FishBob_Data();
  void Load_S_T_FishHook_Data();
  void Load_S_T_FishBooster_Data();
  void Load_S_T_FishKemi_Data();
  void Load_S_T_FishItem_Data();
  void Load_S_T_Costume_Data();
  void Load_S_T_DebugItemData();
  void Load_S_T_RodSetEffect_Data();
  void Load_S_T_Evolution_Data();
  void Load_S_T_Synthesis();
  void Load_S_T_CharacterProperty_Data();
  void Load_S_T_Exp_Data();
  void Load_S_T_VipExp_Data();
  void Load_S_T_Fish_Data();
  void Load_S_T_Stage_Data();
  void Load_S_T_LocalPoint_Data();
  void Load_S_T_Shop_Data();
  void Load_S_T_CoinShop_Data();
  void Load_S_T_EventShop_Data();
  void Load_S_T_PackageShopList_Data();
  void Load_S_T_Package_Data();
  void Load_S_T_LuckShop();
  void Load_S_T_GachItem_Data();
  void Load_S_T_GachProb_Data();
  void Load_S_T_LuxuryBoxProb_Data();
  void Load_S_T_PondGachProb_Data();
  void Load_S_T_ResultItemBox_Data();
  void Load_S_T_RaidRewardItem();
  void Load_S_T_MissionDay_Data();
  void Load_S_T_MissionSpecial_Data();
  void Load_S_T_Challenge_Data();
  void Load_S_T_FishRaid_Data();
  void Load_S_T_Rally_BigFish_Data();
  void Load_S_T_Rally_MaxCount_Data();
  void Load_S_T_Account_Data();
  void Load_S_T_PlayInfo_Data();
  void Load_S_T_FormaulaValue_Data();
  void Load_S_T_Language_Data();

  bool Item_Loading_Flg = false, FishRod_Loading_Flg = false, FishBait_Loading_Flg = false,
       FishLine_Loading_Flg = false, FishBob_Loading_Flg = false, FishHook_Loading_Flg = false,
       FishBooster_Loading_Flg = false, FishKemi_Loading_Flg = false, FishItem_Loading_Flg = false,
       Costume_Loading_Flg = false, DebugItemDataFlg = false;
  bool RodSetEffect_Flg = false, Evolution_Flg = false, Synthesis_Flg = false,
       CharacterProperty_Flg = false, Exp_Loading_Flg = false, VipExp_Flg = false;
  bool Fish_Loading_Flg = false, Stage_Loading_Flg = false, LoacalPoint_Loading_Flg = false;
  bool Shop_Loading_Flg = false, CoinShop_Loading_Flg = false, EventShop_Loading_Flg = false,
       PackageShopList_Loading_Flg = false, Package_Loading_Flg = false, LuckShop_Flg = false,
       GachItem_Loading_Flg = false, GachProb_Loading_Flg = false,
       LuxuryBoxProb_Loading_Flg = false, PondGachProb_Loading_Flg = false,
       ResultItem_Loading_Flg = false, FishRaidRewardItem_Flg = false;
  bool MissionDay_Loading_Flg = false, MissionSpecial_Loading_Flg = false, Challenge_Flg = false,
       FishRaid_Flg = false, Rally_BigFish_Loading_Flg = false, Rally_MaxCount_Loading_Flg = false;
  bool Account_Loading_Flg = false, PlayInfo_Loading_Flg = false, FormaulaValue_Loading_Flg = false,
       Language_Loading_Flg = false;

  // Whether this start brings the player's files up to newer tables, and the versions of the tables
  // for which some of them are rebuilt.
  bool VersionPatchFlg = false;
  static constexpr int UpdataPathVersion = 54;
  static constexpr int UpdataPathVersionLv100 = 96;
  Struct_MyVersion MyVersion;
  bool UpdatesTo(int version) const {
    return VersionPatchFlg && MyVersion.Version == float(version);
  }
  void Load_MyVersion();  // before any other player file
  void Save_MyVersion();

  // Files of the PlayerState, and of what only this device remembers.
  bool MyProFile_Loading_Flg = false;
  void Load_MyProfileData();
  void Save_MyProfileData(std::string_view label = "");
  // True for a player whose profile was lost and hasn't come back. An unfinished tutorial says
  // nothing about them: what else they own is theirs.
  bool ProfileWasLost() const;

  void Load_MyChPropertyData();
  void Save_MyChProperty();

  bool MyOpenLocalPosition_Flg = false;
  void Load_MyOpenLocalPosition();
  void Save_MyOpenLocalPosition();

  Struct_MyLocalGameData MyLocalGameData;
  void Load_MyLocalGameData();
  void Save_MyLocalGameData();

  Struct_PromotionEvent PromotionEvent;
  void Load_PromotionData();
  void Save_PromotionData();

  Struct_GoogleDataSaveTime MyGoogleDataSaveTime;
  DateTime Load_MyGoogleDataSaveTime();  // the first day of year 1 if there was none
  void Save_MyGoogleDataTime();          // as of now
  bool Get_MyGoogleDataTime() const;     // true on a device that has never done it

  bool MyItem_Loading_Flg = false;
  void Load_MyItemData();  // needs the item table: what that lacks is left out
  void Save_MyItemData();

  bool MySetItem_Loading_Flg = false;
  void Load_MySetItemData();
  void Save_MySetItemData(std::string_view label = "");
  // For when items have left the bag, or when both were loaded: a new item may get the same bag
  // key.
  void EmptyRodSlotsOfLostItems();

  // The auto-play window holds the record.
  Struct_AutoOptin Load_MyAutoPlay();
  void Save_MyAutoPlay(Struct_AutoOptin option);

  bool MyFishRaid_Flg = false;
  void Load_MyFishRaid_Data();
  void Save_MyFishRaid_Data();

  bool MyLuckShop_Flg = false;
  void Load_MyLuckShop_Data();
  void Save_MyLuckShop_Data();

  bool RecordFish_Loading_Flg = false;
  void Load_MyRecordFishSize_Data();
  void Save_My_RecordFishSize_Data();

  // The fields of the rally games 1 to 4. A window loads the game that it needs.
  Numbered<OrderedMap<int, Struct_Rally_Data>, 4> Rally_Game_BigFish_Data;
  void Load_S_T_RallyGame_BigFish_Data(int f_Index);
  void Save_S_T_RallyGame_BigFish_Data(int f_Index);
  Numbered<OrderedMap<int, Struct_Rally_Data>, 4> Rally_Game_MaxCount_Data;
  void Load_S_T_RallyGame_MaxCount_Data(int f_Index);
  void Save_S_T_RallyGame_MaxCount_Data(int f_Index);

  // Lists that start from a table of the game and grow with it.
  bool Achievement_Loading_Flg = false;
  void Load_My_Achievement_Data();
  void Load_Achievement_Data2();  // what the steps ask for and give, as the game has it now
  void Save_My_Achievement_Data();

  bool MyPond_Loading_Flg = false;
  void Load_MyPond_Data();
  void Save_MyPond_Data();

  bool MissionWorld_Loading_Flg = false;
  void Load_MyMissionWorld_Data();
  void Save_MyMissionWorld_Data();

  bool FishBoox_Loading_Flg = false;
  void Load_MyFishBook_Data();
  void Save_MyFishBook_Data();

  bool RodProduction_Loading_Flg = false;
  void Load_MyMakeItem_Data();
  void Save_MyMakeItem_Data();

  // Lists that no table of the game starts.
  bool MailBox_Loading_Flg = false;
  void Load_MyMailBox_Data();
  void Save_MailBox_Data();

  bool MyDailyMission_Loading_Flg = false;
  void Load_MyDailyMission();
  void Save_MyDailyMission();

  bool MySpecialMission_Loading_Flg = false;
  void Load_MySpecialMission();
  void Save_MySpecialMission();

  // At the end of each frame: what it saved reaches the disk together or not at all.
  void CommitSaves();

  void Save_AllGameData();  // what the player has won: the records that an import brings

  // The player's state as one text, for the cloud. There is none where the state makes no sense.
  std::optional<std::string> Create_StringGoogleData();
  // Takes a text over: whole, or nothing of it, and then a box tells the code of the step that
  // failed. A device that has saved to the cloud keeps its own state, except in a test, and takes
  // only the records that it has lost.
  bool Set_StringGoogleData(std::optional<std::string_view> f_Data, bool f_SaveFlg, bool f_TestFlg);
  // Whether the cloud may have something that this device has lost.
  bool HasLostRecords() const;
  void AcceptLosses();  // what this device has now counts
  int DataLoadingCodeNumber = 0;
  bool DataLoadingErrorFlg = false;   // the box is open
  bool GoogleData_LoadFlg = false;    // a text has come, and its state isn't saved yet
  bool GoogleData_ImportFlg = false;  // it is
  int GoopgleData_Len = 0;
  void Save_LocalToGoogleData();
  void MessageBox(bool f_Flg);
  std::optional<std::string> Deserialize(std::string_view fileName) const;  // any file as it is
  void Set_BackUpData();  // keeps the text in a file of its own

  // Whether another copy of the game has the player's files. This one must not go on then, unless
  // it gets them later: then all that it has read is to be read anew.
  bool IsPlayedElsewhere() const { return files_.AreTaken(); }
  bool TakeFiles();

  // What start-up has to tell the player. A table that can't be read whole stops it for good; a
  // player file that can't be read was put aside, and its record starts anew.
  std::string TableFault;
  std::vector<std::string> DamagedFiles;
  // The first player file that couldn't be written, for as long as that lasts.
  std::string UnsavedFile;

 private:
  static constexpr float settle_seconds = 0.01f;  // between the end of a load and its flag

  // A table's load: lowers the flag, reads, and raises it a moment later. Where the reading fails,
  // the flag stays down and TableFault says why.
  template <class Holder>
  void LoadTable(const char* name, Holder& holder, bool& flag);
  template <class Record>
  bool Reads(const char* name, OrderedMap<int, Record>& holder, bool& flag);
  template <IsRecord Record>
  bool Reads(const char* name, Record& only_row, bool& flag);
  bool Reads(bool& flag, const std::function<void()>& read);
  // Before the flag goes up, the loading bar moves on this often, with a pause after each step.
  void RaiseSoon(bool& flag, int loading_steps = 0, float pause_seconds = 0);

  // The common end of a player file's load: a record that came unchanged from its file is ready a
  // moment later; any other is saved first.
  void FinishLoad(bool& flag, bool unchanged, const std::function<void()>& save);
  // A load that may need a table too. The reader tells whether the records are as their file has
  // them.
  void LoadList(bool& flag, void (DataTable::*save)(), const std::function<bool()>& read);

  // After a run that could save to the cloud, but not here.
  void FollowAccountThatIsAhead();
  bool account_is_ahead_ = false;

  bool IsLost(int section) const;  // of the text for the cloud
  void BeginImport();
  bool ImportFails(const std::exception& fault);

  const Settings& settings_;
  PlayerFiles files_;
};

// What nearly everybody asks for.
inline DataTable& Data() {
  return *DataTable::instance;
}
inline Struct_ProfileData& Profile() {
  return Data().MyProfileData;
}
