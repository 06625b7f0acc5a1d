/*
 * Plays deeds in the lobby and at the water through the game's windows and checks that each leaves
 * the player's files changed almost at once. GoesTo loads a scene and saves everything, then Files
 * is read before and after every deed and the two texts are compared. All deeds share one player
 * and the things given to him at the start. They run in the order of their tables, and some go on
 * in the window that the deed before left open.
 */
#include <gtest/gtest.h>

#include "catch_results/ui_big_fish_raid_gacha.hpp"
#include "data/player_file_kinds.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "rules/bag_keys.hpp"
#include "rules/item_buy.hpp"
#include "rules/mail.hpp"
#include "tutorial/month.hpp"

namespace {

const std::string bag = "UI_MyBag/Windows/", draws = "UI_GachaWindows/Windows/",
                  clothes = "UI_CostumeWindows/Windows/Frame/", automatic = "UI_AutoPlay/Windows/";
// The place on the rack where the rod is hung, and the key of the item that pays for automatic
// fishing.
constexpr int spare_place = 3, hour_of_fishing = 1524;

class Deeds : public Month {
 protected:
  void GoesTo(const std::string& scene) {
    game->engine.scenes.Load(scene);
    // Writes whatever loading the scene has changed, so that it can't pass for the work of the
    // first deed.
    for (const PlayerFileKind& kind : player_file_kinds) kind.save(Data());
    Watch(1.5f);
  }
  // Into the bag; its place there.
  static std::string Gets(FishItemType kind, int count = 5) {
    // Takes the first item of the kind that isn't priced in Index_DummyItem, so two calls for a
    // rod give the same item at two places in the bag.
    for (const auto& [item, row] : Data().S_T_Item_Data) {
      if (row.Type != static_cast<int>(kind) || row.SellMoneyType == Index_DummyItem) continue;
      // Asked before the purchase, as it names the place that the next new thing will take.
      const int key = CommonScr::NextBagKey();
      CommonScr::Item_Buy(PriceType::None, item, count, false, false);
      return std::to_string(key);
    }
    return "";
  }
  void OpensBagAt(const std::string& item, const std::string& tab = "Rod") {
    // Starts from no open window, so a deed that begins here doesn't depend on where the last one
    // stopped.
    CloseAll();
    Open("Dock/Btn_MyBag");
    Touch(bag + "Tabs/" + tab);
    Picks(item);
  }
  static std::string Files() {
    std::string texts;
    // A file that doesn't exist counts as an empty text, so its first writing shows as a change
    // too.
    for (const PlayerFileKind& kind : player_file_kinds)
      texts += Data().BinaryDeserialize(kind.file).value_or("");
    return texts;
  }
};

}  // namespace

