/*
 * Keeps the start-up loads in two tables of DataTable member pointers, one for before the title
 * and one for after it, and can run both in a row. An entry holds a function and not its result,
 * so asking for a list loads nothing; the work begins when a caller applies the function to a
 * DataTable. Position in a table is the order of loading, so a new entry belongs after the loads
 * whose data it uses.
 */
#include "data/load_order.hpp"

#include "data/data_table.hpp"

using D = DataTable;

std::span<const DataLoad> TitleLoads() {
  // Static because the returned span only points at the array; a local one would be gone after the
  // return. These entries name no flag and no step, so there is nothing to wait for or report, yet
  // by default they count for the bar.
  static const DataLoad loads[] = {
      {&D::Load_MyVersion},
      {&D::Load_S_T_Account_Data},
      {&D::Load_MyProfileData},
      {&D::Load_S_T_Language_Data},
  };
  return loads;
}

std::span<const DataLoad> GameLoads() {
  // EmptyRodSlotsOfLostItems comes after both Load_MyItemData and Load_MySetItemData, and the
  // steps rise from 15 to 20 down the list. Values go by position, so an entry without a flag must
  // spell out nullptr to reach the later ones: {&D::Load_MyLocalGameData, nullptr, 17, false}
  // waits for no flag, reports 17 and leaves the bar alone.
  static const DataLoad loads[] = {
      {&D::Load_S_T_LocalPoint_Data, &D::LoacalPoint_Loading_Flg},
      {&D::Load_S_T_MissionSpecial_Data, &D::MissionSpecial_Loading_Flg},
      {&D::Load_S_T_MissionDay_Data, &D::MissionDay_Loading_Flg},
      {&D::Load_S_T_Package_Data, &D::Package_Loading_Flg},
      {&D::Load_S_T_PackageShopList_Data, &D::PackageShopList_Loading_Flg},
      {&D::Load_S_T_Item_Data, &D::Item_Loading_Flg},
      {&D::Load_S_T_FishBooster_Data, &D::FishBooster_Loading_Flg},
      {&D::Load_S_T_FishHook_Data, &D::FishHook_Loading_Flg},
      {&D::Load_S_T_FishBait_Data, &D::FishBait_Loading_Flg},
      {&D::Load_S_T_FishLine_Data, &D::FishLine_Loading_Flg},
      {&D::Load_S_T_FishRod_Data, &D::FishRod_Loading_Flg},
      {&D::Load_S_T_FishBob_Data, &D::FishBob_Loading_Flg},
      {&D::Load_S_T_FishItem_Data, &D::FishItem_Loading_Flg},
      {&D::Load_S_T_FishKemi_Data, &D::FishKemi_Loading_Flg},
      {&D::Load_S_T_FormaulaValue_Data, &D::FormaulaValue_Loading_Flg},
      {&D::Load_S_T_PlayInfo_Data, &D::PlayInfo_Loading_Flg},
      {&D::Load_S_T_Exp_Data, &D::Exp_Loading_Flg},
      {&D::Load_S_T_ResultItemBox_Data, &D::ResultItem_Loading_Flg},
      {&D::Load_S_T_Rally_BigFish_Data, &D::Rally_BigFish_Loading_Flg},
      {&D::Load_S_T_Rally_MaxCount_Data, &D::Rally_MaxCount_Loading_Flg},
      {&D::Load_S_T_CoinShop_Data, &D::CoinShop_Loading_Flg},
      {&D::Load_S_T_Evolution_Data, &D::Evolution_Flg},
      {&D::Load_S_T_VipExp_Data, &D::VipExp_Flg},
      {&D::Load_S_T_RodSetEffect_Data, &D::RodSetEffect_Flg},
      {&D::Load_S_T_LuxuryBoxProb_Data, &D::LuxuryBoxProb_Loading_Flg},
      {&D::Load_S_T_GachProb_Data, &D::GachProb_Loading_Flg},
      {&D::Load_S_T_GachItem_Data, &D::GachItem_Loading_Flg},
      {&D::Load_S_T_PondGachProb_Data, &D::PondGachProb_Loading_Flg},
      {&D::Load_MyMailBox_Data, &D::MailBox_Loading_Flg},
      {&D::Load_MyMissionWorld_Data, &D::MissionWorld_Loading_Flg},
      {&D::Load_My_Achievement_Data, &D::Achievement_Loading_Flg},
      {&D::Load_MySpecialMission, &D::MySpecialMission_Loading_Flg},
      {&D::Load_MyDailyMission, &D::MyDailyMission_Loading_Flg},
      {&D::Load_MyPond_Data, &D::MyPond_Loading_Flg},
      {&D::Load_MyMakeItem_Data, &D::RodProduction_Loading_Flg},
      {&D::Load_MyFishBook_Data, &D::FishBoox_Loading_Flg},
      {&D::Load_MyOpenLocalPosition, &D::MyOpenLocalPosition_Flg},
      {&D::Load_S_T_Shop_Data, &D::Shop_Loading_Flg},
      {&D::Load_MyItemData, &D::MyItem_Loading_Flg},
      {&D::Load_MySetItemData, &D::MySetItem_Loading_Flg},
      {&D::EmptyRodSlotsOfLostItems, nullptr, 0, false},
      {&D::Load_MyRecordFishSize_Data, &D::RecordFish_Loading_Flg},
      {&D::Load_S_T_Stage_Data, &D::Stage_Loading_Flg, 15},
      {&D::Load_S_T_Fish_Data, &D::Fish_Loading_Flg},
      {&D::Load_S_T_Costume_Data, &D::Costume_Loading_Flg},
      {&D::Load_S_T_CharacterProperty_Data, &D::CharacterProperty_Flg, 16},
      {&D::Load_PromotionData, nullptr, 0, false},
      {&D::Load_MyChPropertyData, nullptr, 0, false},
      {&D::Load_MyLocalGameData, nullptr, 17, false},
      {&D::Load_S_T_EventShop_Data, &D::EventShop_Loading_Flg},
      {&D::Load_S_T_FishRaid_Data, &D::FishRaid_Flg},
      {&D::Load_MyFishRaid_Data, &D::MyFishRaid_Flg, 18},
      {&D::Load_S_T_RaidRewardItem, &D::FishRaidRewardItem_Flg},
      {&D::Load_S_T_Synthesis, &D::Synthesis_Flg},
      {&D::Load_S_T_Challenge_Data, &D::Challenge_Flg, 19, false},
      {&D::Load_S_T_LuckShop, &D::LuckShop_Flg, 0, false},
      {&D::Load_MyLuckShop_Data, &D::MyLuckShop_Flg, 20, false},
  };
  return loads;
}

void LoadAll(DataTable& data) {
  // Title loads run first. Flags, steps and counts are ignored here, so a load whose data a later
  // one needs must be done when its function returns.
  for (const auto& loads : {TitleLoads(), GameLoads()})
    for (const DataLoad& load : loads) (data.*load.start)();
}
