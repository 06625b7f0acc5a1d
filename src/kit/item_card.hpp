#pragma once

class Object;

// Fills a copy of Prefabs/ItemCard with a thing of the bag: its picture, how far it is tuned, and
// whether it is in use or being tuned. The card takes the thing's key as its name.
void ShowItemCard(Object& card, int bag_key, bool chosen);
