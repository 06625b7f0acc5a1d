/*
 * Lets the fish of a pond swim between random targets, by steps and turns measured per frame. Open
 * adds an entry for each fish whose kind and model are found, under a holder named by its place;
 * Update moves the entries and then drops those whose object is gone. TouchBox, Feed and SendAway
 * set targets and speeds, which Swim carries out in the frames that follow.
 */
#include "pond/pond_water.hpp"

#include "data/data_table.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/particles.hpp"
#include "kit/sound_manger.hpp"
#include "rules/fish.hpp"

COMPONENT(PondWater);

namespace {

constexpr float slowest = 1.0f / 300;  // metres a frame
constexpr float half_a_fish = 0.1f, bottom = 0.41f;

// Relies on the model being the first child of its holder and having an Animator.
Animator& Body(const Object& fish) {
  return *fish.ChildAt(0)->Get<Animator>();
}

// How fast its tail beats at that speed.
float Get_FishAniTime(float f_MoveTime) {
  // At one, two and three times the slowest step, about 0.0033, 0.0067 and 0.01, the tail beats at
  // 0.8, 1.2 and 1.8.
  return f_MoveTime < 0.004f ? 0.8f : f_MoveTime < 0.007f ? 1.2f : 1.8f;
}

}  // namespace

void PondWater::Open(const Struct_MyPond& pond) {
  constexpr float seconds = 2;
  constexpr Vec3 above{0, 2.64f, -0.8f}, above_turn{11.035f, 0, 0};
  constexpr Vec3 below{0, 0.64f, -0.95f}, below_turn{4.068f, 0, 0};
  // Takes out the fish of the last pond first, or they would swim along, and SendAway would find
  // two of the same name.
  Close();
  for (int place = 1; place <= pond.Fish.Count(); place++)
    if (Data().S_T_Fish_Data.Holds(pond.Fish[place].Key)) Set_3DFishObject(place, pond.Fish[place]);
  Host().Show();
  Object& camera = Part("Eye/Camera");
  camera.SetPosition(above);
  camera.SetRotation(above_turn);
  TheEngine().tweens.Position(camera, below, seconds, Ease::InOut);
  TheEngine().tweens.Rotation(camera, below_turn, seconds, Ease::InOut);
}

void PondWater::Close() {
  Host().Hide();
  Part("Fish").DestroyChildren();
  FishObjList.clear();
  Part("Food").EachChild([](Object& cloud) { cloud.Hide(); });
}

void PondWater::Set_3DFishObject(int place, const PondFish& fish) {
  Random& random = TheEngine().random;
  Object& holder = Part("Fish").Add(std::to_string(place));
  const auto& row = Data().S_T_Fish_Data.At(fish.Key);
  const auto model = TheEngine().Instance("3DObj/Fish/Prefabs/" + row.PrefabName, holder);
  // The entry is added only after this, so each fish in the list has a body that can be animated.
  if (!model) return holder.Destroy();
  model->SetPosition({0, 0, half_a_fish});
  holder.SetScale(CommonScr::Get_Pond_Fish3DObjScale(fish.Key, fish.Size));
  const float x = random.Real(-0.68f, 0.68f), y = random.Real(0.58f, 1.75f);
  holder.SetPosition({x, y, random.Real(3.23f, 4.92f)});

  PondFishMove& move = FishObjList.emplace_back();
  move.FishObj = holder;
  move.shadow = TheEngine().Instance("3DObj/Pond/Shadow", Part("Fish"));
  move.shadow->SetScale(holder.Scale());
  move.TargetObj = Get_FishRandomTargetObj();
  SendOn(move, slowest * float(random.Int(1, 4)));
  // A limit of 360 lets it face its target at once, where Swim turns it little by little.
  Turn(holder, move.TargetObj->Position(), 360);
}

// From one half of the pond always into the other.
Ref<Object> PondWater::Get_FishRandomTargetObj(const Object* now) {
  constexpr int half = 5;
  Random& random = TheEngine().random;
  Object& targets = Part("Targets");
  // Each call gives all the targets new heights, also those that other fish are on their way to.
  // They bend their course, since Swim reads the target's position in every frame.
  targets.EachChild([&](Object& target) {
    const Vec3 at = target.Position();
    target.SetPosition({at.x, random.Real(0.7f, 1.5f), at.z});
  });
  if (!now) return targets.Child(std::to_string(random.Int(1, 2 * half + 1)));
  const int drawn = random.Int(1, half + 1);
  // Targets 1 to 5 are one half and 6 to 10 the other. A draw of 2 leads from target 3 to 7, and
  // from target 8 to 2, so no fish is sent to where it already is.
  return targets.Child(std::to_string(Text::ToInt(now->Name()) <= half ? half + drawn : drawn));
}

