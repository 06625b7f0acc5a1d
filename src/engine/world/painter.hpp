#pragma once

#include <array>
#include <memory>
#include <utility>
#include <vector>

#include "engine/gpu/gpu.hpp"
#include "engine/gpu/target.hpp"
#include "engine/world/lake_surface.hpp"
#include "engine/world/mesh_buffers.hpp"
#include "engine/world/shapes.hpp"
#include "engine/world/sky_dome.hpp"

// Draws pictures of a world with a depth buffer: what the water mirrors, then what is solid, the
// sky where nothing is, the water, and what can be seen through.
class Painter {
 public:
  explicit Painter(std::unique_ptr<Gpu> gpu);
  ~Painter();
  // The one for pictures in memory. It is made for the first of them and stays.
  static Painter& InMemory();

  // Into the window that it was made for, over its whole size in pixels.
  void Show(const Scenery& scenery, const Shapes& shapes, int width, int height);
  // Into pixels of the form 0xAARRGGBB, the uppermost row first.
  void Paint(const Scenery& scenery, const Shapes& shapes, int width, int height, void* pixels,
             int row_bytes);

  int FaceCount() const { return faces_; }  // in the last picture, without sky and water

 private:
  struct Part;
  struct Eye;
  const Target& Draw(const Scenery& scenery, const Shapes& shapes, int width, int height);
  Target& TargetOf(int width, int height, int samples);
  void SetEye(const Eye& eye);
  std::vector<Part> PartsFor(const Eye& eye, const Shapes& shapes);
  void DrawMirror(const Eye& eye, const Shapes& shapes);
  void DrawPicture(const Eye& eye, const Shapes& shapes, GLuint mirror);
  void DrawSolid(const Eye& eye, std::vector<Part>& parts) const;
  void DrawLights(const Eye& eye, const std::vector<Part>& parts) const;  // of solid things
  void DrawClear(const Eye& eye, const std::vector<Part>& parts, bool below) const;
  void Draw(const Eye& eye, const Part& part, int first, int count) const;
  void Square(const std::array<Vec3, 4>& at, const Mesh::Thin& thin, int8_t kind, Colour colour);
  int FillLines(const Eye& eye, const std::vector<Shapes::Line>& lines);
  std::pair<int, int> FillSpecks(const Eye& eye, std::vector<Shapes::Speck> specks);
  void DrawLoose(const CornerBuffers& buffers, int first, int count) const;

  struct ThingProgram {
    explicit ThingProgram(const char* kind);
    Program program;
    GLint thing;
  };

  std::unique_ptr<Gpu> gpu_;
  ThingProgram dry_, wet_, cut_;  // above the water, into it, and what it mirrors of such things
  LakeSurface lake_;
  SkyDome sky_;
  MeshBuffers meshes_;
  CornerBuffers lines_, specks_;
  GLuint block_ = 0;  // of what all programs share
  std::vector<std::unique_ptr<Target>> targets_;
  int64_t picture_ = 0;
  int faces_ = 0;
  bool upside_down_ = false;
  std::vector<Corner> corners_;  // at hand
  std::vector<uint32_t> order_;
};
