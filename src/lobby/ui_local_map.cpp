/*
 * Shows one area's map with a pin for each of its points and sends the player to the point chosen.
 * The area comes from SaveData, and ClickStagePoint holds the choice that the texts, the pins and
 * the play button share. Opened in the lobby it leads to a new trip and on closing gives way to
 * the world map; opened while fishing it stops time and hides other widgets until it closes.
 * GoFishing writes the destination into SaveData and loads the scene.
 */
#include "lobby/ui_local_map.hpp"

#include <algorithm>

#include "app_shell/scene_manager.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "fishing_hud/leaving.hpp"
#include "kit/labels.hpp"
#include "kit/player_level.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_sign.hpp"
#include "lobby/champions.hpp"
#include "lobby/ui_local_page.hpp"
#include "lobby/ui_main_mission_info.hpp"
#include "lobby/ui_world_point.hpp"
#include "rules/places.hpp"

COMPONENT(UI_LocalMap);

namespace {

constexpr int departure = 33;
const std::string maps = "3DObj/LocalMap/Profabs/";

// Whoever opens the map has to set this first; the window reads it anew at each use and doesn't
// change it.
int Area() {
  return SaveData::instance->LocalMapIndex;
}
bool AtTheWater() {
  return TheEngine().scenes.Active() == "Fishing";
}
// The challenge's has none.
bool HasMap(int area) {
  // Both the table row and the map itself may be lacking, and either one keeps the window closed.
  const auto* row = Data().S_T_LocalPoint_Data.Find(area);
  return row && TheEngine().assets.Find(maps + row->LocalMapName);
}

}  // namespace

void UI_LocalMap::Created() {
  OnPress("Btn_Back", &UI_LocalMap::Btn_Back);
  OnPress("Column/Btn_Play", &UI_LocalMap::Btn_GoToPlay);
  OnPress("Column/Champion", &UI_LocalMap::Btn_ChmapionGoCafe);
  OnPress(Part("Column/Place/Name/Btn_Info"), [this] {
    // ClickStagePoint is read at the press, so the popup is about the point chosen then.
    The<UI_Point_Popup>()->OpenWindows(true, Get_LacalMapStageIndex(ClickStagePoint));
  });
  OnPress(Part("Points/5/Btn_PointInfo"), [this] { Set_E_PointInfo(true); });
  OnPress(Part("PointInfo/Frame/Btn_Ok"), [this] { Set_E_PointInfo(false); });
  // The pins are named by their point numbers, which the methods below turn back into numbers. A
  // pin with another name would break them.
  Part("Points").EachChild([this](Object& pin) {
    OnPress(pin.Part("Point"), [this, point = Text::ToInt(pin.Name())] { Btn_Stage(point); });
  });
  // Looked up by name and used without a test later, so it must exist when this window is created.
  place_ = Find("LocalmapPlace");
}

void UI_LocalMap::OpenWindows(bool f_Flg) {
  if (f_Flg && !HasMap(Area())) return;
  // Without this, closing a map that isn't open would still bring up the mission panel and, in the
  // lobby, the world map.
  if (!f_Flg && !OpenFlg) return;
  GameWindow::OpenWindows(f_Flg);
  if (auto mission = The<UI_MainMissionInfo>()) mission->OpenWindows(!f_Flg);
  // The map's model stands in place_, apart from the window, so it has to be removed separately.
  if (!f_Flg) place_->DestroyChildren();
  if (AtTheWater())
    HoldTheWater(f_Flg);
  else if (!f_Flg)
    The<UI_WorldPoint>()->OpenWindows(true);
}

