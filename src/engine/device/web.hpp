#pragma once

#include <atomic>
#include <condition_variable>
#include <cstdint>
#include <memory>
#include <mutex>
#include <optional>
#include <string>
#include <thread>
#include <vector>

// A request and, once it is done, its answer.
class WebRequest {
 public:
  bool Done() const { return done_; }

  // Of a request that is done. The fault says why there is no whole answer: the host can't be
  // reached, takes too long or sends too much. An answer that says "404 Not Found" is one as well.
  std::string fault;
  int status = 0;  // HTTP's
  std::string body;
  std::optional<int64_t> date;  // the host's clock, in Unix seconds

  bool Good() const { return fault.empty() && status >= 200 && status < 300; }
  std::string Error() const {  // of one that isn't good
    return fault.empty() ? "the host answers " + std::to_string(status) : fault;
  }

 private:
  friend class Web;
  std::atomic<bool> done_ = false;
};

// Asks web hosts, on a thread of its own. Each request ends within the time limits, so a routine
// may wait for it:
//
//   auto page = TheEngine().web.Get(address);
//   co_await Until([&] { return page->Done(); });
class Web {
 public:
  Web();
  ~Web();  // gives up what is under way

  using Request = std::shared_ptr<const WebRequest>;
  // An answer whose body is longer than asked for is a fault, but its date is there.
  Request Get(const std::string& address, size_t longest_body = 8'000'000);
  // As an HTML form of one field.
  Request Post(const std::string& address, const std::string& field, const std::string& value);

  // Every byte that could mean something in an address becomes %XX.
  static std::string Encode(std::string_view text);

  float connect_seconds = 10;
  float whole_seconds = 20;

  // Returns when an answer comes or the time is up, at once if there is nothing to wait for.
  void AwaitAnswer(float seconds);

 private:
  struct Transfer;
  Request Send(std::unique_ptr<Transfer> transfer);
  void Run();
  void Finish(Transfer& transfer, int result);

  std::thread thread_;  // from the first request on
  void* multi_ = nullptr;
  std::mutex mutex_;  // guards the rest
  std::condition_variable answered_;
  std::vector<std::unique_ptr<Transfer>> new_;
  int under_way_ = 0;
  bool ending_ = false;
};
