/*
 * Loads and stores the promotion date; a missing or unreadable file gives zeros, which are written
 * at once.
 */
#include "data/save/promotion.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "C007.dat";

}  // namespace

void DataTable::Load_PromotionData() {
  if (files_.ReadRecord(file, PromotionEvent)) return;
  PromotionEvent = {};
  Save_PromotionData();
}

void DataTable::Save_PromotionData() {
  files_.WriteRecord(file, PromotionEvent);
}
