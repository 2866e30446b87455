namespace KeepTheLamp.Desktop;

/// <summary>One run of the game in its window, frame after frame.</summary>
internal sealed class Run(GameWindow window, SoundOutput sound, Options options)
{
    /// <summary>Logged after the first picture in which the player can choose.</summary>
    public const string TitleIsThere = "The title can be used";

    private readonly FramePace pace = new();
    private bool isAway;
    private bool hasShownTitle;

    public void UntilThePlayerLeaves()
    {
        // Once the program ends, nobody finds them any more.
        var texts = QuillBoxFacade.I18N;
        Scenes.Unloaded.Add(Rehearse);
        Scenes.Loaded.Add(scene => Log.Info("Scene: " + scene));
        while (!App.IsQuitting)
        {
            if (isAway) StandStill();
            else World.Step(pace.Next(GameWindow.Now, window.Beat), Draw);

            window.TakeEvents();
            if (window.IsLeaving) App.Quit();
            // Whoever only wants a picture may do something else meanwhile.
            PutAway(window.IsAway && options.Picture == null);
        }
        if (VoManger.instance.FinishSaving() || options.Picture != null) return;

        GameWindow.ShowFault(texts.GetText("Save_FailedAtEnd"));
        VoManger.instance.FinishSaving();
    }

    /// <summary>The last picture is drawn again, in case another window has wiped it off.</summary>
    private void StandStill()
    {
        GameWindow.WaitForEvents();
        if (window.IsVisible) window.Draw();
    }

    /// <summary>Once, when the title is left: nobody notices a pause between two scenes.</summary>
    private void Rehearse(string sceneLeft)
    {
        if (sceneLeft != GlobalConfig.SCENE_WELCOME) return;

        Scenes.Unloaded.Remove(Rehearse);
        window.Rehearse();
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

    /// <summary>What would only have kept the player waiting for it.</summary>
    private void FollowTheTitle()
    {
        hasShownTitle = true;
        Log.Info(TitleIsThere);
        window.ShowIcon();
        HeadStart.Begin();
    }

    private void Draw()
    {
        window.Draw();
        if (!hasShownTitle && LoadingInfoFacade.instance.IsFinished) FollowTheTitle();
        if (options.Picture == null || Time.RealNow < options.PictureAfter) return;

        File.WriteAllBytes(options.Picture, Screen.Capture());
        App.Quit();
    }
}
