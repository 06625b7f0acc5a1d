// The fish that automatic fishing takes photos of, and that are worth another try.
#include <algorithm>

#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/screenshot.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rod_landing.hpp"

namespace {

// The kinds of fish, as records and the fish table number them. The first four share one size, and
// the others another.
constexpr int kinds[] = {41, 42, 43, 44, 29, 32, 37, 40, 47, 48, 49, 50, 51, 52, 55};
constexpr int first_sized = 4;
constexpr int most_chosen = 6;

const Struct_S_T_Fish& FishOf(int photo) {
  constexpr int first_area = 70000;
  return Data().S_T_Fish_Data.At(first_area + kinds[photo - 1]);
}

int NameOf(int photo) {
  constexpr int before_first = 499;
  return before_first + kinds[photo - 1];
}

// 0 for a fish that is none of them.
int PhotoOf(int kind) {
  const auto* found = std::ranges::find(kinds, kind);
  return found == std::end(kinds) ? 0 : static_cast<int>(found - kinds) + 1;
}

}  // namespace

void UI_AutoPlay::SetPhotoPopupWindows(bool f_Flg) {
  OpenPanel(Part("PhotoFish"), f_Flg);
  if (f_Flg) Set_PhotoCheckFish();
}

void UI_AutoPlay::Set_PhotoCheckFish() {
  for (int photo = 1; photo <= AutoOption.PhotoIndex_dic.Count(); photo++) {
    const std::string entry = "PhotoFish/Frame/Fish/" + std::to_string(photo);
    Part<Sprite>(entry + "/Icon").SetPicture(FishOf(photo).IconImageName);
    Write(entry + "/Text", NameOf(photo));
    Tick(entry, AutoOption.PhotoIndex_dic[photo]);
  }
}

void UI_AutoPlay::Btn_SelectPhotoFish(Object& f_Obj) {
  constexpr int chosen_sound = 9, left_out = 11;
  bool& chosen = AutoOption.PhotoIndex_dic[Text::ToInt(f_Obj.Name())];
  if (!chosen && std::ranges::count(AutoOption.PhotoIndex_dic, true) >= most_chosen)
    return StartRoutine(IEnum_Btn_SelectPhotoFish());
  chosen = !chosen;
  Data().Save_MyAutoPlay(AutoOption);
  PlaySound(chosen ? chosen_sound : left_out);
  Set_PhotoCheckFish();
}

// The note on how many there may be speaks up.
Routine UI_AutoPlay::IEnum_Btn_SelectPhotoFish() {
  Object& note = Part("PhotoFish/Frame/Desc");
  PlaySound(refused_sound);
  note.SetScale(1.1f);
  co_await RealSeconds(0.1f);
  note.SetScale(1);
}

void UI_AutoPlay::Set_PhotoFish() {
  const auto& chosen = AutoOption.PhotoIndex_dic;
  const int first = static_cast<int>(std::ranges::find(chosen, true) - chosen.begin()) + 1;
  const bool any = first <= chosen.Count();
  Part("Frame/Photo/Fish").Show(any);
  if (any) Part<Sprite>("Frame/Photo/Fish").SetPicture(FishOf(first).IconImageName);
  Write("Frame/Photo/Name", any ? CommonScr::Get_Language_Data(NameOf(first)) : "");
}

void UI_AutoPlay::Photo_Screenshot() {
  auto& result = *The<UI_ResultWindows>();
  const Struct_Fish& fish = result.Fish_Data;
  const int photo = PhotoOf(fish.RecordTableFishType);
  if (photo == 0 || !AutoOption.PhotoIndex_dic[photo]) return;
  if (fish.FishSize <
      (photo <= first_sized ? AutoOption.PhotoFishSize1 : AutoOption.PhotoFishSize2))
    return;
  result.Set_ResultFishObjView(true);
  The<Screenshot>()->Capture_Button();
  if (photo > first_sized) Log::Info("Photo_Screenshot");
}

// Whether the hooked fish is worth a photo. Sizes are compared in whole hundredths.
bool UI_AutoPlay::Get_PhotoScreenshotFish() const {
  const Struct_Fish& fish = The<Fishing_Rod_Landing>()->Fish_Data;
  const int photo = PhotoOf(fish.RecordTableFishType);
  if (photo == 0 || !AutoOption.PhotoIndex_dic[photo]) return false;
  const float size = photo <= first_sized ? AutoOption.PhotoFishSize1 : AutoOption.PhotoFishSize2;
  return double{fish.FishSize} >= static_cast<int>(size * 100) / 100.0;
}