void UI_LocalMap::HoldTheWater(bool held) {
  if (!held) {
    water_hold_.LetGo();
    // A widget may have gone in the meantime, so each reference is tested before use.
    for (const auto& widget : hidden_)
      if (widget) widget->Show();
    hidden_.clear();
    return;
  }
  // Time stands still until LetGo is called on the same hold.
  water_hold_.Time(0);
  for (const char* name : {"UI_Item", "TopMenu", "UI_PerfectCham"})
    if (auto widget = Find(name)) {
      widget->Hide();
      // Remembered so that exactly the widgets found here are shown again on release.
      hidden_.push_back(widget);
    }
  if (auto sign = The<UI_Sign>()) sign->OpenSign(false, true);
}

void UI_LocalMap::Set_Windows() {
  const auto& area = Data().S_T_LocalPoint_Data.At(Area());
  const bool past_tutorial = Profile().TutorialFlg != 0;
  // Comes before Set_Info, which accepts a point only if its pin is shown, and Set_Points decides
  // that in here.
  Set_MapProb();
  Set_Info(AtTheWater() ? SaveData::instance->PointMapIndex : 1);

  Write("Column/Place/Name", area.LocalPointNameID);
  ShowPicture(past_tutorial);
  Part<Sprite>("Column/Place/Picture/Img").SetPicture(area.LocalPointImageName);
  Write("Column/Btn_Play/Text", AtTheWater() ? 5313 : 5146);
  Part("Cover").Show(AtTheWater());
  Set_InfoBait();
  Set_BtnProfile();
  Set_UserFishData();
  Set_E_PointInfo(false);
}

// Without it the card holds only the area's name, at the same place.
void UI_LocalMap::ShowPicture(bool shown) {
  constexpr float top = 264;
  const float height = shown ? 224 : 52;
  Sprite& card = Part<Sprite>("Column/Place");
  card.SetSize({card.Size().x, height});
  // The position is that of the card's middle, so it moves with the height to keep the upper edge
  // at 264: 152 for a height of 224, 238 for 52. The name, at 88 or 2 within the card, is at 240
  // both times.
  card.Host().SetPosition({card.Host().Position().x, top - height / 2, 0});
  Part("Column/Place/Name").SetPosition({0, height / 2 - 24, 0});
  Part("Column/Place/Picture").Show(shown);
}

void UI_LocalMap::Set_MapProb() {
  const auto& area = Data().S_T_LocalPoint_Data.At(Area());
  // The old map goes first, so that changing the area or opening again doesn't stack two models.
  place_->DestroyChildren();
  auto scene = TheEngine().Instance("3DObj/Place/Localmap", *place_);
  auto map = TheEngine().Instance(maps + area.LocalMapName, scene->Part("Map"));
  Set_Points(map->Part("Point"));
}

void UI_LocalMap::Set_Points(const Object& places) {
  constexpr float one_by_one = 0.05f;
  Part("Points").EachChild([&](Object& pin) {
    const int point = Text::ToInt(pin.Name());
    const auto* stage = StageOf(point);
    // A pin is shown if its stage exists and belongs to this area; the window may have more pins
    // than the area has points.
    pin.Show(stage && CommonScr::PlacesOf(Area()).Holds(Get_LacalMapStageIndex(point)));
    if (!pin.Shown()) return;
    // Points count from 1 and children from 0, so pin 3 follows the third child, number 2.
    pin.Get<World2UiCoordinate>()->Set_WorldTarget(places.ChildAt(point - 1));
    const bool open = CommonScr::IsPlaceOpen(*stage), unknown = !open && stage->Level == 999;
    // A locked stage of level 999 is shrunk to nothing but still counts as shown.
    pin.SetScale(unknown ? 0 : 1);
    CommonScr::SetText(pin.Part("Level"), (open ? "[F1DD6F]Lv " : "[FF2500]Lv ") +
                                              (unknown ? "??" : std::to_string(stage->Level)));
    pin.SetAlpha(0);
    // The pins fade in one after another: the first after 0.05 seconds, the fifth after 0.25. They
    // are made clear beforehand so that they don't flash up during the wait.
    TheEngine().tweens.Alpha(pin, 1, 0.15f, Ease::InOut, {.delay = one_by_one * float(point)});
  });
  Part("Points/5/Btn_PointInfo").Show(Area() <= 3);
}

