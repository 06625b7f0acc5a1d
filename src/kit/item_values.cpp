/*
 * Turns an item into lines of names and values and writes them into a panel. ItemValues picks a
 * builder by the item's type and adds the lines for tuning and refill where they belong;
 * ShowValues puts the result into numbered children. The optional tuning runs through the
 * builders: without it, costumes and tackle show the table's numbers, with it those worked out for
 * the player's piece. ShowItemInfo joins all this for a thing of the bag, while AbilityLine and
 * TooLowLevel only make texts.
 */
#include "kit/item_values.hpp"

#include "data/data_table.hpp"
#include "data/name_and_value.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/item_names.hpp"
#include "rules/stats.hpp"
#include "rules/tuning.hpp"

namespace {

using namespace CommonScr;

std::string Percent(float value) {
  return Text::Grouped(value, 2) + "%";
}
// Sizes come in hundredths of a centimetre.
std::string Longer(float least, float most) {
  // 350 and 1250 read "+3.5~12.5cm".
  return "+" + Text::Grouped(least / 100, 1) + "~" + Text::Grouped(most / 100, 1) + "cm";
}

ItemValue Level(int needed) {
  return {5024, "Lv" + std::to_string(needed)};
}
// Red where it keeps the player from using the rod or costume. Nothing else asks for it.
ItemValue AskedLevel(int needed) {
  // The very level is enough: for a need of 10, level 9 gives the red text and level 10 the plain
  // one.
  const bool reached = Data().MyProfileData.Level >= needed;
  return {5024, (reached ? "Lv" : "[FF1209]Lv") + std::to_string(needed)};
}
ItemValue Tuning(int level) {
  return {5103, "Lv" + std::to_string(level)};
}

// What kind of bonus a costume brings is told by its type.
std::vector<ItemValue> CostumeValues(const Sturect_S_T_Costume& costume,
                                     std::optional<int> tuning) {
  constexpr int attack = 5108;
  // In the order of CharacterPropertyType from Costume_Attack on, because the kind's distance from
  // it is the index below. A new kind needs its name at the same place here.
  constexpr int names[] = {5872, 5865, 5026, 5398, 5028, 5869, 5871, 5870, 5749};
  constexpr auto first = CharacterPropertyType::Costume_Attack;
  const auto kind = Get_CharacterPropertyType(static_cast<CostumeType>(costume.Type));
  // Even a costume without a bonus gives its level line, behind which ItemValues puts the tuning.
  if (kind == CharacterPropertyType::None) return {AskedLevel(costume.NeedUserLevel)};
  const auto percent = [&](float plain, CharacterPropertyType raised_by) {
    // None as raised_by asks for the second bonus, the one to attack; the costume's own kind asks
    // for the first.
    const bool sub = raised_by == CharacterPropertyType::None;
    return tuning ? Percent(Get_Costume_Valum(costume.Key, *tuning, raised_by, sub))
                  : Text::Plain(plain) + "%";
  };
  return {AskedLevel(costume.NeedUserLevel),
          {names[static_cast<int>(kind) - static_cast<int>(first)], percent(costume.Valum, kind)},
          {attack, percent(costume.FBtkPer, CharacterPropertyType::None)}};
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
      // This value comes in hundredths of a percent: 250 reads "2.5%".
      return {5113, Text::Plain(value / 100) + "%"};
    case FishBoosterType::LandingTime:
      return {5114, Text::Plain(value) + Get_Language_Data(5038)};
    case FishBoosterType::ChemDmg:
      return {5118, percent};
    case FishBoosterType::Combo:
      // The hits are worked out from the booster's key, not from its AblilityValue.
      return {5859, std::to_string(MostComboHits(booster.Key))};
    default:
      return {};
  }
}

ItemValue Refill(const Struct_S_T_Item& item) {
  return {5133, Get_Language_Data(item.NonReusable != 0 ? 5357 : 5358)};
}

