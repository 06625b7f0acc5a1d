#pragma once

#include "engine/widgets/widget.hpp"
#include "engine/world/lens.hpp"

class Content;

// A little world of its own in a window: a camera, a light and models stand within its object, and
// show on a clear ground. Its height shows the camera's angle. Without a camera all of it shows.
class Diorama : public Widget {
 public:
  void Draw(Canvas& canvas, const Spot& spot) override;
  // How its camera sees what it holds, whose places in the world it takes. On the screen they are
  // units from the widget's middle.
  ::Lens Lens() const;

 private:
  ::Lens Within(const Content& content) const;
};
