namespace KeepTheLamp;

/// <summary>Where the back key has nothing left to close, it leads out of the game, after a question.</summary>
public sealed class AndroidExitHandler : Component
{
    protected override void OnFrame()
    {
        if (!Input.WasPressed(Key.Escape) || QBDialogManger.Instance.GetOpenUICount() + UIMgr.Instance.GetOpenUICount() > 0) return;

        if (QBSDK.instance.IsUseSDKExit()) QBSDK.instance.UseSDKExit();
        else QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow(QuillBoxFacade.I18N.GetText("Msg_Exit"), App.Quit));
    }
}
