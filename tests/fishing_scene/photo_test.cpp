/*
 * Takes photos of the running game and looks for them as files in the test's own folder and as a
 * picture on the screen. The fixture lists the album, and a gallery that must ask first stands in
 * for a device with permissions. The clock is set by hand where file names matter, since they are
 * made from date and time.
 */
#include <gmock/gmock.h>

#include "engine/device/gallery.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/screenshot.hpp"

namespace {

class Photos : public AtTheWater {
 protected:
  // The names of the photos that were taken.
  std::vector<std::string> Taken() const {
    std::vector<std::string> names;
    // With an error code the iterator doesn't throw when the album isn't there yet. It is then
    // empty, and so is the list.
    std::error_code none;
    const auto album = folder.path / "pictures/Reedhollow/ScreenShots";
    for (const auto& photo : std::filesystem::directory_iterator(album, none))
      names.push_back(photo.path().filename());
    return names;
  }
};

// A player who has to be asked first, and whose answer is this.
class StrictGallery : public GalleryFolder {
 public:
  StrictGallery(const std::filesystem::path& folder, bool answer)
      : GalleryFolder(folder), answer_(answer) {}
  bool MayWrite() const override { return may_; }
  void AskToWrite() override { asking = true; }
  bool Asking() const override { return asking; }
  void OpenSettings() override { settings_open = true; }
  // Until this is called may_ is false whatever the answer will be, so a photo has to wait for it.
  void Answer() { may_ = answer_, asking = false; }

  bool asking = false, settings_open = false;

 private:
  bool answer_, may_ = false;
};

}  // namespace

TEST_F(Photos, LandAmongThePlayersPicturesAndShowForAMoment) {
  Enter();
  CommonScr::InterNetDateTime() = DateTime(2026, 12, 25, 14, 30, 5);
  Tap("UI_AutoPlay/Btn_Photo");
  Run(1);
  EXPECT_THAT(Taken(), testing::ElementsAre("MyScreenShot_1225_143005.png"));
  Shot("photo-taken");
  EXPECT_TRUE(game->engine.tree.Find("UI_AutoPlay/Photo"));
  Run(5);
  EXPECT_FALSE(game->engine.tree.Find("UI_AutoPlay/Photo"));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(Photos, OfACatchAreTakenOneAtATimeAndWithoutAWord) {
  Enter();
  for (int second : {1, 2}) {
    // Each request has its own second, so a second photo would appear as 143002 and not overwrite
    // the first.
    CommonScr::InterNetDateTime() = DateTime(2026, 12, 25, 14, 30, second);
    The<Screenshot>()->Capture_Button();
    Frames(3);
  }
  EXPECT_THAT(Taken(), testing::ElementsAre("MyScreenShot_1225_143001.png"));
  EXPECT_FALSE(game->engine.tree.Find("UI_AutoPlay/Photo"));
  Run(0.5f);
  // Half a second later the next photo is allowed. The clock still stands at second 2, a name not
  // used yet, so two files are counted.
  The<Screenshot>()->Capture_Button();
  Frames(3);
  EXPECT_EQ(Taken().size(), 2u);
}

TEST_F(Photos, ThatCantBeWrittenLeaveTheGameRunning) {
  Enter();
  // A plain file takes the folder's name, so no album can be created below it.
  std::ofstream(folder.path / "pictures") << "no folder";
  The<Screenshot>()->Capture_Button();
  Run(0.5f);
  EXPECT_TRUE(Log::Holds("Screen Shot Save Failed : "));
  EXPECT_EQ(Log::ErrorCount(), 0);
}

TEST_F(Photos, WaitForThePlayersConsent) {
  Enter();
  // The refusal comes first, as it leaves no photo behind and the count of 0 holds again in the
  // second round.
  for (bool consents : {false, true}) {
    auto gallery = std::make_unique<StrictGallery>(folder.path / "pictures", consents);
    // The object in the tree owns the gallery from here on, and this reference is used only while
    // that object stands.
    StrictGallery& player = *gallery;
    Object& device = game->engine.tree.Root().Add("StrictGallery");
    device.Attach(std::move(gallery));
    game->engine.tree.Begin(device);
    The<Screenshot>()->PressBtnCapture();
    Run(2);
    EXPECT_TRUE(player.asking);
    EXPECT_EQ(Taken().size(), 0u);
    player.Answer();
    Run(0.5f);
    EXPECT_EQ(Taken().size(), consents ? 1u : 0u);
    EXPECT_EQ(player.settings_open, !consents);
  }
}

TEST_F(Photos, OfTheDevicesAlbumShowIfItHasAny) {
  Enter();
  The<Screenshot>()->GetPirctureAndShowIt();
  Frames(1);
  EXPECT_FALSE(game->engine.tree.Find("UI_AutoPlay/Photo"));
  const auto album = Gallery::instance->AlbumFolder("Amber Dusk");
  std::filesystem::create_directories(album);
  game->engine.view.Save(album / "Pike.png");
  The<Screenshot>()->GetPirctureAndShowIt();
  Frames(1);
  EXPECT_TRUE(game->engine.tree.Find("UI_AutoPlay/Photo"));
}
