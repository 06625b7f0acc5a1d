/*
 * Fills the player's card and the guide to the premium levels. Set_Windows of the card hands over
 * to Set_Info, which writes the plain texts itself and leaves premium, level, materials and
 * biggest fish to a method each. All of them read the profile afresh, and ShowPremium may also
 * correct it. The guide is a child window that BtnPremiar opens over the card.
 */
#include "app_shell/profile_windows.hpp"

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
#include "kit/player_level.hpp"
#include "kit/sound_manger.hpp"
#include "rules/badges.hpp"
#include "rules/bag.hpp"

COMPONENT(UI_ProfileWindows);
COMPONENT(UI_PremierDesc);

namespace {

constexpr int premium_levels = 15;
constexpr int luxury_key = 3044;
constexpr int mythology_stone = 80117;
const char* const full = "[FF9900]Max";

}  // namespace

void UI_ProfileWindows::Created() {
  OnPress("Frame/Btn_Premiar", &UI_ProfileWindows::BtnPremiar);
}

void UI_ProfileWindows::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
  // The guide is shut whenever the card opens, so that one left open doesn't cover it. Closing the
  // card brings the alarm points up to date instead.
  if (f_Flg)
    Child("UI_PremierDesc")->Get<UI_PremierDesc>()->OpenWindows(false);
  else
    CommonScr::AlarmPoint();
}

void UI_ProfileWindows::Set_Info() {
  const DataTable& data = Data();
  Write("Frame/Title", CommonScr::Set_ColorText(Profile().GoogleID));
  ShowPremium();
  ShowLevel();
  ShowMaterials();
  ShowBiggestFish();

  int level = Profile().Level;
  // The upper bounds belong to their steps: level 15 still gets 5178, level 16 gets 5179, and from
  // level 30 on it is 5181.
  Write("Frame/Title/Desc", level <= 5    ? 5177
                            : level <= 15 ? 5178
                            : level <= 25 ? 5179
                            : level <= 29 ? 5180
                                          : 5181);
  Write("Frame/Version", data.GameVersion);
  Write("Frame/DataVersion", "Number " + Text::Plain(data.MyVersion.Version));
  const DateTime& now = CommonScr::InterNetDateTime();
  Write("Frame/Date", std::to_string(now.Year()) + "." + std::to_string(now.Month()) + "." +
                          std::to_string(now.Day()));
}

void UI_ProfileWindows::ShowPremium() {
  const DataTable& data = Data();
  Struct_ProfileData& profile = Profile();
  Write("Frame/Vip/Text", CommonScr::Get_Language_Data(5381) + ":");
  int highest = data.GameVipMaxLevel;
  // The experience for the next level. The cap keeps the key within the table: with a highest
  // level of 15, a player at 15 looks up 15, not 16.
  int64_t need = data.S_T_VipExp_Data.At(std::min(profile.VipLevel + 1, highest)).Exp;
  Bar& bar = Part<Bar>("Frame/VipExp");
  if (profile.VipLevel < highest) {
    bar.SetValue(static_cast<float>(profile.VipExp) / static_cast<float>(need));
    // Cut to a whole number, not rounded: 30 of 120 gives 25%, and 119 of 120 gives 99%, so 100
    // doesn't show too early.
    Write("Frame/VipExp/Count", Text::Grouped(int64_t(bar.Value() * 100)) + "%");
  } else {
    // Drawing the card also writes to the profile here: a level beyond the highest is brought back
    // to it, and the experience is set to what that level needs.
    profile.VipLevel = highest;
    profile.VipExp = need;
    bar.SetValue(1);
    Write("Frame/VipExp/Count", full);
  }
  Write("Frame/Vip/Count", "Lv " + std::to_string(profile.VipLevel));
}

void UI_ProfileWindows::ShowLevel() {
  Write("Frame/Level/Text", CommonScr::Get_Language_Data(5175) + ":");
  Write("Frame/Level/Count", "Lv " + std::to_string(Profile().Level));
  ShowExperience(Part<Bar>("Frame/LevelExp"), Part("Frame/LevelExp/Count"));
}

