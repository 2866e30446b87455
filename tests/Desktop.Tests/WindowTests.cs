/*
 * Starts the real program on a virtual display and checks what can be seen from outside: its
 * picture, console output, exit code, log, files and window. Each test gets a data folder of its
 * own, while the display is shared by all. A test drives the program through PlayedGame, and its
 * using declaration ends the process before End deletes the folder. Failures are provoked with
 * environment variables, broken files and places that can't be written to.
 */
using KeepTheLamp.Engine.Tests;
using SkiaSharp;

namespace KeepTheLamp.Desktop.Tests;

public sealed class WindowTests
{
    private VirtualDisplay display;
    private string dataFolder;

    [OneTimeSetUp]
    public void Open() => display = VirtualDisplay.Open();

    /// <summary>
    /// The display is still null when Open ignored or failed the tests, as it does on systems other
    /// than Linux.
    /// </summary>
    [OneTimeTearDown]
    public void Close() => display?.Dispose();

    [SetUp]
    public void Begin() => dataFolder = Directory.CreateTempSubdirectory("lamp").FullName;

    [TearDown]
    public void End() => Directory.Delete(dataFolder, recursive: true);

    /// <summary>
    /// The variable is set after PlayedGame's own ones, so the last case replaces the dummy sound
    /// driver with one that doesn't exist.
    /// </summary>
    [TestCase("", "", "", TestName = "With OpenGL and sound")]
    [TestCase("SDL_OPENGL_LIBRARY", "/missing", "OpenGL doesn't work here", TestName = "Without OpenGL")]
    [TestCase("SDL_AUDIO_DRIVER", "missing", "There is no sound device", TestName = "Without a sound device")]
    public void There_is_a_picture(string variable, string value, string complaint)
    {
        var file = Path.Combine(dataFolder, "picture.png");
        using var game = new PlayedGame(display, dataFolder, $"--picture \"{file}\"", variable == "" ? [] : [(variable, value)]);

        Assert.That(game.WaitForItsEnd(), Does.Contain(complaint));
        using var picture = SKBitmap.Decode(file);
        // A blank window would have very few colours, so this shows that something was really
        // drawn.
        Assert.That(picture.Pixels.Distinct().Count(), Is.GreaterThan(50), "colours");
    }

    [Test]
    public void The_icon_is_not_blank()
    {
        using var icon = WindowIcon.Draw();
        Assert.That(icon.Pixels.Distinct().Count(), Is.GreaterThan(10), "colours");
    }

    [Test]
    public void Settings_that_cannot_be_read_are_named()
    {
        File.WriteAllText(Path.Combine(dataFolder, "settings.json"), "{ oops");
        // PlayedGame repeats the errors of the program's log when it is disposed, which would fail
        // the test if this one weren't expected.
        LogWatch.Expect("settings.json");

        // With this video driver, no message box waits for a click.
        using var game = new PlayedGame(display, dataFolder, "", ("SDL_VIDEO_DRIVER", "dummy"), ("DISPLAY", ""));

        Assert.That(game.WaitForItsEnd(exitCode: 1), Does.Contain("settings.json, line 1"));
    }

    [Test]
    public void A_second_copy_on_the_same_folder_says_so_and_leaves()
    {
        using var first = new PlayedGame(display, dataFolder);
        // The first has to hold the folder before the second starts, or either of them could be
        // the one that leaves.
        first.WaitUntilItHasBegun();

        // Without a display no message box waits for a click.
        using var second = new PlayedGame(display, dataFolder, "", ("DISPLAY", ""), ("LANG", "en_US.UTF-8"));

        Assert.That(second.WaitForItsEnd(exitCode: 1), Does.Contain("already running"));
        Assert.That(Path.Combine(dataFolder, "log.txt.old"), Does.Not.Exist, "the log of the first stays");
        first.Close();
        first.WaitForItsEnd();
    }