TEST_F(Deeds, AreSavedAsSoonAsTheyAreDone) {
  // The name goes into the trace of a failure. The function is called in the loop at the end, not
  // while the table is built.
  struct Deed {
    const char* name;
    std::function<void()> done;
  };
  LoadPlayer();
  Struct_ProfileData& profile = Profile();
  // Means for the deeds below, which repair, tune, draw and scatter groundbait.
  profile.Level = 30;
  profile.Gold = profile.Eco = profile.Dia = 1'000'000;
  profile.GachCount = 1000;
  profile.CornType = profile.CornCount = 2;
  const std::string rod = Gets(FishItemType::Rod), other_rod = Gets(FishItemType::Rod),
                    hat = Gets(FishItemType::Costume), bait = Gets(FishItemType::Bait),
                    used_up = Gets(FishItemType::Booster);
  // Only the count goes to 0; the entry stays in the bag, where the deed that throws a booster
  // away has to find it.
  Data().MyItemData.At(Text::ToInt(used_up)).Count = 0;
  CommonScr::Item_Buy(PriceType::None, hour_of_fishing, 2, false, false);
  // Something for the deed that takes the mail.
  CommonScr::Set_AddMailBoxItem(1, 5, MailFrom::Shop);

  const Deed in_the_lobby[] = {
      {"a rod hung on the rack",
       [&] {
         OpensBagAt(rod);
         Touch(bag + "Info/Btn/Rod/Btn_Use");
         Touch(bag + "RodWindows/Frame/Rod/" + std::to_string(spare_place));
       }},
      {"a repair",
       [&] {
         OpensBagAt(rod);
         Touch(bag + "Info/Btn/Rod/Btn_Repair");
         Answer(true);
       }},
      {"tuning",
       [&] {
         OpensBagAt(other_rod);
         Touch(bag + "Info/Btn/Rod/Btn_Turing");
         Touch("UI_MyBagTuring/Windows/Frame/Btn_Start");
       }},
      {"a sale",
       [&] {
         // This rod is bought when the deed runs, so the sale takes neither of the two rods bought
         // above.
         OpensBagAt(Gets(FishItemType::Rod));
         Touch(bag + "Info/Btn/Rod/Btn_Sell");
         Answer(true);
       }},
      {"a rod broken down",
       [&] {
         OpensBagAt(Gets(FishItemType::Rod));
         Touch(bag + "Info/Btn/Rod/Btn_Decomposition");
         Answer(true);
       }},
      {"a booster thrown away",
       [&] {
         OpensBagAt(used_up, "Booster");
         Touch(bag + "Info/Btn_Lock");
         Touch(bag + "Info/Btn/Booster/Btn_DelBooster");
         Answer(true);
       }},
      {"baits that follow each other",
       [&] {
         OpensBagAt(bait, "Bait");
         Touch(bag + "Used/Props/Btn_BaitContinue");
       }},
      {"another hat",
       [&] {
         CloseAll();
         Open("Dock/Btn_Costume");
         Touch(clothes + "List/Rows/" + hat);
         Touch(clothes + "Info/Btn/Normal/Btn_Use");
       }},
      {"mail taken",
       [&] {
         CloseAll();
         Open("Notices/Btn_MailBox");
         TouchAny("Btn_AllReceive");
       }},
      {"the free draw",
       [&] {
         CloseAll();
         Open("Dock/Market/Btn_Gacha");
         Touch(draws + "Free/Offer/Btn_FreeGacha");
         // The cards take time to turn up, and the window can be closed only after their button is
         // in reach.
         WatchUntil("the cards", [&] { return InReach("Btn_Ok"); });
         Close();
       }},
      {"the bonus box", [&] {
         // Opens no window itself: it needs the draw window that the free draw before it has left
         // open.
         Touch(draws + "Bonus/Btn_OpenGachaBox");
         WatchUntil("the box", [&] { return InReach("Btn_Receive"); });
         TouchAny("Btn_Receive");
         Answer(true);
       }}};
  const Deed at_the_water[] = {
      {"groundbait", [&] { Touch("ChangePointer/Btn_Corn"); }},
      {"a paid hour of automatic fishing",
       [&] {
         // Uses the first item in the window's list and leaves the window open for the next deed.
         Touch("Menu/Btn_Auto");
         Touch(automatic + "Frame/Item/MyItem/1");
         Touch(automatic + "Frame/Item/Btn_Use");
       }},
      {"how the game fishes by itself",
       [&] {
         // The order counts: FishSize and PhotoFish are opened by the button before them and left
         // by their own Btn_Exit before the next option is touched.
         for (const char* option :
              {"Frame/Play/Props", "Frame/Retry/Normal", "Frame/Retry/Btn_RetryAdd",
               "Frame/Result/Life", "Frame/Item/NextItem", "Frame/Item/CheckBox/1",
               "Frame/Photo/Btn_FishSize", "FishSize/Frame/1/Add", "FishSize/Frame/Btn_Exit",
               "Frame/Photo/Btn_SelectFish", "PhotoFish/Frame/Fish/1", "PhotoFish/Frame/Btn_Exit"})
           Touch(automatic + option);
       }},
      {"the raid's blessing", [&] {
         // Stage and step are set by hand and the cards called for directly, so no raid has to be
         // fought first.
         SaveData::instance->RaidStage = 1;
         SaveData::instance->RaidStep = 5;
         The<UI_BigFishRaidGacha>()->WinCards();
       }}};

  // Spans let tables of eleven and four deeds share one type. The first pair spells that type out,
  // and the second, in bare braces, takes it over.
  for (const auto& [scene, deeds] :
       {std::pair<std::string, std::span<const Deed>>{"Lobby", in_the_lobby},
        {"Fishing", at_the_water}}) {
    GoesTo(scene);
    for (const Deed& deed : deeds) {
      SCOPED_TRACE(deed.name);
      const std::string before = Files();
      deed.done();
      // A tenth of a second is all the time a deed gets to reach the files; a save left for a
      // later moment would fail here.
      Watch(0.1f);
      EXPECT_NE(Files(), before) << "nothing was done";
    }
  }
}
