/*
 * Runs the start against a web server of the test's own, whose replies decide whether the player
 * reaches the lobby, is asked to update or is blocked. The constructor puts up replies that let
 * the player pass. Begin plays up to the tap on the title, so a test changes a reply before Begin
 * and waits with Reaches afterwards.
 */
#include "app_shell/start_notices.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/web_data.hpp"
#include "game_test.hpp"
#include "play.hpp"
#include "web_server.hpp"

namespace {

struct KoreanComputer : Computer {
  std::string Locale() const override { return "ko_KR"; }
};

// The start in Korea, where the web host has a say.
class StartOnline : public GameTest {
 protected:
  StartOnline() {
    server.Put("/AppVersion.json", R"({"Version": 1})");
    server.Put("/BlockPlayer.json", R"({"Count": 1, "Name": ["poacher"]})");
    server.Put("/GameServerOption.json", R"({"Server_Opt_6": 2})");
  }
  // The computer, the host and the profile are all set before the scene loads. With a language
  // chosen and the terms accepted, neither question stands before the title.
  void Begin() {
    game->engine.device = std::make_unique<KoreanComputer>();
    game->settings.web.host = server.Address();
    Data().MyProfileData.Language() = 1;
    Data().MyProfileData.AcceptCheckterms = 1;
    Data().Save_MyProfileData();
    game->engine.scenes.Load("Start");
    Run(2);
    Tap("StartMain/Touch");
  }
  // Looks once a second and stops at the first sight of the object, so a slow start costs time but
  // fails only after 60 s.
  bool Reaches(std::string_view path) {
    for (int second = 0; second < 60; second++) {
      Run(1);
      if (Component::Find(path)) return true;
    }
    return false;
  }

  WebServer server;
};

}  // namespace

TEST_F(StartOnline, TheServersOptionsHoldInTheLobby) {
  Begin();
  EXPECT_TRUE(Reaches("UI_Menu")) << Read("DataLoading/Desc");
  EXPECT_EQ(CommonScr::Get_GameServerData(6), 2);
}

TEST_F(StartOnline, ANewerVersionComesFirst) {
  server.Put("/AppVersion.json", R"({"Version": 99})");
  Begin();
  EXPECT_TRUE(Reaches("UpdataMessabeBox/Windows"));
  Run(5);
  EXPECT_EQ(game->engine.scenes.Active(), "Start");
  Tap("UpdataMessabeBox/Windows/Frame/Btn_Com");
  Run(5);
  EXPECT_TRUE(game->engine.device->QuitAsked()) << "after the game was saved to the cloud";
}

TEST_F(StartOnline, ABlockedPlayerGetsNoFurther) {
  Begin();
  // The name is set after the tap on the title and still counts, so it is compared with the list
  // later in the start.
  Gpg::instance->GoogleData.Name = "poacher";
  EXPECT_TRUE(Reaches("UI_BlockPlayer/Windows"));
  Run(5);
  EXPECT_EQ(game->engine.scenes.Active(), "Start");
}
