#pragma once

#include <nlohmann/json.hpp>
#include <string>

#include "data/record.hpp"

// Fills a record from a JSON object by the names of its fields; a Numbered group Server_Opt reads
// Server_Opt_1, Server_Opt_2 and so on. A missing name leaves its field alone, an unknown one is
// ignored, a value of another type is a Failure.
class JsonReader {
 public:
  JsonReader(const nlohmann::json& object, std::string_view names)
      : object_(object), names_(Text::Split(names, ',')) {}

  template <class... Fields>
  void operator()(Fields&... fields) {
    (Read(std::string(Text::Trim(names_[next_++])), fields), ...);
  }

 private:
  template <class Field>
  void Read(const std::string& name, Field& field) {
    auto value = object_.find(name);
    if (value == object_.end()) return;
    try {
      field = value->is_boolean() ? Field(value->template get<bool>() ? 1 : 0)
                                  : value->template get<Field>();
    } catch (const nlohmann::json::exception&) {
      throw Failure(name + " holds " + value->dump());
    }
  }
  void Read(const std::string& name, std::string& field) {
    auto value = object_.find(name);
    if (value == object_.end()) return;
    if (!value->is_string()) throw Failure(name + " holds " + value->dump());
    field = value->get<std::string>();
  }
  template <class Field, int count>
  void Read(const std::string& name, Numbered<Field, count>& fields) {
    for (int number = 1; number <= count; number++)
      Read(name + "_" + std::to_string(number), fields[number]);
  }

  const nlohmann::json& object_;
  std::vector<std::string_view> names_;
  size_t next_ = 0;
};

template <IsRecord Record>
void ReadJson(const nlohmann::json& object, Record& record) {
  JsonReader reader(object, Record::field_names);
  record.Fields(reader);
}
