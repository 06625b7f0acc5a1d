#pragma once

#include <SDL.h>
#include <SDL_image.h>

#include <filesystem>

#include "engine/picture/canvas.hpp"
#include "engine/picture/window.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/world.hpp"
#include "engine_test.hpp"
#include "play.hpp"

// A lake as the angler sees it, for a look at what lies in the water. Pictures are put together
// from strips, one below the other, and left in shots/.
class Lake : public EngineTest {
 protected:
  static constexpr int width = 1280, height = 720;

  Lake() {
    Object& holder = Root().Add("Stage");
    holder.SetPosition({-5.5f, 0, 0});
    holder.SetRotation({0, 90, 0});
    engine.Instance("3DObj/Stage/Prefabs/Stage_1_A", holder);
    auto& camera = Make<Camera>("Camera", Root());
    camera.SetAngle(46);
    camera.Host().SetPosition({-9.6f, 2.1f, 0});
    camera.Host().SetRotation({7.77f, 90, 0});
  }
  // A clip, effect or model that can't be had is an error in the log, with or without a picture.
  ~Lake() override {
    SDL_FreeSurface(sheet_);
    EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
  }

  // A floating thing, the first at the left, as far out as the game casts.
  Object& Float(const std::string& model, int place, int of = 12) {
    Object& holder = Root().Add(std::to_string(place));
    holder.SetPosition({-1.5f, 0, (float(of - 1) / 2 - float(place)) * 0.93f});
    holder.SetScale(1.5f);
    auto thing = engine.Instance(model, holder);
    if (!thing) throw Failure("there is no " + model);
    thing->SetRotation({-90, -90, 0});
    return *thing;
  }

  // Adds what the picture shows between two heights.
  void Keep(int top, int bottom) {
    if (!Watched()) return;
    engine.world.Draw(*window_);
    KeepStrip(top, bottom);
  }
  // The same of the widgets, on a dark ground.
  void KeepWidgets(int top, int bottom) {
    if (!Watched()) return;
    canvas_.Begin();
    canvas_.Box({}, {width, height}, {.fill = Colour::Hex(0x172B42)});
    engine.screen.Draw(canvas_);
    KeepStrip(top, bottom);
  }
  void SaveSheet(const std::string& name) {
    if (!sheet_) return;
    std::filesystem::create_directories(ProjectFolder() / "shots");
    IMG_SavePNG(sheet_, (ProjectFolder() / "shots" / (name + ".png")).c_str());
    SDL_FreeSurface(sheet_);
    sheet_ = nullptr;
  }

 private:
  void KeepStrip(int top, int bottom) {
    SDL_Rect part{0, top, width, bottom - top};
    SDL_Surface* strip =
        SDL_CreateRGBSurfaceWithFormat(0, width, part.h, 32, SDL_PIXELFORMAT_ARGB8888);
    SDL_RenderReadPixels(window_->Renderer(), &part, strip->format->format, strip->pixels,
                         strip->pitch);
    int above = sheet_ ? sheet_->h : 0;
    SDL_Surface* sheet =
        SDL_CreateRGBSurfaceWithFormat(0, width, above + part.h, 32, SDL_PIXELFORMAT_ARGB8888);
    if (sheet_) SDL_BlitSurface(sheet_, nullptr, sheet, nullptr);
    SDL_Rect place{0, above, width, part.h};
    SDL_SetSurfaceBlendMode(strip, SDL_BLENDMODE_NONE);
    SDL_BlitSurface(strip, nullptr, sheet, &place);
    SDL_FreeSurface(strip);
    SDL_FreeSurface(sheet_);
    sheet_ = sheet;
  }

  std::unique_ptr<Window> window_ = Window::InMemory(width, height);
  Canvas canvas_{window_->Renderer(), engine.assets, engine.theme};
  SDL_Surface* sheet_ = nullptr;
};
