/*
 * Blends the moods of four phases into the one for the current hour, and fills them from layout
 * tags. ReadSky takes the sky named by "of" first and then the phases given in place, so that
 * these win; both end in ReadMood, which writes straight into the moods the Sky keeps. Now works
 * on a copy, so lightning leaves no trace in them.
 */
#include "engine/world/sky.hpp"

#include <cmath>

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/layout_file.hpp"
#include "engine/scene/layout_tag.hpp"

Mood Sky::Now() const {
  // Wraps any hour into the range from 0 to 4, also below zero: -0.5 becomes 3.5.
  float hour = hour_ - 4 * std::floor(hour_ / 4);
  // A tiny negative hour can round to exactly 4 above; the remainder turns that into phase 0.
  int phase = int(hour) % 4;
  Mood now = Mix(moods_[size_t(phase)], moods_[size_t(phase + 1) % 4], hour - std::floor(hour));
  if (!lightning_) return now;
  constexpr Vec3 flash{0.72f, 0.8f, 1};
  for (Vec3 Mood::*tone : {&Mood::zenith, &Mood::horizon, &Mood::shade, &Mood::water})
    now.*tone = Mix(now.*tone, flash, 0.2f);
  now.light = flash;
  return now;
}

bool Sky::Configure(std::string_view name, std::string_view value) {
  return name == "Hour" && Text::TryFloat(value, hour_);
}

static void ReadMood(Attributes given, Mood& mood) {
  auto colour = [&](const char* name, Vec3& tone) {
    // The present tone goes in as the fallback, so a tag changes just the colours it names.
    tone = Tone(given.Colour(name, ToColour(tone)));
  };
  colour("zenith", mood.zenith);
  colour("horizon", mood.horizon);
  colour("glow", mood.glow);
  colour("light", mood.light);
  colour("shade", mood.shade);
  colour("water", mood.water);
  if (given.Has("sun")) mood.sun = Mood::Direction(given.Pair("sun"));
  if (given.Has("moon")) mood.moon = Mood::Direction(given.Pair("moon"));
  mood.stars = given.Number("stars", mood.stars);
  mood.haze = given.Number("haze", mood.haze);
  mood.mist = given.Number("mist", mood.mist);
}

static void ReadSky(Attributes& given, Sky& sky) {
  if (std::string other = given.Text("of"); !other.empty()) {
    const LayoutFile* file = TheEngine().layouts.Open(other);
    if (!file) return;
    Attributes base(file->document.document_element(), given.Theme(), *file);
    base.Text("name");
    ReadSky(base, sky);
  }
  constexpr const char* names[] = {"day", "dusk", "night", "dawn"};
  for (int phase = 0; phase < 4; phase++)
    for (pugi::xml_node element : given.Elements(names[phase]))
      ReadMood(given.Of(element), sky.Of(Sky::Phase(phase)));
}

// <sky><day zenith="..."/><dusk/><night/><dawn/></sky>; the attributes are those of Mood. With
// of="3DObj/Stage/Sky" it is that file's sky but for what is given here. An include of a sky
// chooses its hour: <set Hour="2.5"/>.
static const LayoutTag sky_tag("sky", [](Object& object, Attributes& given) {
  ReadSky(given, Add<Sky>(object));
});
