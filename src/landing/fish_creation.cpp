/*
 * Makes the data of the next fish and of the rod from the tables, the gear and the circumstances.
 * CreateFishData fills Fish_Data step by step, and many helpers read what earlier steps have put
 * there: the stage leads to the key, the key to the fish's row, and the strength to the values
 * that are shares of it. The order of the steps therefore matters. SetEventFish comes last and may
 * overwrite part of the result.
 */
#include "landing/fish_creation.hpp"

#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "data/server_options.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "rules/bag.hpp"
#include "rules/challenge.hpp"
#include "rules/play_kind.hpp"
#include "rules/rod_sets.hpp"
#include "rules/stats.hpp"

using CommonScr::Get_RandomAbility, CommonScr::Get_UserItemKey, CommonScr::Get_UserItemTuringLevel;

namespace {

// A time with its bonus from the rod sets, which is a whole number of seconds.
float Lengthened(float seconds, float percent) {
  // 5 percent of 30 seconds is 1.5, which is rounded up, so the time becomes 32. A bonus of 0 or
  // less changes nothing.
  return percent > 0 ? seconds + std::ceil(seconds * percent / 100) : seconds;
}

// The name of a model on the water. The slot may have been emptied since the rod was cast.
template <class Record>
std::string ModelIn(FishItemType slot, int point, const OrderedMap<int, Record>& table,
                    std::string Record::*name) {
  const Record* row = table.Find(Get_UserItemKey(slot, point));
  // An empty slot has no row and gives an empty name.
  return row ? row->*name : "";
}

// The least and the greatest attack are looked up in the same way; the caller passes the function
// for the bound it wants.
float RodAttack(decltype(CommonScr::Get_RodAttackMin) bound, int point) {
  using enum FishItemType;
  return bound(Get_UserItemKey(Rod, point), Get_UserItemTuringLevel(Rod, point), point, true);
}

}  // namespace

// The key must be in the table, which Get_FishKey sees to before it returns one.
const Struct_S_T_Fish& FishCreation::FishRow() const {
  return Data().S_T_Fish_Data.At(Fish_Data.FishKey);
}

const Struct_S_T_Stage& FishCreation::StageRow() const {
  return Data().S_T_Stage_Data.At(Fish_Data.Stage);
}

// Goes by the boosters noted for this catch, not by what the bag holds now. One without a row adds
// 0.
float FishCreation::BoosterValue(FishBoosterType type) const {
  const auto* row = Data().S_T_FishBooster_Data.Find(Fish_Data.Boosters[static_cast<int>(type)]);
  return row ? row->AblilityValue : 0;
}

