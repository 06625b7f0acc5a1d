#pragma once

#include <vector>

#include "engine/scene/component.hpp"

struct PondFish;
struct Struct_MyPond;

// Under water, where the fish of a pond swim to and fro: 3DObj/Pond/Pond. While it shows, its
// camera has the picture.
class PondWater : public Component {
 public:
  void Open(const Struct_MyPond& pond);
  void Close();
  void Update() override;

  void TouchBox();           // scares them
  void Feed(int helpings);   // 1 to 3, the more the thicker
  void SendAway(int place);  // that fish leaves for good

 private:
  struct PondFishMove {
    Ref<Object> FishObj;  // holds the model by its middle
    Ref<Object> TargetObj;
    Ref<Object> shadow;
    float MoveTime = 0;  // metres a frame
    bool leaves = false;
  };
  void Set_3DFishObject(int place, const PondFish& fish);
  Ref<Object> Get_FishRandomTargetObj(const Object* now = nullptr);
  static void SendOn(PondFishMove& fish, float step);
  void Swim(PondFishMove& fish);
  static void Turn(Object& body, Vec3 to, float most);

  std::vector<PondFishMove> FishObjList;
};
