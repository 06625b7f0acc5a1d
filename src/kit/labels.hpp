#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/base/ref.hpp"

class Label;
class Object;

// Texts on the screen.
namespace CommonScr {

// Writes a text into an object's label.
void SetText(Ref<Object> object, int f_Index);
void SetText(Ref<Object> object, const std::string& f_Str);

// Lets a line of text begin where the title beside it ends, which each language has elsewhere.
void BeginAfter(Object& title, Object& line);

// The same text for labels, without colours or line breaks: what strangers wrote shows as it is.
std::string Get_PlainText(std::string_view f_Str);

std::string Centimetres(float f_FishSize);  // 12.50cm

void DrawLoadingText(const std::string& f_Str);  // the status line of the loading screen

// Lets the label count from one amount to the other, in ten steps or until the time is up. In real
// time: a window that pauses the play may show it.
void CountNumbering(Ref<Label> label, float f_Time, int64_t f_StartCount, int64_t f_EndCount);

void FollowLanguage();  // draws Han letters as the player's language writes them

}  // namespace CommonScr
