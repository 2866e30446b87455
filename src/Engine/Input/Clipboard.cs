namespace KeepTheLamp.Engine;

/// <summary>The text that the player copied last. The window connects it to the clipboard of the system.</summary>
[NoScripts]
public static class Clipboard
{
    private static string own = "";

    public static Func<string>? Read { get; set; }

    public static Action<string>? Write { get; set; }

    public static string Text
    {
        get => Read?.Invoke() ?? own;
        set
        {
            own = value;
            Write?.Invoke(value);
        }
    }
}
