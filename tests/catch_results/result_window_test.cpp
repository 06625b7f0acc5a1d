/*
 * Follows a landed fish through the result window to its end: sold, released for eco points or
 * kept in a pond. The tests change the fish inside Land, before the result mode begins, then wait
 * with Watch until the buttons answer and go through the question window. Gains are fixed and
 * booked at the landing, and the show afterwards only tells them, so most checks compare the
 * purse, the bag or the book right after Land with what is read later. Tests that restart the game
 * make sure that the save agrees.
 */
#include "catch_fixture.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "kit/not_enough.hpp"
#include "landing/ui_fish.hpp"
#include "rules/catch_worth.hpp"
#include "rules/counters.hpp"

TEST_F(ACatch, IsSoldOnceHoweverOftenThePlayerSaysYes) {
  Enter();
  Land([](Struct_Fish& fish) { fish.SellMoney = 500; });
  Run(1.5f);
  // During the show the button must do nothing, so no question window may exist yet.
  Result().Btn_Sell();  // not yet
  EXPECT_FALSE(game->engine.tree.Find(window + "Question/Windows"));
  Watch();
  EXPECT_EQ(Read(window + "Buttons/BtnSell/Worth"), "500");
  const int64_t before = Data().MyProfileData.Gold;
  Tap(window + "Buttons/BtnSell");
  Run(0.3f);
  Tap(window + "Question/Windows/Frame/Btn_Yes");
  // A second yes in the same moment: paid twice, the gold would be 1000 more instead of 500.
  Result().Btn_OpenPopupWindows4_Yes();
  EXPECT_EQ(Data().MyProfileData.Gold, before + 500);
  // The next round of fishing begins with the yes itself; the window takes a moment longer to
  // close.
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Watching);
  Run(0.5f);
  EXPECT_FALSE(Result().OpenFlg);
  EXPECT_EQ(Faults(), "");
}

// An event, a first place and automatic fishing without paid time may all begin or end while the
// player looks at it.
TEST_F(ACatch, IsWorthWhatItWasAtItsLanding) {
  Enter();
  DefineData& define = *DefineData::instance;
  define.UserEventReward_A = 5;
  // Turns all the influences over at once: true means the gold event, the first place and
  // automatic fishing without the experience event, false the reverse.
  const auto set = [&](bool all) {
    define.DebugDayEventGoldFlg = define.DebugWinner_1 = all;
    define.DebugDayEventExpFlg = !all;
    The<UI_AutoPlay>()->AutoOption.AutoPlay = all;
  };
  // The texts are what the screen must read; the two numbers are what the purse must gain, at the
  // landing and at the sale.
  struct Case {
    bool all;
    const char *landing, *booster, *sale, *skills, *eco;
    int landed, sold;
  };
  // The shown parts add up to what is paid: 22 and 10 make 32, 41 and 20 make 61. The sale's text
  // is already the full sum, 154 or 100.
  for (const Case& one : {Case{true, "22", "+10", "154", "30", "3", 32, 154},
                          {false, "41", "+20", "100", "20", "7", 61, 100}}) {
    SCOPED_TRACE(one.all);
    set(one.all);
    Land([](Struct_Fish& fish) {
      // The fish is built anew, so every field not named here falls back to its default and no
      // random bonus gets into the sums. The key and the model are kept from the created fish.
      fish = {.FishKey = fish.FishKey, .PrefabName = fish.PrefabName, .EventFish = true};
      fish.LandingRewardGold = 41, fish.BoosterRewardGold = 20;
      fish.SellMoney = 100, fish.ChPropertySellMoney = 20;
      fish.LifeMoney = 7;
    });
    // Read under the conditions of the landing. They are reversed right after this, before the
    // show, so everything read from here on proves that the window uses the stored values.
    EXPECT_EQ(Result().gains.landing_gold, one.landed);
    set(!one.all);
    Watch();
    EXPECT_EQ(Read(window + "Info/Gold/Count"), one.landing);
    EXPECT_EQ(Read(window + "Info/Gold/Booster/Count"), one.booster);
    EXPECT_EQ(Shows(window + "Info/Exp/Event"), !one.all);
    EXPECT_EQ(Read(window + "Buttons/BtnSell/Worth"), one.sale);
    EXPECT_EQ(Shows(window + "Buttons/BtnSell/Event"), one.all);
    EXPECT_EQ(Read(window + "Buttons/BtnLife/Worth"), one.eco);
    // Taken after the show, when the landing's gold is already in, so the difference below is the
    // sale alone.
    const int64_t before = Data().MyProfileData.Gold;
    Tap(window + "Buttons/BtnSell");
    Run(0.3f);
    EXPECT_EQ(Read(window + "Question/Windows/Frame/Res/Price/Count"), one.sale);
    EXPECT_EQ(Read(window + "Question/Windows/Frame/Bonuses/Property/Count"), one.skills);
    EXPECT_EQ(Shows(window + "Question/Windows/Frame/Bonuses/Holder"), one.all);
    Tap(window + "Question/Windows/Frame/Btn_Yes");
    EXPECT_EQ(Data().MyProfileData.Gold, before + one.sold);
    Run(0.5f);
  }
}

