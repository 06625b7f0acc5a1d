// The fish book's entry of the catch, and the first lesson's hints at what a catch brings.
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/motion/particles.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/fish_tank.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/size_records.hpp"

// A row's first place for this kind of fish decides, whatever grade another one asks for.
void UI_ResultWindows::SetFishBook() {
  DataTable& data = *DataTable::instance;
  bool changed = false;
  for (const auto& [key, entry] : data.MyFishBook) {
    if (entry.StageKey != SaveData::instance->LocalMapIndex) continue;
    int place = 1;
    while (place <= 3 && entry.Fish[place].Key != Fish_Data.FishKey) place++;
    // An equal size is no improvement: with 30 stored, a catch of 30 changes nothing and one of 31
    // replaces it.
    if (place > 3 || entry.Fish[place].Grade != Fish_Data.FishGrade ||
        Fish_Data.FishSize <= entry.FishSize[place])
      continue;
    Struct_S_T_FishBook& row = data.MyFishBook.At(key);
    // Size 0 means an empty place, which has to be noticed before the new size goes in.
    // FishBookFlg is set here but not cleared, so an earlier true survives a catch that adds
    // nothing.
    if (row.FishSize[place] == 0) {
      row.NewFish[place] = 1;
      FishBookFlg = true;
    }
    row.FishSize[place] = Fish_Data.FishSize;
    changed = true;
  }
  if (changed) data.Save_MyFishBook_Data();
}

// Opens or closes the entry's panel. The fish of the result view is switched the opposite way, and
// the texts are filled in before the panel opens.
void UI_ResultWindows::Open_UI_Fish_Info(bool f_Flg) {
  constexpr int celebration = 34;
  FishBookPopupFlg = f_Flg;
  Set_ResultFishObjView(!f_Flg);
  if (f_Flg) Set_FishInfo();
  OpenPanel(Part("FishInfo"), f_Flg);
  // Closing leaves the effect to its timer, which was set for two seconds after the opening.
  if (!f_Flg) return;
  Part<Particles>("FishInfo/Succes_effect").Emit(true);
  PlaySound(celebration);
  After(2, &UI_ResultWindows::Invoke_SuccesEffect);
}

void UI_ResultWindows::Invoke_SuccesEffect() {
  Part<Particles>("FishInfo/Succes_effect").Emit(false);
}

void UI_ResultWindows::Set_FishInfo() {
  const DataTable& data = *DataTable::instance;
  const int area = SaveData::instance->LocalMapIndex;
  const auto& fish = data.S_T_Fish_Data.At(Fish_Data.FishKey);
  // The records go by this kind and not by FishKey: it picks both the area's best size and the
  // player's own.
  const int kind = fish.RecordTabel_FishType;
  Write("FishInfo/Frame/Title",
        CommonScr::Get_Language_Data(data.S_T_LocalPoint_Data.At(area).LocalPointNameID) + " " +
            CommonScr::Get_Language_Data(5286));
  Write("FishInfo/Frame/Name", Fish_Data.NameId);
  Part<Sprite>("FishInfo/Frame/Grade").SetPicture("Grade_" + std::to_string(Fish_Data.FishGrade));
  Write("FishInfo/Frame/Best/Size",
        CommonScr::Centimetres(data.MyRecordFishSize_Data[area].LocalStage[kind].FishSize));
  Write("FishInfo/Frame/My/Size",
        CommonScr::Centimetres(CommonScr::Get_RecordTable_MyFishMaxSize(kind)));
  Part("FishInfo/Frame/Fish").DestroyChildren();  // the last one faded with the window
  PutIntoTank(Part("FishInfo/Frame/Fish"), fish.PrefabName);
}

void UI_ResultWindows::Btn_FishInfoExit() {
  // A press after the panel has closed is ignored, so the fish view is not switched again.
  if (FishBookPopupFlg) Open_UI_Fish_Info(false);
}

void UI_ResultWindows::OpenTutorial(bool f_Flg, int f_Type) {
  Part("Hints").Show(f_Flg);
  // The number is the name of a child of Hints: type 2 shows the child "2". When hiding, f_Type is
  // not used.
  if (f_Flg) ShowOnly(Part("Hints"), std::to_string(f_Type));
}
