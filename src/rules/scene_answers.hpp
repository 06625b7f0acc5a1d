#pragma once

#include <optional>

class Component;

// What the rules ask of the scene in which the player fishes. The answers here are those of all
// other scenes. A component of the scene derives from this too, and says so when it is created:
//
//   class FishingPlay : public Component, public SceneAnswers { … };
//   void FishingMain::Created() { AnswerAs(*this); }
class SceneAnswers {
 public:
  virtual ~SceneAnswers() = default;

  virtual std::optional<bool> Get_TimeDay() const { return {}; }  // neither day nor night
  virtual bool IsCast(int /*point*/) const { return false; }
  virtual bool IsFighting() const { return false; }     // with a fish on the hook
  virtual bool ShowsCatch() const { return false; }     // until the player has sold or freed it
  virtual float PaceBeneathMenus() const { return 1; }  // of scene time
  // From the strike until the fish is seen or lost for good. The hour doesn't change meanwhile.
  virtual bool HoldsClock() const { return false; }

 protected:
  // Until the component is gone, or another one answers.
  void AnswerAs(Component& self);
};

namespace CommonScr {

const SceneAnswers& Scene();

}  // namespace CommonScr
