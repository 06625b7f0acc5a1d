/*
 * Puts lights on the bobs and pays for them from the bag. LightStickInBag and LightRow find the
 * stick in use and its models, PutLight hangs both looks on the bob, and Set_Kemi joins these
 * steps and takes one stick off. Set_KemiSign switches between the two looks, and Set_ChangeKemi
 * renews lights of another type or sends the player to the bag.
 */
#include "fishing_scene/bob_light.hpp"

#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "rules/bag.hpp"
#include "rules/rod_sets.hpp"

const Struct_MyItemData* LightStickInBag() {
  return Data().MyItemData.Find(CommonScr::Get_PorpesMyItemKey(CommonScr::LightStickInUse()));
}

const Sturct_S_T_FishKemi* LightRow(const Struct_MyItemData& stick) {
  return Data().S_T_FishKemi_Data.Find(CommonScr::ItemRow(stick).ItemKey);
}

void PutLight(Struct_BobData& bob, const Struct_MyItemData& stick,
              const Sturct_S_T_FishKemi& light) {
  const std::string folder = "3DObj/Kemi/Prefabs/";
  // The bob must have its model by now, as the lights hang on a part of it.
  Object& place = bob.Obj->Part("Bone01/eff");
  place.DestroyChildren();
  bob.KemiObj = TheEngine().Instance(folder + light.PrefabName, place);
  bob.KemiDayObj = TheEngine().Instance(folder + light.SignPrefab, place);
  if (bob.KemiDayObj) bob.KemiDayObj->Hide();
  bob.Kemi_StItemKey = stick.ItemKey;
}

bool Fishing_Bob2::Get_KemiCheke(int f_Point) const {
  return CommonScr::Get_UserItemKey(CommonScr::LightStickInUse(), f_Point) > 0;
}

void Fishing_Bob2::Set_Refrash_KemiObj() {
  const auto& items = Data().S_T_Item_Data;
  for (int place = 1; place <= rod_places; place++) {
    const auto& bob = BobData_Dic.At(place);
    const auto* item = items.Find(bob.Kemi_StItemKey);
    // Only a light from an item of another type than the one in use is replaced; renewing the rest
    // would spend sticks for nothing.
    if (bob.Obj && item && item->Type != static_cast<int>(CommonScr::LightStickInUse()))
      Set_Kemi(place);
  }
}

// Nobody is asked in the middle of a fight, and automatic fishing asks at its next cast.
void Fishing_Bob2::Set_ChangeKemi() {
  const auto* stick = LightStickInBag();
  if (stick && LightRow(*stick)) return Set_Refrash_KemiObj();
  if (!The<FishingPlay>()->IsFighting() && !The<UI_AutoPlay>()->Get_AutoFlg())
    The<Fishing_UI_MessageBox>()->AskForBag();
}

// Each costs a light stick, so one that can't be shown isn't spent.
void Fishing_Bob2::Set_Kemi(int f_Point) {
  DataTable& data = Data();
  const auto* stick = LightStickInBag();
  // With none left or no row, the bob keeps the light it has.
  const auto* light = stick && stick->Count > 0 ? LightRow(*stick) : nullptr;
  if (!light) return;
  auto& bob = BobData_Dic.At(f_Point);
  PutLight(bob, *stick, *light);
  if (!bob.KemiObj) return;
  data.MyItemData.At(stick->Key).Count--;
  data.Save_MyItemData();
  The<UI_Item>()->Set_UserItem();
}

void Fishing_Bob2::Set_KemiSign(int f_Index, bool f_Flg) {
  auto& bob = BobData_Dic.At(f_Index);
  // A bite keeps the signal look even when the end of a nibble asks for the other.
  bool signals = f_Flg || bob.Sign;
  if (bob.KemiObj) bob.KemiObj->Show(!signals);
  if (bob.KemiDayObj) bob.KemiDayObj->Show(signals);
}
