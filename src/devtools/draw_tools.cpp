// Card draws and luxury boxes, by the thousand.
#include "data/define_data.hpp"
#include "devtools/developer_tool.hpp"
#include "devtools/draw_loops.hpp"
#include "devtools/draw_simulators.hpp"
#include "engine/base/failure.hpp"
#include "engine/scene/the.hpp"

namespace {

// Makes a tool of any function that takes a count. The count is checked before draw is called, so
// 0 or 100001 throws and nothing is drawn. The inner lambda holds its own copy of draw, because
// the tool is used long after this call has returned.
DeveloperTool Counts(const char* name, std::function<void(int)> draw) {
  return {name, {"how often"}, [draw](const Typed& typed) -> std::string {
            constexpr int most = 100000;
            const int count = typed.Number(0);
            if (count < 1 || count > most) throw Failure("from 1 to " + std::to_string(most));
            draw(count);
            return "The log tells what they bring";
          }};
}

// The windows' own buttons, pressed again and again: see DrawLoops.
std::string KeepDrawing(bool free) {
  DefineData& set = *DefineData::instance;
  const auto loops = The<DrawLoops>();
  if (!loops) throw Failure("only in the lobby");
  // One switch serves both tools and flips with every use, whichever of them it is. If paid draws
  // are going on, the tool for free ones turns them off, and has to be used again to start its
  // own.
  set.DebugGachaDia_1 = set.DebugGachaDia_1 == 0;
  set.DebugFreeGachaFlg = free && set.DebugGachaDia_1;
  if (!set.DebugGachaDia_1) return "Draws wait for the player again";
  // Only the free loop has to be started here, as DrawLoops::Start has already started the paid
  // one. Both wait for the same flag, so the paid loop wakes as well.
  if (free) loops->DebugFreeGacha();
  return free ? "Open the card draws: they go on by themselves"
              : "Draw cards once: it goes on by itself";
}

std::string Test_Gach(const Typed&) {
  const auto loops = The<DrawLoops>();
  if (!loops) throw Failure("only in the lobby");
  loops->Test_Gach();
  return "They open one after the other";
}

}  // namespace

DeveloperTools DrawTools() {
  // These two fix the kind of draw and leave the count open, which is the form that Counts takes.
  // Debug_FreeItemData has that form already.
  const auto of = [](GachaType type) { return [type](int count) { Debug_ItemData(type, count); }; };
  const auto box = [](LuxuryWay way) {
    return [way](int count) { DebugLuxuryBox_Test(way, count); };
  };
  return {"Draws",
          {Counts("5+1 cards for diamonds", of(GachaType::Five)),
           Counts("1 card for diamonds or a key", of(GachaType::One)),
           Counts("5 cards for gold keys", of(GachaType::KeyFive)),
           Counts("Free cards", Debug_FreeItemData),
           Counts("Luxury boxes", box(LuxuryWay::One)),
           Counts("Luxury boxes with three cards", box(LuxuryWay::ThreeCards)),
           {"Check what can be drawn",
            {},
            [](const Typed&) -> std::string {
              Test_Gach2();
              return "The log tells what is missing";
            }},
           {"Keep drawing paid cards", {}, [](const Typed&) { return KeepDrawing(false); }},
           {"Keep drawing free cards", {}, [](const Typed&) { return KeepDrawing(true); }},
           {"Open 501 luxury boxes", {}, Test_Gach}}};
}
