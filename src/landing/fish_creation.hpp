#pragma once

#include "data/vocabulary.hpp"
#include "rules/rod_set_bonus.hpp"
#include "rules/struct_fish.hpp"

struct Struct_S_T_Fish;
struct Struct_S_T_Stage;

// What a bite depends on beside the tables, the player's records and the place chosen on the map.
struct BiteCircumstances {
  bool tutorial = false;
  int tutorial_fish = 70041;
  float tutorial_size = 35.25f;
  float big_fish_percent = 0;  // that groundbait and other rods add
  int raid_fish_landed = 0;
  int feeding = 0;  // the first or second time of the day at which fish feed; 0 between them
};

// The boosters that the fish itself counts in, as they are on at the bite. The others work from the
// strike on.
constexpr FishBoosterType boosters_of_bite[] = {FishBoosterType::BigFishPtr,
                                                FishBoosterType::LandingTime,
                                                FishBoosterType::AddExp, FishBoosterType::AddGold};

// Decides which fish bites, how it fights and what it will be worth. It knows no scene, so a test
// or a tool can draw as many fish as it likes. A point is a rod set, 1 to 12.
class FishCreation {
 public:
  void CreateFishData(int f_Point, bool f_BigHitFlg);  // true for a fish that has to be a big hit
  void CreateRodData(int f_Point);                     // when the rod is cast

  // With the random abilities of the set.
  float Get_RodAttackMin(int f_Point) const;
  float Get_RodAttackMax(int f_Point) const;

  Struct_Fish Fish_Data;
  Struct_Rod Rod_Data;
  float WaringMaxTime = 0;  // seconds that the line may be full or slack
  BiteCircumstances circumstances;
  RodSetBonuses rod_sets;  // as they stood at the bite

 private:
  // The steps of the creation. Each reads what those before it have written into Fish_Data.
  int Get_FishKey(bool f_BigHitFlg);
  int Get_RaidStageIndex() const;  // for the ordinary fish of a raid; 0 where none is open
  int Get_FishGrade(bool f_BigHitFlg) const;
  float Get_FishSize(int f_Point, bool f_BigHitFlg) const;
  float Get_BigFishProb(int f_Point) const;  // in ten-thousandths
  float Get_Hp2() const;                     // the strength on which life and worth are based
  float Get_Hp() const;
  int Get_LandingRewardGold();
  int Get_SellMoney();
  int Get_Exp();
  int Get_LifeMoney();
  float Get_EcosyMoney() const;
  float Get_WaringMaxTime(int f_Point);
  float Get_AttackSpeed(int f_Point) const;
  int Get_BigFish() const;
  int Get_SignalType() const;
  int Get_LandingTime();
  int Get_BigHit(bool f_BigHitFlg);

  const Struct_S_T_Fish& FishRow() const;
  const Struct_S_T_Stage& StageRow() const;
  bool AllowsBigFish() const;
  int DrawOrdinaryKey(bool f_BigHitFlg) const;
  int DrawRaidKey(bool f_BigHitFlg);
  float Worth(float factor) const;
  float BoosterValue(FishBoosterType type) const;
  float DifferentFromRivals(float size) const;
  void SetEventFish();

  int RaidFishPer = 50;       // percent; rises until the raid's own fish bites
  int EventFishCount = 0;     // catches since the last one of the event
  int EventFishMaxCount = 0;  // after which the next is sure; 0 until it is drawn
  int EventFishServerDataCount = 0;
};
