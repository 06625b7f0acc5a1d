#pragma once

struct PackageGoods;
class Object;
class RewardInfo;

// Shows something that a pack brings, and with a tap what it is. The cell has the parts of an
// item's slot.
void ShowPackGoods(Object& cell, const PackageGoods& goods, RewardInfo& info);
