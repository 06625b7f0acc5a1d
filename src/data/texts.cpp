/*
 * Finds texts by id in the table of the player's language and puts values and line breaks in place
 * of their marks. The language stands in the profile; while it is still 0, the first look-up takes
 * it from the device's nation, or from a debug switch, and saves it. Durations are built from the
 * same look-ups, so they follow the language too.
 */
#include "data/texts.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/engine.hpp"

namespace {

// None where the language or the text is missing.
const std::string* Stored(int id) {
  DataTable& data = Data();
  int& language = data.MyProfileData.Language();
  if (language == 0) {
    language = CommonScr::Get_FirstLanguage();
    data.Save_MyProfileData();
  }
  const OrderedMap<int, Struct_S_T_Language>* tables[] = {
      &data.S_T_Language_Eng_Data, &data.S_T_Language_Data, &data.S_T_Language_Jr_Data,
      &data.S_T_Language_Ch_Data};
  // The enum begins at 1 and the array at 0, so chinese, 4, reads tables[3]. A language outside 1
  // to 4 is answered like a missing text.
  if (language < CommonScr::english || language > CommonScr::chinese) return nullptr;
  const auto* row = tables[language - 1]->Find(id);
  return row ? &row->strText : nullptr;
}

}  // namespace

std::string CommonScr::Get_Language_Data(int f_Index) {
  const std::string* text = Stored(f_Index);
  return text ? Text::Replace(*text, "<n>", "\r\n") : "null - " + std::to_string(f_Index);
}

std::string CommonScr::Get_Language_Data(int f_Index, const std::string& f_Str) {
  const std::string* text = Stored(f_Index);
  // The value goes in last, so a "<n>" inside f_Str stays as it is.
  return text ? Text::Replace(Text::Replace(*text, "<n>", "\r\n"), "<c>", f_Str) : "null";
}

EnumNationCode CommonScr::Get_NationCode() {
  const DefineData& define = *DefineData::instance;
  // The switches win over the device, and where several are set the first in this order counts.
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

int CommonScr::Get_FirstLanguage() {
  switch (Get_NationCode()) {
    case EnumNationCode::Korea:
      return korean;
    case EnumNationCode::Japan:
      return japanese;
    case EnumNationCode::China:
      return chinese;
    default:
      return english;
  }
}

std::string CommonScr::Get_NumberFormatInfo() {
  // Goes by the nation, not by the language in the profile, so another language there leaves the
  // sign as it is.
  return Get_NationCode() == EnumNationCode::Korea ? "₩" : "$";
}

std::string CommonScr::GetLocale_Nation() {
  return TheEngine().device->Locale();
}

std::string CommonScr::Get_ProductionTimeText(float f_TimeData) {
  int days = static_cast<int>(f_TimeData / 86400);
  int hours = static_cast<int>(std::fmod(f_TimeData / 3600, 24.0f));
  int minutes = f_TimeData < 60 ? static_cast<int>(f_TimeData)
                                : static_cast<int>(std::fmod(f_TimeData / 60, 60.0f));
  std::string text;
  if (days >= 1) text += std::to_string(days) + Get_Language_Data(5006);
  if (hours >= 1) text += std::to_string(hours) + Get_Language_Data(5007);
  // At most two units are shown. 90000 seconds have a day and an hour, so minutes are dropped;
  // 87000 have a day and no full hour, so 10 minutes follow the day. With nothing written yet even
  // a 0 is shown, so the text has at least one number.
  bool room = days < 1 || hours < 1;
  if (room && (minutes >= 1 || text.empty()))
    text += std::to_string(minutes) + Get_Language_Data(5008);
  return text;
}
