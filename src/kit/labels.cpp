#include "kit/labels.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/picture/fonts.hpp"
#include "engine/widgets/label.hpp"

namespace {

constexpr float count_seconds = 0.07f;  // between two steps of a counting label

// Whose label counts. Of two counts at once the older one could have the last word.
struct Counting : Component {
  RoutineHandle count;
};

RoutineHandle& CountOf(const Label& label) {
  Object& object = label.Host();
  if (!object.Get<Counting>()) object.Attach(std::make_unique<Counting>());
  return object.Get<Counting>()->count;
}

// Widgets live on real time, so a count goes on at its pace in a window that pauses the scene.
Routine IEnum_CountNumbering(Ref<Label> label, float f_Time, int64_t f_StartCount,
                             int64_t f_EndCount) {
  const bool down = f_EndCount < f_StartCount;
  int64_t step = (f_EndCount - f_StartCount) / 10;
  if (step == 0) step = down ? -1 : 1;
  float passed = 0;
  for (int64_t count = f_StartCount + step;; count += step) {
    passed += TheEngine().time.real_delta;
    if (down ? count <= f_EndCount : count >= f_EndCount) break;
    label->SetText(Text::Grouped(count));
    co_await RealSeconds(count_seconds);
    if (label->Text() != Text::Grouped(count)) co_return;  // it shows something newer
    if (passed >= f_Time) break;
  }
  label->SetText(Text::Grouped(f_EndCount));
}

}  // namespace

void CommonScr::SetText(Ref<Object> object, int f_Index) {
  SetText(object, Get_Language_Data(f_Index));
}

void CommonScr::SetText(Ref<Object> object, const std::string& f_Str) {
  object->Get<Label>()->SetText(f_Str);
}

void CommonScr::BeginAfter(Object& title, Object& line) {
  constexpr float gap = 24;
  const Label& before = *title.Get<Label>();
  const float room = before.Size().x;
  const float end = title.Position().x - room / 2 + std::min(before.TextWidth(), room);
  const float x = end + gap + line.Get<Label>()->Size().x / 2;
  line.SetPosition({x, title.Position().y, 0});
}

std::string CommonScr::Get_PlainText(std::string_view f_Str) {
  std::string plain;
  for (char letter : f_Str) {
    plain += letter == '\n' || letter == '\r' ? ' ' : letter;
    if (letter == '[') plain += "[-]";  // closes nothing, and parts the bracket from its mark
  }
  return plain;
}

std::string CommonScr::Centimetres(float f_FishSize) {
  return Text::Grouped(f_FishSize, 2) + "cm";
}

void CommonScr::DrawLoadingText(const std::string& f_Str) {
  if (auto line = Component::Find("DataLoading/Desc")) line->Get<Label>()->SetText(f_Str);
}

void CommonScr::CountNumbering(Ref<Label> label, float f_Time, int64_t f_StartCount,
                               int64_t f_EndCount) {
  if (!label) return;
  RoutineHandle& count = CountOf(*label);
  count.Stop();
  if (f_StartCount == f_EndCount)
    label->SetText(Text::Grouped(f_EndCount));
  else
    label->StartRoutine(count, IEnum_CountNumbering(label, f_Time, f_StartCount, f_EndCount));
}

void CommonScr::FollowLanguage() {
  int language = Profile().Language();
  SetLetters(language == korean    ? Letters::Korean
             : language == chinese ? Letters::Chinese
                                   : Letters::Japanese);
}
