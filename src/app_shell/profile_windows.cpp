#include "app_shell/profile_windows.hpp"

#include "app_shell/badges.hpp"
#include "cloud_web/text_marks.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/scroll_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "rules/bag.hpp"

COMPONENT(UI_ProfileWindows);
COMPONENT(UI_PremierDesc);

namespace {

constexpr int premium_levels = 15;
constexpr int luxury_key = 3044;
constexpr int mythology_stone = 80117;
// The places of fish caught in a rally.
constexpr int big_fish_rally = 1000;
constexpr int most_fish_rally = 1001;
const char* const full = "[FF9900]Max";

Struct_ProfileData& Profile() {
  return DataTable::instance->MyProfileData;
}

}  // namespace

void UI_ProfileWindows::Created() {
  Bind(Tr_Windows_tr, "Windows");
  OnPress("Windows/Frame/Btn_Exit", &UI_ProfileWindows::Btn_Exit);
  OnPress("Windows/Frame/Btn_Premiar", &UI_ProfileWindows::BtnPremiar);
}

void UI_ProfileWindows::OpenWindows(bool f_Flg) {
  Tr_Windows_tr->Show(f_Flg);
  SceneNews::instance->map_follows_drags.Tell(!f_Flg);
  if (!f_Flg) {
    CommonScr::AlarmPoint();
    return;
  }
  Set_Info();
  Child("UI_PremierDesc")->Get<UI_PremierDesc>()->OpenWindows(false);
}

void UI_ProfileWindows::Write(const char* path, const std::string& text) {
  CommonScr::SetText(Child("Windows/Frame/" + std::string(path)), text);
}
void UI_ProfileWindows::Write(const char* path, int text) {
  Write(path, CommonScr::Get_Language_Data(text));
}

void UI_ProfileWindows::Set_Info() {
  const DataTable& data = *DataTable::instance;
  Write("Name", CommonScr::Set_ColorText(Profile().GoogleID));
  ShowPremium();
  ShowLevel();
  ShowMaterials();
  ShowBiggestFish();

  int level = Profile().Level;
  Write("Title/Desc", level <= 5    ? 5177
                      : level <= 15 ? 5178
                      : level <= 25 ? 5179
                      : level <= 29 ? 5180
                                    : 5181);
  Write("Version", data.GameVersion);
  Write("DataVersion", "Number " + Text::Plain(data.MyVersion.Version));
  const DateTime& now = CommonScr::InterNetDateTime();
  Write("Date", std::to_string(now.Year()) + "." + std::to_string(now.Month()) + "." +
                    std::to_string(now.Day()));
}

void UI_ProfileWindows::ShowPremium() {
  const DataTable& data = *DataTable::instance;
  Struct_ProfileData& profile = Profile();
  Write("Vip/Text", CommonScr::Get_Language_Data(5381) + ":");
  Write("Btn_Premiar/Text", 5424);
  int highest = data.GameVipMaxLevel;
  int64_t need = data.S_T_VipExp_Data.At(std::min(profile.VipLevel + 1, highest)).Exp;
  auto bar = Child("Windows/Frame/VipExp")->Get<Bar>();
  if (profile.VipLevel < highest) {
    bar->SetValue(static_cast<float>(profile.VipExp) / static_cast<float>(need));
    Write("VipExp/Count", Text::Grouped(int64_t(bar->Value() * 100)) + "%");
  } else {
    profile.VipLevel = highest;
    profile.VipExp = need;
    bar->SetValue(1);
    Write("VipExp/Count", full);
  }
  Write("Vip/Count", "Lv " + std::to_string(profile.VipLevel));
}

void UI_ProfileWindows::ShowLevel() {
  const DataTable& data = *DataTable::instance;
  const Struct_ProfileData& profile = Profile();
  Write("Level/Text", CommonScr::Get_Language_Data(5175) + ":");
  Write("Level/Count", "Lv " + std::to_string(profile.Level));
  int highest = data.S_T_PlayInfo_Data.PlayMaxLevel;
  auto bar = Child("Windows/Frame/LevelExp")->Get<Bar>();
  if (profile.Level >= highest) {
    bar->SetValue(1);
    Write("LevelExp/Count", full);
    return;
  }
  int64_t need = data.S_T_Exp_Data.At(profile.Level + 1).Exp;
  bar->SetValue(need > 0 ? static_cast<float>(profile.Exp) / static_cast<float>(need) : 0);
  Write("LevelExp/Count", "[FF9900]" + Text::Grouped(profile.Exp) + "[-] / " + Text::Grouped(need));
}