void FishCreation::CreateFishData(int f_Point, bool f_BigHitFlg) {
  Random& random = TheEngine().random;
  Struct_Fish& made = Fish_Data;
  // Comes first, because the line's time below and later the landing time and the drop chance read
  // these bonuses.
  rod_sets.Get_AllRodData();
  WaringMaxTime = Get_WaringMaxTime(f_Point);
  made.TutorialType = circumstances.tutorial;
  made.Point = f_Point;
  if (!f_BigHitFlg)  // or the strike has taken them already
    for (FishBoosterType kind : boosters_of_bite)
      made.Boosters[static_cast<int>(kind)] =
          CommonScr::Get_UserItemBoosterCount(kind) > 0 ? CommonScr::Get_UserItemBooster(kind) : 0;
  // The stage must be known before the key is drawn, as the chances are in its row.
  made.Stage = SaveData::instance->StageMapIndex;
  made.FishKey = Get_FishKey(f_BigHitFlg);
  // In a raid, any fish but the raid's own belongs to the open stage it was drawn from. This has
  // to wait for the key, which decides RaidFish, and come before the grade, which reads the
  // stage's row.
  if (CommonScr::Get_RaidStageFlg() && !made.RaidFish)
    if (int open = Get_RaidStageIndex(); open > 0) made.Stage = open;

  const Struct_S_T_Fish& fish = FishRow();
  made.FishType = fish.FishType_1;
  made.RecordTableFishType = fish.RecordTabel_FishType;
  made.FishGrade = Get_FishGrade(f_BigHitFlg);
  made.FishSize = Get_FishSize(f_Point, f_BigHitFlg);
  made.Hp = Get_Hp();
  // Raised before the shares of it are taken below: 100 becomes 140, and a RetryMinHP of 10
  // percent then gives 14.
  if (circumstances.tutorial) made.Hp *= 1.4f;

  made.FishSpeed = random.Real(fish.landMinSpeed, fish.landMaxSpeed);
  made.RetryNorGem = fish.landingRetryNorGem;
  made.RetrySpGem = fish.landingRetrySpGem;
  made.TenSionSpeed = random.Real(fish.landMinTensionIncPerSec, fish.landMaxTensionIncPerSec);
  // Whole seconds with the upper bound left out: 3 to 6 gives 3, 4 or 5.
  made.ChangePattenTime =
      static_cast<float>(random.Int(static_cast<int>(fish.landMinMovingChangeTime1),
                                    static_cast<int>(fish.landMaxMovingChangeTime1)));
  made.ChangePattenProb = fish.patternChangeProb;
  made.RisingForce = fish.pullRisingForce;
  // Only the bounds are cut to whole numbers: 1.9 and 4.7 give any time between 1 and 4.
  made.ChargeSpeedTime = random.Real(std::trunc(fish.chargeSpeedTimeRandomMin),
                                     std::trunc(fish.chargeSpeedTimeRandomMax));
  made.ChargeSpeed = random.Real(fish.chargeSpeedDragRandomMin, fish.chargeSpeedDragRandomMax);
  made.NameId = fish.FishNameTableId;
  made.BobProb_Name =
      ModelIn(FishItemType::Bob, f_Point, Data().S_T_FishBob_Data, &Sturct_S_T_FishBob::ProbName);
  const bool day = CommonScr::LightStickInUse() == FishItemType::KemiDay;
  made.KemiProb_Name = ModelIn(day ? FishItemType::KemiDay : FishItemType::KemiNight, f_Point,
                               Data().S_T_FishKemi_Data, &Sturct_S_T_FishKemi::PrefabName);
  made.RwdContval = fish.FRwdContVal;
  made.PrefabName = fish.PrefabName;
  made.IconImageName = fish.IconImageName;
  made.RetryMinHp = made.Hp * static_cast<float>(fish.RetryMinHP) / 100;

  using enum FishBuringType;
  for (FishBuringType kind : {Exp, Gold, Eco}) {
    const bool burns = CommonScr::Get_UserItemBuring(kind) > 0 && !circumstances.tutorial;
    const int item = CommonScr::Get_UserMyItemKeyBuring(kind);
    // The item is looked up only while it burns, since At needs an entry that exists. 0 stands for
    // none.
    made.Burning[static_cast<int>(kind)] =
        burns ? CommonScr::ItemRow(Data().MyItemData.At(item)).ItemKey : 0;
  }
  made.LandingRewardGold = static_cast<float>(Get_LandingRewardGold());
  made.SellMoney = Get_SellMoney();
  made.Exp = Get_Exp();
  made.LifeMoney = Get_LifeMoney();
  made.EcosyMoney = Get_EcosyMoney();

  made.AttackSpeed = Get_AttackSpeed(f_Point);
  // Somewhere between a fifth and four fifths of the strength: for 500, from 100 to 400.
  made.DoublePtrHp = made.Hp * random.Real(0.2f, 0.8f);
  made.BigFishFlg = Get_BigFish();
  made.SignalType = Get_SignalType();
  made.LandingMaxTime = Get_LandingTime();
  made.RodSetDropItemProb = rod_sets.Get_RodSetDataValum(RodSetData_Type::DropItemProb);
  made.BigHitFlg = Get_BigHit(f_BigHitFlg);  // may raise the grade, but not life and worth
  SetEventFish();
}

// By chance, or when it hasn't bitten for long.
void FishCreation::SetEventFish() {
  constexpr int fewest_catches = 15, end_of_catches = 20, fish_for_new_options = 50;
  Random& random = TheEngine().random;
  Fish_Data.EventFish = false;
  if (!CommonScr::EventFishBite() || circumstances.tutorial || CommonScr::Get_RaidStageFlg() ||
      CommonScr::Get_ChallengeFlg())
    return;
  // The limit is 15 to 19 fish, as the upper bound is exclusive. It is drawn here only if there is
  // none yet.
  if (EventFishMaxCount <= 0) EventFishMaxCount = random.Int(fewest_catches, end_of_catches);
  Log::Info("EventFishCount : " + std::to_string(EventFishCount) +
            " /EventFishMaxCount : " + std::to_string(EventFishMaxCount));
  const bool chosen = random.Int(0, 10000) < CommonScr::Get_GameServerData(5);
  // With a limit of 17, seventeen fish are counted without an event fish, and the next one is an
  // event fish even if its roll fails.
  if (!chosen && !DefineData::instance->DebugEventFishFlg && EventFishCount < EventFishMaxCount) {
    EventFishCount++;
    return;
  }
  // Returns before the counts are reset, so an event fish that is due by count stays due until one
  // bites outside a rally.
  if (CommonScr::Get_RallyStageFlg()) return;

  // From here on the ordinary fish is turned into the event fish: half the strength, and its own
  // size, grade, name and model.
  Fish_Data.Hp *= 0.5f;
  Fish_Data.EventFish = true;
  Fish_Data.FishSize = random.Real(15.11f, 18.99f);
  Fish_Data.FishGrade = 1;
  Fish_Data.RecordTableFishType = 0;
  Fish_Data.NameId = 587;
  Fish_Data.BigHitFlg = 0;
  Fish_Data.PrefabName = "F_E1";

  EventFishMaxCount = random.Int(fewest_catches, end_of_catches);
  EventFishCount = 0;
  // The first 50 event fish return here; the 51st starts the count anew and asks for the server's
  // options again.
  if (++EventFishServerDataCount <= fish_for_new_options) return;
  EventFishServerDataCount = 0;
  CommonScr::Get_GameServerOption();
}

