using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp;

/// <summary>
/// How the game gets on the disk and back (see docs/saving.md). Each account has its own folder with the last save, the one
/// before it, and a copy from the last defence night that was won.
/// </summary>
public sealed partial class VoManger
{
    private readonly QuietMoment nextSave;

    private string player = "";
    private SaveFile? mSetting;
    private SaveFile? mSettingBackUp;
    private IBooks? books;
    private bool isBackUpWanted;
    private bool isBackUpOutdated;
    private bool knowsOfFailure;

    static VoManger() => SaveFile.Failed += isNews => instance.OnSaveFailed(isNews);

    /// <summary>Somebody has logged in. Before that there is nothing worth saving.</summary>
    public bool IS_ALREADY_INIT => player.Length > 0;

    [NoScripts]
    public static string GetSaveFileName() => "save.data";

    [NoScripts]
    public static string GetSaveBackUpFileName() => "save1.data";

    /// <summary>Reads the game of whoever has logged in. Nothing happens when it is the same player as before.</summary>
    public static void LoadOrInitNew() => LoadOrInitNew(GlobalConfig.PLAYER_ID, books: null);

    /// <summary>A server on this machine can't answer a login without its books, so it has the game read before.</summary>
    [NoScripts]
    public static void LoadOrInitNew(string player, IBooks? books)
    {
        if (instance.player == player) return;

        if (instance.IS_ALREADY_INIT) ReleaseInstance();
        instance.BelongTo(player);
        instance.books = books;
        instance.Load();
        DelegateMgr.Instance.onGameLoaded?.Invoke();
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

        if (books == null) Write();
        else nextSave.Await();
    }

    public void SaveBackUp()
    {
        isBackUpOutdated = false;
        isBackUpWanted = books != null;
        if (isBackUpWanted) nextSave.Await();
        else WriteBackUp();
    }

    /// <summary>
    /// To be called between two frames, when the next one may never come. Returns when all that was saved lies on the disk.
    /// </summary>
    public void FinishSaving()
    {
        nextSave.Hurry();
        SaveFile.FinishWriting();
    }

    /// <summary>Whether there is a copy from the last defence night.</summary>
    /// <param name="isLoadData">Takes the run out of it. The account, which the login has just brought, and the books stay.</param>
    public bool LoadBackUpData(bool isLoadData)
    {
        BelongTo(GlobalConfig.PLAYER_ID);
        if (mSettingBackUp == null) return UseBackUpSuccess = false;

        var hadCopy = mSettingBackUp.Exists || mSettingBackUp.Previous.Exists;
        UseBackUpSuccess = ReadRun(mSettingBackUp) || ReadRun(mSettingBackUp.Previous);
        if (hadCopy && !UseBackUpSuccess) Tell("Save_NoCopy");
        return UseBackUpSuccess;

        bool ReadRun(SaveFile file)
        {
            var isRead = file.Read(new VoSaveWrap(player, isLoadData ? RunFields : _ => { }));
            if (isLoadData && !isRead) EmptyRun();
            return isRead;
        }
    }

    /// <summary>The copy belongs to a run or a city that is left behind. It goes once the new one has been written.</summary>
    private void DropBackUp() => (isBackUpOutdated, isBackUpWanted, UseBackUpSuccess) = (true, false, false);

    private void Write()
    {
        mSetting!.Write(new VoSaveWrap(player, Fields, books));
        if (isBackUpOutdated) mSettingBackUp?.Delete();
        isBackUpOutdated = false;
        if (isBackUpWanted) WriteBackUp();
        isBackUpWanted = false;
    }

    /// <summary>The night before may lie hours back, so this file falls back on a twin instead.</summary>
    private void WriteBackUp() => mSettingBackUp?.Write(new VoSaveWrap(player, Fields), twice: true);

    private void Load()
    {
        if (mSetting == null || mSettingBackUp == null) return;

        var loss = ReadWhatIsLeft(mSetting, mSettingBackUp) ?? (Preferences.WereDamaged ? "Save_Preferences" : null);
        if (loss != null) World.Post(() => Tell(loss));
        if (Preferences.WereDamaged) Preferences.Save();
    }

    /// <returns>The key of the text that says what was lost; none where nothing was.</returns>
    private string? ReadWhatIsLeft(SaveFile last, SaveFile copy)
    {
        var hadGame = last.Exists || last.Previous.Exists || copy.Exists || copy.Previous.Exists;
        var record = new VoSaveWrap(player, Fields, books);
        if (Read(last, record)) return record.LacksBooks ? "Save_NoBooks" : null;
        if (Read(last.Previous, record)) return record.LacksBooks ? "Save_NoBooks" : "Save_Damaged";

        books?.Read("");
        var night = new VoSaveWrap(player, Fields);
        if (Read(copy, night) || Read(copy.Previous, night)) return "Save_OnlyCopy";
        return hadGame ? "Save_None" : null;
    }

    private bool Read(SaveFile file, VoSaveWrap record)
    {
        if (file.Read(record)) return true;

        // Half of a game may have been read before the fault showed.
        Empty();
        return false;
    }

    /// <summary>A change of scene, which often follows a save, takes the message away unread. So it comes until it is answered.</summary>
    private void OnSaveFailed(bool isNews)
    {
        if (isNews) knowsOfFailure = false;
        if (!knowsOfFailure) Tell("Save_Failed", () => knowsOfFailure = true);
    }

    /// <summary>Not before the login is over, which sets the language that the player has chosen.</summary>
    private static void Tell(string key, Action? answered = null) => new QuietMoment(() =>
    {
        var texts = QuillBoxFacade.I18N;
        QBDialogManger.Instance.Open<CommonMsgOneBtnDialog>(
            dialog => dialog.OnShow(texts.GetText(key), texts.GetText("Button_OK"), answered));
    }).Await();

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
}
