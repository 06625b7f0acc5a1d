#pragma once

#include <string>

std::string PondWord();  // "Pond"

// "Reed Lake Pond", but "Lotus Pond": that area is a pond by name.
std::string NameOfPond(int area);
