#pragma once

#include "kit/game_window.hpp"
#include "rules/luxury_box.hpp"

// The game of three cards that a luxury box brings: they are seen, closed, dealt anew, and the
// player picks one. What he gets was sent before; it lies under whatever he picks.
class UI_LuxuryCards : public WindowPage {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Deal(const LuxuryCards& cards);
  void Btn_CardWindows(size_t card);  // 0, 1 or 2
  void Btn_CardWindows_Exit();

 private:
  Routine IEnum_Open_CardWindows();
  Routine IEnum_Btn_CardWindows(size_t picked);
  void FillFronts(const std::array<Struct_GachaItemData, 3>& cards);
  void PutIntoBox();
  void ShowSeen();
  void ShowFront(size_t card);
  void Spread(bool apart);  // the backs; or gathers the fronts
  Object& Front(size_t card) const;
  Object& Back(size_t card) const;

  LuxuryCards cards_;
  bool may_pick_ = false;
  RoutineHandle show_;
};
