/*
 * Asks the web host for its documents and keeps what it says in held records. Requests go through
 * Ask, which hands the answer to a callback once it is there; Take reads it into the record, and
 * Fetch wraps both in a flag that callers can watch. Questions about places and blocked accounts
 * are answered from the held records, without a new request. The Create functions write such
 * documents to disk.
 */
#include "cloud_web/web_data.hpp"

#include <filesystem>
#include <fstream>

#include "cloud_web/gpg.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/server_options.hpp"
#include "data/settings.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"

namespace {

WebData& Held() {
  return *WebData::instance;
}

std::string Number(int number) {
  return Text::Plain(int64_t{number});
}

// Of the account that the player is signed in with; a player without one has none, and nobody
// else's place or fate.
bool IsPlayer(const std::string& name) {
  return !name.empty() && name == Gpg::instance->GoogleData.Name;
}

void Tell(const AppVersionData& version) {
  Log::Info(Number(version.Version));
}

void Tell(const UserFishSizeData& sizes) {
  constexpr int told = 18;
  for (int k = 1; k <= told; k++) {
    const auto& spot = sizes.Spots[k];
    Log::Info(Number(k) + " : " + spot.Name + " / " + spot.Size + " / " + spot.Type + " / " +
              spot.Id_A + " / " + spot.Id_B + " / " + spot.Id_C + " / " + Number(spot.SeasonCount));
  }
}

void Tell(const BlockPlayerName& list) {
  Log::Info("Count : " + Number(list.Count));
  // Count is a valid bound because ReadDocument clamps it to the number of names; a record filled
  // in code must keep it within them too.
  for (int i = 0; i < list.Count; i++) Log::Info(list.Name[i]);
}

void Tell(const GameMessage& list) {
  for (int i = 0; i < list.Count; i++) Log::Info(list.Message[i]);
}

void Tell(const ServerGameOption& options) {
  constexpr int told = 7;
  for (int i = 1; i <= told; i++)
    Log::Info("pServerData.Server_Opt_" + Number(i) + " : " + Number(options.Server_Opt[i]));
}

// False where the record stays as it was.
template <class Record>
bool Take(const WebRequest& answer, Record& held) {
  // A host that refuses may still send the document.
  bool taken = answer.fault.empty() && ReadDocument(answer.body, held);
  if (!taken) Log::Info("Request Error");
  // Logged after a failure too; it is then the record held before.
  Tell(held);
  return taken;
}

void Ask(const std::string& name, std::function<void(const WebRequest& answer)> then) {
  constexpr size_t longest_document = 1'000'000;
  Held().WhenDone(TheEngine().web.Get(WebData::Address(name), longest_document), std::move(then));
}

// The callback runs after this has returned and refers to both arguments, so they must outlive the
// request, as members of the WebData instance do. The flag rises after Take, so whoever sees it up
// finds the record settled.
template <class Record>
void Fetch(const std::string& name, Record& held, bool& flag) {
  flag = false;
  Ask(name, [&](const WebRequest& answer) {
    Take(answer, held);
    flag = true;
  });
}

// Places that nobody has taken yet. Four areas show nothing then.
UserFishSizeData NoRecords() {
  UserFishSizeData sizes;
  for (int k = 1; k <= sizes.Spots.Count(); k++) {
    if (k >= 15 && k <= 18) continue;
    sizes.Spots[k].Name = "-";
    sizes.Spots[k].Size = "0.0cm";
    sizes.Spots[k].Type = "토종붕어";
  }
  return sizes;
}

// Shown to Korean players.
GameMessage OwnMessages() {
  // Must match the number of texts: nothing clamps Count here, and Tell counts by it.
  return {7,
          {"[FFEE00]밑밥[-]을 뿌리면 한동안 대물이 찾아올 확률이 높아집니다.",
           "[17FBFF]줄의 장력[-]이 가운데에 있을 때 물고기가 가장 빨리 지칩니다.",
           "잡은 물고기를 놓아주면 [17FBFF]에코 포인트[-]를 받습니다.",
           "낚시터마다 기록 [FFEE00]1위부터 3위[-]까지는 경험치와 골드를 더 받습니다.",
           "우편함의 선물은 [FFEE00]15일[-] 동안 보관됩니다. 잊지 말고 받으세요!",
           "밤낚시에는 [17FBFF]야간 케미[-]를 달아 보세요.",
           "장비는 다 닳기 전에 [FFEE00]수리[-]하세요."}};
}

template <class Record>
void WriteForHost(const std::string& name, const Record& record) {
  std::filesystem::path folder = Data().PathForDocumentFile("JsonData");
  std::filesystem::create_directories(folder);
  std::ofstream file(folder / name, std::ios::binary);
  file << WriteDocument(record);
  // Closing writes out what is still buffered, so the test below also sees a failure of that last
  // write.
  file.close();
  if (!file) throw Failure((folder / name).string() + " can't be written");
}

}  // namespace

// The built-in messages hold until the host's own have been read.
WebData::WebData() : GameServerMsg(OwnMessages()) {
  instance = this;
}

std::string WebData::Address(const std::string& name) {
  const std::string& host = Settings::instance->web.host;
  if (host.empty()) return "";
  return host + (host.ends_with('/') ? "" : "/") + name;
}

