using KeepTheLamp.Tessbind;

namespace KeepTheLamp;

/// <summary>Takes the program from its first picture to the title: newer content first, if the player wants it.</summary>
[NoScripts]
public sealed class GameManager : SingletonComponent<GameManager>
{
    private readonly ContentUpdate update = new();
    private bool _hadGotoFirst;

    /// <summary>Told whether there is something new.</summary>
    public readonly Signal<bool> canUpdateNotify = new();

    /// <summary>Each frame of an update: how far the file is, and its name.</summary>
    public readonly Signal<float, string> updateFileNotify = new();

    public readonly Signal<string> updateFailNotify = new();

    /// <summary>Fetches everything that is new. After a failure it may be called again, and skips what is there by then.</summary>
    public void StartLoadResource() => StartRoutine(Fetch());

    /// <summary>On with what is here.</summary>
    public void OnResourceInited()
    {
        ResourceManager.Instance.Initialize();
        ResourceManager.Instance.LoadLuaFile();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
    }

    protected override void OnStart()
    {
        Listen(GameSDK.Instance.Authorized, FirstAuthorization);
        if (GameSDK.Instance.IsFirstAuthorization) FirstAuthorization();
    }

    protected override void OnFrame()
    {
        if (update.CurrentFile is { } file) updateFileNotify.Send(update.Progress, file);
    }

    private void FirstAuthorization()
    {
        if (_hadGotoFirst) return;
        _hadGotoFirst = true;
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
