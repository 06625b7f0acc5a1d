#pragma once

#include "engine/scene/component.hpp"

// The player himself, 3DObj/Angler/Angler, who wears what his costumes tell.
class Angler : public Component {
 public:
  void Dress();  // anew where something has changed; what he puts on before one's eyes pops

 private:
  void Wear(Object& place, const std::string& costume) const;
};
