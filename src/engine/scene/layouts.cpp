/*
 * Turns XML layouts into objects. Build opens a file, which is parsed once and then kept, and
 * BuildElement makes an object for an element or hands an include back to Build. Describe then
 * applies the attributes, the tag's reader, the classes and the child elements, in that order, and
 * returns to BuildElement for nested objects. Attributes records what readers ask for, so that its
 * destructor can report the rest.
 */
#include "engine/scene/layouts.hpp"

#include <algorithm>
#include <cstring>
#include <unordered_map>

#include "engine/base/assets.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/picture/theme.hpp"
#include "engine/scene/layout_file.hpp"
#include "engine/scene/layout_tag.hpp"

namespace {

// The table is made at first use, since LayoutTag constants in other .cpp files may register
// before this file's own statics exist.
std::unordered_map<std::string, TagReader>& Tags() {
  static std::unordered_map<std::string, TagReader> tags;
  return tags;
}

std::unordered_map<std::string, TagReader>& Parts() {
  static std::unordered_map<std::string, TagReader> parts;
  return parts;
}

constexpr int deepest_include = 20;

// Adds up the sides named: "left top" gives {-1, 1}, which Object::SpotWithin multiplies by the
// screen's room. One unknown word drops the whole attribute.
Vec2 ReadEdge(Attributes& given) {
  constexpr std::pair<std::string_view, Vec2> edges[] = {
      {"left", {-1, 0}}, {"right", {1, 0}}, {"top", {0, 1}}, {"bottom", {0, -1}}};
  Vec2 side;
  std::string text = given.Text("edge");
  for (std::string_view word : Text::Split(text, ' ')) {
    auto edge = std::find_if(std::begin(edges), std::end(edges),
                             [word](const auto& known) { return known.first == word; });
    if (edge == std::end(edges)) return given.Refuse("edge", text), Vec2{};
    side = side + edge->second;
  }
  return side;
}

// The components of the object, or else of the first child that knows the setting: what includes a
// template can set what lies within.
bool Configure(const Object& object, pugi::xml_attribute setting) {
  bool known = false;
  // "|| known" stands after the call, so that a component still gets the setting when one before
  // it took it.
  for (const auto& component : object.Components())
    known = component->Configure(setting.name(), setting.value()) || known;
  // Children are asked only where no component here knew the setting, and the first branch that
  // does ends the search.
  if (!known)
    object.EachChild([&](const Object& child) { known = known || Configure(child, setting); });
  return known;
}

}  // namespace

LayoutTag::LayoutTag(const char* tag, TagReader read) {
  Tags()[tag] = read;
}

LayoutPart::LayoutPart(const char* tag, TagReader read) {
  Parts()[tag] = read;
}

int LayoutFile::Line(ptrdiff_t offset) const {
  auto end = std::lower_bound(line_ends.begin(), line_ends.end(), offset);
  return static_cast<int>(end - line_ends.begin()) + 1;
}

std::string LayoutFile::Place(pugi::xml_node node) const {
  return path + ":" + std::to_string(Line(node.offset_debug()));
}

// The key is the path found, so names that lead to one path share an entry. Entries stay, which
// keeps LayoutFile pointers and the path given to SetOrigin valid. A broken file stays too: its
// error is logged once, and later calls just return null.
const LayoutFile* Layouts::Open(std::string_view name) {
  static std::unordered_map<std::string, std::unique_ptr<LayoutFile>> files;
  auto path = assets_.Find(name);
  if (!path) {
    Log::Error("there is no layout \"" + std::string(name) + "\"");
    return nullptr;
  }
  auto& file = files[path->string()];
  if (!file) {
    file = std::make_unique<LayoutFile>();
    file->path = path->string();
    std::string text = ReadFile(*path).value_or("");
    // Gathered before parsing, because the message for a parse error needs Line.
    for (size_t at = text.find('\n'); at != std::string::npos; at = text.find('\n', at + 1))
      file->line_ends.push_back(ptrdiff_t(at));
    auto result = file->document.load_buffer(text.data(), text.size());
    file->readable = result;
    if (!result)
      Log::Error(file->path + ":" + std::to_string(file->Line(result.offset)) + ": " +
                 result.description());
  }
  return file->readable ? file.get() : nullptr;
}

