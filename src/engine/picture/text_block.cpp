#include "engine/picture/text_block.hpp"

#include <SDL_ttf.h>

#include <algorithm>

#include "engine/picture/fonts.hpp"
#include "engine/picture/theme.hpp"

namespace {

constexpr float line_distance = 1.3f;     // in sizes of the font, as are the next two
constexpr float capitals_middle = 0.37f;  // above the baseline; that of Han and Hangul too
constexpr float reach = 0.66f;            // of letters, from there up and down
constexpr float smallest = 0.4f;          // a text that would have to shrink further is cut instead

size_t NextLetter(std::string_view text, size_t at) {
  do at++;
  while (at < text.size() && (text[at] & 0xC0) == 0x80);
  return at;
}

bool IsHanOrKana(std::string_view text, size_t at) {
  auto lead = static_cast<uint8_t>(text[at]);
  return (lead >= 0xE3 && lead <= 0xE9) || lead == 0xEF;
}

// Foreign words in Japanese: チューニング.
bool IsKatakana(std::string_view text, size_t at) {
  std::string_view letter = text.substr(at, 3);
  return letter >= "ァ" && letter <= "ー" && letter != "・";
}

// Whether a line may end here. Han and Kana know no blanks, but foreign words stay whole, and no
// line begins with a mark that closes something.
bool MayBreak(std::string_view text, size_t before, size_t at) {
  if (text[before] == ' ') return text[at] != ' ';
  if (!IsHanOrKana(text, before) && !IsHanOrKana(text, at)) return false;
  if (IsKatakana(text, before) && IsKatakana(text, at)) return false;
  constexpr std::string_view closing = "、。，．・：；！？）」』】》〉…ーっゃゅょ";
  return closing.find(text.substr(at, NextLetter(text, at) - at)) == std::string_view::npos &&
         text[at] != ' ';
}

// Whether a break that is allowed parts no word: behind a mark, and in Japanese behind the little
// words that end a phrase.
bool EndsPhrase(std::string_view text, size_t before, size_t at) {
  if (text[before] == ' ') return true;
  constexpr std::string_view marks = "、。，．・：；！？）」』】》〉…";
  constexpr std::string_view particles = "はがをにでとのもへやてなるたらばくつ";
  constexpr std::string_view first = "ぁ", last = "ん";
  const std::string_view letter = text.substr(before, 3), next = text.substr(at, 3);
  return marks.find(letter) != std::string_view::npos ||
         (particles.find(letter) != std::string_view::npos && (next < first || next > last));
}

// Letters may reach into those already there. The opacity is a pixel's uppermost byte, so that the
// greater of two pixels is the one that covers more.
void Lay(const SDL_Surface* letters, SDL_Surface* picture, int x, int y) {
  int width = std::min(letters->w, picture->w - x);
  for (int row = std::max(0, -y); row < letters->h && y + row < picture->h; row++) {
    auto* from = reinterpret_cast<const uint32_t*>(static_cast<const char*>(letters->pixels) +
                                                   row * letters->pitch);
    auto* to = reinterpret_cast<uint32_t*>(static_cast<char*>(picture->pixels) +
                                           (y + row) * picture->pitch);
    for (int column = 0; column < width; column++)
      to[x + column] = std::max(to[x + column], from[column]);
  }
}

}  // namespace

TextBlock::TextBlock(std::string_view text, const TextLook& look, float pixels_per_unit,
                     const Theme* theme)
    : look_(look) {
  ReadMarks(text, theme);
  const int full = std::max(1, static_cast<int>(std::lround(look.size * pixels_per_unit)));
  const float width = look.width * pixels_per_unit, height = look.height * pixels_per_unit;
  for (pixels_ = full;; pixels_--) {
    // Widths grow with the size of the font, so that one size measures for all.
    const float room = width * float(full) / float(pixels_);
    const bool whole = Break(full, room, false);
    const bool fits = height == 0 || (whole && float(Height()) <= height);
    if (!fits && float(pixels_) > float(full) * smallest) continue;
    // Phrases stay whole where that takes no more lines.
    const std::vector<Line> lines = lines_;
    if (lines.size() > 1) Break(full, room, true);
    if (lines_.size() > lines.size()) lines_ = lines;
    return;
  }
}

