/*
 * Types into two text fields and checks which of them gets the keys: the one touched last, until a
 * tap elsewhere or hiding it takes that away.
 */
#include "engine/widgets/text_field.hpp"

#include "engine/engine_test.hpp"
#include "play.hpp"

TEST_F(EngineTest, WhatIsTypedGoesIntoTheLineThatWasTouched) {
  Object& screen = Root().Add("screen");
  screen.PutOnScreen();
  auto lines = engine.Instance("windows/TwoFields", screen);
  auto& left = lines->Part<TextField>("Left");
  auto& right = lines->Part<TextField>("Right");
  int entered = 0;
  right.entered = [&] { entered++; };
  const auto type = [&](std::string_view keys) {
    TextField::Type(keys);
    Frames(1);
  };
  type("lost");
  // The first \b takes the x and the second the whole of 시, though that is three bytes in UTF-8.
  TypeInto("Left", "낚시x\b\b터");
  EXPECT_EQ(left.Text(), "낚터");
  TypeInto("Right", "\b5\n");
  EXPECT_EQ(left.Text() + right.Text(), "낚터5");
  EXPECT_EQ(entered, 1);
  TapAt({0, 300});
  type("lost");
  TypeInto("Left", "!");
  left.Host().Hide();
  type("lost");
  EXPECT_EQ(left.Text() + right.Text(), "낚터!5");
}
