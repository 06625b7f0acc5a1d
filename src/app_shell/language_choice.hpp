#pragma once

#include "engine/base/ref.hpp"
#include "engine/scene/object.hpp"

// Ticks this language in the frame of Prefabs/LanguageChoice.
void TickLanguage(Object& frame, int language);
