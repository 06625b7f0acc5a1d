#pragma once

#include <string_view>
#include <vector>

#include "landing/fight_gear.hpp"
#include "rules/struct_fish.hpp"

class LineTension;

// How a hooked fish swims, and loses its strength to the rod. Like the creation of fish it knows no
// scene: whoever derives from it shows what happens, or plays ten thousand fights without a
// picture.
class FishFight {
 public:
  virtual ~FishFight() = default;

  void FishDamage();  // a frame of the rod's attacks
  void FishDamage(float f_Dmg, bool f_CriticalFlg, bool f_DoubleFlg, bool f_ChemDmgFlg);
  void PerfactChemAttack();  // the power button's

  void Set_Animator(float f_Speed);            // takes up one of its ways to swim
  virtual void Set_AniTime(float f_Time) = 0;  // and this is only its speed

  Struct_Fish Fish_Data;  // its own copy, from the strike on
  float CurrentHp = 0;
  float FishSpeed = 0;
  bool FishLiveFlg = false;
  bool BoosterComboFlg = false;    // the combo booster counts in this fight
  bool Fish_StopDmageFlg = false;  // the tutorial explains something
  int DoubleCount = 0;             // double hits in this fight

 protected:
  enum class Hit { Normal, Critical, Double, Tension };

  // A fresh fish begins with a charge; one that was lost before doesn't.
  void Begin(const Struct_Fish& fish, const FightGear& gear, float strength, bool fresh);
  void Step();  // a frame, but for the rod's attack

  // What it asks of the fight around it.
  virtual const LineTension& Line() const = 0;
  virtual float FrameSeconds() const = 0;
  virtual bool InFight() const = 0;  // the fish is neither beaten nor lost
  virtual bool IsHeld() const { return false; }
  virtual bool IsLeft() const = 0;  // as the player sees it
  virtual bool TakeComboBooster() { return false; }

  // What it tells.
  virtual void Play(std::string_view /*clip*/) {}
  virtual void Sound(int /*key*/) {}
  virtual void Vibrate() {}
  virtual void ShowAttack() {}
  virtual void ShowHit(float /*damage*/, Hit /*kind*/) {}
  virtual void ShowStrength() {}
  virtual void ShowDoubleHit() {}
  virtual void Beaten(bool /*by_hit*/) {}  // its strength is used up

 private:
  // Hits that follow one another, each after a wait.
  struct Row {
    enum Step { Second, First_More, Last_More = First_More + 3, Combo, Power };
    int next = Second;
    float damage = 0;
    float wait = 0;
    int hits = 0;
    int left = 0;  // of a combo, or of the power button's
  };

  static constexpr int hit_sound = 44;
  static int Draw(int first, int end);
  static bool Happens(float chance);  // in ten-thousandths

  void UpdateFishFullTension();
  void Time_FishDamage();
  void FishAnimator();
  bool DrawCritical();
  float TensionPerDmg(float f_Dmg) const;
  bool Get_RodLandingPosition() const;
  // fish_rows_of_hits.cpp
  void GoOnHitting();
  void TryDoubleDmg(bool critical);
  void AddDoubleHit();
  bool Strike(Row& row);  // false after its last hit
  bool StrikeTwice(Row& row);
  bool StrikeOnceMore(Row& row);
  bool BeginCombo(Row& row) const;
  bool IsTaut() const;
  void SpendComboBooster();
  void Shout();

  FightGear gear_;
  std::vector<Row> rows_;
  float PattenTime = 0, FishDmageTime = 0, DamageTime = 0;
  bool ChargeSpeedFlg = false;  // its first charge is over
  int CriticalStHitCount = 0;
  float CriticalDmg = 0;                 // of the latest attack, be it in an earlier fight
  int combo_hits_ = 0, combo_most_ = 0;  // that the booster grants for each hit, and at all
};
