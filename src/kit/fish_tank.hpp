#pragma once

#include <string>

#include "engine/base/ref.hpp"

class Object;

// Shows a fish in an empty diorama. Whatever its size and shape, it swims in the middle and fills
// two thirds of it. The fish, or none where there is no such model.
Ref<Object> PutIntoTank(Object& diorama, const std::string& model);
