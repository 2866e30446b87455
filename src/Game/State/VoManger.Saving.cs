namespace KeepTheLamp;

/// <summary>Saving and loading, as the game asks for them. The files are the business of the <see cref="SaveKeeper"/>.</summary>
public sealed partial class VoManger
{
    private readonly SaveKeeper keeper;
    private readonly SaveNotices notices = new();

    static VoManger() => SaveFile.Failed.Add(isNews => instance.notices.TellOfFailure(isNews));

    /// <summary>Somebody has logged in. Before that there is nothing worth saving.</summary>
    public bool IS_ALREADY_INIT => keeper.Player.Length > 0;

    [NoScripts]
    public static string GetSaveFileName() => "save.data";

    [NoScripts]
    public static string GetSaveBackUpFileName() => "save1.data";

    [NoScripts]
    internal static string GetEncryptionKey() => Settings.Current.SavePassword;

    /// <summary>Reads the game of whoever has logged in. Nothing happens when it is the same player as before.</summary>
    public static void LoadOrInitNew() => LoadOrInitNew(GlobalConfig.PLAYER_ID, books: null);

    /// <summary>A server on this machine can't answer a login without its books, so it has the game read before.</summary>
    [NoScripts]
    public static void LoadOrInitNew(string player, IBooks? books)
    {
        if (instance.keeper.Player == player) return;

        if (instance.IS_ALREADY_INIT) ReleaseInstance();
        instance.keeper.BelongTo(player);
        instance.keeper.Load(books);
        DelegateMgr.Instance.onGameLoaded.Send();
    }

    /// <summary>May be called anywhere, also in the middle of a trade: a game with books is written when the trade is over.</summary>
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

    /// <summary>Before it saves, a building notes how the player would leave it.</summary>
    public void SaveWithScene()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_SCENE_QUIT);
        Save();
    }

    public void SaveBackUp() => keeper.SaveCopy();

    /// <summary>
    /// To be called between two frames, when the next one may never come. Returns when all that was saved lies on the disk, or
    /// false if it can't be written there.
    /// </summary>
    public bool FinishSaving() => keeper.Finish();

    /// <summary>Whether there is a copy from the last defence night.</summary>
    /// <param name="isLoadData">Takes the run out of it. The account, which the login has just brought, and the books stay.</param>
    public bool LoadBackUpData(bool isLoadData)
    {
        keeper.BelongTo(GlobalConfig.PLAYER_ID);
        return UseBackUpSuccess = keeper.ReadCopy(takesRun: isLoadData);
    }

    /// <summary>The copy belongs to a run or a city that is left behind.</summary>
    private void DropBackUp()
    {
        keeper.DropCopy();
        UseBackUpSuccess = false;
    }
}
