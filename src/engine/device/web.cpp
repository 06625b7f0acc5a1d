/*
 * Runs HTTP requests through libcurl's multi interface on one background thread. Get and Post
 * prepare a Transfer on the caller's thread; Send puts it into new_ and wakes the thread, whose
 * loop in Run adds it to the multi handle and drives it. Finish fills the WebRequest that the
 * caller holds and sets done_ last, so its fields may be read once Done() is true. The mutex
 * guards new_, under_way_ and ending_.
 */
#include "engine/device/web.hpp"

#include <curl/curl.h>

#include <csignal>

#include "engine/base/failure.hpp"

namespace {

constexpr long most_redirects = 5;
constexpr int idle_milliseconds = 60'000;    // new requests wake the thread
constexpr int64_t last_date = 253402300799;  // of year 9999

}  // namespace

// One curl handle and the request it fills. curl keeps pointers to this object and to its reason
// buffer, so it must stay at one address; only the unique_ptr to it moves between the lists.
struct Web::Transfer {
  explicit Transfer(const std::string& address) : easy(curl_easy_init()) {
    if (!easy) throw Failure("no web request can be made");
    Set(CURLOPT_URL, address.c_str());
    Set(CURLOPT_ERRORBUFFER, reason);
    Set(CURLOPT_WRITEDATA, this);
    Set(CURLOPT_WRITEFUNCTION, &Transfer::Take);
    Set(CURLOPT_PROTOCOLS_STR, "http,https");
    // What was asked for in secret isn't asked for in the open.
    Set(CURLOPT_REDIR_PROTOCOLS_STR, address.starts_with("https:") ? "https" : "http,https");
    Set(CURLOPT_FOLLOWLOCATION, 1L);
    Set(CURLOPT_MAXREDIRS, most_redirects);
    // Keeps curl from using signals for its timeouts, which isn't safe with several threads.
    Set(CURLOPT_NOSIGNAL, 1L);
    // A name look-up that hangs would hold up all others, and the end of the game.
    Set(CURLOPT_QUICK_EXIT, 1L);
  }
  ~Transfer() { curl_easy_cleanup(easy); }

  template <class Value>
  void Set(CURLoption option, Value value) {
    curl_easy_setopt(easy, option, value);
  }

  static size_t Take(char* bytes, size_t, size_t count, void* data) {
    auto& transfer = *static_cast<Transfer*>(data);
    std::string& body = transfer.request->body;
    // With a limit of 10, 8 bytes there and 3 more coming, 11 is too long: nothing is added, and
    // the error makes curl end the transfer.
    transfer.too_long = body.size() + count > transfer.longest_body;
    if (transfer.too_long) return CURL_WRITEFUNC_ERROR;
    body.append(bytes, count);
    return count;
  }

  CURL* easy;
  std::shared_ptr<WebRequest> request = std::make_shared<WebRequest>();
  size_t longest_body = 0;
  bool too_long = false;
  char reason[CURL_ERROR_SIZE] = "";
};

Web::Web() = default;

Web::~Web() {
  // Without a thread no request was ever sent, and there is no multi handle to clean up.
  if (!thread_.joinable()) return;
  {
    std::lock_guard lock(mutex_);
    ending_ = true;
  }
  curl_multi_wakeup(multi_);
  thread_.join();
  // Requests the thread hadn't picked up yet; they were never added to the multi handle. Those it
  // had are removed at the end of Run, before the cleanup below.
  new_.clear();
  curl_multi_cleanup(multi_);
}

Web::Request Web::Get(const std::string& address, size_t longest_body) {
  auto transfer = std::make_unique<Transfer>(address);
  transfer->longest_body = longest_body;
  return Send(std::move(transfer));
}

Web::Request Web::Post(const std::string& address, const std::string& field,
                       const std::string& value) {
  auto transfer = std::make_unique<Transfer>(address);
  transfer->longest_body = 1'000'000;  // nobody reads it
  std::string form = Encode(field) + "=" + Encode(value);
  // The size has to be set before the fields, since curl copies that many bytes at the next call.
  // The copy is needed because the form ends with this method.
  transfer->Set(CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(form.size()));
  transfer->Set(CURLOPT_COPYPOSTFIELDS, form.c_str());
  return Send(std::move(transfer));
}

