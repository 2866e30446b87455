using KeepTheLamp.Desktop;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench;

/// <summary>Shows each frame of a game in the window, at the window's pace, and times it.</summary>
internal sealed class FrameWatch
{
    private const int FramesOfLoading = 10;

    private readonly GameWindow window;
    private readonly bool isWiped;
    private Moment shown, begun;
    private string doing = "";
    private int framesInScene;

    public FrameWatch(GameWindow window, bool isWiped)
    {
        (this.window, this.isWiped) = (window, isWiped);
        Scenes.Loaded.Add(_ => framesInScene = 0);
    }

    /// <summary>The frames after loading.</summary>
    public List<Frame> Frames { get; } = new(30_000);

    /// <returns>The bot that is to play it.</returns>
    public Bot Follow(LoggedInGame game)
    {
        var bot = new Bot(game);
        (doing, framesInScene) = ("", 0);
        bot.Diary.Written += step => doing = step.Split(':')[^1].Trim();
        game.Stepping += () => begun = Moment.Now;
        game.Stepped += Show;
        return bot;
    }

    private void Show()
    {
        var (before, stepped) = (shown, Moment.Now);
        var canvas = window.BeginPicture();
        Screen.DrawMoving(canvas, App.ScreenSize);
        var recorded = Moment.Now;
        if (isWiped) canvas.Clear();
        window.ShowPicture();
        window.TakeEvents();
        shown = Moment.Now;
        if (framesInScene++ >= FramesOfLoading && Scenes.Current is not (GlobalConfig.SCENE_LOADING or GlobalConfig.SCENE_WELCOME))
            Frames.Add(new Frame(Scenes.Current, doing, before, begun, stepped, recorded, shown));
    }
}
