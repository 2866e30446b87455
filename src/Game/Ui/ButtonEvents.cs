namespace KeepTheLamp;

/// <summary>The one way in which screens, dialogs and views tie code to their buttons.</summary>
internal static class ButtonEvents
{
    public static void Play(SoundManger.FX sound)
    {
        if (SoundManger.instance != null) SoundManger.instance.PlayFX(sound, false);
    }

    /// <summary>In place of all that code has tied to it before; what the template binds stays.</summary>
    public static void Bind(Button button, Action action, SoundManger.FX sound) => button.Clicked = () =>
    {
        action();
        Play(sound);
    };

    /// <returns>None, with a line in the log, where the object is no button.</returns>
    public static Button? ButtonOf(SceneObject sceneObject)
    {
        var button = sceneObject.GetComponent<Button>();
        if (button == null) Log.Error("this gameobject is null:" + sceneObject.Name);
        return button;
    }
}
