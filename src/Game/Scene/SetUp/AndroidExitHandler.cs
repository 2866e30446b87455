namespace KeepTheLamp;

/// <summary>Lets the back key leave the game, after a question, when there is no window left to close.</summary>
public sealed class AndroidExitHandler : Component
{
    protected override void OnFrame()
    {
        if (!Input.WasPressed(Key.Escape) || QBDialogManger.Instance.GetOpenUICount() + UIMgr.Instance.GetOpenUICount() > 0) return;

        if (QBSDK.instance.IsUseSDKExit()) QBSDK.instance.UseSDKExit();
        else QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow(QuillBoxFacade.I18N.GetText("Msg_Exit"), App.Quit));
    }
}
