#pragma once

#include "engine/scene/component.hpp"

// Draws go on by themselves while DebugGachaDia_1 is set, through the windows' own buttons: to see
// whether hours of them end in an error. They cost and bring what a player's would, but diamonds
// never run out.
class DrawLoops : public Component {
 public:
  void Start() override { DebugGacha(); }
  void DebugGacha();      // 5+1 cards, again and again after the first
  void DebugFreeGacha();  // the free ones; with DebugFreeGachaFlg more than one a day
  void Test_Gach();       // what luxury boxes hold, 501 times, whatever is set; nobody gets it

 private:
  Routine IEnum_DebugGacha_5();
  Routine IEnum_DebugFreeGacha();
  Routine IEnum_TestGachItem();
  RoutineHandle paid_, free_, boxes_;
};
