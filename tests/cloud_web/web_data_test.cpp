/*
 * Serves small JSON documents from a test web server and checks what the game keeps of them, what
 * it refuses and how long it waits. The fixture points the game's host at that server; a test puts
 * a document under a path, starts a request and runs frames until the matching flag is set. The
 * results land in the shared WebData instance, where the CommonScr getters read them, so a request
 * must have ended before its values mean anything. Whose bonus or block is looked up depends on
 * the name held by the Gpg instance.
 */
#include "cloud_web/web_data.hpp"

#include "cloud_web/gpg.hpp"
#include "game_test.hpp"
#include "web_server.hpp"

namespace {

class WebDataTest : public GameTest {
 protected:
  // Members are constructed before this body runs, so the server already has its address here.
  WebDataTest() { game->settings.web.host = server.Address(); }
  WebData& Held() { return *WebData::instance; }
  // Runs one frame at a time until the flag is true. The flag is a reference because it changes
  // during those frames; a copy would never end the loop. Nothing limits the frames, so a request
  // that fails must set its flag too. A flag still true from an earlier fetch ends the loop at
  // once unless ask clears it.
  void Fetch(void (*ask)(), const bool& flag) {
    ask();
    while (!flag) Frames(1);
  }
  void SignIn(const std::string& name) { Gpg::instance->GoogleData.Name = name; }

  WebServer server;
};

}  // namespace

TEST_F(WebDataTest, TheDocumentsOfTheHostAreHeld) {
  server.Put("/AppVersion.json", R"({"Version": 7})");
  Fetch(CommonScr::Get_GoogleAppVersion, Held().AppVersionFlg);
  EXPECT_EQ(CommonScr::GameNewUpdataVersion(), 7);

  server.Put("/GameServerOption.json", R"({"Server_Opt_4": 1, "Server_Opt_30": 9, "more": []})");
  // The document replaces the whole record instead of being laid over it: entry 5 goes from this
  // 300 back to 0.
  CommonScr::ServerGameOpt().Server_Opt[5] = 300;
  Fetch(CommonScr::Get_GameServerOption, Held().GameServerOptionFlg);
  EXPECT_EQ(CommonScr::Get_GameServerData(4), 1);
  EXPECT_EQ(CommonScr::Get_GameServerData(30), 9);
  EXPECT_EQ(CommonScr::Get_GameServerData(5), 0) << "what the document leaves out";

  // Whatever status it comes with, and however many it claims to have.
  server.Put("/GameServerMessage.json", R"({"Count": 900, "Message": ["[FFFFFF]하나[-]", "둘"]})",
             "500 Internal Server Error");
  Fetch(CommonScr::Get_GameServerMessageJson, Held().GameServerMsgFlg);
  // The claimed 900 is cut to the two texts that came, so that a loop up to Count stays inside
  // Message.
  EXPECT_EQ(Held().GameServerMsg.Count, 2);
  EXPECT_EQ(Held().GameServerMsg.Message[1], "둘");
}

TEST_F(WebDataTest, AWrongDocumentLeavesWhatWasHeld) {
  CommonScr::ServerGameOpt().Server_Opt[4] = 1;
  // The held 1 must survive each of these: text that is no JSON, JSON of another shape, objects
  // without a known name, a wrong type behind a good value, numbers that don't fit and a text
  // without its closing brace. The good 0 before "many" may not slip through on its own.
  // 18446744073709551615 would become -1 if it were merely narrowed to an int.
  for (const char* wrong :
       {"", "<html>Not found</html>", "[1, 2]", "{}", R"({"error": "no such file"})",
        R"({"Server_Opt_4": 0, "Server_Opt_5": "many"})", R"({"Server_Opt_4": 99999999999})",
        R"({"Server_Opt_4": 18446744073709551615})", R"({"Server_Opt_4": 0)"}) {
    server.Put("/GameServerOption.json", wrong);
    // Cleared for each text, so that the error found below belongs to this one and not to the one
    // before.
    Log::Clear();
    Fetch(CommonScr::Get_GameServerOption, Held().GameServerOptionFlg);
    EXPECT_EQ(CommonScr::Get_GameServerData(4), 1) << wrong;
    EXPECT_TRUE(Log::Holds("Request Error")) << wrong;
  }
}

TEST_F(WebDataTest, NobodyWaitsForAHostThatIsNotThere) {
  const int& state = Held().CheckWebServerConnectType;
  // Puts the state back to 0 and waits for it to change: 2 means that the host answered, 1 that it
  // didn't in time.
  auto check = [&] {
    Held().CheckWebServerConnectType = 0;
    CommonScr::CheckWebServerConnect();
    while (state == 0) Frames(1);
    return state;
  };
  EXPECT_EQ(check(), 2) << "it answers, though it has no such document";

  server.Hang("/UserFishSzie.json");
  game->engine.web.whole_seconds = 0.2f;
  EXPECT_EQ(check(), 1);
  CommonScr::Init_UserFishSize();
  // The failed request still sets its flag, and the records keep what Init_UserFishSize gave them.
  Fetch(CommonScr::Get_UserFishSize, Held().UserFishSizeFlg);
  EXPECT_EQ(Held().UserFishzie.Spots[1].Size, "0.0cm");
  EXPECT_EQ(Held().UserFishzie.Spots[15].Size, "");

  game->settings.web.host = "";
  Held().CheckWebServerConnectType = 0;
  CommonScr::CheckWebServerConnect();
  // No frame runs between the call and this check, so the state must be set within the call
  // itself.
  EXPECT_EQ(state, 1) << "at once";
}

