#pragma once

#include <GLES3/gl3.h>

#include <cstdint>

// A picture that is drawn on out of sight, with the depth of each pixel.
class Target {
 public:
  // With more than one sample a pixel, edges are smooth.
  Target(int width, int height, int samples);
  ~Target();
  Target(const Target&) = delete;
  Target& operator=(const Target&) = delete;

  int Width() const { return width_; }
  int Height() const { return height_; }
  void Begin() const;   // what is drawn from now on lands here
  void Finish() const;  // it can be read from now on
  GLuint Texture() const { return texture_; }
  // Copies it into the window.
  void Show() const;
  // Takes its pixels as 0xAARRGGBB, the row that was drawn lowest first.
  void Read(void* pixels, int row_bytes) const;

  int64_t used = 0;  // for its owner

 private:
  int width_, height_, samples_;
  GLuint texture_ = 0, frame_ = 0;
  GLuint colour_ = 0, depth_ = 0, drawn_frame_ = 0;
};
