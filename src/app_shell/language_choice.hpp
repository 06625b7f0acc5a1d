#pragma once

#include "engine/base/ref.hpp"
#include "engine/scene/object.hpp"

// The frame of Prefabs/LanguageChoice: writes its texts and ticks this language.
void ShowLanguages(Ref<Object> frame, int language);
void TickLanguage(Ref<Object> frame, int language);
