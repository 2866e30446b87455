namespace KeepTheLamp;

/// <summary>The pretend till. It says that no real money is paid, and goes on only when the player agrees.</summary>
public sealed class StoreDialog : QBDialogBasic, IShow<string, string, Action>
{
    public Text msgTF;

    private Action onAgree;

    public void OnShow(string goods, string price, Action agree)
    {
        msgTF.text = string.Format(QuillBoxFacade.I18N.GetText("Store_Text"), goods, price);
        onAgree = agree;
    }

    public void OnClickPayBtn()
    {
        Close();
        onAgree();
    }
}
