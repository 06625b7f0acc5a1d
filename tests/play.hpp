#pragma once

#include <string>
#include <string_view>

#include "engine/base/geometry.hpp"

class Object;

// A player at the running engine. Whatever is touched is found by its path, as Component::Find
// does, and has to lie on top there; each touch takes the frames that it needs. What can't be
// touched or read fails the test. So it is with things in the world that have a <collider>, or hold
// one: they are touched where the camera shows them.

void Tap(std::string_view path);
void TapAt(Vec2 place);
void Drag(std::string_view path, Vec2 by);
void DragFrom(Vec2 place, Vec2 by);
void TypeInto(std::string_view path, std::string_view text);  // a line; "\n" is the Enter key
std::string Read(std::string_view path);                      // the text of a label

// The path of something that looks like a button, while nothing listens to it. "" where there is
// none.
std::string DeadButton(const Object& under);

// The screen as it is now, as shots/NAME.png. Look at it. Writing takes longer than most tests, so
// a run of all of them only draws it, unless it is one with SHOTS=1 or the test itself reads
// colours.
enum class ReadBy { People, Test };
bool Watched();  // whether somebody wants to look
void Shot(const std::string& name, ReadBy reader = ReadBy::People);
Colour ShotColour(const std::string& name, Vec2 place);
