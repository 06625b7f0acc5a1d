/*
 * Puts pieces of rubbish on the water one at a time and takes them out when asked. While the play
 * is at rest, a clock leads to CreateTrash, which gives the piece a free place and lets it drift
 * there; otherwise the pieces are hidden and the clock stands. Removal plays an animation, pays
 * the points and frees the place. TrashCount and the flags in TrashPos_List are shared by both
 * paths and have to change together with the pieces.
 */
#include "fishing_scene/trash_system.hpp"

#include <string>
#include <vector>

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/trash_text.hpp"
#include "rules/achievements.hpp"
#include "rules/item_buy.hpp"
#include "rules/missions.hpp"
#include "rules/play_kind.hpp"

COMPONENT(TrashSystem);

namespace {

constexpr const char* models[] = {"trash_bag1", "trash_bottle1", "trash_bucket",
                                  "trash_can1", "trash_duck",    "trash_Milk_box"};
constexpr int duck = 4;

const Struct_S_T_PlayInfo& Info() {
  return Data().S_T_PlayInfo_Data;
}
Random& Luck() {
  return TheEngine().random;
}
float NextTime() {
  return Luck().Real(Info().TrashTimeMin, Info().TrashTimeMax);
}

}  // namespace

void TrashSystem::Created() {
  Bind(Tr_Windows_tr, "Windows");
  Bind(Tr_TrashObj_tr, "Windows/TrashObj");
  Bind(Tr_Effect_tr, "Effects");
  Bind(Tr_TrashText_obj, "Texts");
}

void TrashSystem::Start() {
  constexpr int certain = 10000;
  // The chance is in ten-thousandths: a TrashStartPtr of 3000 lets the first piece come after one
  // second in 30 of 100 cases.
  const bool soon = Info().TrashStartPtr > float(Luck().Int(0, certain));
  TrashMaxTime = soon ? 1 : NextTime();
  // The upper bound is left out: 3 and 6 in the data allow 3, 4 or 5 pieces.
  TrashMaxCount = Luck().Int(Info().TrashMinCount, Info().TrashMaxCount);
}

void TrashSystem::TrashManager() {
  // In the tutorial this clock never makes a piece, so the branches for it further down need a
  // direct call of CreateTrash.
  if (The<FishingPlay>()->TutorialGameFlg || CommonScr::Get_RaidStageFlg() ||
      CommonScr::Get_RallyStageFlg())
    return;
  const bool at_rest = AtRest(The<FishingPlay>()->FishingMode);
  OpenWindows(at_rest);
  if (!at_rest) return Del_AllEffect();
  TrashTime += TheEngine().time.delta;
  if (TrashTime > TrashMaxTime) CreateTrash();
}

void TrashSystem::CreateTrash() {
  // Reset even if the water is full, so the next try comes after another whole wait instead of in
  // the next frame.
  TrashTime = 0;
  if (TrashCount >= TrashMaxCount) return;
  const int model = The<FishingPlay>()->TutorialGameFlg ? duck : Luck().Int(0, std::size(models));
  auto piece = TheEngine().Instance("3DObj/Trash/" + std::string(models[model]), *Tr_TrashObj_tr);
  Set_TrashPos(*piece);
  piece->Get<Animator>()->Play("idle");
  TrashCount++;
  TrashMaxTime = NextTime();
}

