#pragma once

#include "engine/picture/canvas.hpp"
#include "engine/scene/component.hpp"
#include "rules/purse.hpp"

// A currency's picture and an amount, in the middle of their place, from its left on or, the
// picture last, up to its right:
//
//   <button name="Btn_Buy" …><price name="Cost" look="button.main"/></button>
//   Part<PriceTag>("Btn_Buy/Cost").Show({PriceType::Dia, 300});
class PriceTag : public Component {
 public:
  void Created() override;
  void Show(Price price);      // what something costs: in red while the player can't pay it
  void ShowHeld(Price price);  // the same, after what the player has of it: 12 / 40
  void ShowGain(Price price);  // what it brings
  void SetColour(Colour usual) { usual_ = usual; }
  void SetAlign(Align align) { align_ = align; }

 private:
  void Write(Price price, const std::string& text);
  void ShowWhetherItCanBePaid();
  Colour Red() const;

  Price price_;
  bool costs_ = false;
  Align align_ = Align::Centre;
  Colour usual_;
};
