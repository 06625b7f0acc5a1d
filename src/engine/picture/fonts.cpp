#include "engine/picture/fonts.hpp"

#include <SDL_ttf.h>
#include <fcntl.h>
#include <sys/mman.h>
#include <unistd.h>

#include <cstdlib>
#include <filesystem>

#include "engine/base/failure.hpp"

namespace fs = std::filesystem;

namespace {

// The two cuts of one font lie in two files.
fs::path FindFont(const std::string& cut) {
  std::string home = std::getenv("HOME") ? std::getenv("HOME") : "";
  for (const std::string& folder :
       {std::string("/usr/share/fonts"), std::string("/usr/local/share/fonts"),
        home + "/.local/share/fonts", home + "/.fonts"}) {
    std::error_code ignored;
    auto options = fs::directory_options::skip_permission_denied;
    for (const auto& file : fs::recursive_directory_iterator(folder, options, ignored)) {
      std::string name = file.path().filename();
      if (name.starts_with("NotoSansCJK") && name.find("-" + cut + ".") != std::string::npos)
        return file.path();
    }
  }
  throw Failure("the font Noto Sans CJK " + cut + " is not installed (package fonts-noto-cjk)");
}

// One cut, opened once: that takes ten milliseconds and three megabytes, a change of size nothing.
class Font {
 public:
  explicit Font(const std::string& cut) {
    fs::path path = FindFont(cut);
    // Read in place: a glyph costs a quarter of what it does through a stream.
    int file = open(path.c_str(), O_RDONLY);
    length_ = file < 0 ? 0 : fs::file_size(path);
    bytes_ = mmap(nullptr, length_, PROT_READ, MAP_PRIVATE, file, 0);
    if (file >= 0) close(file);
    if (bytes_ == MAP_FAILED) throw Failure("the font " + path.string() + " can't be read");
    if (!TTF_WasInit()) TTF_Init();
    font_ = TTF_OpenFontRW(SDL_RWFromConstMem(bytes_, int(length_)), 1, 20);
    if (!font_) throw Failure("the font " + path.string() + " can't be used: " + TTF_GetError());
    TTF_SetFontHinting(font_, TTF_HINTING_LIGHT_SUBPIXEL);
  }
  ~Font() {
    TTF_CloseFont(font_);
    munmap(bytes_, length_);
  }

  TTF_Font* At(int pixels) {
    if (pixels != pixels_) TTF_SetFontSize(font_, pixels_ = pixels);
    return font_;
  }

 private:
  void* bytes_ = nullptr;
  size_t length_ = 0;
  TTF_Font* font_ = nullptr;
  int pixels_ = 20;
};

}  // namespace

TTF_Font* FontAt(bool bold, int pixels) {
  if (!bold) {
    static Font regular("Regular");
    return regular.At(pixels);
  }
  static Font thick("Bold");
  return thick.At(pixels);
}