void PondWater::SendOn(PondFishMove& fish, float step) {
  Animator& body = Body(*fish.FishObj);
  // A cruise under way isn't started again, so only its speed changes.
  if (body.Playing() != "Cruise") body.Play("Cruise");
  body.SetSpeed(Get_FishAniTime(step));
  fish.MoveTime = step;
}

// No fish stands on its head, however near above or below it is where it goes.
void PondWater::Turn(Object& body, Vec3 to, float most) {
  constexpr float steepest = 20;
  const Vec3 way = to - body.Position(), now = body.Rotation();
  const float level = std::hypot(way.x, way.z), degrees = 180 / pi;
  const float up = std::clamp(std::atan2(way.y, level) * degrees, -steepest, steepest);
  // Brings the difference to the shorter way round: from 170 to -170 degrees it is -340, which
  // becomes 20.
  const float round = std::remainder(std::atan2(way.x, way.z) * degrees - now.y, 360.0f);
  body.SetRotation(
      {now.x + std::clamp(-up - now.x, -most, most), now.y + std::clamp(round, -most, most), 0});
}

void PondWater::Update() {
  for (PondFishMove& fish : FishObjList) Swim(fish);
  // Removed after the loop, because Swim may destroy a fish while the list is being walked.
  std::erase_if(FishObjList, [](const PondFishMove& fish) { return !fish.FishObj; });
}

void PondWater::Swim(PondFishMove& fish) {
  constexpr float arrived = 1e-10f, turn = 3;  // degrees a frame
  Object& body = *fish.FishObj;
  const Vec3 to = fish.TargetObj->Position(), way = to - body.Position();
  // This is the square of the distance, so the limit is 0.00001 metres. It is met because the last
  // step below lands on the target itself.
  if (Dot(way, way) < arrived) {
    // The shadow hangs beside the body and not under it, so it has to be destroyed as well.
    if (fish.leaves) return fish.shadow->Destroy(), body.Destroy();
    fish.TargetObj = Get_FishRandomTargetObj(fish.TargetObj.Get());
    return SendOn(fish, slowest * float(TheEngine().random.Int(1, 3)));
  }
  // Faster fish turn faster, or they would circle round their target. The 0.03 of a leaving fish
  // is three times 0.01, which gives 9 degrees a frame; up to 0.01 it stays at 3.
  const float quicker = std::max(1.0f, fish.MoveTime / (3 * slowest));
  Turn(body, to, turn * quicker);
  // It turns before it is off, or it would swim backwards.
  const Vec3 ahead = Normal(body.WorldPose().forward), level{way.x, 0, way.z};
  // The share of the step that is taken: about half with the target 60 degrees aside, none from 90
  // degrees on. Straight above or below there is no level direction to compare, so the full step
  // counts.
  const float part = Length(level) > 0 ? Dot(ahead, Normal(level)) : 1;
  const float step = fish.MoveTime * std::max(part, 0.0f);
  body.SetPosition(Length(way) <= step ? to : body.Position() + Normal(way) * step);
  fish.shadow->SetPosition({body.Position().x, bottom, body.Position().z});
  fish.shadow->SetRotation({0, body.Rotation().y, 0});
}

void PondWater::TouchBox() {
  constexpr int touch = 85;
  PlaySound(touch);
  for (PondFishMove& fish : FishObjList) {
    if (fish.leaves) continue;
    fish.TargetObj = Get_FishRandomTargetObj(fish.TargetObj.Get());
    // Set here and not by SendOn, which would play the cruise instead of the fright. On arrival
    // SendOn brings back both the cruise and a slow step.
    fish.MoveTime = TheEngine().random.Real(0.1f, 0.2f);
    Turn(*fish.FishObj, fish.TargetObj->Position(), 360);
    Body(*fish.FishObj).Play("Touch");
  }
}

void PondWater::Feed(int helpings) {
  Part("Food").EachChild([&](Object& cloud) {
    if (Text::ToInt(cloud.Name()) > 2 * helpings) return;
    cloud.Show();
    cloud.SetScale(0);
    TheEngine().tweens.Scale(cloud, 1, TheEngine().random.Real(4, 8));
  });
  for (PondFishMove& fish : FishObjList)
    if (!fish.leaves) SendOn(fish, 3 * slowest);
}

void PondWater::SendAway(int place) {
  constexpr float step = 0.03f;
  for (PondFishMove& fish : FishObjList) {
    if (fish.FishObj->Name() != std::to_string(place)) continue;
    // From now on TouchBox and Feed pass it over, and Swim destroys it once it arrives.
    fish.leaves = true;
    fish.TargetObj = Part("Away");
    SendOn(fish, step);
  }
}
