/*
 * Finds texts by number in the player's language and writes them to labels, along with the nation,
 * letter set, durations and counting numbers that go with them. Lookups go through Stored, which
 * picks the table by the language number in the profile. Get_NationCode decides the first
 * language, and that number then stays in the profile.
 */
#include "app_shell/texts.hpp"

#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/picture/fonts.hpp"
#include "engine/widgets/label.hpp"
#include "rules/game_state.hpp"

namespace {

constexpr float count_seconds = 0.07f;  // between two steps of a counting label

// None where the language or the text is missing.
const std::string* Stored(int id) {
  DataTable& data = *DataTable::instance;
  // 0 means no language is set yet: the first lookup chooses one from the nation and, through this
  // reference, saves it in the profile.
  int& language = data.MyProfileData.Valum_17;
  if (language == 0) {
    language = CommonScr::Get_FirstLanguage();
    data.Save_MyProfileData();
  }
  // The order must match the language numbers of Get_FirstLanguage: 1 is English, 2 Korean, 3
  // Japanese, 4 Chinese.
  const OrderedMap<int, Struct_S_T_Language>* tables[] = {
      &data.S_T_Language_Eng_Data, &data.S_T_Language_Data, &data.S_T_Language_Jr_Data,
      &data.S_T_Language_Ch_Data};
  if (language < 1 || language > 4) return nullptr;
  const auto* row = tables[language - 1]->Find(id);
  return row ? &row->strText : nullptr;
}

// Widgets live on real time, so a count goes on at its pace in a window that pauses the scene.
Routine IEnum_CountNumbering(Ref<Label> label, float f_Time, int64_t f_StartCount,
                             int64_t f_EndCount) {
  // A tenth of the way, negative when counting down. From 0 to 25 the step is 2, so the label
  // shows 2, 4 and on to 24 unless time runs out first, and the last line writes 25.
  int64_t step = (f_EndCount - f_StartCount) / 10;
  bool down = f_EndCount < f_StartCount;
  float passed = 0;
  for (int64_t count = f_StartCount + step;; count += step) {
    passed += TheEngine().time.real_delta;
    if (down ? count <= f_EndCount : count >= f_EndCount) break;
    label->SetText(Text::Grouped(count));
    co_await RealSeconds(count_seconds);
    if (passed >= f_Time) break;
  }
  label->SetText(Text::Grouped(f_EndCount));
}

}  // namespace

std::string CommonScr::Get_Language_Data(int f_Index) {
  const std::string* text = Stored(f_Index);
  return text ? Text::Replace(*text, "<n>", "\r\n") : "null - " + std::to_string(f_Index);
}

std::string CommonScr::Get_Language_Data(int f_Index, const std::string& f_Str) {
  const std::string* text = Stored(f_Index);
  // Line marks are replaced before f_Str goes in, so a mark inside f_Str itself stays untouched.
  return text ? Text::Replace(Text::Replace(*text, "<n>", "\r\n"), "<c>", f_Str) : "null";
}

EnumNationCode CommonScr::Get_NationCode() {
  const DefineData& define = *DefineData::instance;
  // The debug switches win over the device, and when several are set the first one in this order
  // decides.
  if (define.DebugKorea) return EnumNationCode::Korea;
  if (define.DebugEnglish) return EnumNationCode::English;
  if (define.DebugChina) return EnumNationCode::China;
  if (define.DebugJapan) return EnumNationCode::Japan;
  switch (TheEngine().device->SystemLanguage()) {
    case Device::Language::Korean:
      return EnumNationCode::Korea;
    case Device::Language::Japanese:
      return EnumNationCode::Japan;
    case Device::Language::Chinese:
      return EnumNationCode::China;
    default:
      return EnumNationCode::English;
  }
}

// These numbers are kept in the profile and pick the table in Stored, so changing one would give
// players with a saved profile another language.
int CommonScr::Get_FirstLanguage() {
  switch (Get_NationCode()) {
    case EnumNationCode::Korea:
      return 2;
    case EnumNationCode::Japan:
      return 3;
    case EnumNationCode::China:
      return 4;
    default:
      return 1;
  }
}

std::string CommonScr::Get_NumberFormatInfo() {
  return Get_NationCode() == EnumNationCode::Korea ? "₩" : "$";
}

std::string CommonScr::GetLocale_Nation() {
  return TheEngine().device->Locale();
}

void CommonScr::FollowLanguage() {
  constexpr int korean = 2, chinese = 4;
  int language = DataTable::instance->MyProfileData.Valum_17;
  // English shares the Japanese letters, as does a language still at 0.
  SetLetters(language == korean    ? Letters::Korean
             : language == chinese ? Letters::Chinese
                                   : Letters::Japanese);
}

std::string CommonScr::Get_ProductionTimeText(float f_TimeData) {
  int days = static_cast<int>(f_TimeData / 86400);
  int hours = static_cast<int>(std::fmod(f_TimeData / 3600, 24.0f));
  int minutes = f_TimeData < 60 ? static_cast<int>(f_TimeData)
                                : static_cast<int>(std::fmod(f_TimeData / 60, 60.0f));
  std::string text;
  if (days >= 1) text += std::to_string(days) + Get_Language_Data(5006);
  if (hours >= 1) text += std::to_string(hours) + Get_Language_Data(5007);
  // At most two units are shown: 90060 seconds give 1 day and 1 hour and drop the minute, while 0
  // seconds still give a 0 with text 5008.
  bool room = days < 1 || hours < 1;
  if (room && (minutes >= 1 || text.empty()))
    text += std::to_string(minutes) + Get_Language_Data(5008);
  return text;
}

void CommonScr::SetText(Ref<Object> object, int f_Index) {
  SetText(object, Get_Language_Data(f_Index));
}

void CommonScr::SetText(Ref<Object> object, const std::string& f_Str) {
  object->Get<Label>()->SetText(f_Str);
}

void CommonScr::DrawLoadingText(const std::string& f_Str) {
  // Without a loading line in the scene the text is dropped, so callers needn't check for one.
  if (auto line = Component::Find("DataLoading/Desc")) line->Get<Label>()->SetText(f_Str);
}

void CommonScr::CountNumbering(Ref<Label> label, float f_Time, int64_t f_StartCount,
                               int64_t f_EndCount) {
  if (!label) return;
  if (f_StartCount != f_EndCount && TheEngine().time.scale == 0) Set_TimeScale(1);
  if (f_StartCount == f_EndCount)
    label->SetText(Text::Grouped(f_EndCount));
  else
    label->StartRoutine(IEnum_CountNumbering(label, f_Time, f_StartCount, f_EndCount));
}

void CommonScr::Vibrate() {
  if (DataTable::instance->MyProfileData.System_Vibrate != 0) TheEngine().device->Vibrate();
}
