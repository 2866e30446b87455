/*
 * Keeps the waiting line of the title in step with the loading. The title first hands over its
 * display, then reports a status before each step; the status picks the text, and
 * STATUS_ALL_FINISH hides the line. Each new title has to hand over its own display, since this
 * singleton holds just one.
 */
namespace KeepTheLamp;

/// <summary>The line on the title screen that says what the game is waiting for.</summary>
public sealed class LoadingInfoFacade : Singleton<LoadingInfoFacade>
{
    public const int STATUS_START_PING_SERVER = 1;
    public const int STATUS_START_LOAD_CONFIG = 2;
    public const int STATUS_START_LOGIN_GC = 3;
    public const int STATUS_START_LOGIN_AC = 4;
    public const int STATUS_ALL_FINISH = 5;

    private static readonly Dictionary<int, string> texts = new()
    {
        [STATUS_START_PING_SERVER] = "Welcome_Connecting",
        [STATUS_START_LOAD_CONFIG] = "Welcome_Preparing",
        [STATUS_START_LOGIN_GC] = "Welcome_GameCenter",
        [STATUS_START_LOGIN_AC] = "Welcome_LoggingIn",
    };

    private SceneObject? loadingInfo;

    public static LoadingInfoFacade instance => Instance;

    /// <summary>Whether loading is over and the buttons of the title are shown.</summary>
    public bool IsFinished { get; private set; }

    public void SetLoadingInfoDisplay(SceneObject display)
    {
        loadingInfo = display;
        QBGUIHelper.SetText(display.Find("MsgTF")!, "");
    }

    public void OnLoadingStatusChange(int nowStatus)
    {
        // Set before the check for a display, so it is right even without one. An earlier status
        // turns it back to false when the title loads again.
        IsFinished = nowStatus == STATUS_ALL_FINISH;
        if (loadingInfo == null) return;
        loadingInfo.SetActive(!IsFinished);
        // A status without an entry, such as STATUS_ALL_FINISH, empties the text.
        QBGUIHelper.SetText(loadingInfo.Find("MsgTF")!, texts.TryGetValue(nowStatus, out var key) ? QuillBoxFacade.I18N.GetText(key) : "");
    }
}
