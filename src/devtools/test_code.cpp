/*
 * Builds a panel of tabs from the tool groups, with one more tab for the log. Created copies the
 * tools into groups_; Choose remembers a tab and fills either the rows of tools or the log's
 * lines. What is typed into a row is kept in its Entry and not just in the widget, so it outlasts
 * a change of tab. Use passes those strings to the tool and shows its answer or its failure in the
 * result line.
 */
#include "devtools/test_code.hpp"

#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/text_field.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(TestCode);

void TestCode::Created() {
  for (const auto& tools : {PlayerTools(), BagTools(), MissionTools(), GoalTools(), WaterTools(),
                            SaveTools(), WebTools(), DrawTools()}) {
    Group& group = groups_.emplace_back(Group{.name = tools.group});
    for (const DeveloperTool& tool : tools.tools) group.entries.push_back({.tool = tool});
  }
  // The loop runs one past the last group. Eight groups wire the tabs 1 to 9, and the ninth, with
  // index 8, is the log, which gets no name from here.
  for (size_t group = 0; group <= groups_.size(); group++) {
    const std::string tab = "Frame/Groups/" + std::to_string(group + 1);
    OnPress(Part(tab), [this, group] { Choose(group); });
    if (group < groups_.size()) Write(tab + "/Text", groups_[group].name);
  }
  OnPress("Frame/Btn_Min", &TestCode::Btn_Min);
  OnPress("Frame/Btn_Console", &TestCode::Btn_Console);
  OnPress("Btn_Max", &TestCode::Btn_Max);
}

// The window opens at full size, even if it was last left small, and on the tab chosen before.
void TestCode::Set_Windows() {
  Btn_Max();
  Choose(chosen_);
}

void TestCode::Btn_Min() {
  Part("Frame").Hide();
  Part("Btn_Max").Show();
}

void TestCode::Btn_Max() {
  Part("Frame").Show();
  Part("Btn_Max").Hide();
}

void TestCode::Btn_Console() {
  WindowNamed("TestCode2")->OpenWindows(true);
}

void TestCode::Choose(size_t group) {
  chosen_ = group;
  // Clears the answer that a tool on the former tab left; true keeps the refusal sound silent.
  Tell("", true);
  ChooseTab(Part("Frame/Groups"), std::to_string(group + 1));
  const bool log = group == groups_.size();
  Part("Frame/Tools").Show(!log);
  Part("Frame/Log").Show(log);
  log ? ShowLog() : ShowTools();
}

void TestCode::ShowTools() {
  auto& entries = groups_[chosen_].entries;
  Part<RowList>("Frame/Tools").Fill(static_cast<int>(entries.size()), [&](Object& row, int index) {
    ShowEntry(row, entries[static_cast<size_t>(index)]);
  });
}

// The latest line first.
void TestCode::ShowLog() {
  const auto& lines = Log::Lines();
  std::vector<Log::Line> latest(lines.rbegin(), lines.rend());
  Part<RowList>("Frame/Log").Fill(latest, [](Object& row, const Log::Line& line) {
    CommonScr::SetText(row, CommonScr::Get_PlainText(line.text));
    row.Get<Label>()->SetColour(line.level == Log::Level::Error ? Colour{255, 107, 92} : Colour{});
  });
}

// The handlers keep references to the entry, so groups_ and its entries must not grow or move once
// rows are shown. Created is the only place that fills them.
void TestCode::ShowEntry(Object& row, Entry& entry) {
  CommonScr::SetText(row.Part("Name"), entry.tool.name);
  for (size_t place = 0; place < entry.typed.size(); place++) {
    Object& line = row.Part(std::to_string(place + 1));
    line.Show(place < entry.tool.inputs.size());
    if (!line.Shown()) continue;
    auto& field = *line.Get<TextField>();
    field.SetHint(entry.tool.inputs[place]);
    field.SetText(entry.typed[place]);
    field.changed = [&field, &entry, place] { entry.typed[place] = field.Text(); };
    field.entered = [this, &entry] { Use(entry); };
  }
  OnPress(row.Part("Btn_Use"), [this, &entry] { Use(entry); });
}

// A tool gets all five strings, with empty ones behind its own inputs. It refuses by throwing
// Failure, whose text becomes the answer; other exceptions pass through.
void TestCode::Use(const Entry& entry) {
  try {
    Tell(entry.tool.use(Typed({entry.typed.begin(), entry.typed.end()})), true);
  } catch (const Failure& failure) {
    Tell(failure.what(), false);
  }
}

void TestCode::Tell(const std::string& text, bool well) {
  constexpr Colour good{92, 212, 140}, bad{255, 107, 92};
  Write("Frame/Result", CommonScr::Get_PlainText(text));
  Part<Label>("Frame/Result").SetColour(well ? good : bad);
  if (!well) PlaySound(refused_sound);
}
