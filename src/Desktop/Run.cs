using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Desktop;

/// <summary>One run of the game in its window, frame after frame.</summary>
internal sealed class Run(GameWindow window, SoundOutput sound, Options options)
{
    private readonly FramePace pace = new();
    private bool isAway;

    /// <param name="startPicture">Loading takes a moment. The picture stays until the first scene has one of its own.</param>
    public void UntilThePlayerLeaves(StartPicture startPicture)
    {
        Show(startPicture);
        window.Rehearse();
        Begin();

        while (!App.IsQuitting)
        {
            if (isAway) GameWindow.WaitForEvents();
            else World.Step(pace.Next(GameWindow.Now, window.Beat), Draw);

            window.TakeEvents();
            if (window.IsLeaving) App.Quit();
            PutAway(window.IsAway);
        }
        VoManger.instance.FinishSaving();
    }

    private void Show(StartPicture startPicture)
    {
        Screen.Add(startPicture);
        Scenes.Loaded += _ => Screen.Remove(startPicture);
        window.Draw();
    }

    private static void Begin()
    {
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        Connection.Open();
        Scenes.Load(GlobalConfig.SCENE_START);
    }

    /// <summary>The game saves when it is put away. Leaving saves as well, even from there.</summary>
    private void PutAway(bool away)
    {
        if (isAway == away || App.IsQuitting) return;
        isAway = away;
        Log.Info(away ? "The window is put away" : "The window is back");
        App.Pause(away);
        sound.Pause(away);
        if (away) VoManger.instance.FinishSaving();
        else pace.Restart(GameWindow.Now);
    }

    private void Draw()
    {
        window.Draw();
        if (options.Picture == null || Time.RealNow < options.PictureAfter) return;

        File.WriteAllBytes(options.Picture, Screen.Capture());
        App.Quit();
    }
}
