namespace KeepTheLamp;

/// <summary>Saves and loads the game. <see cref="SaveKeeper"/> reads and writes the files.</summary>
public sealed partial class VoManger
{
    private readonly SaveKeeper keeper;
    private readonly SaveNotices notices = new();

    static VoManger() => SaveFile.Failed.Add(isNews => instance.notices.TellOfFailure(isNews));

    /// <summary>Whether a player has logged in. Before that there is nothing to save.</summary>
    public bool IS_ALREADY_INIT => keeper.Player.Length > 0;

    /// <inheritdoc cref="SaveKeeper.HasBooks"/>
    internal bool HasBooks => keeper.HasBooks;

    [NoScripts]
    public static string GetSaveFileName() => "save.data";

    [NoScripts]
    public static string GetSaveBackUpFileName() => "save1.data";

    [NoScripts]
    internal static string GetEncryptionKey() => Settings.Current.SavePassword;

    /// <summary>Reads the game of the player who has logged in. Does nothing if it is the same player as before.</summary>
    public static void LoadOrInitNew() => LoadOrInitNew(GlobalConfig.PLAYER_ID, books: null);

    /// <summary>Reads the game before the login if the server is on this machine: it needs its books to answer the login.</summary>
    [NoScripts]
    public static void LoadOrInitNew(string player, IBooks? books)
    {
        if (instance.keeper.Player == player) return;

        if (instance.IS_ALREADY_INIT) ReleaseInstance();
        instance.keeper.BelongTo(player);
        instance.keeper.Load(books);
        DelegateMgr.Instance.onGameLoaded.Send();
    }

    /// <summary>
    /// Saves the game. It may be called in the middle of a trade: then a game with books is written when the trade is over.
    /// </summary>
    public void Save()
    {
        if (!IS_ALREADY_INIT)
        {
            Log.Info("======Save()======");
            Log.Info(Environment.StackTrace);
            return;
        }

        keeper.Save();
    }

    /// <summary>Lets the current building store its state, and saves the game.</summary>
    public void SaveWithScene()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_SCENE_QUIT);
        Save();
    }

    public void SaveBackUp() => keeper.SaveCopy();

    /// <summary>
    /// Saves at once, because no further frame may come. Must be called between two frames. Returns when everything lies on the disk, or
    /// false if it can't be written there.
    /// </summary>
    public bool FinishSaving() => keeper.Finish();

    /// <summary>Whether there is a copy from the last defence night.</summary>
    /// <param name="isLoadData">Whether to load the run of the copy. The account, which the login has just brought, and the books
    /// stay.</param>
    public bool LoadBackUpData(bool isLoadData)
    {
        keeper.BelongTo(GlobalConfig.PLAYER_ID);
        return UseBackUpSuccess = isLoadData ? keeper.ReadCopy(CopiedFields, EmptyRun) : LookIntoBackUp() != null;
    }

    /// <summary>The run in the copy from the last defence night, which isn't loaded; null if there is no copy.</summary>
    public GameVo? LookIntoBackUp()
    {
        var run = new GameVo();
        return keeper.ReadCopy(json => json.Record("a", run), () => run = new GameVo()) ? run : null;
    }

    /// <summary>Deletes the copy, because it belongs to a run or a city that is over.</summary>
    private void DropBackUp()
    {
        keeper.DropCopy();
        UseBackUpSuccess = false;
    }
}