void WebData::WhenDone(Web::Request request, std::function<void(const WebRequest&)> then) {
  StartRoutine(IEnum_WhenDone(std::move(request), std::move(then)));
}

// Both parameters are taken by value so that they live in the routine itself while it waits;
// references could outlast what the caller passed.
Routine WebData::IEnum_WhenDone(Web::Request request, std::function<void(const WebRequest&)> then) {
  co_await Until([&] { return request->Done(); });
  then(*request);
}

void CommonScr::CheckWebServerConnect() {
  // With a host set, even an empty name yields an address, so this tests only whether there is a
  // host.
  if (WebData::Address("").empty()) {
    Held().CheckWebServerConnectType = 1;
    return;
  }
  Ask("UserFishSzie.json", [](const WebRequest& answer) {
    Held().CheckWebServerConnectType = answer.fault.empty() ? 2 : 1;
  });
}

void CommonScr::Get_GoogleAppVersion() {
  Held().AppVersionFlg = false;
  Ask("AppVersion.json", [](const WebRequest& answer) {
    bool taken = Take(answer, Held().AppVersion);
    DrawLoadingText(taken ? "Check Version1 " + Number(GameNewUpdataVersion())
                          : "Check Version Error");
    Held().AppVersionFlg = true;
  });
}

int CommonScr::GameNewUpdataVersion() {
  return Held().AppVersion.Version;
}

int CommonScr::Get_ApplicationVersion() {
  return Settings::instance->VersionNumber();
}

void CommonScr::Init_UserFishSize() {
  Held().UserFishzie = NoRecords();
}

void CommonScr::Get_UserFishSize() {
  Fetch("UserFishSzie.json", Held().UserFishzie, Held().UserFishSizeFlg);
}

int CommonScr::Get_UserFishEventID() {
  const DefineData& define = *DefineData::instance;
  if (define.DebugWinner_1) return define.UserEventReward_A;
  if (define.DebugWinner_2) return define.UserEventReward_B;
  if (define.DebugWinner_3) return define.UserEventReward_C;
  // The areas are gone through in order and the first hit decides: second in area 3 and first in
  // area 5 gives UserEventReward_B.
  for (const auto& spot : Held().UserFishzie.Spots) {
    if (IsPlayer(spot.Id_A)) return define.UserEventReward_A;
    if (IsPlayer(spot.Id_B)) return define.UserEventReward_B;
    if (IsPlayer(spot.Id_C)) return define.UserEventReward_C;
  }
  return 0;
}

int CommonScr::Get_UserFishEventID_Number() {
  if (DefineData::instance->DebugPlay) return 1;
  const auto& spots = Held().UserFishzie.Spots;
  // Areas count from 1, which leaves 0 free to mean none.
  for (int k = 1; k <= spots.Count(); k++)
    if (IsPlayer(spots[k].Id_A)) return k;
  return 0;
}

void CommonScr::Get_BlockPlayerJson() {
  Fetch("BlockPlayer.json", Held().BlockPlayer, Held().BlockPlayerFlg);
}

bool CommonScr::Get_BlockPlayer() {
  const BlockPlayerName& blocked = Held().BlockPlayer;
  // Names beyond Count don't block anybody, nor does an empty one, as IsPlayer refuses it. Count
  // may not exceed the list, or the end of the search would lie past it.
  return std::any_of(blocked.Name.begin(), blocked.Name.begin() + blocked.Count, IsPlayer);
}

void CommonScr::Get_GameServerOption() {
  // Read straight into the options that the rules use; WebData keeps only the flag.
  Fetch("GameServerOption.json", ServerGameOpt(), Held().GameServerOptionFlg);
}

void CommonScr::Get_GameServerMessageJson() {
  Fetch("GameServerMessage.json", Held().GameServerMsg, Held().GameServerMsgFlg);
}

void CommonScr::Create_GoogleAppVersion() {
  int version = Get_ApplicationVersion();
  WriteForHost("AppVersion.json", AppVersionData{version});
  Log::Info(Data().PathForDocumentFile("AppVersion.json").string() + " : " + Number(version));
}

void CommonScr::CreateBlockPlayerJson() {
  BlockPlayerName& blocked = Held().BlockPlayer;
  blocked = {.Count = 13};
  // Assigning the record above has emptied Name, so the loop leaves exactly the 13 names that
  // Count promises.
  for (int i = 1; i <= blocked.Count; i++) blocked.Name.push_back("blocked player " + Number(i));
  WriteForHost("BlockPlayer.json", blocked);
  Tell(blocked);
}

void CommonScr::Create_ServerGameOption() {
  ServerGameOption options;
  options.Server_Opt[1] = 400;
  options.Server_Opt[2] = 50;
  options.Server_Opt[3] = 20;
  options.Server_Opt[5] = 300;
  WriteForHost("GameServerOption.json", options);
  Tell(options);
}

void CommonScr::Create_GameServerMessage() {
  Held().GameServerMsg = OwnMessages();
  WriteForHost("GameServerMessage.json", Held().GameServerMsg);
  Tell(Held().GameServerMsg);
}

void CommonScr::Create_UserFishSize() {
  Init_UserFishSize();
  WriteForHost("UserFishSzie.json", Held().UserFishzie);
  Tell(Held().UserFishzie);
}
