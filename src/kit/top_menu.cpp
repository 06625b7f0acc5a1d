/*
 * Keeps the currency counters of the menu in step with the player's amounts. After Created has
 * joined the two signals, a change of amounts sets the numbers running and a movement of one
 * currency plays its sound and particles.
 */
#include "kit/top_menu.hpp"

#include "engine/motion/particles.hpp"
#include "engine/widgets/label.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/counters.hpp"

COMPONENT(TopMenu);

namespace {

constexpr float count_seconds = 0.5f;

}  // namespace

void TopMenu::Created() {
  // What is still untold is dropped before this menu listens.
  News::instance->untold.clear();  // by the last scene's shows
  News::instance->currencies_changed.Reach(*this, &TopMenu::Set_MyGoldItem);
  News::instance->currency_moved.Reach(*this, &TopMenu::ShowEffect);
}

void TopMenu::Set_MyGoldItem(AmountsBefore before, bool run) {
  const std::tuple<const char*, int64_t, int64_t> counters[] = {
      {"UI_Gold/Count", before.gold, CommonScr::Shown(PriceType::Gold)},
      {"UI_Dia/Count", before.dia, CommonScr::Shown(PriceType::Dia)},
      {"UI_Eco/Count", before.eco, CommonScr::Shown(PriceType::Eco)}};
  // An amount that was 0 doesn't run: from 0 to 500 it starts at 500, from 200 to 500 it runs over
  // half a second.
  for (auto [path, from, to] : counters)
    CommonScr::CountNumbering(Part<Label>(path), count_seconds, run && from > 0 ? from : to, to);
}

void TopMenu::ShowEffect(PriceType currency, bool spent) {
  // Whatever is neither gold nor diamonds is shown as eco.
  const bool gold = currency == PriceType::Gold, dia = currency == PriceType::Dia;
  SoundManger::instance->SoundPlayOne(gold ? 54 : dia ? 55 : 70, 1, false, false);
  const std::string name = gold ? "Gold" : dia ? "Dia" : "Eco";
  Part<Particles>("UI_" + name + "/Menu_" + name + "_Effect/UI_Effect_" + name +
                  (spent ? "_use" : "_get"))
      .Emit(true);
}
