/*
 * Holds an off-screen picture with colour and depth, and copies it to the window or to memory.
 * Drawing goes into drawn_frame_, while Texture, Show and Read use what is in frame_; with
 * multisampling these are two framebuffers, and Finish resolves the first into the second. So the
 * order is Begin, draw, Finish, then use, with the GL context current throughout, even in the
 * destructor.
 */
#include "engine/gpu/target.hpp"

#include <GLES2/gl2ext.h>

Target::Target(int width, int height, int samples)
    : width_(width), height_(height), samples_(samples) {
  glGenTextures(1, &texture_);
  glBindTexture(GL_TEXTURE_2D, texture_);
  glTexStorage2D(GL_TEXTURE_2D, 1, GL_RGBA8, width, height);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  glGenFramebuffers(1, &frame_);
  glBindFramebuffer(GL_FRAMEBUFFER, frame_);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture_, 0);
  // Without multisampling both names mean one framebuffer, which Finish and the destructor check
  // for.
  drawn_frame_ = frame_;
  if (samples > 1) {
    glGenFramebuffers(1, &drawn_frame_);
    glBindFramebuffer(GL_FRAMEBUFFER, drawn_frame_);
    glGenRenderbuffers(1, &colour_);
    glBindRenderbuffer(GL_RENDERBUFFER, colour_);
    glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples, GL_RGBA8, width, height);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_RENDERBUFFER, colour_);
  }
  // Depth joins the framebuffer bound last, the drawn one. Its sample count must match the
  // colour's or the framebuffer is incomplete, so 1 becomes 0 beside the plain texture.
  glGenRenderbuffers(1, &depth_);
  glBindRenderbuffer(GL_RENDERBUFFER, depth_);
  glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples > 1 ? samples : 0, GL_DEPTH_COMPONENT24,
                                   width, height);
  glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_RENDERBUFFER, depth_);
}

Target::~Target() {
  glDeleteFramebuffers(1, &frame_);
  if (drawn_frame_ != frame_) glDeleteFramebuffers(1, &drawn_frame_);
  glDeleteRenderbuffers(1, &colour_);
  glDeleteRenderbuffers(1, &depth_);
  glDeleteTextures(1, &texture_);
}

void Target::Begin() const {
  glBindFramebuffer(GL_FRAMEBUFFER, drawn_frame_);
  glViewport(0, 0, width_, height_);
}

void Target::Finish() const {
  // Depth isn't needed after drawing, so the driver may drop it. This acts on the bound
  // framebuffer, so the one from Begin must still be bound.
  const GLenum depth = GL_DEPTH_ATTACHMENT;
  glInvalidateFramebuffer(GL_FRAMEBUFFER, 1, &depth);
  if (drawn_frame_ == frame_) return;
  glBindFramebuffer(GL_READ_FRAMEBUFFER, drawn_frame_);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, frame_);
  glBlitFramebuffer(0, 0, width_, height_, 0, 0, width_, height_, GL_COLOR_BUFFER_BIT, GL_NEAREST);
}

void Target::Show() const {
  glBindFramebuffer(GL_READ_FRAMEBUFFER, frame_);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, 0);
  glBlitFramebuffer(0, 0, width_, height_, 0, 0, width_, height_, GL_COLOR_BUFFER_BIT, GL_NEAREST);
}

void Target::Read(void* pixels, int row_bytes) const {
  glBindFramebuffer(GL_FRAMEBUFFER, frame_);
  // GL counts a row in pixels, here of four bytes: 1024 row bytes are 256 pixels. The setting
  // belongs to the context, so it goes back to 0 for later reads.
  glPixelStorei(GL_PACK_ROW_LENGTH, row_bytes / 4);
  glReadPixels(0, 0, width_, height_, GL_BGRA_EXT, GL_UNSIGNED_BYTE, pixels);
  glPixelStorei(GL_PACK_ROW_LENGTH, 0);
}
