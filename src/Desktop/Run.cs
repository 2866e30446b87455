namespace KeepTheLamp.Desktop;

/// <summary>Runs the game in its window, frame after frame, until the player leaves.</summary>
internal sealed class Run(GameWindow window, SoundOutput sound, Options options)
{
    /// <summary>
    /// Written into the log after the first picture in which the player can use the title. Measurements of the start look for it.
    /// </summary>
    public const string TitleIsThere = "The title can be used";

    private readonly FramePace pace = new();
    private bool isAway;
    private bool hasShownTitle;

    public void UntilThePlayerLeaves()
    {
        // Kept for the message below: once the game has ended, its texts can't be found any more.
        var texts = QuillBoxFacade.I18N;
        Scenes.Unloaded.Add(Rehearse);
        Scenes.Loaded.Add(scene => Log.Info("Scene: " + scene));
        while (!App.IsQuitting)
        {
            if (isAway) StandStill();
            else World.Step(pace.Next(GameWindow.Now, window.Beat), Draw);

            window.TakeEvents();
            if (window.IsLeaving) App.Quit();
            // With the option for a picture the game must go on, even if another window is used meanwhile.
            PutAway(window.IsAway && options.Picture == null);
        }
        if (VoManger.instance.FinishSaving() || options.Picture != null) return;

        GameWindow.ShowFault(texts.GetText("Save_FailedAtEnd"));
        VoManger.instance.FinishSaving();
    }

    /// <summary>Waits while the window is away. Draws the last picture again, since another window may have covered it.</summary>
    private void StandStill()
    {
        GameWindow.WaitForEvents();
        if (window.IsVisible) window.Draw();
    }

    /// <summary>
    /// Draws one of everything when the player leaves the title for the first time: nobody notices a pause between two scenes.
    /// </summary>
    private void Rehearse(string sceneLeft)
    {
        if (sceneLeft != GlobalConfig.SCENE_WELCOME) return;

        Scenes.Unloaded.Remove(Rehearse);
        window.Rehearse();
    }

    /// <summary>Pauses and saves the game when the player goes to another window, and continues it when the player comes back.</summary>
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

    /// <summary>Does the work that would have delayed the title.</summary>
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
