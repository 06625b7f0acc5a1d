/*
 * Builds a shader program from two texts and the part they share, and throws a Failure with the
 * driver's messages if it can't be linked.
 */
#include "engine/gpu/program.hpp"

#include "engine/base/failure.hpp"

namespace {

GLuint Compile(GLenum kind, const std::string& text) {
  GLuint shader = glCreateShader(kind);
  const char* begin = text.c_str();
  glShaderSource(shader, 1, &begin, nullptr);
  glCompileShader(shader);
  return shader;
}

}  // namespace

Program::Program(const std::string& shared, const std::string& corners, const std::string& pixels)
    : program_(glCreateProgram()) {
  // GLSL wants #version before anything else, so the shared text has to follow it.
  const std::string head =
      "#version 300 es\nprecision highp float;\nprecision highp int;\n" + shared;
  GLuint shaders[] = {Compile(GL_VERTEX_SHADER, head + corners),
                      Compile(GL_FRAGMENT_SHADER, head + pixels)};
  for (GLuint shader : shaders) glAttachShader(program_, shader);
  glLinkProgram(program_);
  GLint linked = 0;
  glGetProgramiv(program_, GL_LINK_STATUS, &linked);
  // Compile doesn't look at its result: a shader that failed to compile makes linking fail too,
  // and its log is collected here. Each log is cut at 1999 characters.
  if (!linked) {
    std::string message;
    char text[2000] = "";
    for (GLuint shader : shaders) {
      glGetShaderInfoLog(shader, sizeof text, nullptr, text);
      message += text;
    }
    glGetProgramInfoLog(program_, sizeof text, nullptr, text);
    throw Failure("the graphics driver refuses a shader: " + message + text);
  }
  // They are still attached, so GL keeps them until the program lets go of them.
  for (GLuint shader : shaders) glDeleteShader(shader);
  if (GLuint block = glGetUniformBlockIndex(program_, "Picture"); block != GL_INVALID_INDEX)
    glUniformBlockBinding(program_, block, 0);
}
