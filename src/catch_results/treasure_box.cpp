/*
 * Counts catches up to seven and shows them as the bars of a box that opens when it is full. Fill
 * changes the count at once and leaves the showing to a routine, so EnergyCount may run ahead of
 * the bars. Empty starts the count again once the box stands open.
 */
#include "catch_results/treasure_box.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/mail.hpp"

COMPONENT(TreasureBox);

void TreasureBox::Fill(bool to_one) {
  Host().Show();
  // Taken before the count grows, so that the routine can tell a box that was full already from
  // one that this catch fills.
  const bool was_full = IsFull();
  if (CommonScr::Get_MailBoxCount() < CommonScr::MailBoxMaxCount)
    EnergyCount = to_one ? 1 : std::min(EnergyCount + 1, EnergyMaxCount);
  if (DefineData::instance->DebugCardGame) EnergyCount = EnergyMaxCount;
  energy_.Stop();
  StartRoutine(energy_, IEnumEnergyBar(was_full));
}

bool TreasureBox::Empty() {
  // Asks what is shown, not the count: a full box whose last bar is still to light isn't emptied.
  if (!Part("Open").Shown()) return false;
  EnergyCount = 0;
  Open(false);
  LightBars(0);
  return true;
}

void TreasureBox::LightBars(int count) {
  constexpr float dim = 0.2f;
  for (int bar = 1; bar <= EnergyMaxCount; bar++) {
    Object& one = Part("Bars").Part("Bar" + std::to_string(bar));
    one.SetScale(1);
    one.SetAlpha(bar <= count ? 1 : dim);
  }
}

Routine TreasureBox::IEnumEnergyBar(bool f_CompleteFlg) {
  constexpr int filled = 9, opened = 80;
  Open(false);
  // At a count of 3, two bars are lit first; the third follows a second later.
  LightBars(f_CompleteFlg ? EnergyMaxCount : EnergyCount - 1);
  if (!f_CompleteFlg && EnergyCount > 0) {
    co_await Seconds(1);
    LightBars(EnergyCount);
    Object& bar = Part("Bars").Part("Bar" + std::to_string(EnergyCount));
    TheEngine().tweens.Scale(bar, 1.3f, 0.2f);
    PlaySound(filled);
    co_await Seconds(0.3f);
    bar.SetScale(1);
  }
  if (!IsFull()) co_return;
  co_await Seconds(0.2f);
  Open(true);
  PlaySound(opened);
}

void TreasureBox::Open(bool open) {
  Part("Open").Show(open);
  Part("Closed").Show(!open);
  CommonScr::SetText(Part("Name"),
                     (open ? "[61FB17]" : "[FFFFFF]") + CommonScr::Get_Language_Data(5300));
}
