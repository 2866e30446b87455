using System.Diagnostics;

namespace KeepTheLamp.Tests.StartUp;

/// <summary>The first start of the game, with an empty folder, as every player sees it.</summary>
public sealed class StartTests : LoggedInTest
{
    [Test]
    public void From_nothing_to_a_new_game_and_on_the_next_start_on_with_it()
    {
        game.Tap("Title/Menu/Game/Begin");
        Assert.That(Scenes.Current, Is.EqualTo("Welcome"), "the agreement comes first");
        game.Tap("Title/Menu/Notices/Agree");
        game.Tap("Title/Menu/Game/Begin");
        game.WaitFor("Canvas/Skip");
        game.Tap("Canvas/Skip");
        game.WaitFor("Canvas/Loading");
        game.WaitFor("Before/Boy");
        Assert.That(Scenes.Current, Is.EqualTo("TutorialScene"));

        var watch = Stopwatch.StartNew();
        game.Restart();
        Assert.That(watch.Elapsed.TotalSeconds, Is.LessThan(3), "from the start to the home screen");
        Assert.That(game.Find<Text>("Title/Menu/Game/Begin/Text").text, Does.Contain("1"), "on with day 1");
        game.Tap("Title/Menu/Game/Begin");
        game.WaitFor("Before/Boy");
        Assert.That(Scenes.Current, Is.EqualTo("TutorialScene"), "which begins again until it is done");
    }

    [Test]
    public void Everything_speaks_the_language_that_the_player_chooses()
    {
        game.Tap("Title/Menu/Game/Language");
        game.Step(0.5f);
        List<string> waiting = [];
        game.Stepped += () =>
        {
            if (SceneObject.FindActive("LoadingInfo/MsgTF") is { } line) waiting.Add(line.GetComponent<Text>()!.text);
        };
        game.Tap("SwithLanguageDialog/Chinese");
        game.Step(0.1f);
        game.WaitFor("Title/Menu/Game/Begin");
        Assert.That(waiting, Is.Not.Empty.And.None.Match("[a-z]"));
        Assert.That(game.Find<Text>("Title/Menu/Game/Begin/Text").text, Is.EqualTo("新游戏"));

        PackagedTexts.Speak();
        Assert.That(QuillBoxFacade.I18N.GetText("Button_OK"), Is.EqualTo("确定"), "the next start speaks it from its first word on");
        waiting.Clear();
        game.Restart();
        Assert.That(waiting, Is.Not.Empty.And.None.Match("^[A-Z]"), "to its last");
    }

    [Test]
    public void The_story_mode_begins_with_its_opening_and_the_servers_leave()
    {
        game.Tap("Title/Menu/Notices/Agree");
        game.Tap("Title/Menu/Game/Story");
        game.Step(1.5f);
        for (var line = 0; line < 6; line++) game.Tap("OpenningUI/Skip");
        game.WaitFor("GameTalkUI");
        Assert.That(Scenes.Current, Is.EqualTo("GameScene"));

        game.Restart();
        game.Tap("Title/Menu/Game/Story");
        game.Step(0.5f);
        game.Tap("OpenningUI/Skip");
        game.WaitFor("GameTalkUI");
    }

    [Test]
    public void With_music_and_sounds_switched_off_the_title_and_the_film_are_silent()
    {
        Current.Account.isPlaySound = Current.Account.isPlayFX = false;
        VoManger.instance.Save();
        Mixer.Clear();
        var (loudest, moment) = (0f, new float[960]);
        game.Stepped += () =>
        {
            Mixer.Fill(moment);
            loudest = Math.Max(loudest, moment.Max(MathF.Abs));
        };
        game.Restart();
        StartUpScreens.StartCGScene(game);

        Assert.That(loudest, Is.Zero);
        Assert.That(game.Find<FilmPlayer>("Canvas/Film").Time, Is.GreaterThan(8), "The pictures go on");
    }

    [Test]
    public void Every_tap_on_the_title_is_heard_once()
    {
        string[] taps =
        [
            "Title/Menu/Game/Begin", "Title/Menu/Game/Story", "Title/Menu/Notices/Agree",
            "Title/Links/Agreement", "AgreementUI/ContentPanel/CloseBtn",
            "Title/Links/Privacy", "AgreementUI/ContentPanel/CloseBtn",
            "Title/Links/Age", "AgeNoticeUI/ContentPanel/CloseBtn",
            "Title/Menu/Game/Language", "SwithLanguageDialog/CloseBtn",
            "Title/Menu/Game/Story",
        ];
        Assert.That(Array.FindAll(taps, path => Heard(path) != 1), Is.Empty);
    }

    [Test]
    public void Whoever_watches_both_films_hears_the_second_one_s_music_and_then_plays()
    {
        BeginFilm();
        game.Step(seconds: 75);
        Assert.That(SoundManger.instance.GetComponent<AudioSource>()!.clip?.Name, Is.EqualTo("TDFinish"));

        game.Step(seconds: 12);
        game.WaitFor("Canvas/Loading");
    }

    [Test]
    public void The_film_is_heard_until_it_is_skipped()
    {
        BeginFilm();
        LoudestOfNextSecond();
        Assert.That(LoudestOfNextSecond(), Is.GreaterThan(0.001f));

        game.Tap("Canvas/Skip");
        LoudestOfNextSecond();
        Assert.That(LoudestOfNextSecond(), Is.Zero);
    }

    private void BeginFilm()
    {
        game.Tap("Title/Menu/Notices/Agree");
        game.Tap("Title/Menu/Game/Begin");
        game.WaitFor("Canvas/Skip");
        game.Step(0.1f);
    }

    /// <summary>How many sounds a tap on a button starts.</summary>
    private int Heard(string path)
    {
        Mixer.Clear();
        game.Tap(path);
        var count = Mixer.Count;
        game.Step(0.5f);
        return count;
    }

    private static float LoudestOfNextSecond()
    {
        var heard = new float[2 * Mixer.Rate];
        Mixer.Fill(heard);
        return heard.Max(MathF.Abs);
    }
}