void FishCreation::CreateRodData(int f_Point) {
  const Struct_S_T_FormulaValue& formula = Data().S_T_FormaulaValue_Data;
  // These bounds leave out the random abilities, which Get_RodAttackMin and Get_RodAttackMax of
  // this class add.
  Rod_Data.AttackMin = RodAttack(CommonScr::Get_RodAttackMin, f_Point);
  Rod_Data.AttackMax = RodAttack(CommonScr::Get_RodAttackMax, f_Point);
  const int level = Get_UserItemTuringLevel(FishItemType::Rod, f_Point);
  // Level 0 already counts once: with a bonus of 5 and a value of 2, level 3 gives 5 + 2 * 4 = 13.
  // An ability of 10 percent then makes it 14.3.
  const float chance =
      formula.CriticalBonus + formula.CriticalValue * static_cast<float>(level + 1);
  Rod_Data.CriticalPre =
      chance + Get_RandomAbility(Enum_RandomState::CriticalProb, f_Point) * chance / 100;
}

float FishCreation::Get_RodAttackMin(int f_Point) const {
  const float attack = RodAttack(CommonScr::Get_RodAttackMin, f_Point);
  // The ability is a percentage of the rod's own attack: 200 with 5 becomes 210.
  return attack + attack * Get_RandomAbility(Enum_RandomState::AttackMin, f_Point) / 100;
}

float FishCreation::Get_RodAttackMax(int f_Point) const {
  const float attack = RodAttack(CommonScr::Get_RodAttackMax, f_Point);
  return attack + attack * Get_RandomAbility(Enum_RandomState::AttackMax, f_Point) / 100;
}

float FishCreation::Get_WaringMaxTime(int f_Point) {
  using enum FishItemType;
  float seconds = CommonScr::Get_LineTensilStrength(Get_UserItemKey(Line, f_Point),
                                                    Get_UserItemTuringLevel(Line, f_Point));
  seconds = Lengthened(seconds, rod_sets.Get_RodSetDataValum(RodSetData_Type::TensionStrength));
  // The two abilities are added up before they are applied: 32 seconds with 4 and 6 percent become
  // 35.2, not slightly more.
  return seconds + seconds *
                       (Get_RandomAbility(Enum_RandomState::Tension, f_Point) +
                        Get_RandomAbility(Enum_RandomState::AttackSpeed, f_Point)) /
                       100;
}

float FishCreation::Get_AttackSpeed(int f_Point) const {
  using enum FishItemType;
  constexpr float shortest = 0.2f;
  float seconds = CommonScr::Get_LineAtkChkTime(Get_UserItemKey(Line, f_Point),
                                                Get_UserItemTuringLevel(Line, f_Point));
  float chance = CommonScr::Get_HookDoubleAtkChkTmePr(Get_UserItemKey(Hook, f_Point),
                                                      Get_UserItemTuringLevel(Hook, f_Point));
  chance += chance * Get_RandomAbility(Enum_RandomState::AttackSpeedProb, f_Point) / 100;
  // The chance is in ten-thousandths. If the roll succeeds the time between attacks is shortened
  // by a percentage, and the ability below shortens what is left.
  if (chance > static_cast<float>(TheEngine().random.Int(0, 10000)))
    seconds -= seconds * Data().S_T_PlayInfo_Data.AttackSpeedProb / 100;
  seconds -= seconds * Get_RandomAbility(Enum_RandomState::AttackSpeed, f_Point) / 100;
  // Bonuses of 100 percent or more would leave no time between attacks, so 0.2 seconds is used
  // then.
  return seconds > 0 ? seconds : shortest;
}

// The set's bonus applies to the table's time only, and the booster's seconds are added as they
// are. The raid's fifth and the challenge's cut apply to the sum. With 60 seconds, a set of 10
// percent and a booster of 10 it is 66 + 10 = 76; the raid adds 15.2, rounded up to 16, which
// makes 92; a challenge of 25 percent leaves 69.
int FishCreation::Get_LandingTime() {
  float seconds = BoosterValue(FishBoosterType::LandingTime) +
                  Lengthened(Data().S_T_PlayInfo_Data.LandingMaxTime,
                             rod_sets.Get_RodSetDataValum(RodSetData_Type::Time));
  if (CommonScr::Get_RaidBuffer() == RaidBufferType::LandingTime)
    seconds += std::ceil(seconds * 0.2f);
  if (const auto* challenge = CommonScr::PlayedMission())
    seconds -= seconds * challenge->Condition_1 / 100;
  // A fraction of a second left by the challenge is dropped.
  return static_cast<int>(seconds);
}

int FishCreation::Get_SignalType() const {
  const int roll = TheEngine().random.Int(0, 100);
  // Rolls 0 to 32 take the first type, 33 to 65 the second and 66 to 99 the third, so the third is
  // likelier by one in a hundred.
  return FishRow().SignalType[roll <= 32 ? 1 : roll <= 65 ? 2 : 3];
}
