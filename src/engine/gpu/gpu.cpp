/*
 * Opens an OpenGL ES 3 context, either on an SDL window or through EGL with no surface at all, and
 * makes it current. Each constructor ends with Look, which asks the new context for its renderer's
 * name, so the context has to be current by then. Use makes it current again after another has
 * taken its place.
 */
#include "engine/gpu/gpu.hpp"

#include <EGL/egl.h>
#include <EGL/eglext.h>
#include <GLES3/gl3.h>
#include <SDL.h>

#include <string_view>

#include "engine/base/failure.hpp"

namespace {

[[noreturn]] void Fail() {
  throw Failure("there is no OpenGL ES 3.0, with which it draws its pictures");
}

class WindowGpu : public Gpu {
 public:
  explicit WindowGpu(SDL_Window* window) : window_(window) {
    // SDL reads these attributes when it creates the context, so they come first.
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    context_ = SDL_GL_CreateContext(window);
    if (!context_) Fail();
    Look();
  }
  ~WindowGpu() override { SDL_GL_DeleteContext(context_); }
  void Use() override { SDL_GL_MakeCurrent(window_, context_); }

 private:
  SDL_Window* window_;
  SDL_GLContext context_;
};

class MemoryGpu : public Gpu {
 public:
  MemoryGpu() {
    // Mesa's surfaceless platform needs no display server. Where it can't be initialised, the
    // default display is tried before giving up.
    display_ = eglGetPlatformDisplay(EGL_PLATFORM_SURFACELESS_MESA, EGL_DEFAULT_DISPLAY, nullptr);
    if (!eglInitialize(display_, nullptr, nullptr)) {
      display_ = eglGetDisplay(EGL_DEFAULT_DISPLAY);
      if (!eglInitialize(display_, nullptr, nullptr)) Fail();
    }
    // Left out, EGL_SURFACE_TYPE would ask for window support; 0 also accepts configs without it.
    const EGLint wanted[] = {EGL_SURFACE_TYPE, 0, EGL_RENDERABLE_TYPE, EGL_OPENGL_ES3_BIT,
                             EGL_NONE};
    const EGLint version[] = {EGL_CONTEXT_MAJOR_VERSION, 3, EGL_NONE};
    EGLConfig config{};
    EGLint count = 0;
    eglBindAPI(EGL_OPENGL_ES_API);
    if (!eglChooseConfig(display_, wanted, &config, 1, &count) || count == 0) Fail();
    context_ = eglCreateContext(display_, config, EGL_NO_CONTEXT, version);
    if (!context_ || !eglMakeCurrent(display_, EGL_NO_SURFACE, EGL_NO_SURFACE, context_)) Fail();
    Look();
  }
  ~MemoryGpu() override { eglDestroyContext(display_, context_); }
  void Use() override { eglMakeCurrent(display_, EGL_NO_SURFACE, EGL_NO_SURFACE, context_); }

 private:
  EGLDisplay display_;
  EGLContext context_;
};

}  // namespace

std::unique_ptr<Gpu> Gpu::InWindow(SDL_Window* window) {
  return std::make_unique<WindowGpu>(window);
}

std::unique_ptr<Gpu> Gpu::InMemory() {
  return std::make_unique<MemoryGpu>();
}

void Gpu::Look() {
  // glGetString gives null without a current context; the empty name then matches no driver and
  // software_ stays false.
  auto* name = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
  std::string_view renderer = name ? name : "";
  for (const char* driver : {"llvmpipe", "softpipe", "SwiftShader"})
    if (renderer.find(driver) != renderer.npos) software_ = true;
}
