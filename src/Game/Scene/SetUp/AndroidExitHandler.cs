namespace KeepTheLamp;

/// <summary>The way back from the title leads out of the game, after a question.</summary>
public sealed class AndroidExitHandler : Component
{
    public void OnClickBack()
    {
        if (GameSDK.Instance.IsNeedSDKExit()) GameSDK.Instance.UseSDKExit();
        else QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow(QuillBoxFacade.I18N.GetText("Msg_Exit"), App.Quit));
    }
}
