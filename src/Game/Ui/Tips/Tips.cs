namespace KeepTheLamp;

public sealed class Tips : RisingMessage
{
    public Text text;

    protected override Text Label => text;

    /// <param name="font">Null keeps the font of the template.</param>
    /// <returns>For how many seconds the message is shown.</returns>
    public float SetMassage(string msg, float delay, Font? font)
    {
        if (font != null) text.font = font;
        return Show(msg, delay);
    }
}
