/*
 * Builds the parts that live as long as the game and connects them. Setup picks the folder for
 * saves, then Single puts components on kept objects of the tree, while callbacks tie the engine
 * and the cloud to the data. DataTable comes first among them.
 */
#include "game.hpp"

#include <SDL_filesystem.h>

#include "app_shell/android_arlam.hpp"
#include "app_shell/file_notices.hpp"
#include "app_shell/push_notification_controller.hpp"
#include "cloud_web/gpg.hpp"
#include "cloud_web/internet_time.hpp"
#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/failure.hpp"
#include "engine/device/gallery.hpp"
#include "engine/device/saved_games_folder.hpp"
#include "kit/sound_manger.hpp"
#include "rules/mail.hpp"

namespace {

// ~/.local/share/fishing on most desktops.
std::filesystem::path UsualFolder() {
  // SDL allocates this string, so it has to go back through SDL_free, which the pointer does once
  // the path is copied.
  std::unique_ptr<char, void (*)(void*)> path(SDL_GetPrefPath("", "fishing"), SDL_free);
  if (!path) throw Failure(std::string("no place for the player's files: ") + SDL_GetError());
  return path.get();
}

}  // namespace

template <class Kind, class... Needs>
Kind& Game::Single(const char* name, const Needs&... needs) {
  Object& object = engine.tree.Root().Add(name);
  object.Keep();
  auto component = std::make_unique<Kind>(needs...);
  // Taken before the pointer is moved; the component itself stays where it is, so the reference
  // remains good while the object owns it.
  Kind& single = *component;
  object.Attach(std::move(component));
  engine.tree.Begin(object);
  return single;
}

Game::Game(const Setup& setup) : engine(setup.assets), settings(engine.assets) {
  const auto saves = setup.saves.empty() ? UsualFolder() : setup.saves;
  engine.text_by_id = [](int id) {  // nothing until the player has a language
    bool chosen = Profile().Language() != 0;
    return chosen ? CommonScr::Get_Language_Data(id) : std::string();
  };
  engine.saved_games = std::make_unique<SavedGamesFolder>(saves / "cloud");
  Single<DataTable>("DataTable", settings, saves).GrantDefaultCostumes =
      CommonScr::Send_DefaultCoustumeItem;
  // Changes to the saves are committed here, once a frame is done, rather than at each change.
  engine.frame_done = [] { Data().CommitSaves(); };
  Single<SoundManger>("SoundManger");
  // Photos go to the player's own pictures, but those of a game with a folder of its own stay
  // there.
  Single<GalleryFolder>("Gallery",
                        setup.saves.empty() ? GalleryFolder::Usual() : saves / "pictures");
  Gpg& cloud = Single<Gpg>("Gpg");
  cloud.create_text = [] { return Data().Create_StringGoogleData(); };
  cloud.import_text = [](const std::string& text) {
    return Data().Set_StringGoogleData(text, true, false);
  };
  news.game_changed.Reach(cloud, &Gpg::SaveAfterFrame);
  Single<FileNotices>("FileNotices");
  Single<AndroidArlam>("AndroidArlam");
  Single<PushNotificationController>("PushNotificationController");
  Single<WebData>("WebData");
  Single<InternetTime>("InternetTime");
}

Game::~Game() {
  // Objects have to end while settings, state and news still exist. Members are destroyed in
  // reverse order, the engine last, so leaving this to the engine would let objects outlive what
  // they use.
  engine.EndObjects();
}
