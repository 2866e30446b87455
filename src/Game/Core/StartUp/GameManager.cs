using KeepTheLamp.Tessbind;

namespace KeepTheLamp;

/// <summary>Leads from the start of the program to the title: offers a content update first, if there is one.</summary>
[NoScripts]
public sealed class GameManager : SingletonComponent<GameManager>
{
    private readonly ContentUpdate update = new();
    private bool hasGoneOn;

    /// <summary>Sent when it is known whether there is an update.</summary>
    public readonly Signal<bool> canUpdateNotify = new();

    /// <summary>Sent in each frame of an update, with the progress and the name of the present file.</summary>
    public readonly Signal<float, string> updateFileNotify = new();

    public readonly Signal<string> updateFailNotify = new();

    /// <summary>Downloads the update. After a failure it can be called again, and goes on where it stopped.</summary>
    public void StartLoadResource() => StartRoutine(Fetch());

    /// <summary>Goes on to the title with the content that is on this machine.</summary>
    public void OnResourceInited()
    {
        ResourceManager.Instance.Initialize();
        ResourceManager.Instance.LoadLuaFile();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
    }

    protected override void OnStart()
    {
        Listen(GameSDK.Instance.Authorized, CheckFirstAuthorization);
        CheckFirstAuthorization();
    }

    protected override void OnFrame()
    {
        if (update.CurrentFile is { } file) updateFileNotify.Send(update.Progress, file);
    }

    private void CheckFirstAuthorization()
    {
        if (hasGoneOn || !GameSDK.Instance.IsFirstAuthorization) return;

        hasGoneOn = true;
        StartRoutine(CheckUpdate());
    }

    private IEnumerator<Wait> CheckUpdate()
    {
        var check = StartRoutine(update.Check());
        yield return Wait.For(check);
        canUpdateNotify.Send(update.HasNews);
        yield return Wait.NextFrame;
        if (!update.HasNews) OnResourceInited();
    }

    private IEnumerator<Wait> Fetch()
    {
        var fetch = StartRoutine(update.Fetch());
        yield return Wait.For(fetch);
        if (update.Failure is { } reason)
        {
            Log.Warning("The update failed: " + reason);
            updateFailNotify.Send(reason);
        }
        else OnResourceInited();
    }
}
