namespace KeepTheLamp;

/// <summary>Shown while the store's login takes its time. After a while the player may try again.</summary>
public sealed class DuringLoginDialog : QBDialogBasic
{
    private const float Patience = 3;

    public Button loginBtn;
    public Text msgTF;

    public override void OnShow() => SwitchToDuringStatus();

    public void OnClickLoginBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        SwitchToDuringStatus();
        GameLoginLogic.instance.DoLoginLogic();
    }

    protected override void OnActive() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.DURING_LOGIN_FINISH), Close);

    private void SwitchToDuringStatus()
    {
        QBGUIHelper.SetTextWithKey(msgTF, "Dialog_DuringLogin_01");
        loginBtn.SceneObject.SetActive(false);
        StopRoutines();
        StartRoutine(OfferLogin());
    }

    private IEnumerator<Wait> OfferLogin()
    {
        yield return Wait.RealSeconds(Patience);
        QBGUIHelper.SetTextWithKey(msgTF, "Dialog_DuringLogin_02");
        loginBtn.SceneObject.SetActive(true);
    }
}
