/*
 * Runs the page where the player picks a place within one area, and a popup that describes a
 * single place. Both read the area from SaveData's LocalMapIndex, so that must be set before they
 * open. Set_Windows names the pins after stage keys, a press reads the name back, and Set_Info
 * writes the choice into SaveData at once. Btn_Go then shows a tip and has the Fishing scene
 * loaded.
 */
#include "lobby/ui_local_page.hpp"

#include "app_shell/scene_manager.hpp"
#include "data/data_table.hpp"
#include "data/name_and_value.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/ui_world.hpp"
#include "lobby/ui_world_point.hpp"
#include "rules/achievements.hpp"
#include "rules/places.hpp"
#include "rules/size_records.hpp"

COMPONENT(UI_LocalPage);
COMPONENT(UI_Point_Popup);

namespace {

constexpr int departure = 33;

bool InLobby() {
  return TheEngine().scenes.Active() == "Lobby";
}
// The stage key of the area's first place. The other places follow it without gaps, which both the
// naming of the pins and PointMapIndex rely on.
int FirstPlace() {
  return CommonScr::PlacesOf(SaveData::instance->LocalMapIndex).Start;
}
// The table counts in tenths of a metre: 15 and 40 become 1.5 and 4 metres.
std::string Depth(const Struct_S_T_Stage& stage) {
  constexpr float to_metres = 10;
  return Text::Plain(float(stage.WaterDepthMin) / to_metres) + "m ~ " +
         Text::Plain(float(stage.WaterDepthMax) / to_metres) + "m";
}

}  // namespace

void UI_LocalPage::Created() {
  OnPress("Frame/Btn_Go", &UI_LocalPage::Btn_Go);
  Part("Frame/Point").EachChild([this](Object& pin) {
    OnPress(pin.Part("Point"), [this, &pin] { Btn_Stage(pin); });
  });
}

void UI_LocalPage::OpenWindows(bool f_Flg) {
  // Set_Windows looks the area up with At, so an area without a row doesn't open.
  if (f_Flg && !Data().S_T_LocalPoint_Data.Holds(SaveData::instance->LocalMapIndex)) return;
  // A second closing must not reach the last line, which would turn the world page's arrows on.
  if (!f_Flg && !OpenFlg) return;
  GameWindow::OpenWindows(f_Flg);
  if (f_Flg) PlaySound(open_sound);
  if (auto world = The<UI_WorldPage>(); InLobby() && world) world->ArrowFlg = !f_Flg;
}

void UI_LocalPage::Set_Windows() {
  const SaveData& way = *SaveData::instance;
  // Kept before Set_Info below overwrites PointMapIndex; Btn_Go compares the two.
  NowPointMapIndex = way.PointMapIndex;
  int stage = FirstPlace();
  for (const auto& pin : Part("Frame/Point").Children()) {
    pin->SetName(std::to_string(stage++));
    pin->Part("Plate").Hide();
  }
  Part<Sprite>("Frame/Map")
      .SetPicture(Data().S_T_LocalPoint_Data.At(way.LocalMapIndex).LocalPointImageName);
  Write("Frame/Btn_Go/Text", InLobby() ? 5146 : 5313);
  OpenStartPopUp(false);
  Open_RecordWindows();
  // In the lobby the first place is chosen beforehand, elsewhere the stage that the save holds.
  Set_Info(InLobby() ? FirstPlace() : way.StageMapIndex);
}

void UI_LocalPage::Btn_Stage(Object& f_Obj) {
  PlaySound(tap_sound);
  Set_Info(Text::ToInt(f_Obj.Name()));
}

