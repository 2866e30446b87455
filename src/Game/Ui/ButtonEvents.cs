namespace KeepTheLamp;

/// <summary>The one way in which code is tied to buttons.</summary>
internal static class ButtonEvents
{
    private const float DoubleClickSeconds = 0.5f;

    public static void Play(SoundManger.FX sound)
    {
        if (SoundManger.instance != null) SoundManger.instance.AnswerTap(sound);
    }

    /// <summary>In place of all that code has tied to it before; what the template binds stays.</summary>
    public static void Bind(Button button, Action action, SoundManger.FX sound) => button.Clicked = () =>
    {
        action();
        Play(sound);
    };

    /// <summary>For a button that spends something and stays where it is: a double click counts once.</summary>
    public static void BindPurchase(Button button, Action buy)
    {
        var deafUntil = 0.0;
        button.Clicked = () =>
        {
            if (Time.RealNow < deafUntil) return;

            deafUntil = Time.RealNow + DoubleClickSeconds;
            buy();
            Play(SoundManger.FX.GUI_Click);
        };
    }
}