// Rods are always worked out, on sale at tuning 0. They bring their own tuning line, since
// ItemValues returns before it would insert one.
std::vector<ItemValue> RodValues(int key, int tuning) {
  return {AskedLevel(Data().S_T_FishRod_Data.At(key).NeedUserLevel),
          Tuning(tuning),
          {5121, Text::Grouped(Get_RodAttackMin(key, tuning, 0, false), 0)},
          {5122, Text::Grouped(Get_RodAttackMax(key, tuning, 0, false), 0)},
          {5026, Percent(Get_CriticalDmgPr(key, tuning) / 100)},
          {5104, Percent(Get_CriticalDmg(key, tuning))}};
}

// On sale it does what the table says. In the player's hands, tuning and skills add to that.
std::vector<ItemValue> TackleValues(const Struct_S_T_Item& item, std::optional<int> tuning) {
  // Both numbers are worked out before one of them is chosen, so the getters need a level even on
  // sale. Where tuning is absent, what they give for level 0 isn't shown.
  const int key = item.ItemKey, level = tuning.value_or(0);
  const auto number = [&](float plain, float tuned) {
    return tuning ? Text::Grouped(tuned, 2) : Text::Plain(plain);
  };
  const auto percent = [&](float plain, float tuned) { return number(plain, tuned) + "%"; };
  switch (static_cast<FishItemType>(item.Type)) {
    case FishItemType::Bait: {
      const auto& bait = Data().S_T_FishBait_Data.At(key);
      // The getters for bait take no level. That there is a tuning at all only decides between the
      // player's lengths and the table's.
      return {Level(bait.NeedUserLevel),
              {5106, tuning ? Longer(Get_BaitCaFshSzPer_Min(key), Get_BaitCaFshSzPer_Max(key))
                            : Longer(bait.CaFshSzPer_Min, bait.CaFshSzPer_Max)},
              {5107, tuning ? Longer(Get_BaitWatFshSzPer_Min(key), Get_BaitWatFshSzPer_Max(key))
                            : Longer(bait.WatFshSzPer_Min, bait.WatFshSzPer_Max)}};
    }
    case FishItemType::Bob: {
      const auto& bob = Data().S_T_FishBob_Data.At(key);
      return {Level(bob.NeedUserLevel),
              {5108, percent(bob.FBtkPer, Get_BobFbtkPer(key, level))},
              {5026, percent(bob.BobCriticalProbability, Get_BobCriticalProb(key, level))},
              {5105, percent(bob.BobDoubleCriticalProb, Get_BobDoubleCriticalProb(key, level))}};
    }
    case FishItemType::Line: {
      const auto& line = Data().S_T_FishLine_Data.At(key);
      return {
          Level(line.NeedUserLevel),
          {5108, percent(line.FLAtkPer, Get_LineFbtkPer(key, level))},
          {5109, number(line.AtkChkTme, Get_LineAtkChkTime(key, level)) + Get_Language_Data(5038)},
          {5110, number(line.TensilStrength, Get_LineTensilStrength(key, level))}};
    }
    case FishItemType::Hook: {
      const auto& hook = Data().S_T_FishHook_Data.At(key);
      // Made a float before it is divided, so that 250 / 100 gives 2.5 and not the 2 of whole
      // numbers.
      const auto faster = static_cast<float>(hook.AtkChkTmePr);
      return {Level(hook.NeedUserLevel),
              {5108, percent(hook.FGAtkPer, Get_HookFGAtkPer(key, level))},
              {5111, percent(hook.HokHpMinusPer / 100, Get_HookHokHpMinusPer(key, level) / 100)},
              {5112, percent(faster / 100, Get_HookDoubleAtkChkTmePr(key, level) / 100)}};
    }
    case FishItemType::KemiDay:
    case FishItemType::KemiNight: {
      const auto& stick = Data().S_T_FishKemi_Data.At(key);
      // A stick's CriticalDmgPr comes in hundredths of a percent and is divided, in both its plain
      // and its tuned form. The bob's line of the same name above takes its numbers as they are.
      return {Level(stick.NeedUserLevel),
              {5108, percent(stick.FBtkPer, Get_KemiFBtkPer(key, level))},
              {5026, percent(stick.CriticalDmgPr / 100, Get_KemiCriticalDmgPr(key, level) / 100)},
              {5104, percent(stick.CriticalDmg, Get_KemiCriticalDmg(key, level))}};
    }
    default:
      return {};
  }
}

}  // namespace

