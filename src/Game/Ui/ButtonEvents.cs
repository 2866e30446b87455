namespace KeepTheLamp;

/// <summary>The one way in which code is tied to buttons.</summary>
internal static class ButtonEvents
{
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
}
