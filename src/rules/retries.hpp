#pragma once

// Another try at a fish that was lost with little strength left.
namespace RetryType {
constexpr int Normal = 2, Special = 3, Raid = 4;
}

namespace CommonScr {

// For whoever has bought f_Count of them for this fish already.
int Get_RetryDia(int f_First, int f_Count, int f_Type);  // f_First is the price of the first one
float Get_RetryHp(int f_Count, int f_Type);  // how much weaker the fish comes back, in percent

}  // namespace CommonScr
