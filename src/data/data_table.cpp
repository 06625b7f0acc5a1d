#include "data/data_table.hpp"

#include "data/tables/table_reader.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"

DataTable* DataTable::instance = nullptr;

namespace {

constexpr float step_seconds = 0.01f;  // between the reading and the flag

}  // namespace

void DataTable::LoadTable(const char* name, Shape shape, bool& flag,
                          const std::function<void(std::string_view table)>& read) {
  flag = false;
  try {
    read(name);
  } catch (const Failure& fault) {
    TableFault = fault.what();
    Log::Error(TableFault);
    return;
  }
  if (shape == Shape::OneStep)
    flag = true;
  else
    After(step_seconds, [&flag] { flag = true; });
}

void DataTable::FinishLoad(bool& flag, bool unchanged, const std::function<void()>& save) {
  After(step_seconds, [&flag, unchanged, save] {
    if (unchanged)
      flag = true;
    else
      save();
  });
}
