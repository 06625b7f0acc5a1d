// The web host: what it says, and the documents that it needs.
#include "cloud_web/catch_proof.hpp"
#include "cloud_web/internet_time.hpp"
#include "cloud_web/text_marks.hpp"
#include "cloud_web/web_data.hpp"
#include "data/clock.hpp"
#include "devtools/developer_tool.hpp"
#include "engine/base/failure.hpp"

namespace {

// Makes a tool of a function without arguments. The function pointer is captured by value, so the
// tool can be copied and used long after this call. The answer is fixed and tells only that create
// has returned.
DeveloperTool Writes(const char* name, void (*create)()) {
  return {name, {}, [create](const Typed&) -> std::string {
            create();
            return "Written into JsonData";
          }};
}

// The host is checked when the tool is used, not when the list is built, and before the request
// goes out. The answer says that get was called, not what came back.
DeveloperTool Asks(const char* name, void (*get)()) {
  return {name, {}, [get](const Typed&) -> std::string {
            if (WebData::Address("").empty()) throw Failure("the settings name no web host");
            get();
            return "The web host is asked";
          }};
}

std::string Btn_Get_Time(const Typed&) {
  // The time held so far is read before the new one is asked for, so the answer shows what the
  // clock had before.
  const std::string held = CommonScr::InterNetDateTime().Format("yyyy-MM-dd HH:mm:ss");
  CommonScr::GetInterNetDateTime();
  return "It was " + held;
}

std::string Btn_ResultCode(const Typed& typed) {
  // The parser returns only whether it could read the code, so a false becomes a Failure and the
  // panel shows a refusal.
  if (!CommonScr::Parsing_ResultWindowsCode(typed.Line(0)))
    throw Failure("that is no catch's code");
  return "The log tells what it says";
}

std::string Btn_NameDncrypt(const Typed& typed) {
  // An empty line is refused here, before it reaches the decryption.
  if (typed.IsEmpty(0)) throw Failure("there is no name");
  return CommonScr::Get_TextDncrypt(typed.Line(0));
}

}  // namespace

// A tool's middle braces list its inputs, so only the last two show a line to type in.
DeveloperTools WebTools() {
  using namespace CommonScr;
  return {"Web",
          {Asks("Ask for the newest version", Get_GoogleAppVersion),
           Asks("Ask for the size records", Get_UserFishSize),
           Asks("Ask for the players shut out", Get_BlockPlayerJson),
           Asks("Ask for the messages", Get_GameServerMessageJson),
           Writes("Write the version's document", Create_GoogleAppVersion),
           Writes("Write that of the size records", Create_UserFishSize),
           Writes("Write that of the players shut out", CreateBlockPlayerJson),
           Writes("Write that of the messages", Create_GameServerMessage),
           Writes("Write that of the options", Create_ServerGameOption),
           {"Set the clock", {}, Btn_Get_Time},
           {"Read the code on a catch's picture", {"code"}, Btn_ResultCode},
           {"Read a scrambled name", {"name"}, Btn_NameDncrypt}}};
}
