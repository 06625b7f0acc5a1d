/*
 * Plays a saved-games account in memory, with a reply that can be chosen for each step. Signing
 * in, opening, reading and writing go through Do, which looks up the reply when the request is
 * made and hands the outcome to a lambda that updates the account and answers the caller. Without
 * a connection these steps fail, whatever was chosen. Silent requests wait in silent_ until
 * AnswerLate.
 */
#pragma once

#include <map>

#include "engine/device/saved_games.hpp"

// An account in which any step can fail or stay without an answer.
class UnreliableSavedGames : public SavedGames {
 public:
  enum class Step { SigningIn, Opening, Reading, Writing };
  // Works has to stay first: a step without a chosen reply gets the value 0 from the map, and so
  // works.
  enum class Reply { Works, Fails, Silent };
  std::map<Step, Reply> replies;

  // What the account holds. Two versions stand side by side when another device saved meanwhile,
  // until the game is opened.
  struct Version {
    Game game;
    std::string bytes;
  };
  std::vector<Version> versions;
  bool other_device_saves = false;
  int opened = 0, written = 0;

  void AnswerLate() {  // what was silent answers now, as if nothing had been
    // The list is emptied before the answers go out, so a request that falls silent meanwhile
    // waits for the next call.
    for (auto& answer : std::exchange(silent_, {})) Answer(std::move(answer));
  }

  void Connect() override { connected_ = true; }
  bool Connected() const override { return connected_; }
  void SignOut() override { signed_in_ = false; }
  bool SignedIn() const override { return signed_in_; }
  std::string UserId() const override { return "g1"; }
  std::string UserName() const override { return "Mina"; }

  void SignIn(std::function<void(bool done)> answer) override {
    Do(Step::SigningIn, [this, answer](bool works) {
      signed_in_ = works;
      answer(works);
    });
  }
  void Open(const std::string& name,
            std::function<void(std::optional<Game> game)> answer) override {
    opened++;
    Do(Step::Opening, [this, name, answer](bool works) {
      // The version played longest stays and the others are dropped: of 50 and 80 seconds, the one
      // with 80. With equal times the one saved first stays, as the sort is stable.
      std::stable_sort(versions.begin(), versions.end(), [](const auto& a, const auto& b) {
        return a.game.played_seconds > b.game.played_seconds;
      });
      if (!versions.empty()) versions.resize(1);
      Game game = versions.empty() ? Game{.name = name} : versions[0].game;
      answer(works ? std::optional(game) : std::nullopt);
    });
  }
  void Read(const Game&, std::function<void(std::optional<std::string> bytes)> answer) override {
    Do(Step::Reading, [this, answer](bool works) {
      std::string bytes = versions.empty() ? "" : versions[0].bytes;
      answer(works ? std::optional(bytes) : std::nullopt);
    });
  }
  void Commit(const Game& game, const std::string& bytes,
              std::function<void(bool done)> answer) override {
    Do(Step::Writing, [this, game, bytes, answer](bool works) {
      if (works) {
        // Keeping the earlier versions beside the new one imitates a save from another device;
        // otherwise the new one replaces them. A failed write leaves the account as it was.
        if (!other_device_saves) versions.clear();
        versions.push_back({game, bytes});
        written++;
      }
      answer(works);
    });
  }

 private:
  void Do(Step step, std::function<void(bool works)> answer) {
    Reply reply = connected_ ? replies[step] : Reply::Fails;
    if (reply == Reply::Silent)
      silent_.push_back([answer] { answer(true); });
    else
      Answer([answer, reply] { answer(reply == Reply::Works); });
  }

  std::vector<std::function<void()>> silent_;
  bool connected_ = false, signed_in_ = false;
};
