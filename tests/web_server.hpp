#pragma once

#include <functional>
#include <map>
#include <memory>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

// A web host on this machine, for as long as it lives.
class WebServer {
 public:
  WebServer();
  ~WebServer();
  std::string Address() const { return "http://127.0.0.1:" + std::to_string(port_) + "/"; }

  // What a path such as "/AppVersion.json" answers. Others answer "404 Not Found".
  void Put(const std::string& path, const std::string& body, const std::string& status = "200 OK",
           const std::string& headers = "");
  void PutRaw(const std::string& path, std::string bytes);  // the answer as it goes out
  void Hang(const std::string& path);  // answers nothing and keeps the connection

  std::function<void(int connection)> greet;  // comes before any request is read

  std::vector<std::string> Requests();  // "GET /AppVersion.json", and the forms: "POST /a b=c"

 private:
  void Run();
  void Serve(int connection);

  int socket_ = -1;
  int port_ = 0;
  std::mutex mutex_;
  std::map<std::string, std::shared_ptr<const std::string>> answers_;
  std::vector<std::string> requests_;
  std::vector<int> hanging_;
  std::thread thread_;
};
