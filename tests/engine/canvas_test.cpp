/*
 * Draws on a window in memory and reads single pixels back to see what the canvas made of a
 * picture. The picture has a different colour in each quarter, so four pixels tell how it was
 * stretched, mirrored, turned, filled or clipped. The tests of text need no window: they compare
 * the sizes that TextSize gives, and two texts that break in the same way have the same size.
 */
#include "engine/picture/canvas.hpp"

#include <SDL.h>
#include <gmock/gmock.h>

#include "engine/base/assets.hpp"
#include "engine/base/project_folder.hpp"
#include "engine/picture/theme.hpp"
#include "engine/picture/window.hpp"

using testing::AllOf;
using testing::Ge;
using testing::Le;

namespace {

class CanvasPictures : public testing::Test {
 protected:
  void SetUp() override {
    canvas.Begin();
    // The ground is black, so a pixel that nothing was drawn on reads as a dot.
    SDL_SetRenderDrawColor(window->Renderer(), 0, 0, 0, 255);
    SDL_RenderClear(window->Renderer());
  }

  // Red, green, blue, white or a dot for nothing, in the four quarters around a place, row by row.
  std::string Quarters(Vec2 place) const {
    std::string quarters;
    for (Vec2 way : {Vec2{-10, 10}, Vec2{10, 10}, Vec2{-10, -10}, Vec2{10, -10}}) {
      // Places count from the middle of the window with y upwards, while pixels count from the top
      // left. The first quarter around {100, -100} is thus read at x = 730, y = 450.
      SDL_Rect pixel{int(640 + place.x + way.x), int(360 - place.y - way.y), 1, 1};
      uint32_t colour = 0;
      SDL_RenderReadPixels(window->Renderer(), &pixel, SDL_PIXELFORMAT_ARGB8888, &colour, 4);
      // Anything above 0 counts as lit, so a faded red is still an 'r'.
      bool red = colour >> 16 & 0xFF, green = colour >> 8 & 0xFF, blue = colour & 0xFF;
      quarters += red && green && blue ? 'w' : red ? 'r' : green ? 'g' : blue ? 'b' : '.';
    }
    return quarters;
  }

  Assets assets{{ProjectFolder() / "assets", ProjectFolder() / "tests/assets"}};
  Theme theme{assets};
  std::unique_ptr<Window> window = Window::InMemory(1280, 720);
  // Comes last because it is built from the window, the assets and the theme above it.
  Canvas canvas{window->Renderer(), assets, theme};
};

}  // namespace

TEST_F(CanvasPictures, AreStretchedMirroredTurnedAndFilled) {
  struct Case {
    Spot spot;
    float fill;
    Canvas::Fill from;
    const char* quarters;
  };
  const auto left = Canvas::Fill::FromLeft, bottom = Canvas::Fill::FromBottom;
  // Unchanged, the quarters read "rgbw". A turn of 90 goes against the clock: green comes from the
  // upper right to the upper left, which gives "gwrb". The fill is cut from the picture before it
  // is mirrored or turned, so half from the left leaves red and blue, which a mirrored picture
  // shows at its right and a turned one at its bottom. At a scale of 0.4 the picture reaches 8 to
  // either side, short of the 10 at which Quarters looks.
  for (const Case& each :
       {Case{{.at = {0, 0}}, 1, left, "rgbw"},
        Case{{.at = {100, 0}, .scale = {-1, 1}}, 1, left, "grwb"},
        Case{{.at = {200, 0}, .scale = {1, -1}}, 1, left, "bwrg"},
        Case{{.at = {300, 0}, .turn = 90}, 1, left, "gwrb"},
        Case{{.at = {0, 100}}, 0.5f, left, "r.b."}, Case{{.at = {100, 100}}, 0.5f, bottom, "..bw"},
        Case{{.at = {200, 100}, .scale = {-1, 1}}, 0.5f, left, ".r.b"},
        Case{{.at = {300, 100}, .turn = 90}, 0.5f, left, "..rb"},
        Case{{.at = {0, -100}, .scale = {0.4f, 1}}, 1, left, "...."},
        Case{{.at = {100, -100}, .alpha = 0}, 1, left, "...."}}) {
    canvas.Sprite(each.spot, {40, 40}, "Quarters", {}, each.fill, each.from);
    EXPECT_EQ(Quarters(each.spot.at), each.quarters) << each.spot.at.x << " " << each.spot.at.y;
  }
}