TEST_F(ACatch, ShowsItselfFasterToWhoTapsOnAndPaysAllTheSame) {
  constexpr int hits = 3;
  Enter();
  // Indexed by the flag: the first place is the patient player, the second the one who taps.
  double seconds[2];
  for (const bool taps : {false, true}) {
    // Set before each landing, because the combo's gold is booked there.
    The<UI_Fish>()->DoubleCount = hits;
    const int64_t before = Data().MyProfileData.Gold;
    Land([](Struct_Fish& fish) { fish.FishSize = 60; });
    const double begun = game->engine.time.real;
    // WatchUntil asks its condition before every frame, so this taps once a frame until the player
    // may choose.
    WatchUntil([&] {
      if (taps) TapAt({-500, 0});
      return !Result().SetWindowsWaitFlg;
    });
    seconds[taps] = game->engine.time.real - begun;
    // A lower bound, since the landing itself may pay as well. It has to hold in both rounds: taps
    // skip the show, not the gold.
    EXPECT_GE(Data().MyProfileData.Gold, before + CatchWorth::ComboGold(hits));
    Result().OpenWindows(false);
    Run(0.5f);
  }
  // Tapping must save more than three seconds, not just a few frames.
  EXPECT_LT(seconds[true], seconds[false] - 3);
  EXPECT_EQ(Faults(), "");
}

// What the player owns runs up above the photo, and nothing of the fight is left.
TEST_F(ACatch, FollowsTheFight) {
  Enter();
  Land();
  // The first landing only provides a fish. Its window is closed so that the modes can be gone
  // through again at their own pace.
  Result().OpenWindows(false);
  for (auto mode :
       {Struct_FishingMode::Landing, Struct_FishingMode::Rising, Struct_FishingMode::RisingView}) {
    The<FishingMain>()->SetFishingMode(mode);
    Run(1);
  }
  // Unlike Land, nothing here sets the result mode: the window has to open by itself within 350
  // frames.
  for (int i = 0; i < 35 * 10 && !Result().OpenFlg; i++) Frames(1);
  Run(2);
  Shot("result-after-a-fight");
  Tap("TopMenu/UI_Gold");  // fails where it can't be touched
}

// Where a table lacks a row, what needs it stays out of the show.
TEST_F(ACatch, CanBeSoldWhateverFailsBefore) {
  Enter();
  // Emptied only after Enter, which itself writes to row 2 of this table.
  Data().S_T_Exp_Data.Clear();
  Data().S_T_LocalPoint_Data.Clear();
  // A fish the book lists, at the grade it asks for, so that the book's entry has its part in the
  // show as well.
  const auto& entry = Data().MyFishBook.At(1).Fish[2];
  const int64_t before = Data().MyProfileData.Gold;
  Land([&](Struct_Fish& fish) {
    fish.FishKey = entry.Key;
    fish.FishGrade = entry.Grade;
    fish.SellMoney = 5000;
  });
  Watch();
  // The missing rows must be told in the log, yet the show still has to reach the buttons, and the
  // sale has to pay.
  EXPECT_NE(Faults(), "");
  EXPECT_GT(Data().MyProfileData.Gold, before) << "for landing it";
  Tap(window + "Buttons/BtnSell");
  Run(0.3f);
  Tap(window + "Question/Windows/Frame/Btn_Yes");
  EXPECT_GE(Data().MyProfileData.Gold, before + 5000);
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Watching);
}

