#pragma once

#include "upgrades/workshop_page.hpp"

// Evolution: what the player owns several of, and what may become of it. A page of the workshop. A
// try is played out in UI_EvolutionSlotWindows.
class UI_EvolutionWindows : public WorkshopPage {
 public:
  void Created() override;
  void Btn_Premier();

  // From the start to the end of a try: evolution_tries.cpp.
  void Btn_Start();
  bool IsReady();  // or else the player is told what lacks
  void Btn_Popup_2_Yes();
  void EvolutionResult(bool success);  // which the cards have told
  void Btn_RetryStart();
  void Btn_RetryCancel();
  void Btn__ExitPopUpWindowsYes();

  int evolving = 0;                // by its key in the item table
  float Evolution_Precentage = 0;  // the chance of the next try; each failure raises it

 protected:
  std::vector<int> Listed() const override;
  void ShowLine(Object& line, int item) override;
  void ShowChosen() override;
  void Set_Windows() override;

 private:
  int GradeOfCopies() const { return grade_ - 1; }
  void ShowCopies(int item);
  void MakeRoom(bool no_lines);
  bool HasCopies();
  void AskToEvolve();
  void OpenRetryWindows(bool f_Flg);
};
