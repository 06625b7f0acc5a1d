/*
 * Shows the map of areas, which scrolls sideways, and leads from a pin to the area's page.
 * UI_World opens and closes UI_WorldPage, and closes UI_LocalPage both times. A press on a pin
 * stores the area in SaveData's LocalMapIndex, and the page, the purchase and the effect after it
 * work from that. ArrowFlg is shared: UI_LocalPage switches it as well, and Update shows the
 * result.
 */
#include "lobby/ui_world.hpp"

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/scroll_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/offer.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/area_pin.hpp"
#include "lobby/ui_local_page.hpp"
#include "rules/places.hpp"
#include "rules/size_records.hpp"

COMPONENT(UI_World);
COMPONENT(UI_WorldPage);

namespace {

constexpr const char* pins = "ScrollList/Pages/Map/Point";

const Struct_S_T_LocalPoint& RowOf(int area) {
  return Data().S_T_LocalPoint_Data.At(area);
}

}  // namespace

void UI_World::Created() {
  OnPress("Btn_Back", &UI_World::Btn_Back);
}

void UI_World::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
  The<UI_WorldPage>()->OpenWindows(f_Flg);
  The<UI_LocalPage>()->OpenWindows(false);
  if (f_Flg) SoundManger::instance->BgmPlay(map_music, 1);
}

void UI_World::Btn_Back() {
  // UI_WorldPage sets this in Set_Windows, and closing by OpenWindows alone leaves it set.
  SaveData::instance->WorldFlg = false;
  OpenWindows(false);
  SoundManger::instance->BgmPlay(lobby_music, 1);
}

void UI_WorldPage::Created() {
  Part(pins).EachChild(
      [this](Object& pin) { OnPress(pin.Part("Point"), [this, &pin] { Btn_Stage(pin); }); });
}

void UI_WorldPage::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
  ArrowFlg = f_Flg;
}

void UI_WorldPage::Set_Windows() {
  SaveData::instance->WorldFlg = true;
  Set_WorldPage();

  // The map begins at the screen's left edge, however wide that is.
  auto& list = Part<ScrollList>("ScrollList");
  // The size comes first, as the position below is worked out from it. A map 3000 wide on a screen
  // of 1200 moves right by 900, half of the difference.
  list.SetSize(TheEngine().screen.Size());
  auto& map = Part<Sprite>("ScrollList/Pages/Map");
  map.Host().SetPosition({(map.Size().x - list.Size().x) / 2, 0, 0});
  const int level = Profile().Level;
  // Levels up to 11 start at a quarter of the way, 12 to 23 at half, and 24 and above at three
  // quarters.
  list.ScrollTo(list.Longest() * (level < 12 ? 0.25f : level < 24 ? 0.5f : 0.75f));
}

void UI_WorldPage::Set_WorldPage() {
  Part(pins).EachChild([this](Object& pin) {
    const int area = Text::ToInt(pin.Name());
    const auto& row = RowOf(area);
    ShowAreaPin(pin, row, CommonScr::IsAreaOpen(area), "Lv" + std::to_string(row.unlockLevel));
    pin.Part("Champion").SetScale(0);
    const float record = CommonScr::RecordFishSize(area), own = CommonScr::RecordMyFishSize(area);
    // The larger one shows: an own 52 beats a record of 50, and the icon then keeps its colours.
    CommonScr::SetText(pin.Part("Info/FishSize"), CommonScr::Centimetres(std::max(record, own)));
    pin.Part<Sprite>("Info/Icon").SetColour(record > own ? Colour::Hex(0) : Colour());
  });
}

void UI_WorldPage::Btn_Stage(Object& f_Obj) {
  const int area = Text::ToInt(f_Obj.Name());
  PlaySound(click_sound);
  // Stored even for a closed area, because Btn_PopupYes opens whichever area stands here.
  SaveData::instance->LocalMapIndex = area;
  if (CommonScr::IsAreaOpen(area)) return The<UI_LocalPage>()->OpenWindows(true);
  // Holds the area by value, so the question stays about the pin that was pressed.
  const auto offer = [area] {
    return Offer{.text = "[FFE904]" + CommonScr::Get_Language_Data(RowOf(area).LocalPointNameID) +
                         "[FFFFFF]" + CommonScr::Get_Language_Data(5160),
                 .prices = {CommonScr::PriceOfEarlyArea(area)},
                 .to_everybody = true};
  };
  Buy("Unlock", offer, [this] { Btn_PopupYes(); });
}

void UI_WorldPage::Btn_PopupYes() {
  CommonScr::OpenAreaEarly(SaveData::instance->LocalMapIndex);
  StartRoutine(CashMapOpen());
}

Routine UI_WorldPage::CashMapOpen() {
  const int area = SaveData::instance->LocalMapIndex;
  Part<Particles>("Effect").Emit(true);
  PlaySound(done_sound);
  co_await Seconds(0.5f);
  // Who has left the map meanwhile, or chosen another area, isn't led into it.
  if (OpenFlg && SaveData::instance->LocalMapIndex == area) The<UI_LocalPage>()->OpenWindows(true);
  Set_WorldPage();
  co_await Seconds(2);
  Part<Particles>("Effect").Emit(false);
}

// The arrows go while the player drags the map, and come back a moment later.
void UI_WorldPage::Update() {
  if (!OpenFlg) return;
  // They would drift over what is read above the map.
  Part("Clouds").Show(!Part<QuestionBox>("Unlock").OpenFlg && !The<UI_LocalPage>()->OpenFlg);
  const float now = Part<ScrollList>("ScrollList").Scrolled();
  const Screen& screen = TheEngine().screen;
  if (screen.Held() && now != scrolled_ && !dragged_) {
    dragged_ = true;
    ArrowFlg = false;
  }
  if (dragged_ && !screen.Held()) {
    dragged_ = false;
    // Asked again after the wait, as the window may have closed or an area's page opened by then.
    After(0.5f, [this] { ArrowFlg = OpenFlg && !The<UI_LocalPage>()->OpenFlg; });
  }
  // Kept after the comparison above and before ShowArrows, which reads it.
  scrolled_ = now;
  ShowArrows();
}

void UI_WorldPage::ShowArrows() {
  // At 0 just the right arrow shows, at 400 both, at 800 just the left one.
  constexpr float begins = 14, near_the_end = 750;
  Part("Arrows").Show(ArrowFlg);
  Part("Arrows/Left").Show(scrolled_ > begins);
  Part("Arrows/Right").Show(scrolled_ <= near_the_end);
}
