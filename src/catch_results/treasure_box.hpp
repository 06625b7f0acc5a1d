#pragma once

#include "engine/scene/component.hpp"

// Each catch fills it a little more. When it is full, the player may play for what lies in it.
class TreasureBox : public Component {
 public:
  void Fill(bool to_one);  // with to_one it never gets any fuller
  bool Empty();            // true if it stood open
  bool IsFull() const { return EnergyCount >= EnergyMaxCount; }

  static constexpr int EnergyMaxCount = 7;
  int EnergyCount = 0;

 private:
  void LightBars(int count);
  Routine IEnumEnergyBar(bool f_CompleteFlg);
  void Open(bool open);
  RoutineHandle energy_;
};
