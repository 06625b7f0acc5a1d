#pragma once

#include "engine/scene/object.hpp"

// The bob of one place, 1 to 12.
struct Struct_BobData {
  bool Flg = false;        // in the water
  Ref<Object> Obj;         // its model
  Ref<Object> KemiObj;     // its light
  int Kemi_StItemKey = 0;  // the item that the light came from
  Ref<Object> KemiDayObj;  // the light while a fish bites
  Ref<Object> RingEffect;
  bool Sign = false;         // a fish bites
  bool PreSign = false;      // or only nibbles
  float PreSignStartPr = 0;  // chances, in ten-thousandths
  float RealSignStartPr = 0;
  int PresigTryCount = 0, PresigTryMaxCount = 0;  // nibbles since the last bite, and the most
  bool AnimationFlg = false;                      // still coming down
  bool PlayTimeFlg = true;                        // not hidden by a look at another bob
  float AnimationSpeed = 1;                       // of the bite's clip
};
