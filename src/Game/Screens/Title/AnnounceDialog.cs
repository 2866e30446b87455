using Pb;

namespace KeepTheLamp;

/// <summary>The notice board with the server's news.</summary>
public sealed class AnnounceDialog : QBDialogBasic
{
    /// <summary>The news by language, since the server on this machine answers in the language of the game.</summary>
    private static readonly Dictionary<string, string> notices = [];

    public SceneObject loadingIcon;
    public Text msgTF;

    private static string Language => Current.Account.language;

    public override void OnShow()
    {
        var isKnown = notices.TryGetValue(Language, out var notice);
        msgTF.text = notice ?? "";
        loadingIcon.SetActive(!isKnown);
        if (isKnown) return;

        // The request always names Chinese. The server on this machine goes by the language of the game instead.
        var request = new NoticeRequest { Platform = GlobalConfig.DEVICE_PLATFORM, Language = "Chinese" };
        new GameHttpRequestProxy().SendRequest(GameConst.NoticeRequest, request, NoticeResponse.Parser, OnReceiveNotifyResponse);
    }

    private void OnReceiveNotifyResponse(NoticeResponse answer)
    {
        if (notices.Count == 0) World.AtReset(notices.Clear);
        if (answer.Content != "") notices[Language] = answer.Content;
        if (IsDestroyed) return;

        loadingIcon.SetActive(false);
        msgTF.text = answer.Content;
    }
}
