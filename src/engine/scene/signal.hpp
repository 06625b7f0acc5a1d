#pragma once

#include <algorithm>
#include <functional>
#include <memory>
#include <source_location>
#include <vector>

#include "engine/base/ref.hpp"
#include "engine/scene/fence.hpp"

// News that any number of components may hear:
//
//   Signal<int> level_reached;                              // whoever has the news owns it
//   level_reached.Reach(*this, &UI_Profile::Show_Level);    // once, in Created
//   level_reached.Tell(12);
//
// A listener hears it whether it is shown or not, and is forgotten when it is gone. While the news
// goes round, listeners may come and go: one that is gone hears nothing more, and one that has just
// come hears the next news.
template <class... News>
class Signal {
 public:
  template <class Self, class Owner, class Result, class... Heard>
  void Reach(Self& listener, Result (Owner::*handler)(Heard...),
             std::source_location from = std::source_location::current()) {
    static_assert(sizeof...(Heard) == sizeof...(News) || sizeof...(Heard) == 0,
                  "a handler takes all of the news, or nothing");
    Reach(
        listener,
        [&listener, handler](const News&... news) {
          if constexpr (sizeof...(Heard) == 0)
            (listener.*handler)();
          else
            (listener.*handler)(news...);
        },
        from);
  }
  void Reach(Living& listener, std::function<void(const News&...)> handler,
             std::source_location from = std::source_location::current()) {
    listeners_.push_back(std::make_shared<const Listener>(listener, std::move(handler), from));
  }

  void Tell(const News&... news) {
    std::erase_if(listeners_, [](const auto& listener) { return !listener->who; });
    const auto now = listeners_;
    for (const auto& listener : now)
      if (listener->who)
        Fence([&] { listener->handler(news...); }, [&] { return StepName(listener->from); });
  }

 private:
  struct Listener {
    Listener(Living& listener, std::function<void(const News&...)> does, std::source_location where)
        : who(listener), handler(std::move(does)), from(where) {}
    Ref<Living> who;
    std::function<void(const News&...)> handler;
    std::source_location from;
  };
  std::vector<std::shared_ptr<const Listener>> listeners_;
};
