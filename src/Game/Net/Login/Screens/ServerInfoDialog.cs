using Pb;

namespace KeepTheLamp;

/// <summary>
/// A notice of the server, often with a page to read. After some notices the player can go on; others don't let the player in.
/// </summary>
[NoScripts]
public sealed class ServerInfoDialog : QBDialogBasic, IShow<GameLoginResponse, Action<GameLoginResponse>>
{
    private const uint OnlyToRead = 2;

    public Text msgTF;
    public SceneObject closeBtn;

    /// <summary>Tries the login again. It stands in place of the close button when the server was closed.</summary>
    public SceneObject retryBtn;
    public SceneObject downloadBtn;

    private Action<GameLoginResponse> finished;
    private GameLoginResponse notice;

    private bool MayGoOn => notice.Status == OnlyToRead;

    public void OnShow(GameLoginResponse answer, Action<GameLoginResponse> finish)
    {
        notice = answer;
        finished = finish;
        msgTF.text = answer.Notice;
        downloadBtn.SetActive(Browser.CanOpen(answer.Link));
        closeBtn.SetActive(MayGoOn);
        retryBtn.SetActive(!MayGoOn);
    }

    public override void OnHide()
    {
        if (MayGoOn) finished(notice);
    }

    public void OnClickDownloadLink()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Browser.Open(notice.Link);
    }

    public void OnClickRetryBtn()
    {
        Close();
        GameLoginLogic.instance.DoLoginLogic();
    }
}
