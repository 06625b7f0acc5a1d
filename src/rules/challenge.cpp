/*
 * Missions are numbered through all difficulties, while the profile keeps two counters for each
 * difficulty: missions cleared and missions whose page rewards were claimed. The mission in play
 * is held in SaveData, and PlayMission sets it together with its stage. Catches are measured
 * against its conditions, and CompleteMission mails a card, raises the cleared counter and moves
 * on. Page states are derived from the two counters, so that ClaimPage has only to raise the
 * claimed one. Cards for missions and pages come from the same draw.
 */
#include "rules/challenge.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "rules/bag.hpp"
#include "rules/mail.hpp"
#include "rules/random.hpp"
#include "rules/rod_sets.hpp"

namespace {

using CommonScr::difficulties, CommonScr::missions_of_page;

bool IsDifficulty(int number) {
  return number >= 1 && number <= difficulties;
}

// The profile's number of this kind for a difficulty.
int& Progress(int difficulty, const std::array<int Struct_ProfileData::*, difficulties>& numbers) {
  // Checked before the index is formed; difficulty 1 is element 0. Returning a reference lets
  // callers change the profile directly, and saving is up to them.
  if (!IsDifficulty(difficulty))
    throw Failure("there is no difficulty " + std::to_string(difficulty));
  return Profile().*numbers[static_cast<size_t>(difficulty - 1)];
}

void Mail(const Struct_GachaItemData& won) {
  CommonScr::Set_AddMailBoxItem(won.ItemKey, won.Count, MailFrom::Challenge);
}

// Where a set lacks a piece, the one in use counts, but for rods.
int MountedOrUsed(FishItemType kind, int point) {
  // A copy is used, so a point without a set gets an empty one and the lookup goes on as usual.
  const auto* found = Data().MySetItemData.Find(point);
  Struct_MySetItemData set = found ? *found : Struct_MySetItemData{};
  const int* slot = CommonScr::SlotOf(set, kind);
  const int mounted = slot ? *slot : 0;
  // A rod that isn't in the set gives 0 instead of the one in use.
  return mounted > 0 || kind == FishItemType::Rod ? mounted : CommonScr::Get_PorpesMyItemKey(kind);
}

// The bag key of the equipment that a mission asks for by its own numbers.
int GearOf(int number, int point) {
  // Numbers 11 to 18 index this list, so its order matters: 11 is the cap and 18 the vest.
  constexpr CostumeType clothes[] = {
      CostumeType::Cap,   CostumeType::Scarf,  CostumeType::Sunglasses, CostumeType::Top,
      CostumeType::Pants, CostumeType::Gloves, CostumeType::Shoes,      CostumeType::Vest};
  constexpr int first_clothes = 11, last_clothes = 18;
  switch (number) {
    case 1:
      return MountedOrUsed(FishItemType::Rod, point);
    case 3:
      return MountedOrUsed(FishItemType::Line, point);
    case 4:
      return MountedOrUsed(FishItemType::Bob, point);
    case 5:
      return MountedOrUsed(FishItemType::Hook, point);
    case 7:
      return MountedOrUsed(CommonScr::LightStickInUse(), point);
    default:
      return number >= first_clothes && number <= last_clothes
                 ? CommonScr::Get_CostumeMyItemKey(clothes[number - first_clothes])
                 : 0;
  }
}

}  // namespace

int& CommonScr::ClearedMissions(int f_Difficulty) {
  using Profile = Struct_ProfileData;
  // Cleared counters are the odd fields from 19 on, claimed ones the even fields from 20 on. Saved
  // profiles rely on this pairing.
  return Progress(f_Difficulty, {&Profile::Valum_19, &Profile::Valum_21, &Profile::Valum_23,
                                 &Profile::Valum_25, &Profile::Valum_27});
}

int& CommonScr::ClaimedMissions(int f_Difficulty) {
  using Profile = Struct_ProfileData;
  return Progress(f_Difficulty, {&Profile::Valum_20, &Profile::Valum_22, &Profile::Valum_24,
                                 &Profile::Valum_26, &Profile::Valum_28});
}

int CommonScr::NextMission(int f_Difficulty) {
  const int cleared = ClearedMissions(f_Difficulty);
  // With 12 missions cleared in difficulty 3 the next key is 200 * 2 + 13 = 413.
  return cleared < missions_of_difficulty
             ? missions_of_difficulty * (f_Difficulty - 1) + cleared + 1
             : 0;
}

void CommonScr::EnterChallenge(int f_Mission) {
  constexpr int area_of_challenges = 27;
  // Sets the stage and the mission; the rest puts the player in the challenge area and clears any
  // rally or raid chosen before.
  PlayMission(f_Mission);
  SaveData& chosen = *SaveData::instance;
  chosen.LocalMapIndex = area_of_challenges;
  chosen.RallyType = EnumRallyType::None;
  chosen.RaidStage = chosen.RaidStep = 0;
}

// Its fish are those of its own place, wherever the player stands.
void CommonScr::PlayMission(int f_Mission) {
  SaveData& chosen = *SaveData::instance;
  chosen.StageMapIndex = Data().S_T_Challenge.At(f_Mission).StageIndex;
  chosen.ChallengeIndex = f_Mission;
}