void UI_ProfileWindows::ShowMaterials() {
  const DataTable& data = *DataTable::instance;
  const Struct_ProfileData& profile = Profile();
  const std::tuple<const char*, int64_t, int> materials[] = {
      {"GoldCarbon", profile.GoldCarbon, 5400},
      {"NorCarbon", profile.NorCarbon, 5400},
      {"LuxuryKey", CommonScr::Get_St_Item_MyCount(luxury_key), 0},
      {"GoldKey", profile.GoldKey, 5401},
      {"Stone", profile.EvolutionStone, 5402},
      {"Stone2", profile.Valum_14, 0},
      {"Stone3", CommonScr::Get_MyItemCount(FishItemType::NormalItem, mythology_stone), 0},
      {"Property", data.MyChPropertyData.ItemCount, 5778}};
  auto frame = Child("Windows/Frame/Materials");
  for (auto [name, count, text] : materials) {
    CommonScr::SetText(frame->Child(name)->Child("Count"), Text::Grouped(count));
    if (text) CommonScr::SetText(frame->Child(name)->Child("Desc"), text);
  }
}

void UI_ProfileWindows::ShowBiggestFish() {
  const DataTable& data = *DataTable::instance;
  const Struct_ProfileData& profile = Profile();
  Write("BigFish/Size", Text::Grouped(profile.MaxFish_Size, 2) + "cm");
  const auto* fish = data.S_T_Fish_Data.Find(profile.MaxFish_ID);
  if (fish) Child("Windows/Frame/BigFish/Icon")->Get<Sprite>()->SetPicture(fish->IconImageName);

  if (const auto* spot = data.S_T_LocalPoint_Data.Find(profile.MaxFish_LocalID)) {
    std::string place = CommonScr::Get_Language_Data(spot->LocalPointNameID);
    int point = profile.MaxFish_Point;
    if (point >= 1 && point <= 5) place += std::string(" ") + "ABCDE"[point - 1];
    Write("BigFish/Point", place);
  } else {
    int place = profile.MaxFish_LocalID;
    Write("BigFish/Point", place == big_fish_rally ? 5212 : place == most_fish_rally ? 5414 : 5403);
  }
  for (int grade = 1; grade <= 5; grade++)
    Child("Windows/Frame/BigFish/Grade/" + std::to_string(grade))
        ->Show(grade == profile.MaxFish_Grade);
}

void UI_ProfileWindows::Btn_Exit() {
  SoundManger::instance->SoundPlay(11);
  OpenWindows(false);
}

void UI_ProfileWindows::BtnPremiar() {
  SoundManger::instance->SoundPlay(11);
  Child("UI_PremierDesc")->Get<UI_PremierDesc>()->OpenWindows(true);
}

void UI_PremierDesc::Created() {
  Bind(Tr_Windows_tr, "Windows");
  OnPress("Windows/Frame/Btn_Exit", &UI_PremierDesc::Btn_Exit);
}

void UI_PremierDesc::OpenWindows(bool f_Flg) {
  Tr_Windows_tr->Show(f_Flg);
  if (f_Flg) Set_Windows();
}

void UI_PremierDesc::Set_Windows() {
  constexpr Vec3 outside{-950, -39, 0}, inside{-458, -39, 0};
  auto frame = Child("Windows/Frame");
  CommonScr::SetText(frame->Child("Title"), 5424);
  CommonScr::SetText(frame->Child("Desc"), 5896);
  auto guide = Child("Windows/Guide");
  CommonScr::SetText(guide->Child("Text"), 5436);
  guide->SetPosition(outside);
  TheEngine().tweens.Position(*guide, inside, 0.2f);
  SoundManger::instance->SoundPlay(12);

  auto rows = frame->Child("List/Rows");
  for (int level = 1; level <= premium_levels; level++)
    Set_Prob(rows->Child(std::to_string(level)), level, level <= 10 ? 5425 + level : 5673 + level);
  frame->Child("List")->Get<ScrollList>()->ScrollTo(0);
}

void UI_PremierDesc::Set_Prob(Ref<Object> row, int f_Index, int f_DescIndex) {
  CommonScr::SetText(row->Child("Name/Text"),
                     CommonScr::Get_Language_Data(5425) + " " + std::to_string(f_Index));
  CommonScr::SetText(row->Child("Desc"), f_DescIndex);
  bool reached = Profile().VipLevel >= f_Index;
  row->Child("MyIcon")->Get<Sprite>()->SetColour(reached ? Colour{} : Colour{0, 0, 0});
}
