/*
 * Saves purchases while the disk fails at a chosen step and checks that what is found afterwards
 * is whole. Buy changes several files and commits them together; Goods opens the folder anew, as
 * the next start would, and checks that purse and bag still add up to money. FailingDisk is in
 * force while it is in scope, so that scope is closed before Goods looks. Other tests damage the
 * journal, bring in foreign names and links, or make reading fail.
 */
#include "engine/base/safe_folder.hpp"

#include <gtest/gtest.h>

#include <atomic>
#include <chrono>
#include <fstream>

#include "engine/base/assets.hpp"
#include "engine/base/failure.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "failing_disk.hpp"

namespace fs = std::filesystem;

namespace {

constexpr int money = 100;

// A file that isn't there gives an empty string, since content stays as it began. Goods relies on
// that for a missing receipt.
std::string Content(SafeFolder& folder, const char* name) {
  std::string content;
  folder.Read(name, [&](const std::string& bytes) { content = bytes; });
  return content;
}

// Each purchase moves something from one file to another. The receipt comes and goes.
void Buy(SafeFolder& folder, int goods) {
  // After the purchase of 3 the purse holds 97, the bag 3 and the receipt 3. The purchase of 4
  // then writes 96 and 4 and removes the receipt.
  folder.Write("purse", std::to_string(money - goods));
  folder.Write("bag", std::to_string(goods));
  if (goods % 2)
    folder.Write("receipt", std::to_string(goods));
  else
    folder.Remove("receipt");
  folder.Commit();
}

// How much was bought. Nothing may have got lost on the way.
int Goods(const fs::path& path) {
  SafeFolder folder(path);
  // No purse means that no purchase got through, so a bag alone would be half of one.
  if (!folder.Exists("purse")) {
    EXPECT_FALSE(folder.Exists("bag"));
    return 0;
  }
  const int goods = std::stoi(Content(folder, "bag"));
  EXPECT_EQ(std::stoi(Content(folder, "purse")) + goods, money);
  EXPECT_EQ(Content(folder, "receipt"), goods % 2 ? std::to_string(goods) : "");
  return goods;
}

class SafeFolderTest : public testing::Test {
 protected:
  SafeFolderTest() { Log::SetEcho(false); }
  ~SafeFolderTest() override { Log::SetEcho(true); }
};

}  // namespace

TEST_F(SafeFolderTest, WhateverEndsItPriceAndGoodsStayTogether) {
  constexpr int purchases = 4;
  for (auto fault : {FailingDisk::GameEnds, FailingDisk::PowerCut, FailingDisk::Full})
    for (bool in_one_run : {false, true})
      for (int step = 0, goods = 0; goods < purchases; step++) {
        SCOPED_TRACE(testing::Message() << "fault " << fault << " at step " << step
                                        << (in_one_run ? ", in one run" : ""));
        TemporaryFolder place;
        int committed = 0;
        {
          FailingDisk disk(fault, step);
          // Declared after the disk and so destroyed before it: even the folder's closing still
          // meets the fault.
          auto folder = std::make_unique<SafeFolder>(place.path);
          for (int purchase = 1; purchase <= purchases; purchase++) {
            try {
              Buy(*folder, purchase);
              // Counts a purchase if the disk was still working after Commit had returned. From
              // then on it must survive a game that ends or a full disk.
              if (!disk.Failed()) committed = purchase;
            } catch (const Failure&) {
            }
            EXPECT_EQ(Content(*folder, "bag"), std::to_string(purchase)) << "in memory";
            // The old folder has to be closed before the next one opens. Assigning the new one
            // directly would build it while the old one still lives.
            if (!in_one_run) folder = nullptr;
            if (!in_one_run) folder = std::make_unique<SafeFolder>(place.path);
          }
        }
        goods = Goods(place.path);
        // A power cut may take back a purchase that was committed, but only as a whole, which
        // Goods has checked.
        if (fault != FailingDisk::PowerCut) {
          EXPECT_GE(goods, committed);
        }
        EXPECT_EQ(Goods(place.path), goods) << "at the second start";
        // Each round lets the disk fail one step later, until all 4 purchases come through. If
        // they never did, the loop would have no end without this.
        ASSERT_LT(step, 1000);
        if (HasFailure()) return;
      }
}

