/*
 * Points collect in the profile's GachCount up to a fixed capacity, and opening a full box turns
 * them into six drawn choices. These are written into six profile fields, which wait there until
 * one is picked. Picking mails the item and notes it as taken, and that mark ends the waiting.
 * Opening and picking save the profile and tell the listeners.
 */
#include "rules/bonus_box.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "engine/base/failure.hpp"
#include "engine/engine.hpp"
#include "rules/draws.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/random.hpp"

namespace {

using P = Struct_ProfileData;
// The order is that of BonusChoices, index by index. A first entry other than 0 also tells
// BonusWaits that choices were noted.
constexpr int P::*noted_choices[] = {&P::Valum_2, &P::Valum_3, &P::Valum_4,
                                     &P::Valum_5, &P::Valum_6, &P::Valum_7};

int Capacity() {
  return Data().S_T_PlayInfo_Data.GachaMaxCount;
}

// When no kept thing turns up within the tries, the range's last key is taken, so there is some
// item in any case.
int DrawItem(KeyRange keys) {
  constexpr int tries = 200;
  const auto kept = CommonScr::DrawFitting(tries, keys.Start, keys.End, CommonScr::IsKept);
  return CommonScr::ThingOf(kept.value_or(keys.End)).ItemKey;
}

void Keep() {
  Data().Save_MyProfileData();
  News::instance->game_changed.Tell();
}

}  // namespace

void CommonScr::FillBonusBox(int points) {
  Profile().GachCount = std::min(Profile().GachCount + points, Capacity());
}

bool CommonScr::IsBonusBoxFull() {
  return Profile().GachCount >= Capacity();
}

// No two of them are the same, as far as the table allows it.
CommonScr::BonusChoices CommonScr::CreateGachaBonusItem() {
  constexpr int range = 17, tries = 100;
  const auto* row = RowOf(Data().S_T_GachaProd_Data, Profile().Level);
  if (!row) throw Failure("there is nothing to draw");
  BonusChoices choices{};
  // The last place is left for the skill point, which takes no part in the comparison below.
  const auto point = choices.end() - 1;
  for (auto choice = choices.begin(); choice != point; ++choice) {
    for (int i = 0; i < tries; i++) {
      *choice = DrawItem(row->Range[range].GachaItem);
      // Compares with the choices before this one. If all 100 tries bring duplicates, the last one
      // stays.
      if (std::find(choices.begin(), choice, *choice) == choice) break;
    }
  }
  *point = Index_ChPropertyPoint;
  // Shuffles from the back, so that the skill point's place gives nothing away.
  for (size_t left = choices.size(); left > 1; left--) {
    const int drawn = TheEngine().random.Int(0, static_cast<int>(left));
    std::swap(choices[left - 1], choices[static_cast<size_t>(drawn)]);
  }
  return choices;
}

bool CommonScr::BonusWaits() {
  return Profile().*noted_choices[0] != 0 && Profile().TakenBonus() == 0;
}

bool CommonScr::OpenBonusBox() {
  // Comes before the check for a full box: choices not yet picked are shown again instead of being
  // overwritten.
  if (BonusWaits()) return true;
  if (!IsBonusBoxFull()) return false;
  const BonusChoices choices = CreateGachaBonusItem();
  Struct_ProfileData& profile = Profile();
  for (size_t i = 0; i < choices.size(); i++) profile.*noted_choices[i] = choices[i];
  profile.TakenBonus() = 0;
  profile.NextBonusAt() += Capacity();
  profile.GachCount = 0;
  Keep();
  return true;
}

CommonScr::BonusChoices CommonScr::WaitingBonus() {
  BonusChoices choices;
  for (size_t i = 0; i < choices.size(); i++) choices[i] = Profile().*noted_choices[i];
  return choices;
}

bool CommonScr::PickBonus(int item) {
  const BonusChoices choices = WaitingBonus();
  // Once something is taken BonusWaits is false, so a second pick from the same six fails.
  if (!BonusWaits() || std::ranges::find(choices, item) == choices.end()) return false;
  const auto* row = Data().S_T_Item_Data.Find(item);
  Set_AddMailBoxItem(item, row ? row->ClassifiedValue : 1, MailFrom::CardDraw);
  Profile().TakenBonus() = item;
  Keep();
  return true;
}