void UI_LocalMap::Set_Info(int f_Index) {
  auto chosen = Part("Points").Child(std::to_string(f_Index));
  // A point without a pin or with a hidden one falls back to point 1.
  ClickStagePoint = chosen && chosen->Shown() ? f_Index : 1;
  if (const auto* stage = StageOf(ClickStagePoint))
    Write("Column/Place/Picture/Spot", stage->StageNameStringID);
  Part("Points").EachChild([&](Object& pin) {
    const bool is_chosen = Text::ToInt(pin.Name()) == ClickStagePoint;
    // This picture depends on the area and goes to the chosen pin; the others get Icon_point2
    // anywhere.
    const char* picture = Area() < CommonScr::first_far_isle ? "Icon_point" : "Icon_point4";
    pin.Part<Sprite>("Point/Img/Pin").SetPicture(is_chosen ? picture : "Icon_point2");
    pin.Part("Ring").Show(is_chosen);
    if (is_chosen)
      TheEngine().tweens.Play(pin.Part("Point/Img"));
    else
      TheEngine().tweens.PlayBack(pin.Part("Point/Img"));
  });
}

// Levels stand at the right of their pins, but where that is the column's place.
void UI_LocalMap::LateUpdate() {
  constexpr float reach = 120, column = 352;
  if (!Ground().Shown()) return;
  // Positions count from the middle of the screen. At a width of 1280 the edge lies at 640 - 352 -
  // 120 = 168, so a pin at 200 has its level on the left and one at 100 on the right.
  const float edge = TheEngine().screen.Size().x / 2 - column - reach;
  Part("Points").EachChild([&](Object& pin) {
    const float side = pin.Position().x > edge ? -1.0f : 1.0f;
    pin.Part("Plate").SetPosition({side * 56, 36, 0});
    pin.Part("Level").SetPosition({side * 68, 36, 0});
  });
}

void UI_LocalMap::Set_InfoBait() {
  constexpr int first_name = 5851;
  // The order must match that of the names: kind 3 takes the third picture and text 5851 + 2 =
  // 5853.
  constexpr const char* pictures[] = {"I_Bait_newworm", "I_Bait_corn",   "I_Bait_bignapjaru2",
                                      "I_Bait_shrimp",  "I_Bait_gluten", "I_Bait_potato",
                                      "I_Bait_maggot",  "I_Bait_cricket"};
  const DataTable& data = Data();
  Write("Column/Bait/More",
        CommonScr::Get_Language_Data(5849, Text::Plain(data.LocalPointBaitAddPercent)));
  const auto& area = data.S_T_LocalPoint_Data.At(Area());
  for (auto [name, kind] : {std::pair("1", area.BaitType1), {"2", area.BaitType2}}) {
    // Keeps the index within the pictures. A kind outside 1 to 8 leaves its place as it was.
    if (kind < 1 || kind > int(std::size(pictures))) continue;
    const std::string bait = std::string("Column/Bait/") + name;
    Part<Sprite>(bait + "/Icon").SetPicture(pictures[kind - 1]);
    Write(bait + "/Text", first_name + kind - 1);
  }
}

// In the lobby its own menu shows the level.
void UI_LocalMap::Set_BtnProfile() {
  Part("Profile").Show(AtTheWater());
  ShowLevel(Part("Profile"));
}

