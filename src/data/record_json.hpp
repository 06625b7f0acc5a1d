#pragma once

#include <nlohmann/json.hpp>
#include <string>
#include <utility>

#include "data/record.hpp"

// Fills a record from a JSON object by the names of its fields; a Numbered group Server_Opt reads
// Server_Opt_1, Server_Opt_2 and so on. A missing name leaves its field alone, an unknown one is
// ignored, a value of another type or too large a number is a Failure.
class JsonReader {
 public:
  explicit JsonReader(const nlohmann::json& object, std::string_view names = "")
      : object_(object), names_(Text::Split(names, ',')) {}

  template <class... Fields>
  void operator()(Fields&... fields) {
    (Value(std::string(Text::Trim(names_[next_++])), fields), ...);
  }

  template <class Field>
  void Value(const std::string& name, Field& field) {
    auto value = object_.find(name);
    if (value == object_.end()) return;
    if (!Take(*value, field)) throw Failure(name + " holds a wrong " + value->type_name());
    found_++;
  }
  template <class Field, int count>
  void Value(const std::string& name, Numbered<Field, count>& fields) {
    for (int number = 1; number <= count; number++)
      Value(name + "_" + std::to_string(number), fields[number]);
  }

  int Found() const { return found_; }

 private:
  // A switch of the settings may be a number for the rules.
  static bool Take(const nlohmann::json& value, int& field) {
    if (value.is_boolean()) {
      field = value.get<bool>() ? 1 : 0;
      return true;
    }
    if (!value.is_number_integer()) return false;
    bool fits = value.is_number_unsigned() ? std::in_range<int>(value.get<uint64_t>())
                                           : std::in_range<int>(value.get<int64_t>());
    if (fits) field = value.get<int>();
    return fits;
  }
  static bool Take(const nlohmann::json& value, float& field) {
    if (value.is_number()) field = value.get<float>();
    return value.is_number();
  }
  static bool Take(const nlohmann::json& value, std::string& field) {
    if (value.is_string()) field = value.get<std::string>();
    return value.is_string();
  }
  template <IsRecord Record>
  static bool Take(const nlohmann::json& value, Record& record) {
    if (!value.is_object()) return false;
    JsonReader reader(value, Record::field_names);
    record.Fields(reader);
    return true;
  }
  static bool Take(const nlohmann::json& value, std::vector<std::string>& fields) {
    if (!value.is_array()) return false;
    fields.resize(value.size());
    for (size_t i = 0; i < value.size(); i++)
      if (!Take(value[i], fields[i])) return false;
    return true;
  }

  const nlohmann::json& object_;
  std::vector<std::string_view> names_;
  size_t next_ = 0;
  int found_ = 0;
};

// Writes the fields under the same names, in their order.
class JsonWriter {
 public:
  explicit JsonWriter(std::string_view names = "") : names_(Text::Split(names, ',')) {}

  template <class... Fields>
  void operator()(Fields&... fields) {
    (Value(std::string(Text::Trim(names_[next_++])), fields), ...);
  }

  template <class Field>
  void Value(const std::string& name, const Field& field) {
    object_[name] = field;
  }
  template <class Field, int count>
  void Value(const std::string& name, const Numbered<Field, count>& fields) {
    for (int number = 1; number <= count; number++)
      Value(name + "_" + std::to_string(number), fields[number]);
  }

  // A name that is no proper UTF-8 is still written, with marks for what is wrong in it.
  std::string AsText() const {
    return object_.dump(-1, ' ', false, nlohmann::ordered_json::error_handler_t::replace);
  }

 private:
  nlohmann::ordered_json object_ = nlohmann::ordered_json::object();
  std::vector<std::string_view> names_;
  size_t next_ = 0;
};

// Both answer how many of the fields were there.
template <IsRecord Record>
int ReadJson(const nlohmann::json& object, Record& record) {
  JsonReader reader(object, Record::field_names);
  record.Fields(reader);
  return reader.Found();
}
