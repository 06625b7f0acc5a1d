/*
 * Enters a catch in the fish book and celebrates the entry in a window. SetFishBook compares the
 * catch with the current area's rows, saves what changed and returns whether an empty place was
 * filled. OpenFor takes nothing from it: it fills the window from the catch and the data tables,
 * opens it and lets the effect run for two seconds.
 */
#include "catch_results/fish_book_card.hpp"

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/motion/particles.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/fish_tank.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/badges.hpp"
#include "rules/size_records.hpp"
#include "rules/struct_fish.hpp"

COMPONENT(FishBookCard);

// A row's first place for this kind of fish decides, whatever grade another one asks for.
bool SetFishBook(const Struct_Fish& fish) {
  DataTable& data = Data();
  bool changed = false, first = false;
  for (const auto& [key, entry] : data.MyFishBook) {
    if (entry.StageKey != SaveData::instance->LocalMapIndex) continue;
    // Places run from 1 to 3; a place of 4 after the search means that the row does not have this
    // fish.
    int place = 1;
    while (place <= 3 && entry.Fish[place].Key != fish.FishKey) place++;
    if (place > 3 || entry.Fish[place].Grade != fish.FishGrade ||
        fish.FishSize <= entry.FishSize[place])
      continue;
    Struct_S_T_FishBook& row = data.MyFishBook.At(key);
    // A stored size of 0 marks an empty place, so this test has to come before the size is
    // overwritten.
    if (row.FishSize[place] == 0) {
      row.NewFish[place] = 1;
      first = true;
    }
    row.FishSize[place] = fish.FishSize;
    changed = true;
  }
  // One save covers the changed rows; a catch that is no larger than its entry writes nothing.
  if (changed) data.Save_MyFishBook_Data();
  if (first) CommonScr::AlarmPoint();
  return first;
}

void FishBookCard::OpenFor(const Struct_Fish& fish) {
  constexpr int celebration = 34;
  const DataTable& data = Data();
  const int area = SaveData::instance->LocalMapIndex;
  const auto& row = data.S_T_Fish_Data.At(fish.FishKey);
  const int kind = row.RecordTabel_FishType;
  Write("Frame/Title",
        CommonScr::Get_Language_Data(data.S_T_LocalPoint_Data.At(area).LocalPointNameID) + " " +
            CommonScr::Get_Language_Data(5286));
  Write("Frame/Name", fish.NameId);
  Part<Sprite>("Frame/Grade").SetPicture("Grade_" + std::to_string(fish.FishGrade));
  Write("Frame/Best/Size",
        CommonScr::Centimetres(data.MyRecordFishSize_Data[area].LocalStage[kind].FishSize));
  Write("Frame/My/Size", CommonScr::Centimetres(CommonScr::Get_RecordTable_MyFishMaxSize(kind)));
  Part("Frame/Fish").DestroyChildren();  // the last one faded with the window
  PutIntoTank(Part("Frame/Fish"), row.PrefabName);

  OpenWindows(true);
  Part<Particles>("Succes_effect").Emit(true);
  PlaySound(celebration);
  After(2, &FishBookCard::EndEffect);
}

void FishBookCard::EndEffect() {
  Part<Particles>("Succes_effect").Emit(false);
}
