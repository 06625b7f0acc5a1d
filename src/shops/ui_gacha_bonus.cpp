/*
 * Lets the player choose one of the things from an open bonus box. Opening resets the page and
 * starts the chest's Reveal; TurnCards then shows the choices, and IEnum_Deal brings them in one
 * by one. A tap on Btn_Receive asks for confirmation, and Take hands the chosen item over, closes
 * the page and lets UI_GachaWindows celebrate.
 */
#include "shops/ui_gacha_bonus.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "rules/bonus_box.hpp"
#include "rules/item_names.hpp"
#include "shops/ui_gacha_windows.hpp"

COMPONENT(UI_GachaBonus);

namespace {

void ShowChoice(Object& card, int item) {
  const auto* row = Data().S_T_Item_Data.Find(item);
  // An item without a row in the item table counts as one, and gets its name from Get_AllItemName
  // below.
  ShowRewardCard(card, {.ItemKey = item, .Count = row ? row->ClassifiedValue : 1});
  // Here a skill point is as precious as all else.
  if (!row) CommonScr::SetText(card.Part("Name"), CommonScr::Get_AllItemName(item));
}

}  // namespace

void UI_GachaBonus::Created() {
  Part<Sprite>("Chest/Box/Chest").SetPicture("Bonus_Box");
  int choice = 0;
  // Each handler keeps its own number, counted from 0 in the order of the children. IEnum_Deal
  // fills the places in the same order, so the number also finds the item in WaitingBonus.
  for (const auto& place : Part("Turned/Choices").Children())
    OnPress(place->Part("Btn_Receive"), [this, taken = choice++] { Btn_Receive(taken); });
}

void UI_GachaBonus::OpenWindows(bool f_Flg) {
  // A deal still running from the last time would go on growing cards and playing sounds on the
  // page that is being reset.
  deal_.Stop();
  Part("Turned").Hide();
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
  CardChest::OpenWindows(f_Flg);
  The<UI_GachaWindows>()->ShowCounters(!f_Flg);
  if (f_Flg) Reveal();
}

void UI_GachaBonus::TurnCards() {
  The<UI_GachaWindows>()->ShowCounters(true);
  FadeBacks();
  Part("Turned").Show();
  Part("Turned/Desc").Hide();
  StartRoutine(deal_, IEnum_Deal());
}

Routine UI_GachaBonus::IEnum_Deal() {
  constexpr int present = 75;
  constexpr float step = 0.2f;
  const auto places = Part("Turned/Choices").Children();
  const auto choices = CommonScr::WaitingBonus();
  // Everything is filled and shrunk to nothing before the first card grows, so no card flashes up
  // at full size.
  for (size_t i = 0; i < choices.size(); i++) {
    ShowChoice(places[i]->Part("Card"), choices[i]);
    places[i]->SetScale(0);
    places[i]->Part("Btn_Receive").SetScale(0);
  }
  // One card every 0.2 seconds, so six take 1.2 seconds. The buttons follow only when all the
  // cards can be compared.
  for (const auto& place : places) {
    co_await Seconds(step);
    TheEngine().tweens.Scale(*place, 1, step);
    PlaySound(present);
  }
  PlaySound(done_sound);
  Part<Particles>("Turned/Sparks").Emit(true);
  co_await Seconds(step);
  Part("Turned/Desc").Show();
  co_await Seconds(Hurried() ? 0 : 0.5f);
  for (const auto& place : places) TheEngine().tweens.Scale(place->Part("Btn_Receive"), 1, step);
  co_await Seconds(3);
  Part<Particles>("Turned/Sparks").Emit(false);
}

void UI_GachaBonus::Btn_Receive(int choice) {
  const int item = CommonScr::WaitingBonus().at(static_cast<size_t>(choice));
  const std::string text = CommonScr::Get_AllItemName(item) + "[-]\n" +
                           CommonScr::Get_Language_Data(5171) + "\n[AAC3D7]" +
                           CommonScr::Get_Language_Data(5631);
  // The item itself is passed on, not its place, so a yes takes just what the question named.
  Ask("Question", {.text = text, .for_good = true}, [this, item] { Take(item); });
}

void UI_GachaBonus::Take(int item) {
  // If the pick is refused, the page stays open and nothing is celebrated.
  if (!CommonScr::PickBonus(item)) return;
  OpenWindows(false);
  The<UI_GachaWindows>()->CelebrateBonus();
}