std::vector<ItemValue> ItemValues(const Struct_S_T_Item& item, std::optional<int> tuning) {
  const int key = item.ItemKey;
  const auto type = static_cast<FishItemType>(item.Type);
  // Rods and boosters leave early: a rod has its tuning line already, and a booster shows none
  // even if a tuning is given.
  if (type == FishItemType::Rod) return RodValues(key, tuning.value_or(0));
  if (type == FishItemType::Booster)
    return {BoosterEffect(Data().S_T_FishBooster_Data.At(key)), Refill(item)};
  const bool costume = type == FishItemType::Costume;
  std::vector<ItemValue> values =
      costume ? CostumeValues(Data().S_T_Costume_Data.At(key), tuning) : TackleValues(item, tuning);
  // Types without a builder give no lines. Leaving here also keeps begin() + 1 below from stepping
  // past the end of an empty list.
  if (values.empty()) return {};
  // The lists that get here begin with the level, so tuning comes second, before the effects.
  if (tuning) values.insert(values.begin() + 1, Tuning(*tuning));
  if (!costume) values.push_back(Refill(item));
  return values;
}

void ShowValues(Object& lines, const std::vector<ItemValue>& values) {
  // The children must be numbered from 1 without a gap, as the first missing one ends the loop.
  // With six children and four values the last two are hidden; with four children and six values
  // the last two values aren't shown.
  for (size_t line = 0; const auto shown = lines.Child(std::to_string(line + 1)); line++) {
    // A value whose name is 0 hides its line but keeps its place, so the ones after it don't move
    // up.
    const bool used = line < values.size() && values[line].name != 0;
    shown->Show(used);
    if (!used) continue;
    SetText(shown->Part("Name"), values[line].name);
    SetText(shown->Part("Value"), values[line].value);
  }
}

// The key must belong to a thing in the bag; unlike ShowItemCard, this has no branch for a missing
// one.
void ShowItemInfo(Object& info, int bag_key) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  const Struct_S_T_Item& row = ItemRow(item);
  const auto type = static_cast<FishItemType>(row.Type);
  Set_MyItemIcon(info.Part("ItemIcon"), bag_key);
  SetText(info.Part("Name"), Get_MyItemName(bag_key));
  SetText(info.Part("GradeInfoText"), ItemGradeName(item.GradeLevel));
  info.Part("Useflg").Show(item.UseFlg == 1);

  info.Part("TuringGrade").Show(IsTuned(type));
  Set_SlotTuringGrade(info.Part("TuringGrade"), item.TuringLevel);

  // Level 0 counts as a tuning too: the optional is filled, so the panel shows the player's
  // numbers and a line "Lv0" where the type has one.
  ShowValues(info, ItemValues(row, item.TuringLevel));
}

std::string AbilityLine(int bag_key) {
  constexpr int ability = 5956;
  // The colour ends at [-], so it covers the title in angle brackets but not the ability's own
  // text.
  return "[FF00D0]<" + Get_Language_Data(ability) + ">[-]  " +
         Get_RandomAbilityItemInfo(bag_key, false);
}

// Only makes the text; the caller has to compare the levels. At level 7 with 10 needed, "Lv7"
// stands in the second line and "Lv10" in the third.
std::string TooLowLevel(int needed) {
  constexpr int too_low = 5273, level = 5175, needed_level = 5024;
  return Get_Language_Data(too_low) + "\n" +
         NameAndValue(level, "Lv" + std::to_string(Profile().Level)) + "\n" +
         NameAndValue(needed_level, "Lv" + std::to_string(needed));
}
