#include "app_shell/scene_manager.hpp"

#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/game_window.hpp"
#include "kit/labels.hpp"

COMPONENT(CameraMode);
COMPONENT(SceneManager);
COMPONENT(DontDestroy);

void CameraMode::Created() {
  Bind(Tr_Camera_tr, "Camera");
  Bind(Tr_Progress_tr, "Camera/Progress");
  Bind(Tr_Mission_tr, "Camera/Mission");
  OpenCamera(false, DontDestroyMode::None);
}

void CameraMode::OpenCamera(bool f_Flg, DontDestroyMode f_Mode) {
  Tr_Camera_tr->Show(f_Flg);
  if (!f_Flg) {
    Tr_Progress_tr->Hide();
    Tr_Mission_tr->Hide();
  }
  if (f_Flg && f_Mode == DontDestroyMode::Progress) Tr_Progress_tr->Show();
  if (f_Flg && f_Mode == DontDestroyMode::Mission) OpenPanel(*Tr_Mission_tr, true);
}

void DontDestroy::Created() {
  // Hidden until the title is touched, so it isn't found by name yet.
  if (TheEngine().tree.Root().Child(Host().Name()))
    Host().Destroy();
  else
    Host().Keep();
}

int CommonScr::Get_LoadingTip() {
  Random& random = TheEngine().random;
  if (random.Int(0, 100) < 25) return 5238;
  if (random.Int(0, 100) < 50) return 5239;
  return random.Int(0, 100) > 74 ? 5241 : 5240;
}

void SceneManager::Created() {
  Bind(Tr_Text_tr, "Camera/Progress/Text");
  Bind(Tr_ProgressBar_tr, "Camera/Progress/Progress");
  Bind(count_, "Camera/Progress/Progress/Count");
  Bind(Tr_TitleNameImg_tr, "Camera/Progress/TitleName");
}

void SceneManager::SetLoadScene(const std::string& f_Str, bool) {
  if (TheEngine().scenes.Loading()) return;
  Host().Get<CameraMode>()->OpenCamera(true, DontDestroyMode::Progress);
  // A scene may send the player on while the panel of the last change still shows.
  loading_.Stop();
  StartRoutine(loading_, LoadLevel(f_Str));
}

Routine SceneManager::LoadLevel(std::string f_Str) {
  bool korea = CommonScr::Get_NationCode() == EnumNationCode::Korea;
  Tr_TitleNameImg_tr->SetPicture(korea ? "TitleNameKr" : "TitleNameEn");
  Tr_Text_tr->SetText(CommonScr::Get_Language_Data(CommonScr::Get_LoadingTip()));

  Engine& engine = TheEngine();
  engine.scenes.LoadInBackground(f_Str);
  ProgressBar = 0;
  Set_ProgressBar(0);
  creeping_.Stop();
  StartRoutine(creeping_, IEnum_ReProgressBab());
  // The bar closes in on what is read, a little in each frame. It runs on real time, since the
  // scene that the player leaves may be paused.
  for (float timer = 0; engine.scenes.Loading();) {
    if (!engine.scenes.held) {
      timer = std::min(timer + engine.time.real_delta, 1.0f);
      float progress = engine.scenes.Progress();
      if (progress >= 0.9f) progress = 1;
      Set_ProgressBar(Mix(ProgressBar, progress, timer));
      if (ProgressBar >= progress) timer = 0;
    }
    co_await NextFrame();
  }
  Set_ProgressBar(1);
  co_await RealSeconds(0.2f);
  Host().Get<CameraMode>()->OpenCamera(false, DontDestroyMode::None);
}

// Lets the bar creep on by itself, so that it never seems to stand.
Routine SceneManager::IEnum_ReProgressBab() {
  constexpr float pace = 0.2f, furthest = 0.9f;
  for (float crept = 0; ProgressBar < 1 && crept < furthest;) {
    Set_ProgressBar(crept);
    co_await NextFrame();
    if (!TheEngine().scenes.held) crept += TheEngine().time.real_delta * pace;
  }
}

void SceneManager::Set_ProgressBar(float f_Val) {
  if (f_Val < ProgressBar) return;
  ProgressBar = f_Val;
  Tr_ProgressBar_tr->SetValue(f_Val);
  count_->SetText(Text::Grouped(f_Val * 100, 0) + "%");
}
