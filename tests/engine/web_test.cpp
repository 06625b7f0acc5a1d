/*
 * Asks small local servers for pages through Web and checks what comes back: status, body, date,
 * or a fault when there is no whole answer. The fixture owns one server and one Web; Get adds a
 * path to the server's address and Await drives Web until the request is done. Addresses end in a
 * slash, so Get takes "page" for what was put at "/page".
 */
#include "engine/device/web.hpp"

#include <gtest/gtest.h>
#include <openssl/ssl.h>

#include "engine/base/text.hpp"
#include "web_server.hpp"

namespace {

// Speaks for a host of whom nobody but itself says that it is the right one.
class Impostor {
 public:
  // Signs the certificate with its own key, valid from an hour ago to an hour ahead, so that its
  // dates give no cause to refuse it. The context keeps its own references to both, which is why
  // they are freed here.
  Impostor() {
    EVP_PKEY* key = EVP_EC_gen("P-256");
    X509* certificate = X509_new();
    X509_gmtime_adj(X509_getm_notBefore(certificate), -3600);
    X509_gmtime_adj(X509_getm_notAfter(certificate), 3600);
    X509_set_pubkey(certificate, key);
    X509_sign(certificate, key, EVP_sha256());
    SSL_CTX_use_certificate(context_, certificate);
    SSL_CTX_use_PrivateKey(context_, key);
    X509_free(certificate);
    EVP_PKEY_free(key);
  }
  ~Impostor() { SSL_CTX_free(context_); }
  // The result of the handshake is ignored, since the client is expected to break it off. SSL_free
  // leaves the socket open for the caller.
  void Greet(int connection) {
    SSL* talk = SSL_new(context_);
    SSL_set_fd(talk, connection);
    SSL_accept(talk);
    SSL_free(talk);
  }

 private:
  SSL_CTX* context_ = SSL_CTX_new(TLS_server_method());
};

class WebTest : public testing::Test {
 protected:
  // Waits for the answer as a game without a window does.
  static const WebRequest& Await(Web& web, const Web::Request& request) {
    while (!request->Done()) web.AwaitAnswer(0.03f);
    return *request;
  }
  // Keeps the request in last_, so the returned reference holds until the next Get.
  const WebRequest& Get(const std::string& path) {
    last_ = web.Get(server.Address() + path);
    return Await(web, last_);
  }

  WebServer server;
  Web web;

 private:
  Web::Request last_;
};

}  // namespace

TEST_F(WebTest, AnAnswerComesWithItsStatusAndDate) {
  server.Put("/page", "some text", "200 OK", "Date: Fri, 25 Dec 2026 13:24:31 GMT\r\n");
  const WebRequest& page = Get("page");
  EXPECT_TRUE(page.Good()) << page.fault;
  EXPECT_EQ(page.body, "some text");
  // Seconds since the Unix epoch: 20812 days of 86400 seconds, and 48271 seconds for the time of
  // day.
  EXPECT_EQ(page.date, 1798205071);

  const WebRequest& missing = Get("nothing");
  // A 404 is a whole answer, so it is no fault, though it is not good either.
  EXPECT_EQ(missing.fault, "");
  EXPECT_EQ(missing.status, 404);
  EXPECT_FALSE(missing.Good());
  EXPECT_FALSE(missing.date);
}

TEST_F(WebTest, AFormArrivesAsItWasWritten) {
  server.Put("/form", "");
  EXPECT_TRUE(Await(web, web.Post(server.Address() + "form", "json", "{\"a\": 강&=+}")).Good());
  // Unescaped, & and = would cut the form into other fields and + would be read as a space.
  EXPECT_EQ(server.Requests().back(), "POST /form json=%7B%22a%22%3A%20%EA%B0%95%26%3D%2B%7D");
}

TEST_F(WebTest, WhatBringsNoWholeAnswerIsAFaultWithinItsTime) {
  web.connect_seconds = 0.3f;
  web.whole_seconds = 0.4f;
  server.Hang("/hangs");
  // Promises 100 bytes and sends 9.
  server.PutRaw("/cut", "HTTP/1.1 200 OK\r\nContent-Length: 100\r\n\r\nonly this");
  server.PutRaw("/noise", "\x16\x03\x01\x02 no web server");
  server.Put("/round", "", "302 Found", "Location: /round\r\n");
  server.Put("/file", "", "302 Found", "Location: file:///etc/hostname\r\n");
  for (const char* path : {"hangs", "cut", "noise", "round", "file"}) {
    auto begin = std::chrono::steady_clock::now();
    EXPECT_NE(Get(path).fault, "") << path;
    EXPECT_LT(std::chrono::steady_clock::now() - begin, std::chrono::seconds(2)) << path;
  }
  std::string closed;
  {
    // Lives only in this block, so nobody listens at its address when it is asked below.
    WebServer gone;
    closed = gone.Address();
  }
  for (const std::string& address : {closed, std::string("file:///etc/hostname"), std::string()})
    EXPECT_NE(Await(web, web.Get(address)).fault, "") << address;
}

TEST_F(WebTest, AnAnswerIsOnlyTakenToItsLongestLength) {
  server.Put("/huge", std::string(9'000'000, 'x'), "200 OK",
             "Date: Fri, 25 Dec 2026 13:24:31 GMT\r\n");
  const WebRequest& huge = Get("huge");
  EXPECT_EQ(huge.fault, "the answer is too long");
  EXPECT_LE(huge.body.size(), 8'000'000u);
  // The date stands in the header, so it must be there even if no length is allowed for the body.
  EXPECT_EQ(Await(web, web.Get(server.Address() + "huge", 0)).date, 1798205071);
}

TEST_F(WebTest, AHostWithoutATrustedCertificateIsNotTalkedTo) {
  Impostor impostor;
  server.greet = [&](int connection) { impostor.Greet(connection); };
  std::string address = Text::Replace(server.Address(), "http:", "https:");
  // Looks for the word, as a refused connection would be a fault too and prove nothing.
  EXPECT_NE(Await(web, web.Get(address)).fault.find("certificate"), std::string::npos);
}

TEST_F(WebTest, SeveralHostsAreAskedAtOnceAndAHungOneHoldsUpNobody) {
  WebServer slow;
  slow.Hang("/");
  server.Put("/page", "text");
  auto begin = std::chrono::steady_clock::now();
  Web::Request hung = web.Get(slow.Address());
  EXPECT_EQ(Get("page").body, "text");
  EXPECT_FALSE(hung->Done());
  // Nor does it hold up the end of the game.
  {
    // Goes away while its request still hangs; its end must not wait for the answer.
    Web other;
    other.Get(slow.Address());
  }
  EXPECT_LT(std::chrono::steady_clock::now() - begin, std::chrono::seconds(2));
}
