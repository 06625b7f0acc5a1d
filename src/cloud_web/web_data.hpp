#pragma once

#include <functional>

#include "cloud_web/web_documents.hpp"
#include "engine/device/web.hpp"
#include "engine/scene/component.hpp"

// What the web host has told this run of the game. A document that doesn't come, or isn't what it
// should be, leaves what was held before. A flag falls when its document is asked for and rises
// when that has ended, either way.
class WebData : public Component {
 public:
  static inline Ref<WebData> instance;
  WebData();

  int CheckWebServerConnectType = 0;  // 0 not yet known, 1 the host can't be reached, 2 it can

  AppVersionData AppVersion;
  UserFishSizeData UserFishzie;
  BlockPlayerName BlockPlayer;
  GameMessage GameServerMsg;
  bool AppVersionFlg = false, UserFishSizeFlg = false, BlockPlayerFlg = false,
       GameServerOptionFlg = false, GameServerMsgFlg = false;

  bool WebServerSaveFlg = false;  // a copy of the player's game has gone to the host

  // Of a document or form on the host; "" where the settings name no host.
  static std::string Address(const std::string& name);
  void WhenDone(Web::Request request, std::function<void(const WebRequest& answer)> then);

 private:
  Routine IEnum_WhenDone(Web::Request request, std::function<void(const WebRequest&)> then);
};

namespace CommonScr {

// At once without a host, and else within the web's time limit.
void CheckWebServerConnect();

void Get_GoogleAppVersion();
int GameNewUpdataVersion();    // the newest that players can get; 0 until the host has told it
int Get_ApplicationVersion();  // that of this game

void Init_UserFishSize();  // as long as nobody holds a record
void Get_UserFishSize();
// The player's bonus for holding one of the first three places of an area, in percent, and the area
// in which they hold the first; 0 for none.
int Get_UserFishEventID();
int Get_UserFishEventID_Number();

void Get_BlockPlayerJson();
bool Get_BlockPlayer();  // whether the player is shut out

void Get_GameServerOption();
void Get_GameServerMessageJson();

// For developers: write the documents as they would be without a host, into JsonData beside the
// player's files, and let the game hold them.
void Create_GoogleAppVersion();
void CreateBlockPlayerJson();
void Create_ServerGameOption();  // the game keeps its own
void Create_GameServerMessage();
void Create_UserFishSize();

}  // namespace CommonScr
