/*
 * Lists the player's ponds with their places and hands over to PondFishWindows when one is
 * entered. Ponds() gives the keys both for filling the list and for choosing where it begins, so
 * the two agree on the order. The fish grow at the start, on news while the window is closed, and
 * when it opens, but not on the way back from a pond. Buying a place changes the data first and
 * then fills the list again.
 */
#include "pond/ui_pond_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "pond/pond_fish_windows.hpp"
#include "pond/pond_texts.hpp"
#include "rules/badges.hpp"
#include "rules/news.hpp"
#include "rules/ponds.hpp"

COMPONENT(UI_PondWindows);
MARK(Pond, CommonScr::Alarm_Pond);

namespace {

std::vector<int> Ponds() {
  std::vector<int> ponds;
  for (const auto& [key, pond] : Data().MyPondData)
    if (Data().S_T_LocalPoint_Data.Holds(key)) ponds.push_back(key);
  return ponds;
}

}  // namespace

// The clock moves on while the player is in the lobby, and tells it as this news. What is looked at
// stays as it is: a sale has been asked about.
void UI_PondWindows::Created() {
  News::instance->badges_changed.Reach(*this, [this] {
    if (!OpenFlg) CommonScr::GrowPonds();
  });
}

// Who comes back from the water learns at once what has grown meanwhile.
void UI_PondWindows::Start() {
  CommonScr::GrowPonds();
}

// It begins where a fish is new or grown, or else at the first pond that has any.
void UI_PondWindows::OpenWindows(bool f_Flg) {
  // Taken before the base call, which may change OpenFlg. Coming back from a pond also calls this
  // with true, but then the window is open already, so nothing grows and the list isn't sent to
  // another beginning.
  const bool opens = f_Flg && !OpenFlg;
  if (opens) CommonScr::GrowPonds();
  Part<PondFishWindows>("FishWindows").OpenWindows(false);
  Part("Stages").Show();
  GameWindow::OpenWindows(f_Flg);
  if (!opens) return;
  // Asked after the growth, so that a fish grown just now counts too.
  const bool calls = CommonScr::Alarm_Pond();
  Part<RowList>("Stages/Frame/List").BeginWith(Ponds(), [calls](int key) {
    const Struct_MyPond& pond = Data().MyPondData.At(key);
    return calls ? CommonScr::Check_Stage_NewFish(pond) : CommonScr::Get_StageFishCount(pond) > 0;
  });
}

void UI_PondWindows::OpenFishWindows(bool f_Flg, int f_Key) {
  // The way back ignores the key: OpenWindows closes the fish window and shows the list again.
  if (!f_Flg) return OpenWindows(true);
  Part<PondFishWindows>("FishWindows").OpenPond(f_Key);
  Part("Stages").Hide();
}

void UI_PondWindows::Set_Windows() {
  Write("Stages/Frame/Title", PondWord());
  Part<RowList>("Stages/Frame/List").Fill(Ponds(), [this](Object& row, int pond) {
    Set_StageInfo(row, pond);
  });
}

void UI_PondWindows::Set_StageInfo(Object& row, int pond) {
  const Struct_MyPond& shown = Data().MyPondData.At(pond);
  const auto& area = Data().S_T_LocalPoint_Data.At(shown.LocalPointKey);
  CommonScr::SetText(row.Part("StageName"), area.LocalPointNameID);
  row.Part<Sprite>("Print/Picture").SetPicture(area.LocalPointImageName);
  CommonScr::SetText(row.Part("Count"), std::to_string(CommonScr::Get_StageFishCount(shown)) + "/" +
                                            std::to_string(shown.MaxCount));
  for (int place = 1; place <= shown.Fish.Count(); place++)
    ShowPlace(row.Part("Places").Part(std::to_string(place)), pond, place);

  const bool grown = std::ranges::any_of(shown.Fish, CommonScr::IsGrown);
  Object& view = row.Part("View");
  view.Get<Sprite>()->SetPicture(grown ? "button.main" : "button");
  view.Part("New").Show(CommonScr::Check_Stage_NewFish(shown));
  TheEngine().tweens.Switch(view, grown);
  // A tween that has been switched off could leave the button at the size it had just reached.
  if (!grown) view.SetScale(1);
  OnPress(view, [this, pond] { OpenFishWindows(true, pond); });
}

// With its fish, free, the next to be had, or one of those after it.
void UI_PondWindows::ShowPlace(Object& cell, int pond, int place) {
  const Struct_MyPond& shown = Data().MyPondData.At(pond);
  const PondFish& fish = shown.Fish[place];
  const auto* row = fish.Key > 0 ? Data().S_T_Fish_Data.Find(fish.Key) : nullptr;
  const bool next = place == shown.MaxCount + 1;
  // A known fish goes before all else. With a MaxCount of 3 and fish in places 1 and 2, place 3 is
  // free, 4 can be bought and those from 5 on are closed. A fish whose key has no row is treated
  // as none.
  ShowOnly(cell, row ? "Fish" : place <= shown.MaxCount ? "Free" : next ? "Btn_Add" : "Closed");
  if (row) {
    cell.Part<Sprite>("Fish").SetPicture(CommonScr::IsGrown(fish) ? "place.free" : "place");
    cell.Part<Sprite>("Fish/Icon").SetPicture(row->IconImageName);
    cell.Part<Bar>("Fish/Growth").SetValue(float(fish.Exp) / float(std::max(row->MaxExp, 1)));
  } else if (next) {
    cell.Part<PriceTag>("Btn_Add/Cost").Show(CommonScr::PriceOfPlace(shown));
    OnPress(cell.Part("Btn_Add"), [this, pond] { BuyPlace(pond); });
  }
}

void UI_PondWindows::BuyPlace(int pond) {
  const auto offer = [pond] {
    // Built anew whenever the offer is called for, so the price is that of the pond as it is then.
    return Offer{.text = CommonScr::Get_Language_Data(5087),
                 .prices = {CommonScr::PriceOfPlace(Data().MyPondData.At(pond))},
                 .yes = 5083,
                 .no = 5086};
  };
  Buy("Question", offer, std::function<bool()>([this, pond] {
        // On a refusal the list stays as it is.
        if (!CommonScr::AddPlace(pond)) return false;
        Set_Windows();
        return true;
      }));
}
