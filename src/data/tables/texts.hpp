#pragma once

#include "data/record.hpp"

// A text in one language.
struct Struct_S_T_Language {
  int Key = 0;
  std::string strText;
  FIELDS(Key, strText)
};
