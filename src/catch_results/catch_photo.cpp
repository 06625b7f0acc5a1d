/*
 * Shows a caught fish as a moving model on a card, together with its name, place, size and proof.
 * Take starts a new card: it keeps a copy of the fish, hides what later steps put on, and loads
 * the model, which IEnum_Swim then scales and places while the caller goes on. ShowSize and
 * ShowProof fill in the rest afterwards, and ShowProof needs the fish and the code that Take has
 * kept. model_ stays empty if loading fails, so the methods called from outside check it first.
 */
#include "catch_results/catch_photo.hpp"

#include "cloud_web/catch_proof.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/text_marks.hpp"
#include "competitions/contest.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/content.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "kit/game_window.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_time.hpp"
#include "rules/fish.hpp"
#include "rules/play_kind.hpp"

COMPONENT(CatchPhoto);

namespace {

bool IsOneOf(const std::string& name, std::initializer_list<const char*> names) {
  return std::ranges::find(names, name) != names.end();
}

// How far from the eye the fish swims: large ones farther away.
float Distance(const Struct_Fish& fish) {
  const float size = fish.FishSize;
  const std::string& model = fish.PrefabName;
  const int kind = Data().S_T_Fish_Data.At(fish.FishKey).RecordTabel_FishType;
  float away = size < 40    ? 0.25f
               : size < 60  ? 0.31f
               : size < 100 ? 0.36f
               : size < 120 ? 0.38f
               : size < 140 ? 0.4f
                            : 0.49f;
  if (model == "F_69" || model.starts_with("F_G0")) away = 0.17f;
  // Added to whatever was chosen so far: a fish of size 70 and kind 50 gets 0.36 + 0.12 = 0.48.
  // The checks below assign instead of adding, so for their models neither size nor kind matters.
  if (kind == 50 || kind == 52) away += 0.12f;
  if (model == "F_65") away = 0.15f;
  if (IsOneOf(model, {"F_E1", "F_62", "F_70"})) away = 0.13f;
  if (IsOneOf(model, {"F_71", "F_72"})) away = 0.24f;
  return away;
}

}  // namespace

// IEnum_Swim may still be waiting at this point; it tests its own reference after each wait and
// ends once the model is gone.
void CatchPhoto::PutAway() {
  if (model_) model_->Destroy();
  Host().Hide();
}

void CatchPhoto::Take(const Struct_Fish& fish) {
  constexpr int shutter = 60;
  fish_ = fish;
  Host().Show();
  PlaySound(shutter);
  // These stickers are put on one by one after Take, so those of the catch before have to go
  // first.
  for (const char* later : {"Combo", "Rally", "Record", "New", "SizeClass", "Proof"})
    Part(later).Hide();
  CommonScr::SetText(Part("Name/Text"), fish.NameId);
  CommonScr::SetText(Part("Place"), PlaceName());
  const auto contest = Contest::Now();
  Part("NotCounted").Show(contest && !contest->Counts(fish));
  // Stays blank until ShowSize writes the first number.
  CommonScr::SetText(Part("Length/Count"), "");
  ShowOnly(Part("Grade"), std::to_string(fish.FishGrade));
  code_ = CommonScr::Get_ResultWindow_Code(fish);
  PutFishIn();
}

std::string CatchPhoto::PlaceName() {
  const SaveData& place = *SaveData::instance;
  const auto text = [](int id) { return CommonScr::Get_Language_Data(id); };
  // The kinds of play are asked before the map, since only ordinary fishing is named by area and
  // point.
  if (CommonScr::Get_RallyStageFlg()) {
    const int first = place.RallyType == EnumRallyType::BigFish ? 5196 : 5296;
    // Games 1 to 3 take the first three texts and any other number the fourth: in a BigFish rally
    // game 2 gives 5197, game 0 gives 5199.
    const int game = place.RallyGameIndex;
    return "[FFDA04]" + text(first + (game >= 1 && game <= 3 ? game - 1 : 3));
  }
  if (CommonScr::Get_RaidStageFlg()) return text(5817);
  if (CommonScr::Get_ChallengeFlg()) return text(5960);
  const auto* area = Data().S_T_LocalPoint_Data.Find(place.LocalMapIndex);
  if (!area) return "";
  const std::string name = text(area->LocalPointNameID);
  const int point = place.PointMapIndex;
  if (point == 5) return "[FF0497]" + name + " E[-]";
  // The blank in front makes the index start at one, so point 2 gives B. A point outside 1 to 5
  // leaves the letter out.
  std::string letter = point >= 1 && point <= 4 ? std::string(1, " ABCD"[point]) : "";
  return "[FFD904]" + name + "[-][FFFFFF] " + letter + "[-]";
}

