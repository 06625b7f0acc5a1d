// The player: level, experience, premium, purse, tutorial.
#include <algorithm>

#include "app_shell/scene_manager.hpp"
#include "data/data_table.hpp"
#include "devtools/developer_tool.hpp"
#include "devtools/player_changes.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "rules/news.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

std::string Btn_LevelUp(const Typed&) {
  return SetLevel(Profile().Level + 1);
}
std::string Btn_LevelDw(const Typed&) {
  return SetLevel(Profile().Level - 1);
}

// So many percent of what the next level takes, and never quite all of it.
std::string Btn_Exp(const Typed& typed) {
  const int percent = std::clamp(typed.Number(0), 0, 99);
  // At the highest level there is no next one, so the row of that level itself is used.
  const int next = std::min(Profile().Level + 1, Data().S_T_PlayInfo_Data.PlayMaxLevel);
  const auto whole = static_cast<float>(Data().S_T_Exp_Data.At(next).Exp);
  // Lands one point below the following percent. If the level takes 2000, then 50 gives 2000 / 100
  // * 51 - 1 = 1019, and 99 gives 1999, a single point short of the next level.
  return SetExperience(static_cast<int64_t>(whole / 100 * static_cast<float>(percent + 1)) - 1);
}

// What is collected at the highest level.
std::string Btn_AddExp(const Typed& typed) {
  // The typed amount replaces what was collected and isn't added to it. SurplusExp gives access to
  // the stored value itself, which is why it can be assigned to.
  Profile().SurplusExp() = typed.Amount(0);
  Data().Save_MyProfileData();
  return "Surplus experience: " + Text::Grouped(Profile().SurplusExp());
}

std::string AddVip(int by) {
  Profile().VipExp = 0;
  // Stays between 0 and the highest premium level. At either end the level doesn't move, but the
  // progress within it is still lost.
  Profile().VipLevel = std::clamp(Profile().VipLevel + by, 0, Data().GameVipMaxLevel);
  Data().Save_MyProfileData();
  return "Premium level " + std::to_string(Profile().VipLevel);
}

std::string Btn_Gold(const Typed&) {
  Struct_ProfileData& profile = Profile();
  profile.Gold = profile.Dia = profile.Eco = profile.GoldKey = profile.NorCarbon = 0;
  profile.GoldCarbon = profile.EvolutionStone = profile.RedStones() = 0;
  Data().Save_MyProfileData();
  // The listeners are told after everything is zero and saved, so that none of them reads an
  // amount from before.
  News::instance->currencies_changed.Tell({}, false);
  return "The purse is empty";
}

std::string Btn_Tutorial(const Typed&) {
  const bool lobby = TheEngine().scenes.Active() == "Lobby";
  Profile().TutorialFlg = 0;
  // Where the tool is used decides how the tutorial begins. In the lobby it is number 1, with
  // TutorialGetItem cleared and the first scene opened at once. Anywhere else it is number 2,
  // TutorialGetItem stays, and the Fishing scene is loaded.
  Profile().TutorialNumber = lobby ? 1 : 2;
  if (lobby) Profile().TutorialGetItem = 0;
  Data().Save_MyProfileData();
  if (lobby)
    The<UI_TutorialGame>()->OpenWindows(true, Enum_TutorialScene::Scene_1);
  else  // the water is another one for a lesson
    The<SceneManager>()->SetLoadScene("Fishing", false);
  return "The tutorial begins anew";
}

std::string Btn_TutorialSkip(const Typed&) {
  // 1 means that the tutorial is over, and beginning it anew sets this back to 0. TutorialNumber
  // keeps its value.
  Profile().TutorialFlg = 1;
  Data().Save_MyProfileData();
  The<UI_TutorialGame>()->OpenWindows(false, Enum_TutorialScene::None);
  return "The tutorial is over";
}

}  // namespace

DeveloperTools PlayerTools() {
  return {"Player",
          {{"Level up", {}, Btn_LevelUp},
           {"Level down", {}, Btn_LevelDw},
           {"Experience to the next level", {"percent"}, Btn_Exp},
           {"Surplus experience", {"amount"}, Btn_AddExp},
           {"Premium level up", {}, [](const Typed&) { return AddVip(1); }},
           {"Premium level down", {}, [](const Typed&) { return AddVip(-1); }},
           {"Empty the purse", {}, Btn_Gold},
           {"Begin the tutorial anew", {}, Btn_Tutorial},
           {"End the tutorial", {}, Btn_TutorialSkip}}};
}
