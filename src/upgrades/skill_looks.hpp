#pragma once

#include <string>

#include "rules/skills.hpp"

class Object;

// How the angler's skills appear.
std::string SkillEffect(CharacterPropertyType skill, int grade);  // "Strike damage +15%"
// On its board: a copy of Prefabs/Skill. The way to the next one is green once it is full.
void ShowSkill(Object& cell, CharacterPropertyType skill);
// A skill's picture, "Icon" on its "Plate", is grey until it can be learned.
void ShowSkillPicture(Object& shown, const std::string& picture, bool open);
// Its grade as a row of up to ten pieces.
void ShowSkillSteps(Object& steps, int grade, int highest);