// A level, the gold of a combo and of a record, a big fish's card: the show tells them one by one,
// and they are the player's from the first frame on.
TEST_F(ACatch, KeepsWhatItHasBroughtWhereverTheGameEnds) {
  static constexpr int first_pull = 1;  // the mission to land any fish
  // Everything a catch can bring, as one list, so that a single comparison finds whatever was lost
  // or given twice. Mails and items are merely counted together.
  const auto owned = [this] {
    const auto& profile = Data().MyProfileData;
    int64_t things = int64_t(Data().MyMailBox.Count());
    for (const auto& [key, item] : Data().MyItemData) things += item.Count;
    return std::vector<int64_t>{profile.Level,
                                profile.Exp,
                                profile.Gold,
                                profile.Dia,
                                profile.Eco,
                                profile.System_Guide,
                                things,
                                Data().MyChPropertyData.PointCount,
                                Data().MyMissionWorld.At(first_pull).Add_CompleteFlg};
  };
  // Moments at which the game is cut off, from the first frame up to 30 seconds into the show.
  for (float seconds : {30.0f, 0.0f, 0.5f, 1.5f, 2.8f, 4.0f, 6.0f, 9.0f, 14.0f}) {
    SCOPED_TRACE(seconds);
    TemporaryFolder fresh;
    // A fresh folder before each restart, so that every round begins without the gains of the last
    // one.
    setup.saves = fresh.path;
    Restart();
    ComeFromTheStart();
    Enter();
    Data().MyProfileData.Level = 3;
    Data().S_T_Exp_Data.At(4).ItemKey = Index_Dia;
    Data().S_T_Exp_Data.At(4).ItemCount = 5;
    DefineData::instance->DebugFishItem = 1;  // something always hangs on the hook
    The<UI_Fish>()->DoubleCount = 3;
    Land([this](Struct_Fish& fish) {
      fish.FishSize = 10;
      fish.BigFishFlg = 1;
      // Exactly enough for level 4, so the level is gained and its 5 diamonds are part of what
      // must survive.
      fish.Exp = static_cast<int>(Data().S_T_Exp_Data.At(4).Exp);
    });
    // Taken before any frame has run: by now everything must be booked, whatever the show has
    // still to tell.
    const auto at_once = owned();
    // Even the round of 0 seconds gets this one frame before the game is restarted.
    Frames(1);
    for (float passed = 0; passed < seconds; passed += GameTime::frame_seconds) {
      Frames(1);
      // The book's card would otherwise stay open and hold up the show, so the later moments would
      // never be reached.
      if (BookEntry().OpenFlg) BookEntry().Close();
    }
    Restart();
    LoadEverything();
    // Loaded from the save, the list must equal the one from the landing, neither less nor more.
    EXPECT_EQ(owned(), at_once);
    EXPECT_EQ(Data().MyProfileData.Level, 4);
    EXPECT_EQ(Data().MyProfileData.System_Guide, 0);
    EXPECT_EQ(Data().MyMissionWorld.At(first_pull).Add_CompleteFlg, 1);
    // The game is dropped while its folder still exists; the folder goes at the end of the round.
    game.reset();
  }
}

// The counters run up when the show tells it, and agree with the purse when the player may choose.
TEST_F(ACatch, TellsItsGoldLittleByLittle) {
  Enter();
  // A starting sum that is both held and shown, so any later difference comes from the catch.
  CommonScr::Item_Buy(PriceType::Gold, 0, 1000, false, false);
  The<UI_Fish>()->DoubleCount = 3;
  Land([](Struct_Fish& fish) { fish.LandingRewardGold = 100; });
  const std::string counter = "TopMenu/UI_Gold/Count";
  // 1000 held and 100 for the landing make 1100; the combo has to lift it above that.
  EXPECT_GT(Data().MyProfileData.Gold, 1100);
  EXPECT_EQ(CommonScr::Shown(PriceType::Gold), 1000);
  // Still too early for the show to have told of any gold, so the counter must not have moved.
  Run(0.9f);
  EXPECT_EQ(Read(counter), "1,000");
  Watch();
  // Gives the counter time to finish running up before it is compared with the purse.
  Run(0.7f);
  EXPECT_EQ(Read(counter), Text::Grouped(Data().MyProfileData.Gold));
}

