/*
 * Shows the fish book in three layers: the list of areas, the page of one area with its rows, and
 * a panel for a single fish. OpenFishBookWindows switches between the first two, and
 * OpenFishInfoWindows lays the third over the page. What they show is read afresh from MyFishBook
 * at each filling. Two things are written back and saved there: that new fish were seen, and that
 * a row's reward was claimed.
 */
#include "lobby/ui_fish_book_windows.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/laid_tween.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "kit/fish_tank.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/sound_manger.hpp"
#include "rules/badges.hpp"
#include "rules/item_buy.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"
#include "rules/news.hpp"
#include "rules/size_records.hpp"

COMPONENT(UI_FishBookWindows);
MARK(FishBook, CommonScr::Alarm_FishBook);

namespace {

constexpr int touch = 85;
constexpr int challenge_area = 27;  // no place of its own
constexpr int unseen = 1, seen = 2;

// The list's filling and its choice of a first entry both take their areas from here, so the two
// agree on the entries and their order.
std::vector<int> Areas() {
  std::vector<int> areas;
  for (const auto& [area, row] : Data().S_T_LocalPoint_Data)
    if (area != challenge_area) areas.push_back(area);
  return areas;
}

// Keys of an area's rows, A to C.
std::vector<int> RowsOf(int area) {
  std::vector<int> rows;
  for (const auto& [key, row] : Data().MyFishBook)
    if (row.StageKey == area) rows.push_back(key);
  return rows;
}

// A size of 0 stands for a fish not caught yet, so sizes of 31.5, 0 and 12 count as 2.
int CaughtIn(const Struct_S_T_FishBook& row) {
  return int(
      std::count_if(row.FishSize.begin(), row.FishSize.end(), [](float size) { return size > 0; }));
}
bool IsComplete(const Struct_S_T_FishBook& row) {
  return CaughtIn(row) == row.FishSize.Count();
}

// Of an area: a fish caught since its rows were read.
bool HasNewFish(int area) {
  // A row whose reward is claimed no longer counts, whatever its marks say.
  return std::ranges::any_of(RowsOf(area), [](int key) {
    const auto& row = Data().MyFishBook.At(key);
    return row.RwdFlg == 0 && std::ranges::count(row.NewFish, unseen) > 0;
  });
}

// A grade outside 1 to 6 hides the mark.
void ShowGrade(Object& mark, int grade) {
  mark.Show(grade >= 1 && grade <= 6);
  mark.Get<Sprite>()->SetPicture("Grade_" + std::to_string(grade));
}

}  // namespace

void UI_FishBookWindows::Created() {
  OnPress("Stages/Btn_Exit", &UI_FishBookWindows::Btn_Back);
  OnPress("Book/Btn_Exit", &UI_FishBookWindows::Btn_Back);
  OnPress("Book/Btn_Back", &UI_FishBookWindows::Btn_FishBookBack);
  OnPress("Book/Info/Windows/Btn_Exit", &UI_FishBookWindows::Btn_FishInfoExit);
  OnPress("Book/Info/Windows/Btn_Touch", &UI_FishBookWindows::Btn_TouchBox);
}

// It begins where something is new; who comes back from an area's book finds it as he left it.
void UI_FishBookWindows::OpenWindows(bool f_Flg) {
  // Read before the calls below, so that it tells whether the window was closed until now. Opening
  // it again while it is open doesn't move the list to a new beginning.
  const bool opens = f_Flg && !OpenFlg;
  // False means the list of areas here, not a closed window: the call hides the page and fills the
  // list, which BeginWith then finds ready. The 0 isn't used on that way.
  if (f_Flg) OpenFishBookWindows(false, 0);
  GameWindow::OpenWindows(f_Flg);
  if (opens) Part<RowList>("Stages/List").BeginWith(Areas(), HasNewFish);
  if (f_Flg) return;
  // This also takes the fish model out of the tank.
  OpenFishInfoWindows(false, 0, 0);
  CommonScr::AlarmPoint();
}

void UI_FishBookWindows::OpenStageWindows(bool f_Flg) {
  Part("Stages").Show(f_Flg);
  // Filled at each showing, because a visit to a page may have changed the marks for new fish.
  if (f_Flg) Set_Stage_Slot();
}

void UI_FishBookWindows::Set_Stage_Slot() {
  Part<RowList>("Stages/List").Fill(Areas(), [this](Object& entry, int area) {
    Set_Stage_SlotInfo(entry, area);
  });
}