void UI_ProfileWindows::ShowMaterials() {
  const Struct_ProfileData& profile = Profile();
  const std::pair<const char*, int64_t> materials[] = {
      {"GoldCarbon", profile.GoldCarbon},
      {"NorCarbon", profile.NorCarbon},
      {"LuxuryKey", CommonScr::Get_St_Item_MyCount(luxury_key)},
      {"GoldKey", profile.GoldKey},
      {"Stone", profile.EvolutionStone},
      {"Stone2", profile.RedStones()},
      {"Stone3", CommonScr::Get_MyItemCount(FishItemType::NormalItem, mythology_stone)},
      {"Property", Data().MyChPropertyData.ItemCount}};
  // Each name is also that of a part under Frame/Materials, so a new entry needs its part in the
  // layout.
  for (auto [name, count] : materials)
    Write("Frame/Materials/" + std::string(name) + "/Count", Text::Grouped(count));
}

void UI_ProfileWindows::ShowBiggestFish() {
  const DataTable& data = Data();
  const Struct_ProfileData& profile = Profile();
  // Until there is one, its card shows a fish's shadow.
  const bool caught = profile.MaxFish_Size > 0;
  Write("Frame/BigFish/Size", caught ? CommonScr::Centimetres(profile.MaxFish_Size) : "");
  // Where the table has no such fish, the icon keeps the picture and colour it has.
  if (const auto* fish = data.S_T_Fish_Data.Find(profile.MaxFish_ID)) {
    Part<Sprite>("Frame/BigFish/Icon").SetPicture(fish->IconImageName);
    Part<Sprite>("Frame/BigFish/Icon").SetColour({});
  }

  if (const auto* spot = data.S_T_LocalPoint_Data.Find(profile.MaxFish_LocalID)) {
    std::string place = CommonScr::Get_Language_Data(spot->LocalPointNameID);
    int point = profile.MaxFish_Point;
    // Points 1 to 5 become the letters A to E, so 3 adds " C"; any other number adds nothing.
    if (point >= 1 && point <= 5) place += std::string(" ") + "ABCDE"[point - 1];
    Write("Frame/BigFish/Point", place);
  } else {
    // A fish from a rally keeps the rally's id in place of a spot's, so an id that the table lacks
    // is compared with the two rallies.
    int place = profile.MaxFish_LocalID;
    Write("Frame/BigFish/Point", place == profile.big_fish_rally    ? 5212
                                 : place == profile.most_fish_rally ? 5414
                                                                    : 5403);
  }
  ShowOnly(Part("Frame/BigFish/Grade"), std::to_string(profile.MaxFish_Grade));
}

void UI_ProfileWindows::BtnPremiar() {
  Child("UI_PremierDesc")->Get<UI_PremierDesc>()->OpenWindows(true);
}

void UI_PremierDesc::Set_Windows() {
  constexpr Vec3 outside{-950, -39, 0}, inside{-458, -39, 0};
  Object& guide = Part("Guide");
  // Put back outside each time, so that the guide slides in again at every opening, within 0.2
  // seconds.
  guide.SetPosition(outside);
  TheEngine().tweens.Position(guide, inside, 0.2f);
  PlaySound(12);

  // The descriptions lie in two runs of ids: level 10 takes 5435, while level 11 goes on at 5684.
  for (int level = 1; level <= premium_levels; level++)
    Set_Prob(Part("Frame/List/Rows/" + std::to_string(level)), level,
             level <= 10 ? 5425 + level : 5673 + level);
  Part<ScrollList>("Frame/List").ScrollTo(0);
}

void UI_PremierDesc::Set_Prob(Object& row, int f_Index, int f_DescIndex) {
  CommonScr::SetText(row.Part("Name/Text"),
                     CommonScr::Get_Language_Data(5425) + " " + std::to_string(f_Index));
  CommonScr::SetText(row.Part("Desc"), f_DescIndex);
  constexpr float not_reached = 0.3f;
  // Levels the player has reached stand out: at premium level 4, icons 1 to 4 are opaque and the
  // rest faint.
  row.Part("MyIcon").SetAlpha(Profile().VipLevel >= f_Index ? 1 : not_reached);
}
