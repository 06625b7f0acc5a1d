#pragma once

#include <string>

struct Struct_Fish;

// The code on the picture of a catch: what was caught, where and when, so that a contest's judges
// can tell a picture that somebody has changed.
namespace CommonScr {

std::string Get_ResultWindow_Code(const Struct_Fish& f_Data);
// Writes what the code says into the log. False if it can't be one of the game's.
bool Parsing_ResultWindowsCode(const std::string& f_Str);

}  // namespace CommonScr
