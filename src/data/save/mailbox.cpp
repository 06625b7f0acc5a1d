/*
 * Loads and saves the mailbox, widening rows from before the random ability.
 */
#include "data/save/mailbox.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M015.dat";
constexpr size_t without_ability = 12, all = 14;

}  // namespace

void Struct_MailBox::ReadStoredRow(RowReader& row) {
  row.Complete(without_ability, all);
  row(*this);
}

void DataTable::Load_MyMailBox_Data() {
  MailBox_Loading_Flg = false;
  bool older_layout = false;
  files_.ReadRows(file, MyMailBox, [&](RowReader& row, auto& mails) {
    // This must look before ReadStored completes the row to 14 values. One short row is enough to
    // have the whole file written anew, while a missing file is no reason to save.
    older_layout |= row.Values().size() == without_ability;
    Struct_MailBox mail;
    ReadStored(row, mail);
    mails.Add(mail.Key, mail);
  });
  FinishLoad(MailBox_Loading_Flg, !older_layout, [this] { Save_MailBox_Data(); });
}

void DataTable::Save_MailBox_Data() {
  files_.WriteRecords(file, MyMailBox);
  MailBox_Loading_Flg = true;
}
