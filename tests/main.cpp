#include <gtest/gtest.h>

#include "rules/bag_keys.hpp"

#ifdef __SANITIZE_ADDRESS__
// The sanitizer guesses where the storage of a thread in a loaded library begins. Depending on the
// address it guesses wrong, and its search for leaks crashes after tests that all passed.
extern "C" const char* __asan_default_options() {
  return "intercept_tls_get_addr=0";
}
#endif

int main(int argc, char** argv) {
  testing::InitGoogleTest(&argc, argv);
  CommonScr::first_bag_key = 500001;
  return RUN_ALL_TESTS();
}
