namespace KeepTheLamp;

/// <summary>Shown until an advert begins. After some time it gives up. Only scripts open it.</summary>
public sealed class ADLoadingDialog : QBDialogBasic
{
    private const float Patience = 10;

    public override void OnShow()
    {
        StopRoutines();
        StartRoutine(CountDown());
    }

    protected override void OnActive() => Listen(DelegateMgr.Instance.adShow, Close);

    private IEnumerator<Wait> CountDown()
    {
        yield return Wait.RealSeconds(Patience);
        TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("ADLoadingDialog_Failed"));
        Close();
    }
}
