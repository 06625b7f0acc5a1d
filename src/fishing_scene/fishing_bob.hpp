#pragma once

#include "data/record.hpp"
#include "data/save/rod_sets.hpp"
#include "engine/base/ordered_map.hpp"
#include "engine/scene/component.hpp"
#include "fishing_scene/bob_data.hpp"

class Animator;

// The bobs in the water: one for each place, 1 to 12. While the player watches them they are
// visited in turn, and luck decides whether a fish nibbles there or bites. The player sees one bite
// at a time; who misses it loses the bob's rod from its cradle.
class Fishing_Bob2 : public Component {
 public:
  Fishing_Bob2();
  void Created() override;
  void Start() override;
  void LateUpdate() override;

  void Set_Bob(int f_Point);  // the rod of that place was cast, and its bob comes down
  // Takes it out of the water. f_PointFlg offers the place again, 2 seconds later.
  void Del_BobObj(int f_Index, bool f_PointFlg);
  void OpenWindows(bool f_Flg);  // shows or hides all
  // The same but for one that the player looks at. Those out of sight neither nibble nor bite.
  void Set_PlayTime(bool f_Flg, int f_Index);
  void Set_AnimationPlay(int f_Index, bool f_Flg);
  void Set_Bob_AllStop_RealAniTime();  // biting bobs stand still until they are visited again

  bool Get_Sign() const;  // whether a fish bites anywhere
  bool Get_BosSingFlg(int f_Index) const;
  // How much of the bite has passed, 1 being all of it: at this bob, and at that of the latest
  // bite.
  float Get_BobSignTime(int f_Index) const;
  float Get_Bob_RealSingTime() const;
  float Get_Bob_Tutorial_RealSingTime() const;  // the same for a bite that the tutorial made

  // Lets a fish nibble or bite, and tells how fast the bob shows it.
  float Bob_Animation(int f_Index, bool f_Bite);
  void CornEffect();  // groundbait falls around every place

  // Light sticks: one for the day or the night is on each bob, taken from the bag.
  bool Get_KemiCheke(int f_Point) const;  // the rod set has one for the hour
  void Set_Refrash_KemiObj();             // exchanges those that are of the wrong hour
  void Set_ChangeKemi();                  // the same when day or night begins

  OrderedMap<int, Struct_BobData> BobData_Dic;
  int RealSignBobIndex = 0;  // of the latest bite

 private:
  Routine IEnum_BobSign();
  bool Watched() const;   // so that fish come
  bool BitesRun() const;  // those that are there go on, and end
  bool BitesInSight() const;
  void Visit(int place);
  void Roll(int place);
  void Bite(int place);
  void LetGo(int place);
  void CheckMiss(int place);
  void Del_BobRealSign(int f_Index);
  int Crowd() const;  // 1 for a few bobs in the water, 2 for more, 3 for many
  int Get_TryMaxCount() const;
  float Get_PreSignTimeDistance() const;
  void DrawDistance(int place, float temptation_without_bait);

  Struct_BobData WithChances(int place) const;
  void Set_CastingAnimation(int f_Index);
  Routine IEnum_Casting(int place);
  Routine IEnum_Nibble(int place, float seconds);
  Routine IEnum_Corn(Ref<Object> handfuls);

  void Set_Kemi(int f_Point);
  void Set_KemiSign(int f_Index, bool f_Flg);

  Ref<Object> layer_;  // hidden in place of the object itself, which others look for
  Numbered<RoutineHandle, rod_places> nibble_;
  Ref<Animator> RealBobAnimator;  // of the bob with the latest bite
  float PreTimeDistance = 0;      // how far SignCheckTime has to run until luck is tried again
  float SignCheckTime = 0;
};
