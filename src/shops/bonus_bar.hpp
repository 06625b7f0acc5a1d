#pragma once

class Object;

// Tells on a panel with "Count" and "Bar" how full the bonus box is, and sounds when it is.
void ShowBonusBar(Object& panel);