void UI_LocalMap::Set_UserFishData() {
  const auto* champion = ChampionOf(Area());
  const bool shown = champion && Profile().TutorialFlg != 0;
  Object& panel = Part("Column/Champion");
  // The panel is scaled to nothing instead of being hidden. The return below also keeps a missing
  // champion from being used.
  panel.SetScale(shown ? 1 : 0);
  if (!shown) return;
  ShowChampionIn(panel, *champion);
  const std::string reward = std::to_string(DefineData::instance->UserEventReward_A);
  Write("Column/Champion/Gold", CommonScr::Get_Language_Data(5678, reward));
  Write("Column/Champion/Exp", CommonScr::Get_Language_Data(5717, reward));
  // With no page set up, both buttons disappear, and Btn_ChmapionGoCafe tests the address again
  // before opening it.
  const bool has_page = !Settings::instance->addresses.community.empty();
  panel.Part("Community").Show(has_page);
  panel.Part("Go").Show(has_page);
}

void UI_LocalMap::Btn_ChmapionGoCafe() {
  const std::string& page = Settings::instance->addresses.community;
  if (!page.empty()) TheEngine().device->OpenAddress(page);
}

void UI_LocalMap::Set_E_PointInfo(bool f_Flg) {
  constexpr int first_text = 5721;
  // Each area has its own text: 5721 for area 1, 5723 for area 3. Set_Points offers the button up
  // to area 3.
  if (f_Flg) Write("PointInfo/Frame/Text", first_text + Area() - 1);
  OpenPanel(Part("PointInfo"), f_Flg);
}

int UI_LocalMap::Get_LacalMapStageIndex(int f_Index) const {
  // Stages are numbered through all areas: if this area's places start at 21, point 3 is stage 23.
  return CommonScr::PlacesOf(Area()).Start + f_Index - 1;
}

const Struct_S_T_Stage* UI_LocalMap::StageOf(int point) const {
  // Null if the table has no such stage; the callers test for it.
  return Data().S_T_Stage_Data.Find(Get_LacalMapStageIndex(point));
}

bool UI_LocalMap::Get_InGameLevel(int f_Index) const {
  const auto* stage = StageOf(f_Index);
  return stage && CommonScr::IsPlaceOpen(*stage);
}

void UI_LocalMap::Btn_Stage(int f_Point) {
  PlaySound(tap_sound);
  Set_Info(f_Point);
}

void UI_LocalMap::Btn_GoToPlay() {
  constexpr int not_yet = 99;
  PlaySound(click_sound);
  if (!Get_InGameLevel(ClickStagePoint)) {
    const auto* stage = StageOf(ClickStagePoint);
    // A locked stage names the level it needs, but one of level 99, or a missing one, gets a
    // general text instead.
    const bool reachable = stage && stage->Level != not_yet;
    Ask("Locked", Notice(reachable ? "Lv" + std::to_string(stage->Level) + " " +
                                         CommonScr::Get_Language_Data(5373)
                                   : CommonScr::Get_Language_Data(5573)));
    return;
  }
  if (!AtTheWater()) {
    // A raid may have left its stage here, and this trip must not count as one.
    SaveData::instance->RaidStage = 0;
    GoFishing();
  } else if (Get_LacalMapStageIndex(ClickStagePoint) == SaveData::instance->StageMapIndex) {
    // The player is already at this point, so closing the map is enough and the fishing goes on.
    OpenWindows(false);
  } else {
    // Moving ends the present fishing, so it waits for a yes, which leads on to Btn_Pop2_Yes.
    Ask("Move", {.text = AskToLeave(5421), .for_good = true}, &UI_LocalMap::Btn_Pop2_Yes);
  }
}

void UI_LocalMap::Btn_Pop2_Yes() {
  GoFishing();
}

void UI_LocalMap::GoFishing() {
  // The destination must be complete before the scene is loaded. LocalMapIndex is left alone,
  // since the map already shows that area.
  SaveData& way = *SaveData::instance;
  way.StageMapIndex = Get_LacalMapStageIndex(ClickStagePoint);
  way.PointMapIndex = ClickStagePoint;
  way.RallyType = EnumRallyType::None;
  PlaySound(departure, 0.2f);
  The<SceneManager>()->SetLoadScene("Fishing", false);
}
