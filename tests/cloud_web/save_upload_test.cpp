/*
 * Checks the copy of the records that is posted to a web host and fetched again under the
 * account's name. Upload and Restore make the call and run three seconds, so that the local server
 * can answer. The tests then look at the requests it got, at the log and at the records
 * themselves.
 */
#include "cloud_web/save_upload.hpp"

#include "cloud_web/gpg.hpp"
#include "cloud_web/web_data.hpp"
#include "game_test.hpp"
#include "web_server.hpp"

namespace {

class SaveUpload : public GameTest {
 protected:
  SaveUpload() {
    LoadEverything();
    // Copies go out only under a Korean locale and with connect type 2. The first test changes
    // each in turn and expects no request.
    setenv("LC_ALL", "ko_KR.UTF-8", 1);
    game->settings.web.host = server.Address();
    WebData::instance->CheckWebServerConnectType = 2;
    server.Put("/savejson.php", "");
  }
  ~SaveUpload() override { unsetenv("LC_ALL"); }

  // How many copies the host gets.
  size_t Upload(bool force) {
    size_t before = server.Requests().size();
    CommonScr::Send_PhpServerData(force);
    Run(3);  // quick once the host has answered
    return server.Requests().size() - before;
  }
  void Restore(const std::string& body, const std::string& status = "200 OK") {
    // The account's name is one encoded part of the path: in "kim / 김?" the slash becomes %2F, so
    // it doesn't split the path, and 김 becomes its three UTF-8 bytes.
    server.Put("/Reedhollow2/kim%20%2F%20%EA%B9%80%3F", body, status);
    Log::Clear();
    CommonScr::Rec_PhpServerData();
    Run(3);
  }
  std::string Copy() {
    return WriteDocument(Struct_PhpSaverData{"kim", *Data().Create_StringGoogleData()});
  }

  WebServer server;
};

}  // namespace

TEST_F(SaveUpload, TheHostGetsACopyOnceInARunOrWhenForced) {
  const std::string form = "POST /savejson.php json=";
  // Without an account name the ID is made from the clock, with no leading zeros: 10:00 on 15 June
  // gives 2026-6-15-10-0.
  std::string copy = WriteDocument(
      Struct_PhpSaverData{"UnKnowID-2026-6-15-10-0", *Data().Create_StringGoogleData()});
  Gpg::instance->GoogleData.Name = "";
  ASSERT_EQ(Upload(false), 1u);
  EXPECT_TRUE(server.Requests().back() == form + Web::Encode(copy));
  EXPECT_EQ(Upload(false), 0u);
  Gpg::instance->GoogleData.Name = "kim";
  EXPECT_EQ(Upload(true), 1u);
  // The encoded start of the document, {"ID":"kim". A forced copy goes out although this run has
  // already sent one.
  EXPECT_TRUE(server.Requests().back().starts_with(form + "%7B%22ID%22%3A%22kim%22"));

  WebData::instance->CheckWebServerConnectType = 1;
  EXPECT_EQ(Upload(true), 0u);
  WebData::instance->CheckWebServerConnectType = 2;
  setenv("LC_ALL", "en_US.UTF-8", 1);
  EXPECT_EQ(Upload(true), 0u);
}

TEST_F(SaveUpload, ACopyThatTheHostRefusesIsTold) {
  server.Put("/savejson.php", "", "413 Payload Too Large");
  Upload(false);
  EXPECT_TRUE(Log::Holds("POST error: the host answers 413"));
}

TEST_F(SaveUpload, TheCopyOfTheAccountCanBeTakenOver) {
  Data().MyProfileData.Gold = 500;
  std::string copy = Copy();
  // The copy holds 500 and the game now 3, so the gold tells which of the two counts.
  Data().MyProfileData.Gold = 3;
  Gpg::instance->GoogleData.Name = "kim / 김?";

  // An empty page, one without any field, one without the game's data and one where that is a
  // number: each has to be refused and logged.
  for (const char* wrong : {"", "{}", R"({"ID": "kim"})", R"({"ID": "kim", "GameData": 5})"}) {
    Restore(wrong);
    EXPECT_TRUE(Log::Holds("Request Error")) << wrong;
  }
  // The body is a good copy this time, so it is the status alone that keeps it out.
  Restore(copy, "404 Not Found");
  EXPECT_EQ(Data().MyProfileData.Gold, 3);
  EXPECT_TRUE(Data().Get_MyGoogleDataTime()) << "nothing goes to the cloud either";

  Restore(copy);
  EXPECT_EQ(Data().MyProfileData.Gold, 500);
  EXPECT_FALSE(Data().Get_MyGoogleDataTime());
}