void UI_FishBookWindows::Set_Stage_SlotInfo(Object& f_Obj, int f_Area) {
  const auto& area = Data().S_T_LocalPoint_Data.At(f_Area);
  // Both numbers count fish, not rows: two rows of three with 2 and 3 caught give "5 / 6" and a
  // bar at 0.83.
  int all = 0, caught = 0;
  for (int key : RowsOf(f_Area)) {
    const auto& row = Data().MyFishBook.At(key);
    all += row.FishSize.Count();
    caught += CaughtIn(row);
  }
  CommonScr::SetText(f_Obj.Part("Name"), area.LocalPointNameID);
  f_Obj.Part<Sprite>("Print/Picture").SetPicture(area.LocalPointImageName);
  CommonScr::SetText(f_Obj.Part("Count"), std::to_string(caught) + " / " + std::to_string(all));
  // An area without rows has a total of 0, which must not become the divisor.
  f_Obj.Part<Bar>("Bar").SetValue(all > 0 ? float(caught) / float(all) : 0);
  f_Obj.Part("New").Show(HasNewFish(f_Area));
  OnPress(f_Obj, [this, f_Area] { OpenFishBookWindows(true, f_Area); });
}

void UI_FishBookWindows::OpenFishBookWindows(bool f_Flg, int f_StageKey) {
  // The page and the list of areas take turns: whichever is shown, the other is hidden.
  Part("Book").Show(f_Flg);
  OpenStageWindows(!f_Flg);
  if (!f_Flg) {
    OpenFishInfoWindows(false, 0, 0);
    return;
  }
  // Has to be set before a fish is opened below, since Set_FishInfo looks up the area's record by
  // it.
  LocalMapIndex = f_StageKey;
  const auto& area = Data().S_T_LocalPoint_Data.At(f_StageKey);
  Write("Book/Title", CommonScr::Get_Language_Data(area.LocalPointNameID) + " " +
                          CommonScr::Get_Language_Data(5060));
  Part<RowList>("Book/List").ScrollTo(0);
  Set_FishBook_Slot(f_StageKey);
  Part<Particles>("Book/Effect").Clear();
  // The page opens with the first fish of its first row already in the panel. Fish are numbered
  // from 1.
  if (auto rows = RowsOf(f_StageKey); !rows.empty()) OpenFishInfoWindows(true, rows.front(), 1);
}

void UI_FishBookWindows::Set_FishBook_Slot(int f_StageKey) {
  Part<RowList>("Book/List").Fill(RowsOf(f_StageKey), [this](Object& entry, int key) {
    Set_FishBook_SlotInfo(entry, key);
  });
  // Filling the page is what counts as seeing its fish; the area's New mark is gone when the list
  // is next filled.
  MarkSeen(f_StageKey);
}

void UI_FishBookWindows::MarkSeen(int area) {
  // The book is saved once after both loops, and not at all if no mark changed, so a second visit
  // writes nothing.
  bool changed = false;
  for (int key : RowsOf(area))
    for (int& fresh : Data().MyFishBook.At(key).NewFish) {
      if (fresh != unseen) continue;
      fresh = seen;
      changed = true;
    }
  if (changed) Data().Save_MyFishBook_Data();
}

void UI_FishBookWindows::Set_FishBook_SlotInfo(Object& f_Obj, int f_Key) {
  const DataTable& data = Data();
  const auto& row = data.MyFishBook.At(f_Key);
  // Steps other than 1 and 2 are shown as C.
  const char* step = row.Step == 1 ? " A" : row.Step == 2 ? " B" : " C";
  CommonScr::SetText(f_Obj.Part("Step"), CommonScr::Get_Language_Data(5060) + step);
  CommonScr::SetText(f_Obj.Part("Name"),
                     data.S_T_LocalPoint_Data.At(row.StageKey).LocalPointNameID);

  // Fish and FishSize are read from 1 here, which also matches the names of the entry's children.
  for (int j = 1; j <= row.Fish.Count(); j++) {
    Object& fish = f_Obj.Part(std::to_string(j));
    Sprite& icon = fish.Part<Sprite>("ItemIcon");
    icon.SetPicture(data.S_T_Fish_Data.At(row.Fish[j].Key).IconImageName);
    icon.SetColour(row.FishSize[j] > 0 ? Colour() : Colour::Hex(0));  // or only its shadow
    // Each icon gets a length of its own between 0.8 and 1.2 seconds, so the icons of a row don't
    // move in step. It is set before the tween starts.
    icon.Host().Get<LaidTween>()->seconds = TheEngine().random.Real(0.8f, 1.2f);
    TheEngine().tweens.Play(icon.Host());
    ShowGrade(fish.Part("Grade"), row.Fish[j].Grade);
    OnPress(fish, [this, f_Key, j] { OpenFishInfoWindows(true, f_Key, j); });
  }

  // A row has three states. Unfinished, it shows the reward at height 0 and no button; finished,
  // the reward moves up to 24 and the button appears; claimed, both are gone and the Complete mark
  // stands there.
  const bool claimed = row.RwdFlg == 1, complete = IsComplete(row) && !claimed;
  f_Obj.Part("Reward").Show(!claimed);
  f_Obj.Part("Reward").SetPosition({288, complete ? 24.0f : 0.0f, 0});
  f_Obj.Part<Sprite>("Reward/Icon").SetPicture(CommonScr::Get_ItemIconString(row.RwdIdx));
  CommonScr::SetText(f_Obj.Part("Reward/Count"), "x " + Text::Grouped(int64_t(row.RwdCount)));
  f_Obj.Part("Btn_Reward").Show(complete);
  f_Obj.Part("Complete").Show(claimed);
  OnPress(f_Obj.Part("Btn_Reward"), [this, f_Key] { Btn_Reward(f_Key); });
}

