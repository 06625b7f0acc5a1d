#pragma once

#include <set>

#include "data/unsaved_records.hpp"
#include "engine/base/failure.hpp"
#include "game_test.hpp"
#include "kit/game_window.hpp"
#include "play.hpp"
#include "tutorial/newcomer.hpp"

// Ends a loop that waits in vain, and tells for what.
class Patience {
 public:
  explicit Patience(std::string awaited, int times = 100)
      : awaited_(std::move(awaited)), times_(times) {}
  void Shrinks() {
    if (--times_ < 0) throw Failure("he waits in vain for " + awaited_);
  }

 private:
  std::string awaited_;
  int times_;
};

// Somebody who plays for a month, by taps alone. Days count from Monday, 1 June. He closes the game
// whenever he has had enough, and finds all as he left it: whatever a tap changes is saved with its
// frame.
class Month : public GameTest {
 protected:
  // Closes the game, wherever he is, and begins anew at this hour: the title, and the lobby with
  // what opens there by itself.
  void Comes(int day, int hour, int minute = 0);

  void Touch(const std::string& path);  // taps, and looks at what comes of it
  void Answer(bool yes);                // whatever is asked
  void Close();                         // what lies on top
  void CloseAll();                      // up to the lobby's menu
  void PressesBack();
  void ClaimsAll();  // the rewards that wait in the open window
  Ref<Object> InReach(const std::string& button);
  bool TouchAny(const std::string& button);  // false where none is in reach

  void Open(const std::string& door);  // of the lobby's menu, such as "Dock/Upgrade/Btn_Make"
  void Buys(int ware);                 // in the open shop
  void TakesHisMail();
  // By its place in the bag; it isn't in use, but could be.
  std::string Newest(FishItemType kind);
  void Picks(const std::string& item);  // in the open bag
  void GoesTo(int area, int place);     // to fish
  void GoesHome();

  // Fishes and takes what comes until it is so, for up to an hour.
  template <class Condition>
  void PlaysUntil(const std::string& awaited, Condition condition) {
    for (Patience patience(awaited, 4 * 3600); !condition(); patience.Shrinks()) {
      newcomer.Act();
      Watch(0.25f);
    }
  }
  template <class Condition>
  void WatchUntil(const std::string& awaited, Condition condition) {
    for (Patience patience(awaited, 4 * 60); !condition(); patience.Shrinks()) Watch(0.25f);
  }
  void Watch(float seconds);
  void ArrivesAt(const std::string& scene);

  const std::string& Scene() { return game->engine.scenes.Active(); }
  std::set<std::string> NeverSeen();  // windows of both scenes

  Newcomer newcomer;
  int language = 1;
  std::pair<int, int> screen{1280, 720};
  uint32_t luck = 1;
  bool has_network = true;

 private:
  void TearDown() override;
  void AgreesToAll();
  std::string Leaves();
  std::string Kept();
  void Look();
  std::vector<Ref<GameWindow>> windows_;  // of this scene
  std::string windows_of_;
  std::set<std::string> there_, seen_;
  UnsavedRecords records_;
  int picture_ = 0;
};
