/*
 * Remembers which component last offered to answer for the scene, and gives default answers when
 * there is none.
 */
#include "rules/scene_answers.hpp"

#include "engine/scene/component.hpp"

namespace {

struct {
  Ref<Component> scene;
  const SceneAnswers* answers = nullptr;
} asked;

}  // namespace

void SceneAnswers::AnswerAs(Component& self) {
  asked = {self, this};
}

const SceneAnswers& CommonScr::Scene() {
  static const SceneAnswers none;
  return asked.scene ? *asked.answers : none;
}