    [Test]
    public void What_cannot_be_saved_is_said_before_the_game_ends()
    {
        // This run only serves to leave a save behind.
        using (var first = new PlayedGame(display, dataFolder))
        {
            first.WaitUntilItHasBegun();
            first.Close();
            first.WaitForItsEnd();
        }
        var save = Directory.GetFiles(dataFolder, "save.data", SearchOption.AllDirectories).Single();
        // Each write to /dev/full fails as on a full disk. The link leads the write to the .new
        // file there, while save.data itself stays whole.
        File.CreateSymbolicLink(save + ".new", "/dev/full");
        // WaitUntilItHasBegun searches the whole log, so it could else be satisfied by the words
        // of the first run.
        File.Delete(Path.Combine(dataFolder, "log.txt"));

        // With this video driver, no message box waits for a click.
        using var second = new PlayedGame(
            display, dataFolder, "", ("SDL_VIDEO_DRIVER", "dummy"), ("DISPLAY", ""), ("LANG", "en_US.UTF-8"));
        second.WaitUntilItHasBegun();
        second.Close();

        // The exit code still has to be 0, although the save failed.
        Assert.That(second.WaitForItsEnd(), Does.Contain("tries once more"));
    }

    [TestCase(true, TestName = "The game goes on in a folder that can only be read")]
    [TestCase(false, TestName = "The game goes on with a full disk")]
    public void Nothing_can_be_written(bool isReadOnly)
    {
        if (!isReadOnly) File.CreateSymbolicLink(Path.Combine(dataFolder, "preferences.json.new"), "/dev/full");
        var file = Path.Combine(dataFolder, "picture.png");
        // No folder can be made under /sys, not even by root. The picture goes to the ordinary
        // folder in both cases, so only the game's own files fail.
        using var game = new PlayedGame(display, isReadOnly ? "/sys/lamp" : dataFolder, $"--picture \"{file}\"");

        Assert.That(game.WaitForItsEnd(), Does.Contain("couldn't be saved"));
    }

    [Test]
    public void The_window_is_where_it_was_left()
    {
        using (var game = new PlayedGame(display, dataFolder))
        {
            game.Do("windowsize --sync WINDOW 900 600 windowmove --sync WINDOW 120 80");
            game.PutAway();
            game.Close();
            game.WaitForItsEnd();
        }
        // The second run finds the place through what the first one wrote to the same data folder.
        using (var game = new PlayedGame(display, dataFolder))
        {
            var place = game.Do("getwindowgeometry --shell WINDOW");
            Assert.That(place, Does.Contain("X=120\nY=80\nWIDTH=900\nHEIGHT=600"));
        }
    }

    [Test]
    public void The_game_pauses_while_it_is_put_away_and_ends_from_there()
    {
        using var game = new PlayedGame(display, dataFolder);
        game.PutAway();
        game.Do("windowmap --sync WINDOW");
        game.WaitUntilItLogs("is back");

        // The log already has "put away" from before, so waiting for these words again would show
        // nothing. The game is asked to end while it is hidden.
        game.Do("windowunmap --sync WINDOW");
        game.Close();
        game.WaitForItsEnd();
    }

    [Test]
    public void The_game_pauses_while_the_player_uses_another_window_and_a_click_goes_on()
    {
        using var game = new PlayedGame(display, dataFolder);
        // With a depth of 0 xdotool finds only the root window. Giving that the focus takes it
        // from the game while its window stays visible.
        var desktop = game.Do("search --maxdepth 0 --name .*").Split('\n')[0];
        game.Do($"windowfocus {desktop}");
        game.WaitUntilItLogs("put away");

        // There is no window manager, so the click doesn't give the focus back.
        game.Do("mousemove --window WINDOW 640 5 click 1");
        game.WaitUntilItLogs("is back");
        game.Close();
        game.WaitForItsEnd();
    }

    [Test]
    public void Closing_the_window_saves_the_game()
    {
        using var game = new PlayedGame(display, dataFolder);
        game.WaitUntilItHasBegun();
        // Ends the game with a TERM signal. The save has to be there once the process is gone, and
        // just one in the whole folder tree.
        game.Close();
        game.WaitForItsEnd();
        Assert.That(Directory.GetFiles(dataFolder, "save.data", SearchOption.AllDirectories), Has.Length.EqualTo(1));
    }
}
