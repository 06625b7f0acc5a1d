/*
 * Opens and closes the windows of the scenes and of the windows folder to find errors and dead
 * buttons, and checks that a question closing over a menu doesn't start its show again. It also
 * looks up the numbered texts of the layouts in four languages. Collect gathers the windows from
 * the object tree, and Open shows one together with the windows around it. Enter loads a scene and
 * sets up the map and fish that some windows need.
 */
#include <pugixml.hpp>
#include <set>

#include "app_shell/app_exit.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "game_test.hpp"
#include "kit/game_window.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "play.hpp"
#include "rules/rallies.hpp"

namespace {

// In the order of the language numbers 1 to 4 and of the tables in the last test, which uses one
// index for both.
const char* const languages[] = {"English", "Korean", "Japanese", "Chinese"};

// Every window that a player can meet. What is new in a layout joins by itself.
class Windows : public GameTest {
 protected:
  Windows() {
    DefineData::instance->DebugKorea = 1;  // the only country that has all of them
    LoadPlayer();
  }
  void Enter(const std::string& scene) {
    game->engine.scenes.Load(NameOf(scene));
    Run(0.5f);
    SaveData::instance->LocalMapIndex = 1;  // maps stay closed without an area
    // CreateFishData needs the landing object, so it comes after the scene has loaded, and is
    // skipped where the scene has none.
    if (auto landing = The<Fishing_Rod_Landing>()) landing->CreateFishData(1, false);
  }
  // Gives the file name without folder and ending, so "scenes/Fishing" becomes "Fishing", the name
  // that the scene is loaded by.
  std::string NameOf(const std::string& layout) {
    return game->engine.assets.Find(layout)->stem().string();
  }
  static void Collect(const Object& object, std::vector<Ref<GameWindow>>& windows) {
    if (auto window = object.Get<GameWindow>()) windows.push_back(window);
    object.EachChild([&](const Object& child) { Collect(child, windows); });
  }
  // Opens or closes a window with those that it lies in. Of a window's pages one shows.
  static void Open(GameWindow& window, bool open) {
    // Finds the nearest window further out, or null if there is none. As the function calls itself
    // on it, opening goes from the outermost window inward and closing from the innermost outward.
    const Object* around = window.Host().Parent();
    while (around && !around->Get<GameWindow>()) around = around->Parent();
    if (around && open) Open(*around->Get<GameWindow>(), true);
    // Closes all pages under the same parent, the wanted one included, before that one is opened,
    // so that no two show together.
    if (window.Host().Get<WindowPage>() && open)
      window.Host().Parent()->EachChild([](const Object& page) {
        if (auto shown = page.Get<WindowPage>()) shown->OpenWindows(false);
      });
    window.OpenWindows(open);
    if (around && !open) Open(*around->Get<GameWindow>(), false);
  }
};

}  // namespace

// With SHOTS=1 it takes their pictures in all languages: shots/window-NAME-1.png to 4.
TEST_F(Windows, EachOpensAndClosesWithoutAnError) {
  // With 4, pictures are taken in languages 1 to 4. With 0 there are none, but std::max still lets
  // the loop run once, for language 1.
  const int last_shown = std::getenv("SHOTS") ? 4 : 0;
  // Names tried so far, across all scenes. A window that turns up again under the same name in a
  // later scene is passed over.
  std::set<std::string> met;
  auto try_all = [&] {
    std::vector<Ref<GameWindow>> windows;
    Collect(game->engine.tree.Root(), windows);
    for (const auto& window : windows) window->OpenWindows(false);  // a scene begins with notices
    for (const auto& window : windows) {
      const std::string name = window->Host().Name();
      if (!met.insert(name).second) continue;
      // Emptied for each window, so that the errors counted further down belong to this one.
      Log::Clear();
      for (int language = 1; language <= std::max(last_shown, 1); language++) {
        Data().MyProfileData.AcceptCheckterms = 0;
        Data().MyProfileData.Language() = language;
        Open(*window, true);
        Data().MyProfileData.Language() = language;  // the choice of language begins with another
        Run(0.3f);
        EXPECT_EQ(DeadButton(window->Host()), "");
        if (last_shown) Shot("window-" + name + "-" + std::to_string(language));
        Open(*window, false);
        Run(0.3f);
      }
      EXPECT_EQ(Log::ErrorCount(), 0) << name << ": " << Log::Lines().back().text;
      EXPECT_FALSE(window->OpenFlg) << name;
    }
  };
  for (const std::string& scene : game->engine.assets.List("scenes")) {
    Enter(scene);
    try_all();
  }
  // Those that only code brings in.
  Object& screen = game->engine.tree.Root().Add("screen");
  screen.PutOnScreen();
  for (const std::string& file : game->engine.assets.List("windows")) {
    if (met.contains(NameOf(file))) continue;
    auto window = game->engine.Instance(file, screen);
    try_all();
    // Taken away again, so that the next round doesn't collect it once more.
    if (window) window->Destroy();
  }
  // Keeps the test from passing when it found few windows or none.
  EXPECT_GE(met.size(), 13u);
}

// What may have changed beneath a question is filled in anew, but what was celebrated isn't.
TEST_F(Windows, BeginNoShowAnewWhenAQuestionClosesOverThem) {
  CommonScr::EnterRally(EnumRallyType::BigFish, 1);  // or there is no podium
  Enter("scenes/Fishing");
  Object& sounds = *SoundManger::instance->Tr_Sound_tr;
  for (const auto& menu : SceneNews::instance->menus) {
    // The quit dialog can be among the menus itself, but here it is the question that opens over
    // them.
    if (menu->Host().Get<AppExit>()) continue;
    Open(*menu, true);
    Run(0.3f);
    // Clears the sounds from opening the menu. Whatever hangs there after the dialog has opened
    // and closed counts as a show begun anew.
    sounds.DestroyChildren();
    for (bool open : {true, false}) The<AppExit>()->OpenWindows(open);
    sounds.EachChild([&](const Object& sound) {
      ADD_FAILURE() << menu->Host().Name() << " plays sound " << sound.Name();
    });
    Open(*menu, false);
    Run(0.3f);
  }
}

TEST_F(Windows, TheirTextsByNumberAreThereInAllLanguages) {
  const OrderedMap<int, Struct_S_T_Language>* tables[] = {
      &Data().S_T_Language_Eng_Data, &Data().S_T_Language_Data, &Data().S_T_Language_Jr_Data,
      &Data().S_T_Language_Ch_Data};
  int texts = 0;
  for (const char* folder : {"scenes", "windows", "Prefabs"})
    for (const std::string& name : game->engine.assets.List(folder)) {
      pugi::xml_document layout;
      layout.load_file(game->engine.assets.Find(name)->c_str());
      for (const char* attribute : {"text", "title"})
        for (const auto& node :
             layout.select_nodes(("//*[@" + std::string(attribute) + "]").c_str())) {
          std::string text = node.node().attribute(attribute).value();
          int id = 0;
          // A value such as "#5887" stands for row 5887 of the tables; one without the # is plain
          // text and needs no row.
          if (!text.starts_with('#')) continue;
          EXPECT_TRUE(Text::TryInt(text.substr(1), id)) << name << ": " << text;
          texts++;
          for (int language = 0; language < 4; language++) {
            const auto* row = tables[language]->Find(id);
            EXPECT_TRUE(row && !row->strText.empty())
                << name << ": " << text << " in " << languages[language];
          }
        }
    }
  // Zero would mean that no numbered text was found and the loops above had checked nothing.
  EXPECT_GT(texts, 0);
}
