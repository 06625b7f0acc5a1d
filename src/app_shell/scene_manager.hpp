#pragma once

#include <string>

#include "engine/scene/component.hpp"

class Bar;
class Label;
class Sprite;

// What the screen that outlives the scenes shows over them.
enum class DontDestroyMode { None, Progress, Mission };

class CameraMode : public Component {
 public:
  void Created() override;
  // Opening one panel leaves the other as it is; closing hides both.
  void OpenCamera(bool f_Flg, DontDestroyMode f_Mode);

 private:
  Ref<Object> Tr_Camera_tr, Tr_Progress_tr, Tr_Mission_tr;
};

// Changes the scene behind a panel with a bar and a tip. Every change of scene goes this way, but
// for the one that redraws the lobby in another language.
class SceneManager : public Component {
 public:
  void Created() override;
  void SetLoadScene(const std::string& f_Str, bool f_StartFlg);

 private:
  Routine LoadLevel(std::string f_Str);
  Routine IEnum_ReProgressBab();
  void Set_ProgressBar(float f_Val);  // never goes back

  Ref<Label> Tr_Text_tr, count_;
  Ref<Bar> Tr_ProgressBar_tr;
  Ref<Sprite> Tr_TitleNameImg_tr;
  float ProgressBar = 0;
  RoutineHandle loading_, creeping_;
};

// Keeps its object, the first of its kind, through all scenes.
class DontDestroy : public Component {
 public:
  void Created() override;
};

namespace CommonScr {

int Get_LoadingTip();  // the id of one of four texts, drawn anew each time

}  // namespace CommonScr