void CatchPhoto::ShowSize(float size) {
  CommonScr::SetText(Part("Length/Count"), CommonScr::Centimetres(size));
}

void CatchPhoto::ShowProof() {
  const auto write = [this](const char* part, const std::string& text) {
    CommonScr::SetText(Part("Proof").Part(part), text);
  };
  const auto number = [](int value) { return std::to_string(value); };
  const DateTime& now = CommonScr::InterNetDateTime();
  // Numbers are not padded: five past seven on 3 April ends in .4.3-7h5m.
  write("Date", number(now.Year()) + "." + number(now.Month()) + "." + number(now.Day()) + "-" +
                    number(now.Hour()) + "h" + number(now.Minute()) + "m");
  write("Size", CommonScr::Centimetres(fish_.FishSize));
  const UI_AutoPlay& auto_play = *The<UI_AutoPlay>();
  // N without auto play, S when its item flag is set as well, Y for auto play alone.
  const char* play = !auto_play.Get_AutoFlg() ? "N" : auto_play.Get_AutoItemFlg() ? "S" : "Y";
  write("Code", code_ + play + number(Profile().VipLevel) + The<UI_Time>()->Get_LandingTimeInfo());
  write("Name", Gpg::instance ? CommonScr::Set_TextEncrypt(Gpg::instance->GoogleData.Name) : "");
  write("Version", Data().GameVersion);
  Part("Proof").Show();
}

void CatchPhoto::PutFishIn() {
  model_ = TheEngine().Instance("3DObj/Fish/Prefabs/" + fish_.PrefabName, Part("Fish/Holder"));
  // Without a model the card still works, just with no fish in it.
  if (model_) StartRoutine(IEnum_Swim());
}

Routine CatchPhoto::IEnum_Swim() {
  // model_ may name another fish or none after a wait, so the routine holds on to the one it began
  // with.
  const Ref<Object> fish = model_;
  const std::string model = fish_.PrefabName;
  fish->SetScale(0);
  fish->Get<Animator>()->Play("Idle");
  co_await Seconds(0.4f);
  if (!fish) co_return;
  const float more = model == "F_59" ? 0.83f : model == "F_E1" ? 1.42f : 1;
  const float scale = CommonScr::Get_Fish3DObjScale(fish_.FishKey, fish_.FishSize).x * more;
  fish->SetRotation(IsOneOf(model, {"F_62", "F_65", "F_70"}) ? Vec3{0.084f, 5.407f, -32.279f}
                                                             : Vec3{0, 0, 5});
  // Most models are placed by their mouth, the photo shows them by their middle. The longest just
  // leave the frame.
  constexpr float by_length = 1.55f, by_height = 3.2f, eye = 0.5f;
  Object& holder = Part("Fish/Holder");
  // The model has to stand at full scale while its box is measured, and goes back to nothing
  // before the tween lets it grow. No wait may come in between, or the full fish would flash up.
  fish->SetScale(scale);
  const Shapes::Box box = Content(holder, true).Shapes().Bounds();
  fish->SetScale(0);
  fish->SetPosition(box.Middle() * -1);
  const auto [thick, high, length] = box.Size();
  // The longer need of length and height decides. A box 0.1 thick, 0.1 high and 0.6 long gives
  // 0.05 + 0.93 - 0.5 = 0.48.
  const float whole = thick / 2 + std::max(length * by_length, high * by_height) - eye;
  // The measured distance only ever moves the fish farther away: at size 50 Distance gives 0.31,
  // so the 0.48 above would win.
  holder.SetPosition({0, 0, std::max(Distance(fish_), whole)});
  TheEngine().tweens.Scale(*fish, scale, 0.25f, Ease::BounceOut);
  if (IsOneOf(model, {"F_62", "F_65"})) co_return;
  while (fish) {
    co_await Seconds(4);
    // Checked again because the model may have been destroyed or hidden during the wait. A hidden
    // one skips its turn, but the loop goes on.
    if (fish && fish->ShownInTree()) fish->Get<Animator>()->Play("Touch");
  }
}

void CatchPhoto::ShowFish(bool shown) {
  if (model_) model_->Show(shown);
}

void CatchPhoto::Touch() {
  if (model_) model_->Get<Animator>()->Play("Touch");
}