std::string Web::Encode(std::string_view text) {
  constexpr char digits[] = "0123456789ABCDEF";
  std::string encoded;
  for (char letter : text) {
    // Unsigned, so that bytes above 127 give valid indexes below: "é" is C3 A9 and becomes %C3%A9.
    auto byte = static_cast<uint8_t>(letter);
    bool plain = (byte >= 'a' && byte <= 'z') || (byte >= 'A' && byte <= 'Z') ||
                 (byte >= '0' && byte <= '9') || letter == '-' || letter == '_' || letter == '~' ||
                 letter == '.';
    if (plain)
      encoded += letter;
    else
      encoded.append({'%', digits[byte >> 4], digits[byte & 15]});
  }
  return encoded;
}

Web::Request Web::Send(std::unique_ptr<Transfer> transfer) {
  // Both limits are read here, so changing them affects only requests sent later.
  transfer->Set(CURLOPT_CONNECTTIMEOUT_MS, static_cast<long>(connect_seconds * 1000));
  transfer->Set(CURLOPT_TIMEOUT_MS, static_cast<long>(whole_seconds * 1000));
  // Taken before the move: the thread may finish and destroy the transfer before this method
  // returns.
  Request request = transfer->request;
  {
    std::lock_guard lock(mutex_);
    new_.push_back(std::move(transfer));
    under_way_++;
  }
  // The thread and the multi handle are set up outside the lock, so requests have to come from one
  // thread.
  if (!thread_.joinable()) {
    multi_ = curl_multi_init();
    thread_ = std::thread(&Web::Run, this);
  }
  // Ends the poll in Run, which could otherwise sleep on for up to a minute.
  curl_multi_wakeup(multi_);
  return request;
}

void Web::AwaitAnswer(float seconds) {
  std::unique_lock lock(mutex_);
  int before = under_way_;
  // With three under way, this waits until two are left. The condition also covers wake-ups
  // without cause.
  answered_.wait_for(lock, std::chrono::duration<float>(seconds),
                     [&] { return under_way_ == 0 || under_way_ < before; });
}

void Web::Run() {
  // A host that hangs up sends a signal, which would end the game.
  sigset_t all;
  sigfillset(&all);
  pthread_sigmask(SIG_BLOCK, &all, nullptr);

  std::vector<std::unique_ptr<Transfer>> transfers;
  for (;;) {
    {
      std::lock_guard lock(mutex_);
      if (ending_) break;
      for (auto& transfer : new_) {
        curl_multi_add_handle(multi_, transfer->easy);
        transfers.push_back(std::move(transfer));
      }
      new_.clear();
    }
    int running = 0;
    curl_multi_perform(multi_, &running);
    while (CURLMsg* message = curl_multi_info_read(multi_, &running)) {
      // Both are copied because the message is no longer valid once its handle is removed.
      CURLcode result = message->data.result;
      CURL* easy = message->easy_handle;
      auto ended = std::find_if(transfers.begin(), transfers.end(),
                                [&](const auto& transfer) { return transfer->easy == easy; });
      // Finish reads the status and the date from the handle, so it comes before the removal, and
      // the erase that destroys the handle comes last.
      Finish(**ended, result);
      curl_multi_remove_handle(multi_, easy);
      transfers.erase(ended);
    }
    curl_multi_poll(multi_, nullptr, 0, idle_milliseconds, nullptr);
  }
  // These are given up: their requests never become done.
  for (auto& transfer : transfers) curl_multi_remove_handle(multi_, transfer->easy);
}

void Web::Finish(Transfer& transfer, int result) {
  WebRequest& request = *transfer.request;
  // Asked first, because curl itself would only report a write error here.
  if (transfer.too_long)
    request.fault = "the answer is too long";
  else if (result != CURLE_OK)
    request.fault =
        *transfer.reason ? transfer.reason : curl_easy_strerror(static_cast<CURLcode>(result));
  long status = 0;
  curl_easy_getinfo(transfer.easy, CURLINFO_RESPONSE_CODE, &status);
  request.status = static_cast<int>(status);
  curl_header* date = nullptr;
  if (curl_easy_header(transfer.easy, "date", 0, CURLH_HEADER, -1, &date) == CURLHE_OK) {
    int64_t seconds = curl_getdate(date->value, nullptr);
    // curl_getdate gives -1 for a date it can't read, which leaves the date unset.
    if (seconds > 0 && seconds <= last_date) request.date = seconds;
  }
  {
    // The count changes under the lock, so AwaitAnswer can't miss it between checking and falling
    // asleep.
    std::lock_guard lock(mutex_);
    request.done_ = true;
    under_way_--;
  }
  answered_.notify_all();
}
