/*
 * Holds one table of the currencies and pays with them. A row says how to read and add its
 * currency, whether that lives in the profile, in the skills' data or in the bag, so the code
 * below needs no cases of its own. Held reads through the table, Lacking compares prices with it,
 * and Pay and PayFor ask Lacking before anything is taken. The taking itself goes through
 * Item_Buy.
 */
#include "rules/purse.hpp"

#include "data/data_table.hpp"
#include "engine/base/failure.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"

namespace {

constexpr int stones_page = 5, keys_page = 4;  // of the packs

// The field is a template argument, so that each use becomes a plain function without a parameter
// for it, as the pointers in Currency require.
template <auto field>
int64_t InProfile() {
  return Profile().*field;
}
template <auto field>
void AddToProfile(int64_t count) {
  AddUpTo(Profile().*field, count);
  // Adding 0 spares the write to the save.
  if (count != 0) Data().Save_MyProfileData();
}

template <auto field>
int64_t InSkills() {
  return Data().MyChPropertyData.*field;
}
template <auto field>
void AddToSkills(int64_t count) {
  AddUpTo(Data().MyChPropertyData.*field, count);
  Data().Save_MyChProperty();
}

// These are items in the bag, which is why their row has no function to add. Whoever calls add has
// to allow for that null.
int64_t MythicStones() {
  return CommonScr::Get_St_Item_MyCount(MythologyItem);
}

using P = Struct_ProfileData;
using S = Struct_MyChProperty;
// The values follow the order of the fields in Currency. A row that ends after the shortage text
// leaves packs at 0, which stands for the currency shop.
constexpr Currency currencies[] = {
    {PriceType::Gold, 5016, "Icon_Gold", InProfile<&P::Gold>, AddToProfile<&P::Gold>, 5098},
    {PriceType::Dia, 5018, "Icon_Dia", InProfile<&P::Dia>, AddToProfile<&P::Dia>, 5099},
    {PriceType::Eco, 5075, "Icon_Eco", InProfile<&P::Eco>, AddToProfile<&P::Eco>, 5100},
    {PriceType::GoldKey, 5067, "Icon_GoldKey", InProfile<&P::GoldKey>, AddToProfile<&P::GoldKey>,
     5182, keys_page},
    {PriceType::NorCarbon, 5014, "Icon_Carbon", InProfile<&P::NorCarbon>,
     AddToProfile<&P::NorCarbon>, 5101, stones_page},
    {PriceType::GoldCarbon, 5015, "Icon_GoldCarbon", InProfile<&P::GoldCarbon>,
     AddToProfile<&P::GoldCarbon>, 5102, stones_page},
    {PriceType::Stone, 5371, "Icon_Stone", InProfile<&P::EvolutionStone>,
     AddToProfile<&P::EvolutionStone>, 5361, stones_page},
    {PriceType::ChProperty, 5784, "Icon_Property", InSkills<&S::ItemCount>,
     AddToSkills<&S::ItemCount>, 5780},
    {PriceType::RedStone, 5839, "Icon_Stone2", InProfile<&P::Valum_14>, AddToProfile<&P::Valum_14>,
     5840, stones_page},
    {PriceType::Mythology, 5957, "Icon_Stone3", MythicStones, nullptr, 50024, stones_page},
    {PriceType::ChPropertyPoint, 5805, "", InSkills<&S::PointCount>, AddToSkills<&S::PointCount>,
     5793, Currency::not_sold},
};

}  // namespace

// Takes any number, also an item's key, and finds nothing for it. What it returns points into the
// table and stays valid.
const Currency* CommonScr::FindCurrency(int key) {
  const auto* found = std::ranges::find(currencies, static_cast<PriceType>(key), &Currency::type);
  return found == std::end(currencies) ? nullptr : found;
}

const Currency& CommonScr::CurrencyOf(PriceType type) {
  const int key = static_cast<int>(type);
  if (const Currency* found = FindCurrency(key)) return *found;
  // PriceType::None has no row either, so a Price left at its defaults ends here as soon as it is
  // compared with what is held.
  throw Failure(std::to_string(key) + " is no currency");
}

int64_t CommonScr::Held(PriceType currency) {
  return CurrencyOf(currency).held();
}

PriceType CommonScr::Lacking(const std::vector<Price>& prices) {
  for (const Price& price : prices)
    if (Held(price.currency) < price.amount) return price.currency;
  return PriceType::None;
}

bool CommonScr::PayFor(const std::vector<Price>& prices, const std::function<bool()>& deed) {
  // The order matters: the deed is done only when the prices can be paid, and a deed that answers
  // false or throws stops the line before Pay.
  return Lacking(prices) == PriceType::None && deed() && Pay(prices);
}

std::vector<Price> CommonScr::HalfOf(std::vector<Price> prices) {
  // An amount of 1 becomes 0, which Pay then passes over.
  for (Price& price : prices) price.amount /= 2;
  return prices;
}

bool CommonScr::Pay(const std::vector<Price>& prices) {
  if (Lacking(prices) != PriceType::None) return false;
  for (const Price& price : prices)
    if (price.amount > 0) Item_Buy(price.currency, 0, -price.amount, false, true);
  return true;
}
