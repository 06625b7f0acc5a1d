#pragma once

#include <string>
#include <string_view>

// Texts whose letters can't be mistaken for one another: each has a colour, one for digits, one for
// "i" and "I", and one for all others.
namespace CommonScr {

std::string Set_ColorText(const std::string& f_Str);

// The same with the text scrambled, so that a picture can show whose it is without showing the name
// to everybody. Get_TextDncrypt takes the scrambled letters as somebody copied them, uncoloured.
std::string Set_TextEncrypt(const std::string& f_Str);
std::string Get_TextDncrypt(const std::string& f_Str);

// What stands for a letter in a scrambled text, and back. Letters other than A to Z, a to z and the
// digits stand for themselves.
std::string_view Get_EnAlphabet(std::string_view letter);
std::string_view Get_DnAlphabet(std::string_view letter);

}  // namespace CommonScr
