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

Letters letters = Letters::Korean;

// One cut. To open it takes ten milliseconds and three megabytes, a change of size nothing.
class Font {
 public:
  explicit Font(const std::string& cut) : path_(FindFont(cut)) {
    // Read in place: a glyph costs a quarter of what it does through a stream.
    int file = open(path_.c_str(), O_RDONLY);
    length_ = file < 0 ? 0 : fs::file_size(path_);
    bytes_ = mmap(nullptr, length_, PROT_READ, MAP_PRIVATE, file, 0);
    if (file >= 0) close(file);
    if (bytes_ == MAP_FAILED) throw Failure("the font " + path_.string() + " can't be read");
    if (!TTF_WasInit()) TTF_Init();
  }
  ~Font() {
    if (font_) TTF_CloseFont(font_);
    munmap(bytes_, length_);
  }

  TTF_Font* At(int pixels) {
    if (!font_ || opened_ != letters) Open();
    if (pixels != pixels_) TTF_SetFontSize(font_, pixels_ = pixels);
    return font_;
  }

 private:
  void Open() {
    if (font_) TTF_CloseFont(font_);
    // The file holds a face for each language, in the order of the names above.
    SDL_RWops* bytes = SDL_RWFromConstMem(bytes_, static_cast<int>(length_));
    font_ = TTF_OpenFontIndexRW(bytes, 1, pixels_ = 20, static_cast<long>(letters));
    if (!font_) throw Failure("the font " + path_.string() + " can't be used: " + TTF_GetError());
    TTF_SetFontHinting(font_, TTF_HINTING_LIGHT_SUBPIXEL);
    opened_ = letters;
  }

  fs::path path_;
  void* bytes_ = nullptr;
  size_t length_ = 0;
  TTF_Font* font_ = nullptr;
  int pixels_ = 0;
  Letters opened_ = letters;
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

void SetLetters(Letters wanted) {
  letters = wanted;
}
