/*
 * Ranks the field of one game and fills the three steps with size, prize and fish, then the
 * player's own record below them. The caller's RallyRanks decides how the field is ranked and
 * whether empty steps still show a prize.
 */
#include "competitions/rally_podium.hpp"

#include "competitions/rally_fish.hpp"
#include "competitions/rally_texts.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/price_tag.hpp"

COMPONENT(RallyPodium);

namespace {

void ShowPrize(Object& tag, const RallyReward& prize) {
  tag.Get<PriceTag>()->ShowGain({static_cast<PriceType>(prize.Type), prize.Count});
}

}  // namespace

void RallyPodium::Show(EnumRallyType type, int game, RallyRanks ranks) {
  constexpr Colour in_colours{255, 255, 255}, black{20, 24, 32};
  const RallyRivals& field = CommonScr::RallyField(type, game);
  const RallyRanking ranking = CommonScr::RankRally(field, ranks);
  const auto prizes = CommonScr::RallyPrizes(type, game);
  const std::string picture = RallyFishPicture(type, game);
  for (int place = 1; place <= 3; place++) {
    Object& step = Part("Water/Steps/" + std::to_string(place));
    Sprite& fish = step.Part<Sprite>("Fish");
    // A best of 0 means that nobody holds this place, so the step gets no picture.
    fish.SetPicture(ranking.Best[place] > 0 ? picture : "");
    fish.SetColour(place == ranking.Place ? in_colours : black);
    CommonScr::SetText(step.Part("Size"), RallyResult(type, ranking.Best[place]));
    // Once all is over, nobody gets the prize of an empty step.
    step.Part("Reward").Show(ranking.Best[place] > 0 || ranks != RallyRanks::Settled);
    ShowPrize(step.Part("Reward"), prizes[place]);
  }
  // The player's record has the key 1 and may be absent: the size is then 0 and the prize stays
  // hidden, as it does while the fee is unpaid.
  const auto* mine = field.Find(1);
  Part<Sprite>("Mine/Fish").SetPicture(picture);
  CommonScr::SetText(Part("Mine/Size"), RallyResult(type, mine ? mine->MyFish : 0));
  Part("Mine/Reward").Show(mine && mine->CostPaymentFlg);
  ShowPrize(Part("Mine/Reward/Count"), CommonScr::RallyPrize(type, game));
}