// Takes the includes at any depth of this file, repeats too, but doesn't open them: following the
// names is left to the caller.
std::vector<std::string> Layouts::Prepare(std::string_view name) {
  std::vector<std::string> included;
  if (const LayoutFile* file = Open(name))
    for (const auto& found : file->document.select_nodes("//include"))
      included.push_back(found.node().attribute("file").value());
  return included;
}

Ref<Object> Layouts::Build(std::string_view name, Object& parent) {
  const LayoutFile* file = Open(name);
  if (!file) return {};
  // Files that include each other would recurse without end; twenty nested builds pass and the
  // next is refused.
  if (depth_ >= deepest_include) {
    Log::Error(file->path + ": layouts include each other");
    return {};
  }
  depth_++;
  Object* object = BuildElement(*file, file->document.document_element(), parent);
  depth_--;
  return object;
}

// The number is that of one among several.
Object* Layouts::BuildIncluded(const LayoutFile& file, pugi::xml_node node, Object& parent,
                               int number) {
  // The template's root has been described by its own file by now, so what the include says is
  // laid over it.
  Ref<Object> included = Build(node.attribute("file").value(), parent);
  if (!included) return nullptr;
  if (auto name = node.attribute("name"); name && !number) included->SetName(name.value());
  if (number) included->SetName(node.attribute("name").value() + std::to_string(number));
  Describe(file, node, *included, number);
  return included.Get();
}

Object* Layouts::BuildElement(const LayoutFile& file, pugi::xml_node node, Object& parent) {
  if (std::strcmp(node.name(), "include") == 0) {
    if (!node.attribute("count")) return BuildIncluded(file, node, parent, 0);
    Object* last = nullptr;
    // A count of 0, or one that is no number, makes nothing and returns null.
    for (int number = 1; number <= node.attribute("count").as_int(); number++)
      last = BuildIncluded(file, node, parent, number);
    return last;
  }
  Object& object = parent.Add(node.attribute("name").value());
  object.SetOrigin(&file.path, file.Line(node.offset_debug()));
  Describe(file, node, object);
  return &object;
}

void Layouts::Describe(const LayoutFile& file, pugi::xml_node node, Object& object, int number) {
  Attributes given(node, theme_, file);
  // These are read straight from the node elsewhere; asking for them here keeps the destructor
  // from reporting them.
  for (const char* known : {"name", "file", "count"}) given.Text(known);
  if (given.Has("at")) object.SetPosition(given.Triple("at"));
  Vec3 step = given.Triple("step");
  // With at="0 300" and step="0 -70" the copies stand at 300, 230 and 160. Without "at" they count
  // from the template's own position.
  if (number > 1) object.SetPosition(object.Position() + step * float(number - 1));
  if (given.Has("turn")) object.SetRotation(given.Triple("turn"));
  if (given.Has("scale")) object.SetScale(given.Scale());
  if (given.Has("alpha")) object.SetAlpha(given.Number("alpha", 1));
  if (!given.Yes("shown", true)) object.Hide();
  if (given.Has("order")) object.SetDrawOrder(int(given.Number("order", 0)));
  if (given.Has("edge")) object.FollowEdge(ReadEdge(given));

  std::string tag = node.name();
  // Runs before the children are walked, so that elements the reader takes through Elements are
  // known to Taken.
  if (auto reader = Tags().find(tag); reader != Tags().end())
    reader->second(object, given);
  else if (tag != "object" && tag != "scene" && tag != "include")
    Log::Error(file.Place(node) + ": there is no element <" + tag + ">");

  // Classes are attached before the children are read, so that a set element finds them.
  std::string classes = given.Text("is");
  for (std::string_view name : Text::Split(classes, ' ')) {
    if (name.empty()) continue;
    if (auto component = ComponentClass::Make(name))
      object.Attach(std::move(component));
    else
      given.Refuse("is", name);
  }

  // File order matters: a set element reaches the object's components and the children built
  // before it, not those further down.
  for (pugi::xml_node child : node.children()) {
    if (child.type() != pugi::node_element) continue;
    if (auto part = Parts().find(child.name()); part != Parts().end()) {
      Attributes own = given.Of(child);
      part->second(object, own);
      continue;
    }
    if (std::strcmp(child.name(), "set") != 0) {
      if (!given.Taken(child)) BuildElement(file, child, object);
      continue;
    }
    for (pugi::xml_attribute setting : child.attributes())
      if (!Configure(object, setting)) given.Refuse(setting.name(), setting.value());
  }
}

