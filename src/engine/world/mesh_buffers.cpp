/*
 * Turns meshes into corners and triangles for OpenGL and keeps them between pictures. Get stores a
 * mesh when its number is new and marks it as drawn; NextPicture counts the pictures and frees
 * what hasn't been asked for lately. The triangles run floors, solid, glowing, then clear ones,
 * and Stored holds the lengths of these stretches.
 */
#include "engine/world/mesh_buffers.hpp"

#include <array>
#include <cstddef>

Corner Corner::Of(Vec3 at, const Mesh::Thin& thin, Vec3 normal, int8_t kind, Colour colour) {
  // From -1 to 1 onto -127 to 127; a longer vector would not fit the byte.
  auto byte = [](float value) { return static_cast<int8_t>(std::lround(value * 127)); };
  return {at,
          thin.aside,
          {byte(thin.along.x), byte(thin.along.y), byte(thin.along.z), 0},
          {byte(normal.x), byte(normal.y), byte(normal.z), kind},
          colour};
}

void CornerBuffers::Make() {
  glGenVertexArrays(1, &array);
  glGenBuffers(1, &corners);
  glGenBuffers(1, &order);
  glBindVertexArray(array);
  glBindBuffer(GL_ARRAY_BUFFER, corners);
  // The vertex array remembers this binding, so Fill has to bind only the array to reach it.
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, order);
  auto value = [](GLuint place, int count, GLenum kind, size_t offset) {
    glEnableVertexAttribArray(place);
    // Whole numbers are scaled as they are read, so a signed byte of 127 arrives as 1.
    glVertexAttribPointer(place, count, kind, kind != GL_FLOAT, sizeof(Corner),
                          reinterpret_cast<const void*>(offset));
  };
  value(0, 3, GL_FLOAT, offsetof(Corner, at));
  value(1, 3, GL_FLOAT, offsetof(Corner, aside));
  value(2, 4, GL_BYTE, offsetof(Corner, normal));
  value(3, 4, GL_UNSIGNED_BYTE, offsetof(Corner, colour));
  value(4, 4, GL_BYTE, offsetof(Corner, along));
}

void CornerBuffers::Free() const {
  glDeleteVertexArrays(1, &array);
  glDeleteBuffers(1, &corners);
  glDeleteBuffers(1, &order);
}

void CornerBuffers::Fill(const std::vector<Corner>& all, const std::vector<uint32_t>& triangles,
                         GLenum use) {
  glBindVertexArray(array);
  glBindBuffer(GL_ARRAY_BUFFER, corners);
  glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(all.size() * sizeof(Corner)), all.data(), use);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(triangles.size() * sizeof(uint32_t)),
               triangles.data(), use);
}

const MeshBuffers::Stored& MeshBuffers::Get(const Mesh& mesh) {
  auto [found, added] = stored_.try_emplace(mesh.number);
  // A mesh that changes without Measure keeps its number, and with it its old corners.
  if (added) Store(mesh, found->second);
  found->second.drawn = picture_;
  return found->second;
}

void MeshBuffers::NextPicture() {
  constexpr int64_t kept = 100;  // pictures
  picture_++;
  std::erase_if(stored_, [&](auto& entry) {
    // Last drawn in picture 10, it stays through 109 and goes in 110.
    if (entry.second.drawn + kept > picture_) return false;
    entry.second.buffers.Free();
    return true;
  });
}

// A triangle has the tone of its last corner, so each needs one of its own there. The other two can
// be anybody's, which leaves a third of the corners.
void MeshBuffers::Store(const Mesh& mesh, Stored& stored) {
  corners_.clear();
  order_.clear();
  auto thin = [&](uint32_t point) {
    return point < mesh.thin.size() ? mesh.thin[point] : Mesh::Thin();
  };
  // One corner for each point, in the same order, so that a point's index is its corner's too.
  // Normal and colour count for nothing until a face takes the corner as its last.
  for (uint32_t i = 0; i < mesh.points.size(); i++)
    corners_.push_back(Corner::Of(mesh.points[i], thin(i), {0, 1, 0}, Corner::lit, {}));
  std::vector<bool> taken(mesh.points.size());

  auto add = [&](const Mesh::Face& face) {
    std::array<uint32_t, 3> at{face.corners[0], face.corners[1], face.corners[2]};
    Vec3 a = mesh.points[at[0]], b = mesh.points[at[1]], c = mesh.points[at[2]];
    Vec3 normal = Normal(Cross(b - a, c - a));
    int8_t kind = face.glows        ? Corner::glowing
                  : face.both_sides ? Corner::lit_through
                                    : Corner::lit;
    // Turning the corners round keeps the side they face. If 2 of {0, 1, 2} is taken, {1, 2, 0}
    // tries 0; with all three taken, the third turn is back at the start and a copy is added.
    for (int turn = 0; turn < 3 && taken[at[2]]; turn++) at = {at[1], at[2], at[0]};
    Corner last = Corner::Of(mesh.points[at[2]], thin(at[2]), normal, kind, face.colour);
    if (taken[at[2]]) {
      at[2] = uint32_t(corners_.size());
      corners_.push_back(last);
    } else {
      taken[at[2]] = true;
      corners_[at[2]] = last;
    }
    order_.insert(order_.end(), at.begin(), at.end());
    // The other way round for the back, with the same last corner and so the same tone.
    if (face.both_sides) order_.insert(order_.end(), {at[1], at[0], at[2]});
  };
  for (const Mesh::Face& face : mesh.faces)
    if (face.floor) add(face);
  // Counts entries of the order, three for each triangle.
  stored.floors = int(order_.size());
  for (const Mesh::Face& face : mesh.faces)
    if (!face.floor && face.colour.a == 255 && !face.glows) add(face);
  int lights = int(order_.size());
  for (const Mesh::Face& face : mesh.faces)
    if (!face.floor && face.colour.a == 255 && face.glows) add(face);
  // The lights are the end of the solid stretch, which counts them too.
  stored.lights = int(order_.size()) - lights;
  stored.solid = int(order_.size()) - stored.floors;
  for (const Mesh::Face& face : mesh.faces)
    if (!face.floor && face.colour.a < 255) add(face);
  stored.clear = int(order_.size()) - stored.floors - stored.solid;
  stored.faces = int(mesh.faces.size());
  stored.buffers.Make();
  stored.buffers.Fill(corners_, order_, GL_STATIC_DRAW);
}
