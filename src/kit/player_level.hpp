#pragma once

class Bar;
class Object;

// Shows the player's level in the plate's "Level", and how far the next one is in its bar "Exp" and
// the bar's "Text".
void ShowLevel(Object& plate);

// The way to the next level in points; "Max" at the highest.
void ShowExperience(Bar& bar, Object& text);
