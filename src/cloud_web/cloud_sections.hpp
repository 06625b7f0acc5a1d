#pragma once

#include <span>
#include <string>
#include <string_view>

struct PlayerState;
struct Struct_ProfileData;

// A part of the cloud's text: one of the player's records, or a list of them. Its lines are those
// of the record's own player file, save for what the section says.
struct CloudSection {
  using Lines = std::span<const std::string_view>;

  int error_code;    // what a player is told whose text can't be read here
  const char* file;  // the player file of the same record
  void (*write)(const PlayerState& player, std::string& text);
  void (*read)(Lines lines, PlayerState& player);
};

// In the order of the text, where the first has the number 1.
inline constexpr int items_section = 2, mailbox_section = 3, profile_section = 8,
                     rod_sets_section = 9, open_areas_section = 13, section_count = 17;
std::span<const CloudSection, section_count> CloudSections();

// The profile from its section's lines, with the version of the game that wrote it. What they leave
// out is as in the other one.
Struct_ProfileData ProfileIn(CloudSection::Lines lines, const Struct_ProfileData& otherwise);