void UI_LocalPage::Set_Info(int f_Index) {
  const DataTable& data = Data();
  const auto& stage = data.S_T_Stage_Data.At(f_Index);
  SaveData& way = *SaveData::instance;
  way.StageMapIndex = f_Index;
  // Places count from 1: with a first stage of 7, stage 9 is place 3.
  way.PointMapIndex = f_Index - FirstPlace() + 1;
  Part("Frame/Point").EachChild([&](Object& pin) {
    const bool chosen = Text::ToInt(pin.Name()) == f_Index;
    pin.Part<Sprite>("Point/Img/Pin").SetPicture(chosen ? "Icon_point" : "Icon_point2");
    pin.Part("Ring").Show(chosen);
    if (chosen)
      TheEngine().tweens.Play(pin.Part("Point/Img"));
    else
      TheEngine().tweens.Rewind(pin.Part("Point/Img"));
  });

  auto text = [](int id) { return CommonScr::Get_Language_Data(id); };
  const auto& area = data.S_T_LocalPoint_Data.At(way.LocalMapIndex);
  Write("Frame/Title", text(area.LocalPointNameID) + " - " + text(stage.StageNameStringID));
  Write("Frame/Depth", CommonScr::NameAndValue(5147, Depth(stage)));
  Write("Frame/Ground", CommonScr::NameAndValue(5148, text(stage.WaterGrassStringID)));
  Write("Frame/Desc", stage.StageDescriptionStringID);
}

void UI_LocalPage::Open_RecordWindows() {
  const int area = SaveData::instance->LocalMapIndex;
  const float record = CommonScr::RecordFishSize(area), own = CommonScr::RecordMyFishSize(area);
  Write("Frame/Best/Size", CommonScr::Centimetres(record));
  Write("Frame/My/Size", CommonScr::Centimetres(own));
  // An own fish as large as the record counts as the record.
  Part<Sprite>("Frame/Best/Icon").SetColour(own >= record ? Colour() : Colour::Hex(0));
}

void UI_LocalPage::Btn_Go() {
  PlaySound(InLobby() ? leave_sound : click_sound);
  // Away from the lobby, choosing the place where the player already is just closes the page, with
  // no new loading.
  if (!InLobby() && NowPointMapIndex == SaveData::instance->PointMapIndex)
    return OpenWindows(false);
  // Gone before the routine starts, so a second press can't start another departure.
  Part("Frame/Btn_Go").Hide();
  AchieveSystem::Set_AchieveCondition(AchieveType::GoFishing, 0);
  OpenStartPopUp(true);
}

// The guide stands where the map was.
void UI_LocalPage::OpenStartPopUp(bool f_Flg) {
  Part("Start").Show(f_Flg);
  Part("Frame/Map").Show(!f_Flg);
  Part("Frame/Point").Show(!f_Flg);
  if (f_Flg) StartRoutine(IEnum_Start());
}

Routine UI_LocalPage::IEnum_Start() {
  constexpr int first_tip = 5155, tips = 5;
  Write("Start/Tip/Text", first_tip + TheEngine().random.Int(0, tips));
  Part("Start/Tip").SetScale(0);
  co_await RealSeconds(0.5f);
  Part("Start/Tip").SetScale(1);
  co_await RealSeconds(0.5f);
  PlaySound(departure, 0.2f);
  co_await RealSeconds(0.5f);
  OpenWindows(false);
  // RaidStage is left alone when the player sets out from another scene. The chosen place is in
  // SaveData already, through Set_Info.
  if (InLobby()) SaveData::instance->RaidStage = 0;
  SaveData::instance->RallyType = EnumRallyType::None;
  The<SceneManager>()->SetLoadScene("Fishing", false);
}

void UI_Point_Popup::OpenWindows(bool f_Flg, int f_Index) {
  if (f_Flg) {
    Set_Info(f_Index);
    if (auto world = The<UI_WorldPoint>()) world->OpenWindows(false);
  }
  GameWindow::OpenWindows(f_Flg);
}

// The picture belongs to the saved area and not to f_Index, so LocalMapIndex has to be the area of
// that stage.
void UI_Point_Popup::Set_Info(int f_Index) {
  const DataTable& data = Data();
  const auto& stage = data.S_T_Stage_Data.At(f_Index);
  Write("Frame/Title", stage.StageNameStringID);
  Part<Sprite>("Frame/Picture/Img")
      .SetPicture(
          data.S_T_LocalPoint_Data.At(SaveData::instance->LocalMapIndex).LocalPointImageName);
  Write("Frame/Depth", Depth(stage));
  Write("Frame/Ground", stage.StageDescriptionStringID);
}