void TrashSystem::Set_TrashPos(Object& f_Obj) {
  constexpr Vec3 beside_all{-4.5f, 0, 0.67f};
  constexpr Vec3 left{-3.67f, 0, 5.39f}, right{-3.82f, 0, -4.67f};
  const int place = TakeFreePlace();
  // The name carries the index of the place until removal, which reads it back to free that place.
  // Renaming a piece would free the wrong one.
  f_Obj.SetName(std::to_string(std::max(place, 0)));
  Vec3 from = Luck().Int(0, 100) < 50 ? left : right;
  Vec3 to = place < 0 ? beside_all : TrashPos_List[size_t(place)].Vect;
  auto seconds = float(Luck().Int(16, 24));
  auto turn = float(Luck().Int(0, 360));
  // The lesson's piece replaces the drawn route with a short, fixed one, and is remembered so that
  // the tutorial can find it.
  if (The<FishingPlay>()->TutorialGameFlg) {
    from = {-3.67f, 0, 4.5f};
    to = {-3, 0, 2.82f};
    seconds = 4;
    turn = 91;
    Tr_Tutorial_TrashObj = f_Obj;
  }
  f_Obj.SetPosition(from);
  TheEngine().tweens.Position(f_Obj, to, seconds);
  TheEngine().tweens.Rotation(f_Obj, {0, turn, 0}, seconds);
}

int TrashSystem::TakeFreePlace() {
  // Collecting the free places first gives them equal chances with a single draw, however few are
  // left.
  std::vector<int> free;
  for (int i = 0; i < std::ssize(TrashPos_List); i++)
    if (!TrashPos_List[size_t(i)].Flg) free.push_back(i);
  if (free.empty()) return -1;
  const int place = free[size_t(Luck().Int(0, int(free.size())))];
  TrashPos_List[size_t(place)].Flg = true;
  return place;
}

void TrashSystem::Del_TrashObj(Ref<Object> f_Obj) {
  if (f_Obj) StartRoutine(IEnum_Del_TrashObj(f_Obj));
}

Routine TrashSystem::IEnum_Del_TrashObj(Ref<Object> f_Obj) {
  SaveData& chosen = *SaveData::instance;
  const bool tutorial = The<FishingPlay>()->TutorialGameFlg;
  // Set before the points are worked out, because they are multiplied by the level of this stage:
  // a draw of 4 at level 3 earns 12.
  if (tutorial) chosen.StageMapIndex = 1;
  const int points = Luck().Int(Info().TrashPointMin, Info().TrashPointMax) *
                     Data().S_T_Stage_Data.At(chosen.StageMapIndex).Level;
  // Read before the wait, after which the piece may be gone.
  const int place = Text::ToInt(f_Obj->Name());
  f_Obj->Get<Animator>()->Play("touch");
  co_await Seconds(0.2f);
  // Without this test two quick taps would pay for one piece twice and lower TrashCount twice.
  if (!f_Obj) {  // another tap was faster
    Del_AllEffect();
    co_return;
  }

  // The effect and the text take their position from the piece, so both have to be made before it
  // is destroyed.
  TheEngine().Instance("Prefabs/Eco_Touch_1", *Tr_Effect_tr)->SetPosition(f_Obj->Position());
  TheEngine()
      .Instance("Prefabs/TrashText", *Tr_TrashText_obj)
      ->Get<TrashText>()
      ->Set_TrashText(*f_Obj, points);
  f_Obj->Destroy();
  TrashPos_List.at(size_t(place)).Flg = false;
  TrashCount = std::max(0, TrashCount - 1);

  CommonScr::Item_Buy(PriceType::Eco, 0, points, false, true);
  AchieveSystem::Set_AchieveCondition(AchieveType::Eco, float(points));
  if (!tutorial)
    CommonScr::Set_MissionCondition({.Condition_1 = Deed::TookRubbish,
                                     .Condition_2 = chosen.LocalMapIndex,
                                     .Condition_3 = Index_Eco,
                                     .Condition_6 = 1});
  co_await Seconds(5);
  Del_AllEffect();
}

void TrashSystem::Del_AllEffect() {
  Tr_Effect_tr->EachChild([](Object& effect) {
    if (auto particles = effect.Get<Particles>()) particles->Clear();
  });
  Tr_Effect_tr->DestroyChildren();
}

void TrashSystem::OpenWindows(bool f_Flg) {
  Tr_Windows_tr->Show(f_Flg);
}
