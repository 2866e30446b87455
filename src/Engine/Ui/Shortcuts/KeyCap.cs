namespace KeepTheLamp.Engine;

/// <summary>
/// Shows which key presses the control that it belongs to, as a small picture of that key. Without a key it is invisible.
/// </summary>
public sealed class KeyCap : Component, IOnCanvas
{
    private const float Rim = 6;

    public Image cap;
    public Text label;

    /// <summary>Which of the control's shortcuts it shows. A joystick has one for each direction.</summary>
    public int index;

    /// <summary>The key that it shows when it belongs to no control, as in an explanation.</summary>
    public Key fixedKey;

    private Shortcut? shortcut;
    private Key? shown;

    /// <summary>The name of a key as it is printed on a keyboard.</summary>
    public static string NameOf(Key key) => key switch
    {
        Key.None => "",
        >= Key.Digit0 and <= Key.Digit9 => key.ToString()[^1..],
        Key.Left => "←",
        Key.Right => "→",
        Key.Up => "↑",
        Key.Down => "↓",
        Key.Escape => "Esc",
        Key.Control => "Ctrl",
        Key.PageUp => "PgUp",
        Key.PageDown => "PgDn",
        _ => key.ToString(),
    };

    // Done at once too, since the cap would else be blank in the frame in which its window opens.
    protected override void OnActive()
    {
        OnStart();
        OnLateFrame();
    }

    protected override void OnStart()
    {
        if (fixedKey == Key.None && SceneObject.GetComponentAbove<Shortcut>() is { } nearest)
            shortcut = nearest.SceneObject.Components.OfType<Shortcut>().ElementAtOrDefault(index);
    }

    // In each frame, since a list of slots gives its shortcuts their keys only when it is filled.
    protected override void OnLateFrame()
    {
        var wanted = shortcut != null && shortcut.enabled ? shortcut.key : fixedKey;
        if (wanted == shown) return;

        shown = wanted;
        label.text = NameOf(wanted);
        cap.enabled = wanted != Key.None;
        var size = SceneObject.Rect.Size;
        SceneObject.Rect.Size = size with { X = MathF.Max(size.Y, label.PreferredWidth + 2 * Rim) };
    }
}