TEST_F(WebDataTest, HoldersOfSizeRecordsEarnABonus) {
  DefineData& define = *DefineData::instance;
  define.UserEventReward_A = 30;
  define.UserEventReward_B = 20;
  define.UserEventReward_C = 10;
  server.Put(
      "/UserFishSzie.json",
      R"({"Name_9": "Kim", "Id_9_A": "kim", "Id_3_B": "kim", "Id_26_C": "lee", "SeasonCount_9": 4})");
  CommonScr::Init_UserFishSize();
  EXPECT_EQ(CommonScr::Get_UserFishEventID(), 0) << "places and players without a name";
  Fetch(CommonScr::Get_UserFishSize, Held().UserFishSizeFlg);
  EXPECT_EQ(Held().UserFishzie.Spots[9].SeasonCount, 4);
  // "kim" is first at place 9 and second at place 3, yet earns 20: bonuses are neither added up
  // nor is the highest taken, while the number is the place where the player is first. "lee" is
  // only third at 26, which gives 10 and no number. "Kim" is the displayed name, not the id, and
  // earns nothing.
  struct {
    const char* name;
    int bonus, first_place;
  } cases[] = {{"kim", 20, 9}, {"lee", 10, 0}, {"Kim", 0, 0}, {"", 0, 0}};
  for (auto [name, bonus, first_place] : cases) {
    SignIn(name);
    EXPECT_EQ(CommonScr::Get_UserFishEventID(), bonus) << name;
    EXPECT_EQ(CommonScr::Get_UserFishEventID_Number(), first_place) << name;
  }
  // The last player of the loop had a bonus of 0, so what follows comes from these two switches
  // alone.
  define.DebugWinner_3 = define.DebugPlay = 1;
  EXPECT_EQ(CommonScr::Get_UserFishEventID(), 10);
  EXPECT_EQ(CommonScr::Get_UserFishEventID_Number(), 1);
}

TEST_F(WebDataTest, OnlyWhoIsNamedIsBlocked) {
  // Count ends the list after two entries, so "not yet" lies beyond it and isn't blocked. "Cheat"
  // shows that case matters.
  server.Put("/BlockPlayer.json", R"({"Count": 2, "Name": ["", "cheat", "not yet"]})");
  Fetch(CommonScr::Get_BlockPlayerJson, Held().BlockPlayerFlg);
  for (auto [name, blocked] :
       {std::pair{"cheat", true}, {"Cheat", false}, {"not yet", false}, {"", false}}) {
    SignIn(name);
    EXPECT_EQ(CommonScr::Get_BlockPlayer(), blocked) << name;
  }
}

TEST_F(WebDataTest, WhatDevelopersWriteIsWhatTheGameReads) {
  CommonScr::Create_GoogleAppVersion();
  CommonScr::CreateBlockPlayerJson();
  CommonScr::Create_ServerGameOption();
  CommonScr::Create_GameServerMessage();
  CommonScr::Create_UserFishSize();
  EXPECT_EQ(CommonScr::Get_GameServerData(1), 0) << "the game's own options stay";
  // Each file is served under the name it was written with, so the names the writers choose must
  // be those the requests ask for.
  for (const auto& file : std::filesystem::directory_iterator(folder.path / "JsonData"))
    server.Put("/" + file.path().filename().string(), *ReadFile(file.path()));

  Restart();
  // The fixture's constructor doesn't run again after Restart, so the host is set by hand.
  game->settings.web.host = server.Address();
  // Emptied first, so that the seven messages below can only come from the fetched document.
  Held().GameServerMsg = {};
  Fetch(CommonScr::Get_GoogleAppVersion, Held().AppVersionFlg);
  Fetch(CommonScr::Get_BlockPlayerJson, Held().BlockPlayerFlg);
  Fetch(CommonScr::Get_GameServerOption, Held().GameServerOptionFlg);
  Fetch(CommonScr::Get_GameServerMessageJson, Held().GameServerMsgFlg);
  Fetch(CommonScr::Get_UserFishSize, Held().UserFishSizeFlg);
  EXPECT_EQ(CommonScr::GameNewUpdataVersion(), CommonScr::Get_ApplicationVersion());
  EXPECT_EQ(Held().BlockPlayer.Count, 13);
  EXPECT_EQ(CommonScr::Get_GameServerData(5), 300);
  EXPECT_EQ(Held().GameServerMsg.Count, 7);
  EXPECT_EQ(Held().UserFishzie.Spots[26].Type, "토종붕어");
}