const Struct_Challenge* CommonScr::PlayedMission() {
  return Data().S_T_Challenge.Find(SaveData::instance->ChallengeIndex);
}

bool CommonScr::FulfilsMission(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch) {
  // Condition_4 names the equipment, and the two conditions after it are the least grade and
  // tuning levels it needs. Equipment that isn't found counts as level 0, which passes only where
  // nothing is asked.
  const auto* gear = Data().MyItemData.Find(GearOf(f_Mission.Condition_4, f_Catch.point));
  // A condition of 0 asks for nothing.
  const auto reaches = [](auto value, auto least) { return least == 0 || value >= least; };
  return reaches(gear ? gear->GradeLevel : 0, f_Mission.Condition_5) &&
         reaches(gear ? gear->TuringLevel : 0, f_Mission.Condition_6) &&
         (f_Mission.Condition_7 == 0 || f_Catch.kind == f_Mission.Condition_7) &&
         reaches(f_Catch.grade, f_Mission.Condition_8) &&
         reaches(f_Catch.size, f_Mission.Condition_9);
}

float CommonScr::MissionProgress(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch) {
  // A gold or eco mission counts the amount itself and skips the other conditions; gold goes first
  // if both are set. For the rest a fitting fish counts as one.
  if (f_Mission.Condition_11 > 0) return static_cast<float>(f_Catch.gold);
  if (f_Mission.Condition_12 > 0) return static_cast<float>(f_Catch.eco);
  return FulfilsMission(f_Mission, f_Catch) ? 1 : 0;
}

std::optional<Struct_GachaItemData> CommonScr::ChallengeCard(int f_Row) {
  constexpr int tries = 100, ranges = 9, otherwise = 10;
  const auto* row = RowOf(Data().S_T_GachaProd_Data, f_Row);
  if (!row) return {};
  // Each range is accepted by its own chance. Range 10 stands in when the tries run out without a
  // win.
  const auto wins = [row](int range) { return Happens(row->Range[range].Gachaprob); };
  const KeyRange& keys =
      row->Range[DrawFitting(tries, 1, ranges, wins).value_or(otherwise)].GachaItem;
  return CardOf(TheEngine().random.Int(keys.Start, keys.End));
}

ChallengeReward CommonScr::CompleteMission() {
  DataTable& data = Data();
  const auto* mission = PlayedMission();
  if (!mission) return {};
  // The card doesn't decide the progress: if the tables lack it, the mission is still cleared.
  ChallengeReward reward{.card = ChallengeCard(mission->RewItemGachaProb)};
  if (reward.card) Mail(*reward.card);
  // Outside the five difficulties ClearedMissions would throw, so the counter is left alone.
  if (const int difficulty = data.MyProfileData.ChallengeDifficulty(); IsDifficulty(difficulty)) {
    int& cleared = ClearedMissions(difficulty);
    // Stays at 200 when missions are met again after the last one.
    cleared = std::min(cleared + 1, missions_of_difficulty);
    reward.ends_difficulty = cleared == missions_of_difficulty;
  }
  // The row count serves as the last key, which needs keys from 1 upwards without gaps. After the
  // last mission the same one stays in play.
  PlayMission(std::min(mission->Key + 1, static_cast<int>(data.S_T_Challenge.Count())));
  data.Save_MyProfileData();
  return reward;
}

ChallengePage CommonScr::PageOf(int f_Difficulty, int f_First) {
  const int claimed = ClaimedMissions(f_Difficulty);
  // Take the page from 6 to 10. With 10 claimed it is Claimed; with 9 cleared it is Open. With 10
  // cleared it is Won if 5 are claimed, but Waits if 0 are, because the page from 1 to 5 comes
  // first.
  if (claimed >= f_First) return ChallengePage::Claimed;
  if (ClearedMissions(f_Difficulty) < f_First + missions_of_page - 1) return ChallengePage::Open;
  return claimed + 1 < f_First ? ChallengePage::Waits : ChallengePage::Won;
}

// The same for all difficulties.
std::optional<PageReward> CommonScr::ClaimPage(int f_Difficulty, int f_First) {
  if (PageOf(f_Difficulty, f_First) != ChallengePage::Won) return {};
  DataTable& data = Data();
  const Struct_Challenge& page = data.S_T_Challenge.At(f_First);
  // Drawn before anything changes, so a failed draw leaves the page claimable.
  auto drawn = ChallengeCard(page.StepRewItemGachaProb);
  if (!drawn) {
    Log::Error("nothing to win on the page of challenge " + std::to_string(f_First));
    return {};
  }
  // The amount is read from the card's own table row, replacing what the draw gave.
  drawn->Count = data.S_T_GachaItem_Data.At(drawn->Key).ItemCount;
  const PageReward reward{
      .drawn = *drawn, .fixed = {.ItemKey = page.StepRewItem2, .Count = page.StepRewItem2_Count}};
  // Claiming the page from 6 sets the counter to 10. It is saved before the mails go out, so the
  // page is no longer Won by then.
  ClaimedMissions(f_Difficulty) = f_First + missions_of_page - 1;
  data.Save_MyProfileData();
  Mail(reward.drawn);
  Mail(reward.fixed);
  return reward;
}
