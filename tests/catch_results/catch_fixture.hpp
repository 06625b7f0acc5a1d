#pragma once

#include "catch_results/fish_book_card.hpp"
#include "catch_results/treasure_box.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "engine/picture/window.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/fishing_rod_landing.hpp"

// A player who has just landed a fish.
class ACatch : public AtTheWater {
 protected:
  void Enter() {
    AtTheWater::Enter();
    SaveData::instance->LocalMapIndex = 1;
    SaveData::instance->PointMapIndex = 2;
    Data().S_T_Exp_Data.At(2).Exp = 1000;  // no level is gained by the way
  }
  void Land(const std::function<void(Struct_Fish&)>& change = {}) {
    auto& landing = *The<Fishing_Rod_Landing>();
    The<FishingMain>()->BobPoint_Index = 1;
    landing.CreateFishData(1, false);
    landing.Fish_Data.EventFish = false;
    landing.Fish_Data.BigFishFlg = landing.Fish_Data.BigHitFlg = 0;
    if (change) change(landing.Fish_Data);
    for (auto mode : {Struct_FishingMode::RisingView, Struct_FishingMode::Result})
      The<FishingMain>()->SetFishingMode(mode);
    Log::Clear();  // bare rods are no fault of the catch
  }
  UI_ResultWindows& Result() { return *The<UI_ResultWindows>(); }
  TreasureBox& Box() { return *The<TreasureBox>(); }
  FishBookCard& BookEntry() { return *The<FishBookCard>(); }
  // Closes what the catch shows on the way, until this is so.
  template <class Condition>
  void WatchUntil(Condition condition) {
    for (int i = 0; i < 35 * 30 && !condition(); i++) {
      Frames(1);
      if (BookEntry().OpenFlg) BookEntry().Close();
    }
    ASSERT_TRUE(condition()) << "the show never comes to that";
  }
  // Until the player may choose.
  void Watch() {
    WatchUntil([this] { return !Result().SetWindowsWaitFlg; });
  }
  // Goes on in this language, 1 to 4, and on a screen of another shape.
  void Language(int language) {
    constexpr std::pair<int, int> screens[] = {{1280, 720}, {1600, 720}, {1024, 768}, {1280, 720}};
    Data().MyProfileData.Language() = language;
    auto [width, height] = screens[language - 1];
    game->engine.view.SetWindow(Window::InMemory(width, height));
  }
  // What the log holds against it. There is no account in a test.
  static std::string Faults() {
    std::string faults;
    for (const Log::Line& line : Log::Lines())
      if (line.level == Log::Level::Error && !line.text.starts_with("not saved"))
        faults += line.text + "\n";
    return faults;
  }
  const std::string window = "UI_ResultWindows/Windows/";
};
