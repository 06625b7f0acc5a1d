/*
 * Lets a line of news pass after each quiet spell while the window is open. MoveText counts the
 * quiet time, takes a line from Set_ScrollText and slides it across; on arrival
 * CallWhenFish_MoveText clears the strip and starts the count again. ScrollMoveFlg marks a line
 * under way and holds the next one back. A made-up catch is handed to Set_RecoredTabel through the
 * members FishSzie, FishKey and LocalPoint.
 */
#include "landing/ui_fishing_message.hpp"

#include <algorithm>

#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "rules/play_kind.hpp"
#include "rules/size_records.hpp"

COMPONENT(UI_FishingMessage);

namespace {

constexpr Vec3 line_start{700, 0, 0}, line_end{-2500, 0, 0};

// The fish that news tell of, by area.
struct Keys {
  int first, end;
};
// The order matters, since an area's row is its number less 1: area 3 draws from 70214 up to
// 70245.
constexpr Keys news_fish[] = {
    {70041, 70046}, {70141, 70146}, {70214, 70246}, {70341, 70346}, {70441, 70446}, {70541, 70546},
    {70641, 70646}, {70741, 70746}, {70841, 70846}, {70941, 70946}, {71041, 71046}, {71141, 71146},
    {71241, 71245}, {71341, 71345}, {71441, 71445}, {71541, 71545}, {71641, 71645}, {71741, 71745}};
constexpr int news_areas = std::size(news_fish);

std::string Said(int text) {
  return CommonScr::Get_Language_Data(text);
}
std::string Said(int text, const std::string& about) {
  return CommonScr::Get_Language_Data(text, about);
}
// The end is left out, which the draws used as an index rely on: Luck(0, 3) gives 0, 1 or 2.
int Luck(int first, int end) {
  return TheEngine().random.Int(first, end);
}

// An area's number is also the number of the text with its name. An areas_end of 11 names one of
// the areas 1 to 10.
std::string AboutArea(int text, int areas_end) {
  return Said(text, "[FFEE00]" + Said(Luck(1, areas_end)) + "[-]");
}

}  // namespace

void UI_FishingMessage::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
  // ScrollTime is not cleared here, so quiet time adds up over several openings unless a line was
  // cut off.
  scrolling_.Stop();
  if (!f_Flg) return;
  if (ScrollMoveFlg) CallWhenFish_MoveText();  // a fight cut it off
  // On a rally stage the window opens without any news.
  if (!CommonScr::Get_RallyStageFlg()) StartRoutine(scrolling_, MoveText());
}

Routine UI_FishingMessage::MoveText() {
  constexpr float quiet_seconds = 300, line_seconds = 25;
  for (;;) {
    co_await NextFrame();
    ScrollTime += TheEngine().time.delta;
    // The time runs on while a line passes, but its arrival sets it back to 0, so the 300 seconds
    // count from the end of the last line.
    if (ScrollTime < quiet_seconds || ScrollMoveFlg) continue;
    ScrollMoveFlg = true;
    const std::string line = Set_ScrollText();
    Write("Strip/Line/Text", line);
    // An empty line still takes its 25 seconds, only without the dark strip, and the next try
    // comes after another quiet spell.
    Part("Strip/Black").Show(!line.empty());
    Part("Strip/Black").SetAlpha(0);
    TheEngine().tweens.Alpha(Part("Strip/Black"), 1, 0.2f);
    TheEngine().tweens.Position(Part("Strip/Line"), line_end, line_seconds, Ease::Linear,
                                {.arrived = [this] { CallWhenFish_MoveText(); }});
  }
}

void UI_FishingMessage::CallWhenFish_MoveText() {
  ScrollTime = 0;
  ScrollMoveFlg = false;
  Write("Strip/Line/Text", "");
  Part("Strip/Black").Hide();
  Part("Strip/Line").SetPosition(line_start);
}

std::string UI_FishingMessage::Set_ScrollText() {
  if (CommonScr::GetLocale_Nation() == "ko_KR") return ServerMessage();
  // Out of 100: 10 for a made-up catch, 20 for each of the two area texts, 30 for the reward and
  // 20 for the last text.
  const int kind = Luck(0, 100);
  if (kind < 10) return Scroll_Text_1();
  if (kind < 30) return AboutArea(5318, 11);
  if (kind < 50) return AboutArea(5319, 13);
  if (kind < 80) return Said(5679, Text::Plain(int64_t{DefineData::instance->UserEventReward_A}));
  return Said(5716);
}

std::string UI_FishingMessage::ServerMessage() const {
  const GameMessage& news = WebData::instance->GameServerMsg;
  // Count may be larger than the list, so the smaller number bounds the draw. With none, the line
  // is empty and nothing is drawn.
  const int count = std::min(news.Count, static_cast<int>(news.Message.size()));
  return count > 0 ? news.Message[static_cast<size_t>(Luck(0, count))] : "";
}

// Makes up a catch. It counts as the area's record, even where it is too small for the news.
std::string UI_FishingMessage::Scroll_Text_1() {
  static constexpr const char* points[] = {" A[-]", " B[-]", " C[-]"};
  static constexpr const char* stars[] = {"(★)", "(★★)", "(★★★)", "(★★★★)", "(★★★★★)"};
  DataTable& data = Data();
  LocalPoint = Luck(1, news_areas + 1);
  const Keys& keys = news_fish[LocalPoint - 1];
  FishKey = Luck(keys.first, keys.end);
  const auto* fish = data.S_T_Fish_Data.Find(FishKey);
  if (!fish) return "";
  // Stays at or below nine tenths of MaxSize2, so an invented catch does not come near the largest
  // size.
  FishSzie = TheEngine().random.Real(fish->LimitMinSize, fish->MaxSize2 * 0.9f);
  const std::string place = "[FFEE00]" + Said(LocalPoint) + points[Luck(0, std::size(points))];
  const std::string grade = std::string("[-][989696]") + stars[Luck(0, std::size(stars))];
  Set_RecoredTabel();
  if (FishSzie < static_cast<float>(data.S_T_PlayInfo_Data.BighitSize1)) return "";
  return Said(5316, place) + "[17FBFF]" + Said(fish->FishNameTableId) + grade + "[-] [F55600]" +
         Text::Grouped(FishSzie, 2) + "Cm [-]" + Said(5317);
}

// Needs the area, the key and the size of the catch to be set, and the key to be one that the fish
// table holds.
void UI_FishingMessage::Set_RecoredTabel() const {
  DataTable& data = Data();
  const int kind = data.S_T_Fish_Data.At(FishKey).RecordTabel_FishType;
  // A kind outside 1 to RecordFishCount has no record to compare with.
  if (kind < 1 || kind > RecordFishCount) return;
  const Struct_FishType& record = data.MyRecordFishSize_Data[LocalPoint].LocalStage[kind];
  // Only a larger fish replaces the record, and the player's own size is passed on unchanged
  // beside it.
  if (record.FishSize < FishSzie)
    CommonScr::Change_TableFishSize(LocalPoint, kind, FishSzie, record.MySize);
}
