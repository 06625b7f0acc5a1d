#pragma once

#include <GLES3/gl3.h>

#include <string>

// What is worked out for each corner and each pixel. Both texts share what stands before them.
class Program {
 public:
  // The corners' values, in this order, are 0, 1, 2 …
  Program(const std::string& shared, const std::string& corners, const std::string& pixels);

  void Use() const { glUseProgram(program_); }
  GLint Place(const char* name) const { return glGetUniformLocation(program_, name); }

 private:
  GLuint program_;
};
