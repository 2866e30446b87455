namespace KeepTheLamp;

/// <summary>Connects buttons with the methods that they call.</summary>
internal static class ButtonEvents
{
    private const float DoubleClickSeconds = 0.5f;

    public static void Play(SoundManger.FX sound)
    {
        if (SoundManger.instance != null) SoundManger.instance.AnswerTap(sound);
    }

    /// <summary>Sets what a click does, with a sound. It replaces what code has set before, but not what the template binds.</summary>
    public static void Bind(Button button, Action action, SoundManger.FX sound) => button.Clicked = () =>
    {
        action();
        Play(sound);
    };

    /// <summary>The same for a button that spends something. A double click counts once.</summary>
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