TEST_F(ACatch, IsReleasedForEcoPoints) {
  Enter();
  // The diamonds of the big hit are paid besides the eco points, though the fish isn't sold.
  Land([](Struct_Fish& fish) { fish.LifeMoney = 7, fish.BigHitFlg = 1, fish.BigHitDia = 3; });
  Watch();
  Tap(window + "Buttons/BtnLife");
  Run(0.3f);
  Tap(window + "Question/Windows/Frame/Btn_Yes");
  EXPECT_EQ(Data().MyProfileData.Eco, 7);
  EXPECT_EQ(Data().MyProfileData.Dia, 3);
}

// The bag opens between the bite and the sale, so neither helps: to put a frenzy on only then, nor
// to take it off.
TEST_F(ACatch, UsesUpTheFrenziesThatItsWorthCountsIn) {
  constexpr int gold = 1638, eco = 1641;
  Enter();
  CommonScr::Item_Buy(PriceType::None, gold, 10, false, false);
  // The bag is sorted by its own keys, not by the item bought, so the key has to be looked up
  // before the item can be switched on.
  const int gold_key = CommonScr::Get_MyItemKey(80101);
  CommonScr::Item_Buy(PriceType::None, eco, 10, false, false);
  const int eco_key = CommonScr::Get_MyItemKey(80102);
  auto& bag = Data().MyItemData;
  const auto badge = [this](const char* kind) {
    // A badge is hidden by a scale of 0 and stays in the tree, so finding it would prove nothing.
    return game->engine.tree.Find(window + "Burning/" + kind)->Scale().x > 0;
  };
  for (bool on_at_the_bite : {true, false}) {
    SCOPED_TRACE(on_at_the_bite);
    const int gold_before = bag.At(gold_key).Count, eco_before = bag.At(eco_key).Count;
    // Set before Land creates the fish, so this is the state at the bite.
    bag.At(gold_key).UseFlg = bag.At(eco_key).UseFlg = on_at_the_bite;
    Land([&](Struct_Fish& fish) {
      fish.RecordTableFishType = 1;
      // The change runs after the fish is created and before the result mode, so here both
      // frenzies are switched between the bite and the sale. What counts must be the earlier
      // state.
      bag.At(gold_key).UseFlg = bag.At(eco_key).UseFlg = !on_at_the_bite;
    });
    // The flag subtracts as 1 or 0: the first round takes the count from 10 to 9, the second
    // leaves it at 9.
    EXPECT_EQ(bag.At(gold_key).Count, gold_before - on_at_the_bite);
    Watch();
    EXPECT_EQ(badge("Gold"), on_at_the_bite);
    Tap(window + "Buttons/BtnLife");
    Run(0.5f);
    EXPECT_EQ(Shows(window + "Question/Windows/Frame/Bonuses/Burning"), on_at_the_bite);
    Tap(window + "Question/Windows/Frame/Btn_Yes");
    // The eco frenzy is counted down when the release is confirmed, the gold one already at the
    // landing.
    EXPECT_EQ(bag.At(eco_key).Count, eco_before - on_at_the_bite);
  }
}

// A full pond can grow, for diamonds.
TEST_F(ACatch, IsKeptInAPondThatHasRoom) {
  Enter();
  const auto keep = [&] {
    Tap(window + "Buttons/BtnPond");
    Run(0.3f);
    Tap(window + "Question/Windows/Frame/Btn_Yes");
    Run(0.3f);
  };
  const auto notice = [&] { return Read(window + "Notice/Windows/Frame/Desc"); };
  Struct_MyPond& pond = Data().MyPondData.At(1);
  // Fills all three places of the pond, so that the next fish finds no room.
  for (int place = 1; place <= 3; place++) pond.Fish[place].Key = 70041;
  // A size that a float holds exactly, so it can be compared without a tolerance below.
  Land([](Struct_Fish& fish) { fish.FishSize = 12.5f; });
  Watch();
  const int price = Data().S_T_PlayInfo_Data.Pond_Dia;
  keep();
  EXPECT_EQ(notice(), CommonScr::Get_Language_Data(5169));
  Tap(window + "Notice/Windows/Frame/Btn_Yes");
  Run(0.3f);
  // Without diamonds the yes leads to the notice of what is lacking, and the pond keeps its three
  // places.
  EXPECT_EQ(notice(), NotEnough(PriceType::Dia).text);
  Tap(window + "Notice/Windows/Frame/Btn_No");
  Run(0.3f);
  EXPECT_EQ(pond.MaxCount, 3);
  // Exactly the price, so that nothing may be left after one purchase.
  Data().MyProfileData.Dia = price;
  keep();
  Tap(window + "Notice/Windows/Frame/Btn_Yes");
  EXPECT_EQ(Data().MyProfileData.Dia, 0);
  EXPECT_EQ(pond.MaxCount, 4);
  // One yes does both: it adds the fourth place and puts this fish there, without asking again.
  EXPECT_EQ(pond.Fish[4].Size, 12.5f);
  EXPECT_FALSE(game->engine.tree.Find(window + "Card"));
}

