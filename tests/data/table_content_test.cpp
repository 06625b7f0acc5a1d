/*
 * These tests look at the form of the tables: that they load without errors, that rows are as long
 * as their heading, and that texts are in order and written alike in all languages. Faults are
 * mostly collected through Wrong and reported by the fixture's destructor, so one run shows many
 * of them.
 */
#include "table_content.hpp"

TEST_F(TableContent, AllTablesLoad) {
  EXPECT_EQ(data.TableFault, "");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
  // A load without a flag has nothing to wait for and is passed over.
  for (const DataLoad& load : GameLoads())
    if (load.flag && !(data.*load.flag)) Wrong("a load of GameLoads", "it doesn't end");
  data.Load_S_T_DebugItemData();
  Frames(1);
  EXPECT_TRUE(data.DebugItemDataFlg);
}

TEST_F(TableContent, RowsAreAsLongAsTheirHeading) {
  for (const std::string& name : game->engine.assets.List("Scripts/Table")) {
    std::string text = *game->engine.assets.Read(name);
    auto lines = Text::Split(text, '\n');
    ASSERT_GT(lines.size(), 4u) << name;
    // The fourth line is the heading and the rows start behind it, up to the first empty line.
    // Faults name lines counted from 1, hence i + 1.
    size_t cells = Text::Split(lines[3], ',').size();
    for (size_t i = 4; i < lines.size() && !lines[i].empty(); i++)
      if (Text::Split(lines[i], ',').size() != cells)
        Wrong(name + ", line " + std::to_string(i + 1), "its cells don't match the heading");
  }
}

TEST_F(TableContent, TextsStandInOrder) {
  int last = 0;
  for (const auto& [key, text] : data.S_T_Language_Data) {
    if (key < last) Wrong(Row("S_T_Language", key), "it stands after " + std::to_string(last));
    last = key;
  }
}

TEST_F(TableContent, TextsAreWrittenAlikeInAllLanguages) {
  for (const auto& [key, korean] : data.S_T_Language_Data) {
    std::string row = Row("S_T_Language", key);
    auto has = [](const std::string& text, const char* mark) {
      return text.find(mark) != std::string::npos;
    };
    for (const auto* texts : {&data.S_T_Language_Data, &data.S_T_Language_Eng_Data,
                              &data.S_T_Language_Ch_Data, &data.S_T_Language_Jr_Data}) {
      for (const char* colon : {" :", " ："})
        if (has(texts->At(key).strText, colon)) Wrong(row, "a blank before the colon");
      if (has(texts->At(key).strText, "  ")) Wrong(row, "a doubled blank");
    }
    for (const auto* texts :
         {&data.S_T_Language_Eng_Data, &data.S_T_Language_Ch_Data, &data.S_T_Language_Jr_Data}) {
      const std::string& text = texts->At(key).strText;
      for (const char* mark : {"<n>", "<c>", "%"})
        if (has(text, mark) != has(korean.strText, mark))
          Wrong(row, std::string(mark) + " is missing in a language");
      if (has(text, " %") || has(korean.strText, " %")) Wrong(row, "a blank before the %");
      // English puts blanks between its words, so the check below would be wrong for it.
      if (texts == &data.S_T_Language_Eng_Data) continue;
      // Their letters take three bytes, the first of them from E3 on.
      auto letter = [&](size_t at) { return static_cast<unsigned char>(text[at]) >= 0xE3; };
      // A letter before the blank starts three bytes back, so the search begins at 3: with letters
      // at 0 and 4, the blank at 3 is reported.
      for (size_t i = 3; i + 1 < text.size(); i++)
        if (text[i] == ' ' && letter(i - 3) && letter(i + 1))
          Wrong(row, "a blank where Chinese and Japanese have a comma of their own");
    }
  }
}
