#pragma once

#include "engine/scene/game_time.hpp"
#include "landing/fight_clock.hpp"
#include "landing/fish_box.hpp"
#include "landing/fish_fight.hpp"
#include "landing/landing_guide.hpp"
#include "landing/line_tension.hpp"

class FishCreation;

// A whole fight without a scene or a picture, by the same rules and as fast as it goes: for tools
// that play thousands of them.
//
//   creation.CreateFishData(1, false);
//   Fight fight(creation, 1);
//   while (fight.Frame(stick) == Fight::End::None) stick = …;
class Fight : public FishFight, public LineTension, public FishBox {
 public:
  enum class End { None, Beaten, Broken, Slipped, TimeUp };

  // With the creation's latest fish, on the gear of that rod set.
  Fight(FishCreation& creation, int point, Vec3 bob = {});
  End Frame(Vec2 stick);

  float seconds = 0;                                          // that it has taken
  LandingGuide::Advice advice = LandingGuide::Advice::LetGo;  // that a newcomer sees

 private:
  const LineTension& Line() const override { return *this; }
  float FrameSeconds() const override { return GameTime::frame_seconds; }
  bool InFight() const override { return end_ == End::None; }
  bool IsLeft() const override { return place_.position.z > 0; }
  void Set_AniTime(float f_Time) override { speed_ = f_Time; }
  void Play(std::string_view clip) override;
  void Beaten(bool /*by_hit*/) override { end_ = End::Beaten; }
  void Move();

  End end_ = End::None;
  LandingGuide guide_;
  float line_holds_;  // seconds
  FightClock clock_;
  int seconds_left_ = 0;
  RootMotion place_;
  const Clip* clip_ = nullptr;
  double clip_time_ = 0;
  float speed_ = 1;
};
