/*
 * Empties SDL's event queue once per call and turns it into presses, drags and releases on the
 * screen, typed text for TextField and the state of the back key. Places are converted to the
 * game's units first, by the view for the mouse and from the window's shares for fingers. After
 * the queue is empty, SDL's text input is switched to match whether a text field has the caret.
 */
#include "engine/device/input.hpp"

#include <SDL.h>

#include "engine/engine.hpp"
#include "engine/widgets/text_field.hpp"

namespace {

Vec2 PlaceOf(const Engine& engine, int x, int y) {
  return engine.view.ToUnits({static_cast<float>(x), static_cast<float>(y)});
}

// A finger's place comes as shares of the window.
Vec2 PlaceOf(const Engine& engine, const SDL_TouchFingerEvent& finger) {
  // The origin is the middle and y grows upwards, while SDL counts down from the top. On a screen
  // of 800 by 600, the shares 0.75 and 0.25 become 200 and 150.
  const Vec2 size = engine.screen.Size();
  return {(finger.x - 0.5f) * size.x, (0.5f - finger.y) * size.y};
}

}  // namespace

bool ReadInput(Engine& engine) {
  Screen& screen = engine.screen;
  for (SDL_Event event; SDL_PollEvent(&event);) {
    // Both are views into the same union; each may be read only in the cases of its own event
    // type.
    const SDL_MouseButtonEvent& button = event.button;
    const SDL_TouchFingerEvent& finger = event.tfinger;
    switch (event.type) {
      case SDL_QUIT:
        // Leaves at once: later events stay in the queue, and the keyboard isn't adjusted.
        return false;
      case SDL_MOUSEBUTTONDOWN:
        if (button.button == SDL_BUTTON_LEFT) screen.Press(PlaceOf(engine, button.x, button.y));
        break;
      case SDL_MOUSEMOTION:
        if (event.motion.state & SDL_BUTTON_LMASK)
          screen.Drag(PlaceOf(engine, event.motion.x, event.motion.y));
        break;
      case SDL_MOUSEBUTTONUP:
        if (button.button == SDL_BUTTON_LEFT) screen.Release(PlaceOf(engine, button.x, button.y));
        break;
      case SDL_FINGERDOWN:
        screen.Press(PlaceOf(engine, finger), finger.fingerId);
        break;
      case SDL_FINGERMOTION:
        screen.Drag(PlaceOf(engine, finger), finger.fingerId);
        break;
      case SDL_FINGERUP:
        screen.Release(PlaceOf(engine, finger), finger.fingerId);
        break;
      case SDL_TEXTINPUT:
        TextField::Type(event.text.text);
        break;
      case SDL_KEYDOWN:
        // These keys produce no SDL_TEXTINPUT, so they are passed on as control characters.
        if (event.key.keysym.sym == SDLK_BACKSPACE) TextField::Type("\b");
        if (event.key.keysym.sym == SDLK_RETURN) TextField::Type("\n");
        // The back key is handled for both directions below: pressed sets it, released clears it.
        [[fallthrough]];
      case SDL_KEYUP:
        if (event.key.keysym.sym == SDLK_ESCAPE || event.key.keysym.sym == SDLK_AC_BACK)
          screen.SetBack(event.type == SDL_KEYDOWN);
        break;
    }
  }
  // A phone shows its keyboard for as long.
  if (TextField::HasCaret() != bool(SDL_IsTextInputActive()))
    TextField::HasCaret() ? SDL_StartTextInput() : SDL_StopTextInput();
  return true;
}