void TextBlock::ReadMarks(std::string_view text, const Theme* theme) {
  constexpr size_t mark_length = 8;  // "[RRGGBB]"
  std::vector<Colour> open{look_.colour};
  colours_ = {{0, look_.colour}};
  for (size_t at = 0; at < text.size(); at++) {
    std::string_view rest = text.substr(at);
    Colour colour;
    if (rest.starts_with("[-]")) {
      if (open.size() > 1) open.pop_back();
      at += 2;
    } else if (rest.size() >= mark_length && rest[0] == '[' && rest[mark_length - 1] == ']' &&
               ReadColour(rest.substr(1, mark_length - 2), colour)) {
      const BoxLook* shown = theme ? theme->Box(rest.substr(1, mark_length - 2)) : nullptr;
      open.push_back(shown ? shown->fill : colour);
      at += mark_length - 1;
    } else {
      if (text[at] != '\r') text_ += text[at];
      continue;
    }
    colours_.push_back({text_.size(), open.back()});
  }
}

// False where a word didn't fit into a line of its own.
bool TextBlock::Break(int pixels, float width, bool phrases) {
  lines_.clear();
  bool whole = true;
  for (size_t begin = 0; begin <= text_.size();) {
    size_t end = std::min(text_.find('\n', begin), text_.size());
    do {
      size_t line_end = width > 0 ? LineEnd(begin, end, pixels, width, phrases, whole) : end;
      size_t shown_end = line_end;
      while (line_end < end && shown_end > begin && text_[shown_end - 1] == ' ') shown_end--;
      lines_.push_back({begin, shown_end});
      begin = line_end;
      while (begin < end && text_[begin] == ' ') begin++;
    } while (begin < end);
    begin = end + 1;
  }
  return whole;
}

size_t TextBlock::LineEnd(size_t begin, size_t end, int pixels, float width, bool phrases,
                          bool& whole) const {
  std::string line = text_.substr(begin, end - begin);
  int extent = 0, letters = 0;
  TTF_MeasureUTF8(FontAt(look_.bold, pixels), line.c_str(), static_cast<int>(width), &extent,
                  &letters);
  size_t fits = 0, last_break = 0, last_phrase = 0;
  for (size_t before = 0; letters-- > 0 && fits < line.size(); before = fits) {
    fits = NextLetter(line, fits);
    if (fits >= line.size() || !MayBreak(line, before, fits)) continue;
    last_break = fits;
    if (phrases && EndsPhrase(line, before, fits)) last_phrase = fits;
  }
  // A blank behind the line may stand out of it.
  while (fits < line.size() && line[fits] == ' ') last_phrase = last_break = ++fits;
  if (fits >= line.size()) return end;
  if (last_break > 0) return begin + (last_phrase > 0 ? last_phrase : last_break);
  whole = false;
  return begin + std::max(fits, NextLetter(line, 0));
}

int TextBlock::Measure(size_t begin, size_t end) const {
  int width = 0, height = 0;
  std::string part = text_.substr(begin, end - begin);
  TTF_SizeUTF8(FontAt(look_.bold, pixels_), part.c_str(), &width, &height);
  return width;
}

int TextBlock::LineDistance() const {
  return static_cast<int>(std::lround(float(pixels_) * line_distance));
}

int TextBlock::Width() const {
  int widest = 0;
  for (const Line& line : lines_) widest = std::max(widest, Measure(line.begin, line.end));
  return widest;
}

int TextBlock::Height() const {
  return pixels_ + int(lines_.size() - 1) * LineDistance();
}

SDL_Surface* TextBlock::Draw() const {
  int width = Width();
  if (width == 0) return nullptr;
  int margin = static_cast<int>(std::ceil(float(pixels_) * (reach - 0.5f)));
  SDL_Surface* picture =
      SDL_CreateRGBSurfaceWithFormat(0, width, Height() + 2 * margin, 32, SDL_PIXELFORMAT_ARGB8888);
  if (!picture) return nullptr;
  int baseline = margin + static_cast<int>(std::lround(float(pixels_) * (0.5f + capitals_middle)));
  for (const Line& line : lines_) {
    int free = width - Measure(line.begin, line.end);
    int left = look_.align == Align::Left ? 0 : look_.align == Align::Right ? free : free / 2;
    for (size_t i = 0; i < colours_.size(); i++) {
      size_t next = i + 1 < colours_.size() ? colours_[i + 1].at : text_.size();
      size_t begin = std::max(colours_[i].at, line.begin), end = std::min(next, line.end);
      if (begin >= end) continue;
      std::string part = text_.substr(begin, end - begin);
      Colour colour = colours_[i].colour;
      TTF_Font* font = FontAt(look_.bold, pixels_);
      SDL_Surface* letters =
          TTF_RenderUTF8_Blended(font, part.c_str(), {colour.r, colour.g, colour.b, 255});
      if (!letters) continue;
      Lay(letters, picture, left + Measure(line.begin, begin), baseline - TTF_FontAscent(font));
      SDL_FreeSurface(letters);
    }
    baseline += LineDistance();
  }
  return picture;
}
