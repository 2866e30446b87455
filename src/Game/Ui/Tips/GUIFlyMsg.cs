namespace KeepTheLamp;

public sealed class GUIFlyMsg : RisingMessage
{
    public Text msgTF;

    public void ShowMsg(string text, bool isError, float delay)
    {
        msgTF.text = isError ? $"<color=red>{text}</color>" : text;
        Rise(delay);
    }
}
