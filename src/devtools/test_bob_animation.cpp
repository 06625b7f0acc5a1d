/*
 * Shows a float's model in a window, plays the clip chosen from a list and tells how long it has
 * run. Opening the window sets up a fresh model and fills the list; choosing a clip stores its
 * name, redraws the rows and starts it. Starting sets PlayFlg and launches a routine that reports
 * once a frame until the play time passes 1 or PlayFlg is cleared.
 */
#include "devtools/test_bob_animation.hpp"

#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"

COMPONENT(TestBobAnimation);

void TestBobAnimation::Created() {
  OnPress("Frame/Btn_Start", &TestBobAnimation::Btn_Start);
  OnPress("Frame/Btn_Pause", &TestBobAnimation::Btn_Pause);
  OnPress("Frame/Btn_Stop", &TestBobAnimation::Btn_Stop);
}

void TestBobAnimation::Set_Windows() {
  Btn_Stop();
  std::vector<std::string> clips;
  for (const Clip& clip : ReadClips("3DObj/Bob/Clips")) clips.push_back(clip.name);
  Part<RowList>("Frame/Clips").Fill(clips, [this](Object& row, const std::string& clip) {
    row.Get<Sprite>()->SetPicture(clip == AniName ? "tab.chosen" : "tab");
    CommonScr::SetText(row.Part("Text"), clip);
    OnPress(row, [this, clip] { Choose(clip); });
  });
}

// The rows pick their picture by comparing with AniName, so the name is set before the refresh.
void TestBobAnimation::Choose(const std::string& clip) {
  AniName = clip;
  Part<RowList>("Frame/Clips").Refresh();
  Btn_Start();
}

void TestBobAnimation::Btn_Start() {
  Part<Animator>("Frame/Water/Place/Bob").Play(AniName);
  PlayFlg = true;
  // A routine left from an earlier start would also add to AniTime, and the time would run twice
  // as fast.
  telling_.Stop();
  StartRoutine(telling_, IEnum_BobTime());
}

void TestBobAnimation::Btn_Pause() {
  Tell(Text::Plain(Part<Animator>("Frame/Water/Place/Bob").PlayTime()));
}

// A new one stands as it was made.
void TestBobAnimation::Btn_Stop() {
  PlayFlg = false;
  Object& place = Part("Frame/Water/Place");
  place.DestroyChildren();
  const auto bob = TheEngine().Instance("3DObj/Bob/Prefabs/Bob_03", place);
  // Btn_Start, Btn_Pause and the routine find the model by a path that ends in this name.
  bob->SetName("Bob");
  bob->SetRotation({-90, -90, 0});
}

Routine TestBobAnimation::IEnum_BobTime() {
  AniTime = 0;
  // PlayFlg is looked at again after each wait, so Btn_Stop ends the loop on the next frame.
  for (float played = 0; PlayFlg && played <= 1;) {
    AniTime += TheEngine().time.real_delta;
    played = Part<Animator>("Frame/Water/Place/Bob").PlayTime();
    Tell(Text::Plain(AniTime) + " / " + Text::Plain(played));
    co_await NextFrame();
  }
  AniTime = 0;
}

void TestBobAnimation::Tell(const std::string& time) {
  Log::Info("Time : " + time);
  Write("Frame/Time", time);
}
