/*
 * Runs the window of one open pond, where its fish are listed, fed, sold and let go. OpenPond sets
 * Pond_Key, and the other methods read the pond afresh through it, so no copy of its data is kept
 * here. A sale, a release or a feeding is asked about first; then the rules change the data,
 * PondWater shows the same change among the swimming fish, and Set_Windows fills the window again.
 * A fish is known by its place, counted from 1, in the data, in the handlers of its row and in the
 * water.
 */
#include "pond/pond_fish_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_world_stage.hpp"
#include "pond/pond_gift.hpp"
#include "pond/pond_texts.hpp"
#include "pond/pond_water.hpp"
#include "pond/ui_pond_windows.hpp"

COMPONENT(PondFishWindows);

namespace {

using CommonScr::PondFood;

constexpr int dive = 5, under_water = 86;
constexpr float beside_picture = -98;  // where the lines of a fish's row begin

// Keeps the left edge where it is while the width changes, because the position is that of the
// middle. With a room of 236 the middle lies at -98 + 118 = 20, so the line runs from -98 to 138.
void Stretch(Widget& line, float room) {
  line.SetSize({room, line.Size().y});
  line.Host().SetPosition({beside_picture + room / 2, line.Host().Position().y, 0});
}

std::string NameOf(const PondFish& fish) {
  return CommonScr::Get_Language_Data(Data().S_T_Fish_Data.At(fish.Key).FishNameTableId);
}

}  // namespace

void PondFishWindows::Created() {
  water_ = The<PondWater>();
  OnPress("View/Btn_Back", &PondFishWindows::Btn_FishExit);
  OnPress(Part("View/Btn_Touch"), [this] { water_->TouchBox(); });
  // The tabs are named by the numbers of PondFood. ShowFood finds its buttons by the same names,
  // so the layout and the values of the enum must agree.
  OnTab("View/Food/Kinds",
        [this](const std::string& food) { Btn_Feeding(PondFood(Text::ToInt(food))); });
}

void PondFishWindows::Btn_FishExit() {
  The<UI_PondWindows>()->OpenFishWindows(false, 0);
}

const Struct_MyPond& PondFishWindows::Pond() const {
  return Data().MyPondData.At(Pond_Key);
}

// The key comes first because OpenWindows hands Pond() to the water. What was seen is kept by
// place, so without the reset a fish here would count on from the growth of one in another pond.
void PondFishWindows::OpenPond(int pond) {
  Pond_Key = pond;
  seen_growth_ = {};
  Part<RowList>("View/List").ScrollTo(0);
  OpenWindows(true);
  CommonScr::SeeFish(pond);
}

void PondFishWindows::OpenWindows(bool f_Flg) {
  // UI_PondWindows closes this window whenever it opens its own list, even if no pond was open.
  // Without this test each such call would play the dive and start the lobby music anew. It is
  // taken before the base call, which may change OpenFlg.
  const bool changes = OpenFlg != f_Flg;
  WindowPage::OpenWindows(f_Flg);
  if (!changes) return;
  PlaySound(dive);
  The<LobbyWorldStage>()->ShowCamp(!f_Flg);
  if (f_Flg) {
    water_->Open(Pond());
    SoundManger::instance->BgmStop();
    SoundManger::instance->SoundPlay(under_water, 1, true, false);
  } else {
    water_->Close();
    SoundManger::instance->SoundStop(under_water);
    SoundManger::instance->BgmPlay(lobby_music, 1);
  }
}

// Those that can be let go come first.
void PondFishWindows::Set_Windows() {
  ShowName();
  std::vector<int> places;
  // Two passes over the same places, each in ascending order: if only the second of three fish is
  // grown, the rows show places 2, 1, 3. Places whose key has no row in the fish table, such as
  // empty ones, are left out, so a row's index is not its place.
  for (bool grown : {true, false})
    for (int place = 1; place <= Pond().Fish.Count(); place++) {
      const PondFish& fish = Pond().Fish[place];
      if (Data().S_T_Fish_Data.Holds(fish.Key) && CommonScr::IsGrown(fish) == grown)
        places.push_back(place);
    }
  Part("View/Empty").Show(places.empty());
  Part<RowList>("View/List").Fill(places, [this](Object& row, int place) {
    Add_FishProbSlot(row, place);
  });
  ShowFood();
}

void PondFishWindows::ShowName() {
  constexpr float before = 76, after = 24, high = 68;
  Label& name = Part<Label>("View/Name/Text");
  name.SetText(NameOfPond(Pond_Key));
  // The ground grows with the name and keeps its left edge at 0: a text 100 wide gives 76 + 100 +
  // 24 = 200, with the middle at 100.
  const float width = before + name.TextWidth() + after;
  Sprite& ground = Part<Sprite>("View/Name/Ground");
  ground.SetSize({width, high});
  ground.Host().SetPosition({width / 2, 0, 0});
}

