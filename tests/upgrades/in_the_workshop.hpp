/*
 * Puts a player with money but no belongings into the lobby and offers the taps that lead to an
 * upgrade window. Enter opens the dock and one of its doors, Touch then works inside the window,
 * and Pass moves the game's clock on. The destructor fails a test that logged an error.
 */
#pragma once

#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "lobby/in_the_lobby.hpp"
#include "rules/items.hpp"
#include "rules/purse.hpp"
#include "upgrades/ui_upgrade_item_windows.hpp"

// A player of level 40 at the workshop, with a purse for a few things and an empty bag.
class InTheWorkshop : public GameTest {
 protected:
  InTheWorkshop() {
    LoadPlayer();
    auto& profile = Data().MyProfileData;
    profile.Level = 40;
    profile.Gold = profile.Eco = 30'000;
    profile.Dia = 500;
    profile.NorCarbon = 1240;
    profile.GoldCarbon = 145;
    profile.EvolutionStone = 24;
    Data().MyItemData.Clear();
    // Comes after the clearing, as slots may still name things just removed, and before the lobby
    // loads.
    Data().EmptyRodSlotsOfLostItems();
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
  }
  ~InTheWorkshop() override { EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text; }

  void Enter(const std::string& door) {
    Tap("SideMenu/Dock/Btn_Upgrade");
    Run(0.3f);
    Tap("SideMenu/Dock/Upgrade/" + door);
    Run(0.3f);
  }
  void Touch(const std::string& path) {
    Tap(path);
    Run(0.3f);
  }
  void Pass(int64_t seconds) {
    CommonScr::InterNetDateTime() = CommonScr::InterNetDateTime().AddSeconds(seconds);
    Run(0.1f);
  }
  std::string Text(int id) { return CommonScr::Get_Language_Data(id); }
};