TEST_F(ACatch, TellsWhyItCantBeReleasedOrKept) {
  Enter();
  const auto& table = Data().S_T_Fish_Data;
  // Looked up by its type, so the test doesn't depend on the key this fish has in the table.
  const int forbidden_in_korea = std::ranges::find_if(table, [](const auto& row) {
                                   return row.second.RecordTabel_FishType == 48;
                                 })->first;
  struct Case {
    const char* button;
    int text;
    bool of_event, korean;
    int point;
  };
  // An event's fish can be neither released nor kept, point 5 allows no keeping, and the Korean
  // rule forbids both for its fish. Each case must give its own text.
  for (const Case& one : {Case{"BtnLife", 5804, true, false, 2},
                          {"BtnPond", 5802, true, false, 2},
                          {"BtnPond", 5832, false, false, 5},
                          {"BtnLife", 5261, false, true, 2},
                          {"BtnPond", 5261, false, true, 2}}) {
    SCOPED_TRACE(one.text);
    // Set before the landing, like the switch below, so that the catch sees them from its start.
    SaveData::instance->PointMapIndex = one.point;
    DefineData::instance->DebugKorea = one.korean;
    Land([&](Struct_Fish& fish) {
      fish.EventFish = one.of_event;
      if (one.korean) fish.FishKey = forbidden_in_korea;
    });
    Watch();
    Tap(window + "Buttons/" + one.button);
    Run(0.3f);
    EXPECT_EQ(Read(window + "Notice/Windows/Frame/Desc"), CommonScr::Get_Language_Data(one.text));
    // A refusal must not use up the fish: it can still be sold, which also closes the window for
    // the next case.
    Tap(window + "Notice/Windows/Frame/Btn_Yes");
    Run(0.3f);
    Tap(window + "Buttons/BtnSell");
    Run(0.3f);
    Tap(window + "Question/Windows/Frame/Btn_Yes");
    Run(0.5f);
  }
}

TEST_F(ACatch, FillsNoTreasureBoxWhileTheMailboxIsFull) {
  Enter();
  // 99 mails fill the box. They hold nothing but their keys, as only their number matters here.
  for (int mail = 1; mail <= 99; mail++) Data().MyMailBox.Add(mail, {.Key = mail});
  Land();
  Watch();
  // The landing would otherwise add energy; the window has to say why it doesn't.
  EXPECT_EQ(Box().EnergyCount, 0);
  EXPECT_TRUE(game->engine.tree.Find(window + "MailFull"));
}

// The book keeps the largest of each fish at its grade, and celebrates the first.
TEST_F(ACatch, EntersTheFishBookAtItsGrade) {
  Enter();
  const auto& row = Data().MyFishBook.At(1);
  struct Case {
    int grade;
    float size, kept;
    bool celebrated;
  };
  const int grade = row.Fish[2].Grade;
  // A fish of the wrong grade leaves the book at 0. The first right one, of 20, is entered and
  // celebrated; another 20 changes nothing, 25 replaces it quietly, and 15 leaves the 25.
  for (const Case& one : {Case{grade + 1, 20, 0, false},
                          {grade, 20, 20, true},
                          {grade, 20, 20, false},
                          {grade, 25, 25, false},
                          {grade, 15, 25, false}}) {
    SCOPED_TRACE(one.size);
    Land([&](Struct_Fish& fish) {
      fish.FishKey = row.Fish[2].Key;
      fish.FishGrade = one.grade;
      fish.FishSize = one.size;
    });
    // Read straight after the landing, so the book is written before the show begins, not by its
    // card.
    EXPECT_EQ(row.FishSize[2], one.kept);
    EXPECT_EQ(Result().gains.new_in_book, one.celebrated);
    if (one.celebrated) {
      // The card is awaited and closed by a tap here, because Watch would close it in the frame it
      // opens.
      for (int i = 0; i < 35 * 20 && !BookEntry().OpenFlg; i++) Frames(1);
      Run(0.5f);
      Shot("fish-book-entry");
      Tap(window + "FishInfo/Windows/Frame/Btn_Exit");
    }
    Watch();
    Result().OpenWindows(false);
    Run(0.3f);
  }
  EXPECT_EQ(Faults(), "");
}

