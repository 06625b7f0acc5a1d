/*
 * Builds the data of a player with full lists for tests to work on. One template makes a record by
 * feeding a row of counted numbers to the record's own reading code, and PlayForYears puts such
 * records into the DataTable it is given. Fields in which a counted number would prove little are
 * then overwritten with larger, fractional or Korean values. Lists that follow tables are refilled
 * only under the keys they already hold, so they stay empty if those keys are not there yet.
 */
#pragma once

#include "data/data_table.hpp"

// A record whose fields hold 1, 2, 3 and so on, but for the first, its key.
template <class Record>
Record Filled(int key) {
  // The list starts with one value, so the next to be added is "2": Filled(60) reads "60", "2",
  // "3" and so on to "130".
  std::vector<std::string> values{std::to_string(key)};
  while (values.size() < 130) values.push_back(std::to_string(values.size() + 1));
  Record record;
  // The row is given views into values, so values must stay alive and unchanged until the record
  // has been read.
  RowReader row(std::vector<std::string_view>(values.begin(), values.end()));
  row(record);
  return record;
}

// A player who has been at it for years: every list is full, and what could be mistaken for
// something else differs from it. The tables and the player's files have to be loaded.
inline void PlayForYears(DataTable& data, int items = 1000, int mails = 99) {
  auto& profile = data.MyProfileData;
  // Copied before the whole profile is replaced and put back below; otherwise the version would be
  // a counted number too.
  const int version = profile.GameVersion();
  profile = Filled<Struct_ProfileData>(60);
  // More than 32 bits can hold, so a narrower type on the way would show.
  profile.Gold = 5'000'000'000;
  profile.MaxFish_Size = 71.25f;
  profile.GoogleID = "민아 7";
  profile.Language() = 1;
  profile.GameVersion() = version;
  data.MyChPropertyData = Filled<Struct_MyChProperty>(40);
  data.MyOpenLocalPosition = Filled<Struct_OpenLocalPosititon>(1);
  data.MyFishRaid = Filled<Struct_MyFishRaid>(2026);
  data.MyLuckShop = Filled<Struct_MyLuckShop>(1);

  // Walks round the item table: with three rows, items 1 to 4 get rows 1, 2, 3 and 1. The table
  // must not be empty, as the first row is read before the end is looked for.
  auto kind = data.S_T_Item_Data.begin();
  for (int key = 1; key <= items; key++) {
    auto item = Filled<Struct_MyItemData>(key);
    item.ItemKey = kind->first;
    item.AbilityStrength() = 12.5f;
    data.MyItemData.Set(key, item);
    if (++kind == data.S_T_Item_Data.end()) kind = data.S_T_Item_Data.begin();
  }
  for (int key = 1; key <= mails; key++) {
    auto mail = Filled<Struct_MailBox>(key);
    // Mail 3 holds 5,000,000,003, so mails differ even in their large counts.
    mail.Count = 5'000'000'000 + key;
    mail.ItemAddCount = 7.5f;
    data.MyMailBox.Set(key, mail);
  }
  for (int place = 1; place <= rod_places; place++)
    data.MySetItemData.Set(place, Filled<Struct_MySetItemData>(place));
  for (int slot = 1; slot <= data.MyDailyMissionMaxCount; slot++)
    data.MyDailyMission.Set(slot, Filled<Struct_DailyMission>(slot));
  data.MySpecialMission.Set(1, Filled<Struct_SpecialMission>(30));

  // Lists that follow tables.
  for (auto [key, mission] : data.MyMissionWorld)
    data.MyMissionWorld.Set(key, Filled<Struct_S_T_Mission>(key));
  for (auto [key, pond] : data.MyPondData) data.MyPondData.Set(key, Filled<Struct_MyPond>(key));
  for (auto [key, row] : data.MyFishBook)
    data.MyFishBook.Set(key, Filled<Struct_S_T_FishBook>(key));
  for (auto [key, recipe] : data.MyMakeItem) {
    recipe.PlayerProd = Filled<Struct_PlayerProduction>(1);
    data.MyMakeItem.Set(key, recipe);
  }
  for (auto [number, achievement] : data.MyAchievement) {
    for (int step = 1; step <= achievement.Ach.Count(); step++) {
      // Step 2 of achievement 3 gets 32, which tells neighbouring steps and achievements apart.
      achievement.Ach[step].CompleteCount = number * 10 + step;
      achievement.Ach[step].CompleteFlg = 2;
    }
    data.MyAchievement.Set(number, achievement);
  }
  for (int area = 1; area <= RecordStageCount; area++)
    for (int kind_of_fish = 1; kind_of_fish <= RecordFishCount; kind_of_fish++) {
      auto& fish = data.MyRecordFishSize_Data[area].LocalStage[kind_of_fish];
      // Area 4 with fish 7 gives 4.25 and 7.5. A float holds both exactly, and the fraction tells
      // which of the two sizes was read.
      fish.MySize = static_cast<float>(area) + 0.25f;
      fish.FishSize = static_cast<float>(kind_of_fish) + 0.5f;
    }
}