void PondFishWindows::Add_FishProbSlot(Object& row, int place) {
  constexpr int most_stars = 5;
  constexpr float alone = 185, beside_another = 99;
  const PondFish& fish = Pond().Fish[place];
  const auto& kind = Data().S_T_Fish_Data.At(fish.Key);
  const bool grown = CommonScr::IsGrown(fish);
  row.Get<Sprite>()->SetPicture(grown ? "hud.good" : "hud");
  row.Part<Sprite>("Icon").SetPicture(kind.IconImageName);
  CommonScr::Set_Grade(row.Part("Grade"), std::min(fish.Grade, most_stars));
  CommonScr::SetText(row.Part("Name"), NameOf(fish));
  CommonScr::SetText(row.Part("Size"), CommonScr::Centimetres(fish.Size));

  ShowGrowth(row, place);
  // Only a grown fish can be let go, so only then does the sale button move aside for a second
  // one.
  row.Part("Btn_Sell").SetPosition({grown ? beside_another : alone, 0, 0});
  row.Part("Btn_Life").Show(grown);
  // The handlers keep the place and not the fish, which is looked up again when the button is
  // pressed.
  OnPress(row.Part("Btn_Sell"), [this, place] { AskSale(place); });
  OnPress(row.Part("Btn_Life"), [this, place] { AskRelease(place); });
}

// What has come since it was last seen here is counted.
void PondFishWindows::ShowGrowth(Object& row, int place) {
  constexpr float beside_two_buttons = 150, beside_one = 236, blank = 4;
  const PondFish& fish = Pond().Fish[place];
  const int most = Data().S_T_Fish_Data.At(fish.Key).MaxExp;
  const bool grown = CommonScr::IsGrown(fish);
  const float room = grown ? beside_two_buttons : beside_one;
  // A reference into the stored counts, so that writing it below remembers what was shown. With 40
  // seen and 100 reached, a young fish counts from 40 to 100, and the next filling starts at 100
  // and stands still. A grown one starts at its end value.
  int& seen = seen_growth_[place];
  auto &count = row.Part<Label>("Exp/Count"), &end = row.Part<Label>("Exp/MaxCount");
  CommonScr::CountNumbering(count, 1, grown ? fish.Exp : seen, fish.Exp);
  seen = fish.Exp;
  end.SetText("/ " + Text::Grouped(int64_t(most)));
  // Puts the right edge of the count just before the maximum, however wide that is: with 60 for
  // the maximum and 80 for the count, the middle is at -60 - 4 - 40 = -104 and the edge at -64.
  count.Host().SetPosition({-end.TextWidth() - blank - count.Size().x / 2, 0, 0});
  row.Part("Exp").SetPosition({beside_picture + room, row.Part("Exp").Position().y, 0});
  Bar& bar = row.Part<Bar>("Growth");
  // At least 1, so that a kind with a MaxExp of 0 doesn't divide by zero.
  bar.SetValue(float(fish.Exp) / float(std::max(most, 1)));
  Stretch(bar, room);
  Stretch(row.Part<Label>("Name"), room);
}

void PondFishWindows::ShowFood() {
  for (PondFood food : {PondFood::Feast, PondFood::Snack, PondFood::Meal}) {
    Object& button = Part("View/Food/Kinds").Part(std::to_string(int(food)));
    const int share = CommonScr::Get_FeedingExp(Pond(), food);
    CommonScr::SetText(button.Part("Share"), "+Exp " + Text::Grouped(int64_t(share)));
    button.Part<PriceTag>("Cost").Show(CommonScr::PriceOfFood(food));
    // Only the picture changes. The button can still be pressed, and Btn_Feeding then says that
    // nobody is hungry.
    button.Get<Sprite>()->SetPicture(CommonScr::HasHungryFish(Pond()) ? "button" : "button.off");
  }
}

void PondFishWindows::Btn_Feeding(PondFood food) {
  constexpr int nobody_is_hungry = 5229, question = 5789;
  if (!CommonScr::HasHungryFish(Pond())) return Ask("Question", Notice(nobody_is_hungry));
  const auto offer = [food] {
    return Offer{.text = CommonScr::Get_Language_Data(question),
                 .prices = {CommonScr::PriceOfFood(food)}};
  };
  Buy("Question", offer, std::function<bool()>([this, food] {
        // If the rules refuse the feeding, neither the water nor the window changes.
        if (!CommonScr::Feed(Pond_Key, food)) return false;
        // The helpings set how many clouds of food appear, two for each: six for a Feast, four for
        // a Meal, two for a Snack.
        water_->Feed(food == PondFood::Feast ? 3 : food == PondFood::Meal ? 2 : 1);
        Set_Windows();
        return true;
      }));
}

void PondFishWindows::AskSale(int place) {
  const PondFish& fish = Pond().Fish[place];
  Ask("Question",
      {.text = "[FBF300]" + NameOf(fish) + "[-]" + CommonScr::Get_Language_Data(5231),
       .prices = {CommonScr::FishPrice(fish)},
       .for_good = true},
      [this, place] { Sell(place); });
}

void PondFishWindows::AskRelease(int place) {
  Ask("Question",
      {.text = "[FBF300]" + NameOf(Pond().Fish[place]) + "[-]" + CommonScr::Get_Language_Data(5232),
       .for_good = true},
      [this, place] { Release(place); });
}

// The data decides: if SellFish refuses, the fish swims on. SendAway finds it by the place it had
// when the water was opened.
void PondFishWindows::Sell(int place) {
  if (!CommonScr::SellFish(Pond_Key, place)) return;
  water_->SendAway(place);
  Set_Windows();
}

void PondFishWindows::Release(int place) {
  // Empty where the fish could not be let go. The gift is shown last, after the list has been
  // filled without the fish.
  const auto gift = CommonScr::ReleaseFish(Pond_Key, place);
  if (!gift) return;
  water_->SendAway(place);
  Set_Windows();
  Part<PondGift>("Gift").OpenWith(*gift);
}
