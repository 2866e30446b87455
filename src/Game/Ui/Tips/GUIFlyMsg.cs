namespace KeepTheLamp;

public sealed class GUIFlyMsg : RisingMessage
{
    public Text msgTF;

    protected override Text Label => msgTF;

    public void ShowMsg(string text, bool isError, float delay)
    {
        Show(text, delay);
        if (isError) msgTF.text = $"<color=red>{text}</color>";
    }
}