TEST_F(SafeFolderTest, AJournalThatIsDamagedAnywhereIsLeftOut) {
  TemporaryFolder place;
  {
    // Fails after the journal is written but before the files are, so the purchase stands in
    // journal.1 alone.
    FailingDisk disk(FailingDisk::GameEnds, 1);
    SafeFolder folder(place.path);
    Buy(folder, 1);
  }
  const fs::path journal = place.path / "journal.1";
  const std::string whole = ReadFile(journal).value();
  for (size_t byte = 0; byte < whole.size(); byte++)
    for (bool cut : {false, true}) {
      std::string damaged = cut ? whole.substr(0, byte) : whole;
      // Changes one bit. Together with the cuts, from an empty file to one that lacks its last
      // byte, this reaches each place in the journal.
      if (!cut) damaged[byte] ^= 1;
      // The temporary stream closes at the end of the statement, so the bytes are in the file
      // before Goods opens the folder.
      std::ofstream(journal) << damaged;
      EXPECT_EQ(Goods(place.path), 0) << "byte " << byte << (cut ? " cut" : "");
    }
  // The undamaged journal still brings the purchase back, so it was the damage that kept it out
  // above.
  std::ofstream(journal) << whole;
  EXPECT_EQ(Goods(place.path), 1);
}

TEST_F(SafeFolderTest, DamagedJournalsGoWithTheNextHoweverFarApart) {
  TemporaryFolder place;
  for (const char* number : {"1", "5000000"})
    std::ofstream(place.path / (std::string("journal.") + number)) << "noise";
  const auto begun = std::chrono::steady_clock::now();
  {
    // Five million numbers lie between the two journals, so a search that tried each in turn would
    // be slow.
    SafeFolder folder(place.path);
    Buy(folder, 2);
  }
  EXPECT_LT(std::chrono::steady_clock::now() - begun, std::chrono::seconds(5));
  EXPECT_EQ(Goods(place.path), 2);
  for (const auto& entry : fs::directory_iterator(place.path))
    EXPECT_FALSE(entry.path().filename().string().starts_with("journal.")) << entry.path();
}

TEST_F(SafeFolderTest, OfAStrangerReachesNothingOutside) {
  TemporaryFolder place;
  const fs::path own = place.path / "own", saves = place.path / "saves";
  std::ofstream(own) << "kept";
  // One name climbs out, one is absolute and so replaces the folder when paths are joined, and one
  // is the parent itself.
  for (const std::string& name : {std::string("../own"), own.string(), std::string("..")})
    for (bool removes : {false, true}) {
      {
        FailingDisk disk(FailingDisk::GameEnds, 1);
        SafeFolder folder(saves);
        removes ? folder.Remove(name) : folder.Write(name, "lost");
        Buy(folder, 1);
      }
      EXPECT_EQ(Goods(saves), 0) << "the journal is left out whole";
      EXPECT_EQ(ReadFile(own), "kept") << name;
    }
  // A write that followed one of these links would end up in own.
  for (const char* link : {"bag.new", "mark"}) fs::create_symlink(own, saves / link);
  {
    SafeFolder folder(saves);
    folder.Flag("mark", true);
    Buy(folder, 1);
  }
  EXPECT_EQ(Goods(saves), 1);
  EXPECT_EQ(ReadFile(own), "kept");
}

TEST_F(SafeFolderTest, WhatAFullDiskRefusedComesWhenThereIsSpaceAgain) {
  TemporaryFolder place;
  {
    FailingDisk disk(FailingDisk::Full, 0);
    SafeFolder folder(place.path);
    EXPECT_THROW(Buy(folder, 1), Failure);
    EXPECT_EQ(folder.Uncommitted(), (std::vector<std::string>{"bag", "purse", "receipt"}));
    disk.Mend();
    // Nothing is written again before this: the folder itself has kept the three changes.
    folder.Commit();
    EXPECT_TRUE(folder.Uncommitted().empty());
  }
  EXPECT_EQ(Goods(place.path), 1);
}

TEST_F(SafeFolderTest, KeepsEveryFileThatCantBeRead) {
  TemporaryFolder place;
  const auto fails = [](const std::string&) { throw Failure("it makes no sense"); };
  for (std::string content : {"first", "second", "third"}) {
    SafeFolder folder(place.path);
    folder.Write("file", content);
    if (content == "second") folder.Commit();  // or it is still in memory
    EXPECT_FALSE(folder.Read("file", fails));
    EXPECT_FALSE(folder.Exists("file"));
  }
  // Opened anew, so the three copies have to be on disk, though just the second was committed
  // before its reading failed.
  SafeFolder folder(place.path);
  EXPECT_EQ(Content(folder, "file.bad"), "first");
  EXPECT_EQ(Content(folder, "file.bad.2"), "second");
  EXPECT_EQ(Content(folder, "file.bad.3"), "third");
}