Attributes::~Attributes() {
  for (pugi::xml_attribute attribute : node_.attributes())
    if (std::find(read_.begin(), read_.end(), attribute.name()) == read_.end())
      Log::Error(file_.Place(node_) + ": nothing reads " + attribute.name() + "=\"" +
                 attribute.value() + "\"");
}

void Attributes::Refuse(const char* name, std::string_view value) {
  Log::Error(file_.Place(node_) + ": " + name + "=\"" + std::string(value) + "\" makes no sense");
}

std::vector<pugi::xml_node> Attributes::Elements(std::span<const char* const> tags) {
  taken_.insert(taken_.end(), tags.begin(), tags.end());
  std::vector<pugi::xml_node> elements;
  for (pugi::xml_node child : node_.children())
    if (std::find(tags.begin(), tags.end(), std::string_view(child.name())) != tags.end())
      elements.push_back(child);
  return elements;
}

bool Attributes::Taken(pugi::xml_node element) const {
  return std::find(taken_.begin(), taken_.end(), element.name()) != taken_.end();
}

// The name is recorded even where the attribute is missing, so asking is enough to count as
// reading.
std::string Attributes::Text(const char* name, const char* otherwise) {
  read_.push_back(name);
  return node_.attribute(name).as_string(otherwise);
}

// An empty result means refusal. A missing attribute has no numbers and is refused too when least
// is above 0, so Number, Pair and Triple ask Has first. Empty pieces between spaces are skipped.
std::vector<float> Attributes::Numbers(const char* name, size_t least, size_t most) {
  std::string text = Text(name);
  std::vector<float> numbers;
  for (std::string_view piece : Text::Split(text, ' ')) {
    float number = 0;
    if (piece.empty()) continue;
    if (!Text::TryFloat(piece, number)) return Refuse(name, text), std::vector<float>();
    numbers.push_back(number);
  }
  if (numbers.size() >= least && numbers.size() <= most) return numbers;
  Refuse(name, text);
  return {};
}

float Attributes::Number(const char* name, float otherwise) {
  if (!Has(name)) return otherwise;
  auto numbers = Numbers(name, 1, 1);
  return numbers.empty() ? otherwise : numbers[0];
}

Vec2 Attributes::Pair(const char* name, Vec2 otherwise) {
  if (!Has(name)) return otherwise;
  auto numbers = Numbers(name, 2, 2);
  return numbers.empty() ? otherwise : Vec2{numbers[0], numbers[1]};
}

Vec3 Attributes::Triple(const char* name, Vec3 otherwise) {
  if (!Has(name)) return otherwise;
  auto numbers = Numbers(name, 2, 3);
  if (numbers.empty()) return otherwise;
  return {numbers[0], numbers[1], numbers.size() > 2 ? numbers[2] : 0};
}

Vec3 Attributes::Scale() {
  auto numbers = Numbers("scale", 1, 3);
  if (numbers.size() == 1) return Vec3{1, 1, 1} * numbers[0];
  if (numbers.size() == 3) return {numbers[0], numbers[1], numbers[2]};
  return {1, 1, 1};
}

// An absent or empty value quietly gives the default; a word other than yes or no does so with an
// error.
bool Attributes::Yes(const char* name, bool otherwise) {
  std::string text = Text(name);
  if (text == "yes") return true;
  if (text == "no") return false;
  if (!text.empty()) Refuse(name, text);
  return otherwise;
}

::Colour Attributes::Colour(const char* name, ::Colour otherwise) {
  std::string text = Text(name);
  if (!text.empty() && !ReadColour(text, otherwise)) Refuse(name, text);
  return otherwise;
}
