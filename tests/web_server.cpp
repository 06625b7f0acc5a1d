/*
 * Answers HTTP requests on the loopback interface from a thread of its own, one connection after
 * another. Tests lay down whole answers by path, and the thread looks them up, notes each request
 * and sends the bytes unchanged. The mutex guards the answers and the request list, which both
 * sides use.
 */
#include "web_server.hpp"

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

#include <stdexcept>

namespace {

// Stands in the table in place of an answer; Serve compares the text and then keeps the connection
// open.
constexpr const char* hang = "hang";

// All that a client sends: the head, and as much more as it announces.
std::string Receive(int connection) {
  std::string request;
  char bytes[65536];
  for (size_t whole = std::string::npos; request.size() < whole;) {
    ssize_t count = recv(connection, bytes, sizeof bytes, 0);
    if (count <= 0) break;
    request.append(bytes, static_cast<size_t>(count));
    size_t head = request.find("\r\n\r\n");
    if (head == std::string::npos) continue;
    size_t length = request.find("Content-Length: ");
    // The length only counts if it stands before the end of the head, so a body that contains the
    // same words is ignored. With the head ending at 100 and a length of 20, the whole is 124
    // bytes; without a length it is 104.
    whole = head + 4 + (length < head ? std::stoul(request.substr(length + 16)) : 0);
  }
  return request;
}

}  // namespace

WebServer::WebServer() : socket_(socket(AF_INET, SOCK_STREAM, 0)) {
  // The port stays 0, so the system picks a free one and getsockname reports it.
  sockaddr_in address{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
  auto* general = reinterpret_cast<sockaddr*>(&address);
  socklen_t size = sizeof address;
  if (bind(socket_, general, size) != 0 || listen(socket_, 8) != 0 ||
      getsockname(socket_, general, &size) != 0)
    throw std::runtime_error("no web server can be opened");
  port_ = ntohs(address.sin_port);
  // Starts last, when the socket listens and the port is known.
  thread_ = std::thread(&WebServer::Run, this);
}

WebServer::~WebServer() {
  // Wakes the thread out of accept, which then fails and ends Run. The socket is closed only after
  // the join, so its number cannot be reused while the thread still needs it.
  shutdown(socket_, SHUT_RDWR);
  thread_.join();
  close(socket_);
  for (int connection : hanging_) close(connection);
}

// Each extra header has to bring its own line end, since the empty line before the body follows
// directly.
void WebServer::Put(const std::string& path, const std::string& body, const std::string& status,
                    const std::string& headers) {
  PutRaw(path, "HTTP/1.1 " + status + "\r\nConnection: close\r\nContent-Length: " +
                   std::to_string(body.size()) + "\r\n" + headers + "\r\n" + body);
}

void WebServer::PutRaw(const std::string& path, std::string bytes) {
  std::lock_guard lock(mutex_);
  // Replaces the pointer and not the text, so an answer that is just being sent stays alive.
  answers_[path] = std::make_shared<std::string>(std::move(bytes));
}

void WebServer::Hang(const std::string& path) {
  PutRaw(path, hang);
}

std::vector<std::string> WebServer::Requests() {
  std::lock_guard lock(mutex_);
  return requests_;
}

void WebServer::Run() {
  for (int connection; (connection = accept(socket_, nullptr, nullptr)) >= 0;) Serve(connection);
}

void WebServer::Serve(int connection) {
  if (greet) greet(connection);
  std::string request = Receive(connection);
  // For "GET /a HTTP/1.1" this keeps "GET /a", and the lookup below uses "/a".
  std::string path = request.substr(0, request.find(" HTTP"));
  std::string body = request.substr(std::min(request.find("\r\n\r\n") + 4, request.size()));
  auto answer = std::make_shared<const std::string>(
      "HTTP/1.1 404 Not Found\r\nConnection: close\r\nContent-Length: 0\r\n\r\n");
  {
    std::lock_guard lock(mutex_);
    // Noted before the answer goes out, so a client that has its answer finds its request in the
    // list.
    requests_.push_back(body.empty() ? path : path + " " + body);
    auto known = answers_.find(path.substr(path.find(' ') + 1));
    if (known != answers_.end()) answer = known->second;
  }
  if (*answer == hang) {
    hanging_.push_back(connection);
    return;
  }
  for (size_t sent = 0; sent < answer->size();) {
    // send may take only a part, hence the loop. MSG_NOSIGNAL turns a closed connection into an
    // error instead of a signal that ends the process.
    ssize_t count = send(connection, answer->data() + sent, answer->size() - sent, MSG_NOSIGNAL);
    if (count <= 0) break;  // the client has hung up
    sent += static_cast<size_t>(count);
  }
  close(connection);
}
