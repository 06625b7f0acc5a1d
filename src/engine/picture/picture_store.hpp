#pragma once

#include <SDL.h>

#include <map>
#include <memory>
#include <string>
#include <tuple>

#include "engine/picture/canvas.hpp"

struct Picture {
  std::unique_ptr<SDL_Texture, decltype(&SDL_DestroyTexture)> texture{nullptr, SDL_DestroyTexture};
  float width = 0, height = 0;
  int64_t drawn = 0;  // the last frame that showed it
};

// The pictures made so far, by what they show and how large. Those that haven't been drawn for ten
// seconds go.
class PictureStore {
 public:
  explicit PictureStore(SDL_Renderer* renderer) : renderer_(renderer) {}

  std::map<std::tuple<BoxLook, int, int>, Picture> boxes;
  std::map<std::tuple<std::string, int, int>, Picture, std::less<>> sprites;
  std::map<std::tuple<std::string, TextLook>, Picture, std::less<>> texts;
  std::map<std::tuple<const void*, int, int>, Picture> live;

  // Calls make, which gives a surface, where there is no such picture yet.
  template <class Pictures, class Key, class Make>
  const Picture& Get(Pictures& pictures, const Key& key, Make make) {
    auto found = pictures.find(key);
    if (found == pictures.end()) {
      found = pictures.emplace(key, Picture()).first;
      Fill(found->second, make());
    }
    found->second.drawn = frame_;
    return found->second;
  }

  void NextFrame();
  void Forget();

 private:
  void Fill(Picture& picture, SDL_Surface* surface);

  SDL_Renderer* renderer_;
  int64_t frame_ = 0;
};
