using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp;

/// <summary>
/// Everything that the survival game knows about a player, and how it gets on the disk and back. Each account has its own
/// folder with the game that every save replaces and a copy from the last defence night that was won.
/// </summary>
public sealed partial class VoManger : Singleton<VoManger>, IJsonSerializable
{
    private string player = "";
    private SaveFile? mSetting;
    private SaveFile? mSettingBackUp;

    public GameVo gameVo;
    public MapVo mapVo;
    public AppVo appVo;
    public PlayerVo playerVo;
    public AdVo adVo;
    public GiftPackVo giftPackVo;
    public RoundVo roundVo;
    public IronManVo ironManVo;

    /// <summary>The welcome screen offers the copy from the last defence night.</summary>
    public bool UseBackUpSuccess;

    /// <summary>What is known only until the game is closed.</summary>
    public BlackBoardVo blackBoard = new();

    public bool isAlreadyLogin;

    public static VoManger instance => Instance;

    /// <summary>Called with each save. The world on this machine takes over the account here.</summary>
    public static event Action<AppVo>? Saved;

    static VoManger() => SaveFile.Failed += () => Tell("Save_Failed");

    public VoManger() => Empty();

    /// <summary>Somebody has logged in. Before that there is nothing worth saving.</summary>
    public bool IS_ALREADY_INIT => player.Length > 0;

    [NoScripts]
    public static string GetSaveFileName() => "save.data";

    [NoScripts]
    public static string GetSaveBackUpFileName() => "save1.data";

    /// <summary>Reads the game of whoever has logged in. Nothing happens when it is the same player as before.</summary>
    public static void LoadOrInitNew()
    {
        if (instance.player == GlobalConfig.PLAYER_ID) return;

        if (instance.IS_ALREADY_INIT) ReleaseInstance();
        instance.Load();
        DelegateMgr.Instance.onGameLoaded?.Invoke();
    }

    public void Save()
    {
        if (!IS_ALREADY_INIT)
        {
            Log.Info("======Save()======");
            Log.Info(Environment.StackTrace);
            return;
        }
        mSetting!.Write(new VoSaveWrap(player, Fields));
        Saved?.Invoke(appVo);
    }

    public void SaveBackUp() => mSettingBackUp?.Write(new VoSaveWrap(player, Fields));

    /// <summary>Whether there is a copy from the last defence night.</summary>
    /// <param name="isLoadData">Takes the run out of it. The account, which the login has just brought, stays.</param>
    public bool LoadBackUpData(bool isLoadData)
    {
        BelongTo(GlobalConfig.PLAYER_ID);
        UseBackUpSuccess = isLoadData ? Read(mSettingBackUp, RunFields) : Read(mSettingBackUp, _ => { });
        if (isLoadData && !UseBackUpSuccess) EmptyRun();
        return UseBackUpSuccess;
    }

    public void Fields(JsonFields json)
    {
        json.Record("c", appVo);
        RunFields(json);
        json.Record("f", roundVo);
        json.Record("g", ironManVo);
    }

    private void RunFields(JsonFields json)
    {
        json.Record("a", gameVo);
        json.Record("b", mapVo);
        if (json.IsReading) gameVo.isValidData &= mapVo.CheckDataValid();
        json.Record("d", playerVo);
        json.Record("ad", adVo);
        json.Record("e", giftPackVo);
    }

    private void Load()
    {
        BelongTo(GlobalConfig.PLAYER_ID);
        var hadGame = mSetting is { Exists: true };
        if (Read(mSetting, Fields)) return;

        // Half of a game may have been read before the fault showed.
        Empty();
        var hasCopy = Read(mSettingBackUp, Fields);
        if (!hasCopy) Empty();
        if (hadGame) Tell(hasCopy ? "Save_Damaged" : "Save_None");
    }

    private static void Tell(string key)
    {
        var texts = QuillBoxFacade.I18N;
        QBDialogManger.Instance.Open<CommonMsgOneBtnDialog>(dialog => dialog.OnShow(texts.GetText(key), texts.GetText("Button_OK"), null));
    }

    private bool Read(SaveFile? file, Action<JsonFields> fields) => file != null && file.Read(new VoSaveWrap(player, fields));

    [NoScripts]
    private void BelongTo(string id)
    {
        if (id == player) return;

        player = id;
        // The server chooses the id, so it may not choose the path.
        var name = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(id)))[..16];
        var folder = Path.Combine(App.DataFolder, "Players", name);
        mSetting = new SaveFile(Path.Combine(folder, GetSaveFileName()), GetEncryptionKey());
        mSettingBackUp = new SaveFile(Path.Combine(folder, GetSaveBackUpFileName()), GetEncryptionKey());
    }

    [NoScripts]
    private static string GetEncryptionKey() => Settings.Current.SavePassword;

    private void Empty()
    {
        appVo = new AppVo();
        roundVo = new RoundVo();
        ironManVo = new IronManVo();
        EmptyRun();
    }

    private void EmptyRun()
    {
        gameVo = new GameVo();
        mapVo = new MapVo();
        playerVo = new PlayerVo();
        adVo = new AdVo();
        giftPackVo = new GiftPackVo { onlineDay = giftPackVo?.onlineDay ?? 0 };
    }
}
