/*
 * Plays out one damage number and then removes its own object. OpenWindows picks a style, writes
 * the number, starts the tweens for its size and place, and leaves the rest to the IEnum_Life
 * routine, which waits and destroys the host. A value of zero or less destroys the host at once,
 * with nothing shown.
 */
#include "landing/fish_dmg_text.hpp"

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"

COMPONENT(FishDmgText);

namespace {

struct Style {
  const char* name;
  float size;
  int banner;  // text; 0 for none
};
constexpr Style normal{"Normal", 1, 0}, critical{"Critical", 1.1f, 5053},
    double_critical{"Double", 1.1f, 5398}, tension{"Tension", 0.8f, 5703};

}  // namespace

void FishDmgText::OpenWindows(float f_Valum, bool f_CriticalFlg, bool f_DoubleFlg,
                              bool f_TensionFlg) {
  if (!Host().ShownInTree()) return;
  if (f_Valum <= 0) return Host().Destroy();
  // The flags rank critical, double, tension: a hit with several set takes the first.
  const Style& style = f_CriticalFlg  ? critical
                       : f_DoubleFlg  ? double_critical
                       : f_TensionFlg ? tension
                                      : normal;
  constexpr Vec3 rest{68, 55.5f, 0};
  Object& number = Host().Part(style.name);
  number.EachChild([&](Object& label) {
    CommonScr::SetText(label, "-" + Text::Plain(static_cast<int64_t>(f_Valum)));
  });
  number.Show();
  number.SetScale(0.5f);
  TheEngine().tweens.Scale(number, style.size, 0.1f);
  TheEngine().tweens.Position(number, rest, 0.2f);
  if (style.banner) {
    Host().Part("Banner").Show();
    CommonScr::SetText(Host().Part("Banner/Text"), style.banner);
  }
  StartRoutine(IEnum_Life(style.banner != 0));
}

Routine FishDmgText::IEnum_Life(bool has_banner) {
  if (has_banner) {
    co_await Seconds(0.3f);
    TheEngine().tweens.Alpha(Host(), 0, 0.4f);
  }
  // Comes on top of the banner's wait, so 1.6 seconds in all with a banner and 1.3 without.
  co_await Seconds(1.3f);
  Host().Destroy();
}
