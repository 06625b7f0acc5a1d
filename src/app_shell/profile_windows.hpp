#pragma once

#include "engine/scene/component.hpp"

// The player's card: level, premium level, materials, the biggest fish.
class UI_ProfileWindows : public Component {
 public:
  void Created() override;
  void Start() override { OpenWindows(false); }
  void OpenWindows(bool f_Flg);
  void Set_Info();
  void Btn_Exit();
  void BtnPremiar();

 private:
  void ShowPremium();
  void ShowLevel();
  void ShowMaterials();
  void ShowBiggestFish();
  void Write(const char* path, const std::string& text);
  void Write(const char* path, int text);

  Ref<Object> Tr_Windows_tr;
};

// What each of the fifteen premium levels brings.
class UI_PremierDesc : public Component {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg);
  void Btn_Exit() { OpenWindows(false); }

 private:
  void Set_Windows();
  void Set_Prob(Ref<Object> row, int f_Index, int f_DescIndex);

  Ref<Object> Tr_Windows_tr;
};
