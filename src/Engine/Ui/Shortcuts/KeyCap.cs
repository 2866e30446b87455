namespace KeepTheLamp.Engine;

/// <summary>Shows the key of the control that it hangs on, and grows with the key's name. Without a key nothing is seen.</summary>
public sealed class KeyCap : Component, IOnCanvas
{
    private const float Rim = 6;

    public Image cap;
    public Text label;

    /// <summary>Which of the control's shortcuts, where it has several as a joystick does.</summary>
    public int index;

    /// <summary>For a cap that stands alone, as in a guide.</summary>
    public Key fixedKey;

    private Shortcut? shortcut;
    private Key? shown;

    /// <summary>As it is printed on a keyboard.</summary>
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

    // Or it would be blank in the frame in which its window opens.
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

    // A list of slots gives each its key when it is filled.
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