TEST_F(ACatch, OfAnEventBringsCarpBreadAtOnce) {
  Enter();
  const auto bread = [this] {
    int64_t count = 0;
    // Counts five neighbouring kinds of item together, since any of them may be the one that
    // comes.
    for (const auto& [key, item] : Data().MyItemData)
      if (item.ItemKey >= 1627 && item.ItemKey <= 1631) count += item.Count;
    return count;
  };
  Land([](Struct_Fish& fish) {
    fish.EventFish = true;
    fish.PrefabName = "F_E1";
    fish.NameId = 587;
    fish.FishSize = 17;
  });
  Watch();
  EXPECT_GT(bread(), 0);
  // The bread goes straight into the bag; a mail would mean that the player still has to fetch it.
  EXPECT_TRUE(Data().MyMailBox.Empty());
  Run(0.3f);
  Tap(window + "EventFind/Btn_Find");
  Run(0.3f);
  Shot("event-find");
  EXPECT_EQ(Faults(), "");
}

// With SHOTS=1 it leaves its pictures on all screens and in all languages.
TEST_F(ACatch, ShowsAllOfItself) {
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  Enter();
  DefineData::instance->DebugFishItem = 1;
  for (int language = 1; language <= 4; language++) {
    Language(language);
    DefineData::instance->DebugWinner_3 = language == 4;
    DefineData::instance->DebugDayEventGoldFlg = language % 2 == 0;
    Land([=](Struct_Fish& fish) {
      fish.BigFishFlg = language == 3;
      fish.FishKey = 70000 + 44;
      // Name, type and model are copied from the fish's row, so the picture shows one consistent
      // fish.
      const auto& row = DataTable::instance->S_T_Fish_Data.At(fish.FishKey);
      fish.RecordTableFishType = row.RecordTabel_FishType;
      fish.NameId = row.FishNameTableId;
      fish.PrefabName = row.PrefabName;
      // Sizes of 42.5, 54.5, 66.5 and 78.5 with grades 2 to 5, so each language shows another
      // fish.
      fish.FishSize = 30.5f + 12 * language;
      fish.FishGrade = language + 1;
      fish.BoosterRewardGold = 146, fish.SetGold = 24, fish.PremiumGold = 49;
      fish.BigHitFlg = 1, fish.BigHitDia = 12;
      fish.ChPropertySellMoney = 20;
    });
    // The condition holds only in the first language: eight pictures, 0.7 seconds apart, while the
    // show runs. The others go straight to its end.
    for (int moment = 1; language == 1 && moment <= 8; moment++) {
      Run(0.7f);
      Shot("result-moment-" + std::to_string(moment));
    }
    Watch();
    Run(0.5f);
    Shot("result-" + std::to_string(language));
    // The hints are opened over the finished window and taken away again, so that the sale below
    // can still be tapped.
    for (int hint : {1, 2}) {
      Result().OpenTutorial(true, hint);
      Shot("result-hint-" + std::to_string(language) + "-" + std::to_string(hint));
    }
    Result().OpenTutorial(false, 0);
    Tap(window + "Buttons/BtnSell");
    Run(0.3f);
    Shot("result-sell-" + std::to_string(language));
    Tap(window + "Question/Windows/Frame/Btn_Yes");
    Run(1);
  }
}

TEST_F(ACatch, FitsItsPhoto) {
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  Enter();
  for (const char* model : {"F_59", "F_62", "F_65", "F_69", "F_70", "F_71", "F_72"})
    for (const auto& [key, row] : Data().S_T_Fish_Data) {
      // Several rows may share a model. The first one found is landed, and the break below ends
      // the search.
      if (row.PrefabName != model) continue;
      Land([&](Struct_Fish& fish) {
        fish.FishKey = key;
        fish.PrefabName = model;
        // Halfway between the row's two limits, so the photo is judged with a fish of middling
        // size.
        fish.FishSize = (row.LimitMinSize + row.MaxSize2) / 2;
      });
      Run(2);
      Shot(std::string("result-") + model);
      Result().OpenWindows(false);
      Run(0.3f);
      break;
    }
}
