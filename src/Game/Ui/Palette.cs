namespace KeepTheLamp;

/// <summary>Colours that code sets, by what they mean.</summary>
public static class Palette
{
    public static readonly Color Text = Color.Parse("#efe3c6");

    /// <summary>On amber.</summary>
    public static readonly Color DarkText = Color.Parse("#12151d");

    public static readonly Color Note = Color.Parse("#93a0a6");

    /// <summary>What keeps the player alive, and what can be used.</summary>
    public static readonly Color Life = Color.Parse("#f5a93a");

    /// <summary>A value that an upgrade raises.</summary>
    public static readonly Color Better = Color.Parse("#a9c96a");

    /// <summary>What hurts, or is missing.</summary>
    public static readonly Color Harm = Color.Parse("#f2937a");
}
