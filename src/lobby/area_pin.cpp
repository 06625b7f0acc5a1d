/*
 * Dresses one pin of the world map for its area, open or closed. What depends on that state is set
 * both ways, so the same pin can be filled in again when it changes.
 */
#include "lobby/area_pin.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "rules/places.hpp"
#include "rules/size_records.hpp"

void ShowAreaPin(Object& pin, const Struct_S_T_LocalPoint& area, bool open,
                 const std::string& level) {
  constexpr float tip = 0.4375f;  // below the middle of a pin, in heights
  const bool two_lines = !level.empty();

  Label& name = pin.Part<Label>("Name");
  name.SetText(CommonScr::Get_Language_Data(area.LocalPointNameID));
  name.SetColour(open ? Colour() : Colour::Hex(0xAAC3D7));
  name.Host().SetPosition({0, two_lines ? -23.0f : -31.0f, 0});
  CommonScr::SetText(pin.Part("LockLevel"), level);
  Sprite& plate = pin.Part<Sprite>("Plate");
  plate.SetPicture(open ? "plate" : "plate.closed");
  // The width comes from the text set above, so the name has to be written first: 100 wide gives a
  // plate of 132.
  plate.SetSize({name.TextWidth() + 32, two_lines ? 48.0f : 36.0f});

  Sprite& image = pin.Part<Sprite>("Point/Img/Pin");
  const float size = open ? 80 : 56;
  // Closed is asked first, so a closed far isle gets Icon_point3 too.
  image.SetPicture(!open                                   ? "Icon_point3"
                   : area.Key >= CommonScr::first_far_isle ? "Icon_point4"
                                                           : "Icon_point");
  image.SetSize({size, size});
  // The shift grows with the picture and keeps the tip on the spot: 80 gives 35, 56 gives 24.5.
  image.Host().SetPosition({0, size * tip, 0});
  pin.Part("Point/Img").SetScale(1);
  TheEngine().tweens.Switch(pin.Part("Point/Img"), open);
  pin.Part("Point/Effect").SetScale(open ? 1 : 0);
  pin.Part("Info").SetScale(open ? 1 : 0);

  // Until he has been there: levels may follow each other quickly.
  const bool fresh =
      area.unlockLevel == Profile().Level || (open && !CommonScr::HasFishedIn(area.Key));
  // At level 12 an area unlocked at 12 is marked even after fishing there; an open one from level
  // 9 only until the first time.
  Object& mark = pin.Part("NewText");
  mark.SetScale(fresh ? 1 : 0);
  TheEngine().tweens.Switch(mark, fresh);
}