TEST_F(CanvasPictures, ShowOnlyWhatAllClipsLeave) {
  // This clip leaves x from -40 to 0 and y from -40 to 40, the next one x from -40 to 40 and y
  // from 0 to 40. Together they leave the upper left quarter, which is red.
  canvas.Clip({.at = {-20, 0}}, {40, 80});
  canvas.Clip({.at = {0, 20}}, {80, 40});
  canvas.Sprite({}, {40, 40}, "Quarters");
  canvas.Unclip();
  // One Unclip takes away the second clip alone. The first still hides this picture, which begins
  // at y = -80.
  canvas.Sprite({.at = {0, -100}}, {40, 40}, "Quarters");
  canvas.Clip({.at = {300, 0}}, {40, 40});
  // Without a clip this would colour the lower left quarter around {0, 0}, so "r..." also shows
  // that an empty overlap hides everything.
  canvas.Sprite({.at = {-20, -30}}, {40, 40}, "Quarters");  // the clips have nothing in common
  canvas.Unclip();
  canvas.Unclip();
  EXPECT_EQ(Quarters({0, 0}), "r...");
  EXPECT_EQ(Quarters({0, -100}), "....");
  // The same picture at the same place appears once both clips are gone.
  canvas.Sprite({.at = {0, -100}}, {40, 40}, "Quarters");
  EXPECT_EQ(Quarters({0, -100}), "rgbw");
}

TEST(CanvasText, StaysInItsBoxInEveryLanguage) {
  TextLook look{.size = 20, .width = 180, .height = 50};
  for (const char* text :
       {"Bends early, so that small fish are felt at once, and keeps its strength.",
        "작은 입질도 바로 느껴지고 큰 물고기도 끝까지 버텨 냅니다. 가볍고 빠릅니다.",
        "軽くて素早い竿。小さな魚のアタリもすぐに伝わり、大物にも最後まで耐えてくれます。",
        "轻巧迅捷，小鱼咬钩立刻就能感觉到，也能承受大鱼到最后一刻，值得信赖。",
        "Donaudampfschifffahrtsgesellschaft"}) {
    // The last text has no space to break at and has to fit all the same. A width of up to 2
    // beyond the box is let pass.
    Vec2 size = Canvas::TextSize(text, look);
    EXPECT_THAT(size.x, AllOf(Ge(100), Le(182))) << text;
    EXPECT_THAT(size.y, AllOf(Ge(10), Le(50))) << text;
  }
}

TEST(CanvasText, ReadsColourMarksAndLineBreaks) {
  TextLook look;
  auto size = [&](const char* text) { return Canvas::TextSize(text, look); };
  EXPECT_EQ(size("[FF9900]Max[-] / 30"), size("Max / 30"));
  EXPECT_EQ(size("[-]Max[FF9900]"), size("Max"));
  // Two digits in brackets are shown as they stand and take up room, unlike the six of a colour.
  EXPECT_GT(size("[12] Max").x, size("Max").x) << "a bracket is no mark by itself";
  EXPECT_EQ(size("one\r\ntwo\r"), size("one\ntwo"));
  // A line break at the end opens another line, though it is empty.
  EXPECT_EQ(size("one\ntwo\n").y, size("a\nb\nc").y);
}

TEST(CanvasText, KeepsWordsWhole) {
  for (auto [text, lines] : {std::pair{"Refill floats or lines", "Refill\nfloats or\nlines"},
                             {"新しいチューニング", "新しい\nチューニング"}}) {
    // Measured without a limit, the wanted lines give their own widest width. A box 4 wider than
    // that must make the text break at the same places.
    const Vec2 size = Canvas::TextSize(lines, {});
    EXPECT_EQ(Canvas::TextSize(text, {.width = size.x + 4}), size) << text;
  }
}

TEST(CanvasText, PartsNoPhraseUnlessThatTakesAnotherLine) {
  // The wide boxes break between phrases. In the last case, at 165, the break is expected within
  // one.
  for (auto [text, lines, width] :
       {std::tuple{"特別な日だけのエサ。補充はできない。", "特別な日だけのエサ。\n補充はできない。",
                   345.0f},
        {"イベントショップで景品と交換できる。", "イベントショップで景品と\n交換できる。", 345.0f},
        {"饲料由小鱼分食。长大后会留下礼物。", "饲料由小鱼分食。\n长大后会留下礼物。", 305.0f},
        {"新しい装備を手に入れましょう。", "新しい装備を手に\n入れましょう。", 165.0f}})
    EXPECT_EQ(Canvas::TextSize(text, {.width = width}), Canvas::TextSize(lines, {})) << text;
}
