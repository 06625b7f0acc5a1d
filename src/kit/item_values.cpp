#include "kit/item_values.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/item_names.hpp"
#include "rules/stats.hpp"

namespace {

using namespace CommonScr;

constexpr int most_values = 7;

const DataTable& Data() {
  return *DataTable::instance;
}

std::string Percent(float value) {
  return Text::Grouped(value, 2) + "%";
}
std::string Range(float least, float most) {
  return Text::Plain(least) + " ~ " + Text::Plain(most) + "%";
}

ItemValue Level(int needed) {
  return {5024, "Lv" + std::to_string(needed)};
}
// Red where it keeps the player from using the rod. Nothing else asks for it.
ItemValue RodLevel(int needed) {
  const bool reached = Data().MyProfileData.Level >= needed;
  return {5024, (reached ? "Lv" : "[FF1209]Lv") + std::to_string(needed)};
}
ItemValue Tuning(int level) {
  return {5103, "Lv" + std::to_string(level)};
}

// What kind of bonus a piece of clothing brings is told by its type.
std::vector<ItemValue> ClothesValues(const Sturect_S_T_Costume& clothes) {
  constexpr int names[] = {5398, 5870, 5869, 5871, 5872, 5028, 5026, 5865};  // from the cap on
  if (clothes.Type < 1 || clothes.Type > std::ssize(names)) return {Level(clothes.NeedUserLevel)};
  return {Level(clothes.NeedUserLevel),
          {names[clothes.Type - 1], Text::Plain(clothes.Valum) + "%"},
          {5108, Text::Plain(clothes.FBtkPer) + "%"}};
}

ItemValue BoosterEffect(const Sturct_S_T_FishBooster& booster) {
  const float value = booster.AblilityValue;
  const std::string percent = Text::Plain(value) + "%";
  switch (static_cast<FishBoosterType>(booster.Type)) {
    case FishBoosterType::AddExp:
      return {5116, percent};
    case FishBoosterType::AddGold:
      return {5117, percent};
    case FishBoosterType::LandingDmg:
      return {5115, percent};
    case FishBoosterType::BigFishPtr:
      return {5113, Text::Plain(value / 100) + "%"};
    case FishBoosterType::LandingTime:
      return {5114, Text::Plain(value) + Get_Language_Data(5038)};
    case FishBoosterType::ChemDmg:
      return {5118, percent};
    case FishBoosterType::Combo:
      return {5859, percent};
    default:
      return {};
  }
}

}  // namespace

ItemValue Refill(const Struct_S_T_Item& item) {
  return {5133, Get_Language_Data(item.NonReusable != 0 ? 5357 : 5358)};
}

std::vector<ItemValue> ItemValues(const Struct_S_T_Item& item, int tuning) {
  const int key = item.ItemKey;
  switch (static_cast<FishItemType>(item.Type)) {
    case FishItemType::Rod:
      return {RodLevel(Data().S_T_FishRod_Data.At(key).NeedUserLevel),
              Tuning(tuning),
              {5121, Text::Grouped(Get_RodAttackMin(key, tuning, 0, false), 0)},
              {5122, Text::Grouped(Get_RodAttackMax(key, tuning, 0, false), 0)},
              {5026, Percent(Get_CriticalDmgPr(key, tuning) / 100)},
              {5104, Percent(Get_CriticalDmg(key, tuning))},
              {5105, Percent(Get_DoubleCriticalDgPr(key, tuning) / 100)}};
    case FishItemType::Bait:
      return {Level(Data().S_T_FishBait_Data.At(key).NeedUserLevel),
              Tuning(tuning),
              {5106, Range(Get_BaitCaFshSzPer_Min(key), Get_BaitCaFshSzPer_Max(key))},
              {5107, Range(Get_BaitWatFshSzPer_Min(key), Get_BaitWatFshSzPer_Max(key))},
              Refill(item)};
    case FishItemType::Bob:
      return {Level(Data().S_T_FishBob_Data.At(key).NeedUserLevel),
              Tuning(tuning),
              {5108, Percent(Get_BobFbtkPer(key, tuning))},
              {5026, Percent(Get_BobCriticalProb(key, tuning))},
              {5105, Percent(Get_BobDoubleCriticalProb(key, tuning))},
              Refill(item)};
    case FishItemType::Line:
      return {Level(Data().S_T_FishLine_Data.At(key).NeedUserLevel),
              Tuning(tuning),
              {5108, Percent(Get_LineFbtkPer(key, tuning))},
              {5109, Text::Grouped(Get_LineAtkChkTime(key, tuning), 2) + "sec"},
              {5110, Text::Grouped(Get_LineTensilStrength(key, tuning), 2)},
              Refill(item)};
    case FishItemType::Hook:
      return {Level(Data().S_T_FishHook_Data.At(key).NeedUserLevel),
              Tuning(tuning),
              {5108, Percent(Get_HookFGAtkPer(key, tuning))},
              {5111, Percent(Get_HookHokHpMinusPer(key, tuning) / 100)},
              {5112, Percent(Get_HookDoubleAtkChkTmePr(key, tuning) / 100)},
              Refill(item)};
    case FishItemType::KemiDay:
    case FishItemType::KemiNight:
      return {Level(Data().S_T_FishKemi_Data.At(key).NeedUserLevel),
              Tuning(tuning),
              {5108, Percent(Get_KemiFBtkPer(key, tuning))},
              {5026, Percent(Get_KemiCriticalDmgPr(key, tuning) / 100)},
              {5104, Percent(Get_KemiCriticalDmg(key, tuning))},
              Refill(item)};
    case FishItemType::Booster:
      return {BoosterEffect(Data().S_T_FishBooster_Data.At(key)), Refill(item)};
    case FishItemType::Costume:
      return ClothesValues(Data().S_T_Costume_Data.At(key));
    default:
      return {};
  }
}

void ShowValues(Object& lines, const std::vector<ItemValue>& values) {
  for (int line = 1; line <= most_values; line++) {
    Object& shown = lines.Part(std::to_string(line));
    const bool used = line <= std::ssize(values) && values[size_t(line) - 1].name != 0;
    shown.Show(used);
    if (!used) continue;
    const ItemValue& value = values[size_t(line) - 1];
    SetText(shown.Part("Name"), value.name);
    SetText(shown.Part("Value"), value.value);
  }
}

void ShowItemInfo(Object& info, int my_item_key) {
  const Struct_MyItemData& item = Data().MyItemData.At(my_item_key);
  const Struct_S_T_Item& row = ItemRow(item);
  const auto type = static_cast<FishItemType>(row.Type);
  Set_MyItemIcon(info.Part("ItemIcon"), my_item_key);
  SetText(info.Part("Name"), Get_MyItemName(my_item_key));
  SetText(info.Part("GradeInfoText"), ItemGradeName(item.GradeLevel));
  info.Part("Useflg").Show(item.UseFlg == 1);

  const bool tuned = type != FishItemType::Bait && type != FishItemType::Booster &&
                     type != FishItemType::NormalItem;
  info.Part("TuringGrade").Show(tuned);
  Set_SlotTuringGrade(info.Part("TuringGrade"), item.TuringLevel);

  ShowValues(info, ItemValues(row, item.TuringLevel));
}
