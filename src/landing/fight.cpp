/*
 * Plays a fight frame by frame from numbers alone. Each frame steps the fish, takes the stick,
 * pulls the line and checks its strain, and only if the line holds does it deal damage, move the
 * fish and count down the time. The first end reached is kept in end_ and returned.
 */
#include "landing/fight.hpp"

#include "landing/fish_creation.hpp"
#include "rules/bag.hpp"

namespace {

// The clips are read once, at first use, and shared by every fight after that.
const std::vector<Clip>& Clips() {
  static const std::vector<Clip>& clips = ReadClips("3DObj/Fish/Clips");
  return clips;
}

}  // namespace

Fight::Fight(FishCreation& creation, int point, Vec3 bob) : line_holds_(creation.WaringMaxTime) {
  const bool booster = CommonScr::Get_UserItemBoosterCount(FishBoosterType::LandingDmg) > 0;
  place_ = {bob, Set_FishDir()};
  const Struct_Fish& fish = creation.Fish_Data;
  Begin(fish, FightGear(creation, point, booster), fish.Hp, true);
  seconds_left_ = fish.LandingMaxTime;
}

Fight::End Fight::Frame(Vec2 stick) {
  seconds += FrameSeconds();
  Step();
  HoldStick(stick);
  const float gauge = PullLine(FishMovingDir, Fish_Data.TenSionSpeed);
  const Strain strain = CheckLine(gauge, FrameSeconds(), line_holds_);
  // A fish already beaten in this frame counts before a line that breaks in it.
  if (end_ != End::None) return end_;
  if (strain == Strain::Breaks) return end_ = End::Broken;
  if (strain == Strain::Slips) return end_ = End::Slipped;
  FishDamage();
  Move();
  advice = guide_.Next(*this, line_holds_, IsLeft(), FrameSeconds());
  if (clock_.Passes(FrameSeconds())) seconds_left_--;
  // Checked again, since a hit or the move above may have beaten the fish in the last second.
  if (end_ == End::None && seconds_left_ <= 0) end_ = End::TimeUp;
  return end_;
}

void Fight::Play(std::string_view clip) {
  clip_ = FindClip(Clips(), clip);
  clip_time_ = 0;
}

void Fight::Move() {
  const float passed = speed_ * FrameSeconds();
  if (!clip_ || passed <= 0) return;
  clip_time_ += double(passed);
  RootMotion next = place_;
  clip_->MoveRoot(clip_time_, passed, next);
  // A stranded fish loses all the strength it has left.
  if (KeepIn(place_.position, next) == Meeting::Stranded)
    FishDamage(CurrentHp, false, false, false);
  place_ = next;
}
