#pragma once

#include <GLES3/gl3.h>

#include <cstdint>
#include <unordered_map>
#include <vector>

#include "engine/world/mesh.hpp"

// What the graphics card gets of each corner.
struct Corner {
  Vec3 at, aside;
  int8_t along[4];
  int8_t normal[4];  // the last one tells how light falls on it
  Colour colour;

  static constexpr int8_t lit = 0, glowing = 127, lit_through = -127;
  static Corner Of(Vec3 at, const Mesh::Thin& thin, Vec3 normal, int8_t kind, Colour colour);
};

// Corners and triangles in the card's memory.
struct CornerBuffers {
  GLuint array = 0, corners = 0, order = 0;

  void Make();
  void Free() const;
  // Fills them anew. Those that change with each picture are kept where that is quick.
  void Fill(const std::vector<Corner>& corners, const std::vector<uint32_t>& order, GLenum use);
};

// The meshes that were drawn lately, each handed to the graphics card once.
class MeshBuffers {
 public:
  // The triangles lie in this order.
  struct Stored {
    CornerBuffers buffers;
    int floors = 0, solid = 0, clear = 0;  // indices, three for each
    int lights = 0;                        // the last of the solid ones, which glow
    int faces = 0;
    int64_t drawn = 0;
  };
  const Stored& Get(const Mesh& mesh);
  void NextPicture();  // forgets what hasn't been drawn for a while

 private:
  void Store(const Mesh& mesh, Stored& stored);

  std::unordered_map<uint64_t, Stored> stored_;
  int64_t picture_ = 0;
  std::vector<Corner> corners_;  // of the mesh at hand
  std::vector<uint32_t> order_;
};
