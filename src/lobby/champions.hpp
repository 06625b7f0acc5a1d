#pragma once

#include "cloud_web/web_documents.hpp"

class Object;

// Who holds an area's size record this season, as the web tells it. None as long as nobody does,
// nor outside Korea, where no championships are held.
const UserFishSizeData::Spot* ChampionOf(int area);

// Fills in "Name", "Size", "Type" and "Season" with its "Count", in which the seasons won stand.
void ShowChampionIn(Object& panel, const UserFishSizeData::Spot& champion);
