namespace KeepTheLamp;

public sealed class Tips : RisingMessage
{
    public Text text;

    /// <param name="font">None keeps the font of the template.</param>
    public void SetMassage(string msg, float delay, Font? font)
    {
        text.text = msg;
        if (font != null) text.font = font;
        Rise(delay);
    }
}