void UI_FishBookWindows::Btn_Reward(int f_Key) {
  DataTable& data = Data();
  auto& row = data.MyFishBook.At(f_Key);
  // Checked again at the press, so that a claimed row or one that still lacks a fish pays nothing.
  if (row.RwdFlg == 1 || !IsComplete(row)) return;
  CommonScr::Item_Buy(CommonScr::Get_PriceType(row.RwdIdx), row.RwdIdx, row.RwdCount, false, true);
  // Set before the save and the refill: the saved row must already be claimed, and the entry drawn
  // anew reads this flag to take its button away.
  row.RwdFlg = 1;
  data.Save_MyFishBook_Data();
  News::instance->game_changed.Tell();
  Set_FishBook_Slot(row.StageKey);

  constexpr float middle = 149, step = 179;
  // Puts the effect at the height of the claimed row: 149 for step 1, -30 for step 2 and -209 for
  // step 3.
  Part("Book/Effect").SetPosition({60, middle - step * float(row.Step - 1), 0});
  StartRoutine(IEnum_Succe_Effect());
}

Routine UI_FishBookWindows::IEnum_Succe_Effect() {
  PlaySound(done_sound);
  Part<Particles>("Book/Effect").Emit(true);
  co_await RealSeconds(2);
  Part<Particles>("Book/Effect").Emit(false);
}

void UI_FishBookWindows::OpenFishInfoWindows(bool f_Flg, int f_Key, int f_Index) {
  Part("Book/Info/Windows").Show(f_Flg);
  // Done on opening as well as on closing, so going from one fish to the next doesn't leave two
  // models in the tank.
  Part("Book/Info/Windows/Fish").DestroyChildren();
  if (f_Flg) Set_FishInfo(f_Key, f_Index);
}

void UI_FishBookWindows::Set_FishInfo(int f_Key, int f_Index) {
  constexpr int only_these = 50510;
  const DataTable& data = Data();
  const auto& row = data.MyFishBook.At(f_Key);
  const auto& shown = row.Fish[f_Index];
  const auto& fish = data.S_T_Fish_Data.At(shown.Key);
  const int kind = fish.RecordTabel_FishType;
  const std::string panel = "Book/Info/Windows/";
  // This size is the player's record for the kind in the open area; the one below is asked for by
  // kind alone, without an area.
  Write(panel + "Best/Size",
        CommonScr::Centimetres(data.MyRecordFishSize_Data[LocalMapIndex].LocalStage[kind].MySize));
  Write(panel + "My/Size", CommonScr::Centimetres(CommonScr::Get_RecordTable_MyFishMaxSize(kind)));
  Write(panel + "Name", fish.FishNameTableId);
  // Unlike in the row's entry, a grade outside 1 to 5 appears as 6 here instead of hiding the
  // mark.
  ShowGrade(Part(panel + "Grade"), shown.Grade >= 1 && shown.Grade <= 5 ? shown.Grade : 6);
  // The player may well have caught one with other stars.
  const std::string counts =
      row.FishSize[f_Index] > 0
          ? ""
          : "[FFD666]" + CommonScr::Get_Language_Data(only_these, std::to_string(shown.Grade)) +
                "[-]\n";
  Write(panel + "Desc", counts + CommonScr::Get_Language_Data(fish.Desc));

  Tr_3DFish_obj = PutIntoTank(Part(panel + "Fish"), fish.PrefabName);
}

void UI_FishBookWindows::Btn_TouchBox() {
  // The touch does nothing in the fishing scene, or while there is no model to play it.
  if (TheEngine().scenes.Active() == "Fishing" || !Tr_3DFish_obj) return;
  PlaySound(touch);
  Tr_3DFish_obj->Get<Animator>()->Play("Touch");
}
