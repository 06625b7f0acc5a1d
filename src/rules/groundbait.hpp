#pragma once

// Groundbait makes big fish likelier for a while. The player holds uses of one kind.
struct GroundbaitPack {
  int price;    // in eco points
  int percent;  // by which each use raises the chance
  const char* picture;
};

// What was thrown at the place where the player is.
class Groundbait {
 public:
  static constexpr int uses = 20;  // in a pack
  static constexpr GroundbaitPack packs[] = {
      {1500, 1, "I_Bait_corn"}, {5000, 2, "I_Bait_bigCorn"}, {9000, 3, "I_Bait_Good_corn"}};
  static const GroundbaitPack* Held();  // of the last pack, also when it is used up
  static bool Buy(int pack);            // replaces it. False where the player can't pay

  bool Throw();               // false where none is left
  bool Pass(float seconds);   // true when it has worn off by a step
  int SecondsToWait() const;  // until the next throw
  float Percent() const { return percent_; }

  static int RodPercent();  // each rod in the water beyond the first adds one, too

 private:
  float percent_ = 0;
  float wait_ = 0, step_ = 0;  // seconds left
};
