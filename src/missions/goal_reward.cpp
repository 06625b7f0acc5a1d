/*
 * Fills a reward place by state: the well while the goal is open, the button once it is done, and
 * neither after the claim.
 */
#include "missions/goal_reward.hpp"

#include "engine/base/text.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "rules/item_names.hpp"

void ShowGoalReward(Object& place, const GoalReward& reward, std::function<void()> claim) {
  Object &waits = place.Part("Waits"), &button = place.Part("Btn_Claim");
  waits.Show(reward.state == GoalReward::Waits);
  button.Show(reward.state == GoalReward::Done);
  // Both parts get the same picture and count, whichever of them shows now.
  for (Object* shown : {&waits, &button}) {
    shown->Part<Sprite>("Icon").SetPicture(CommonScr::Get_ItemIconString(reward.item));
    CommonScr::SetText(shown->Part("Count"), Text::Grouped(int64_t(reward.count)));
  }
  button.Get<Button>()->SetHandler([claim = std::move(claim)](Object&) { claim(); }, "a claim");
}
