namespace KeepTheLamp;

/// <summary>The colours that code sets, by their meaning.</summary>
public static class Palette
{
    public static readonly Color Text = Color.Parse("#efe3c6");

    /// <summary>For letters on amber.</summary>
    public static readonly Color DarkText = Color.Parse("#12151d");

    public static readonly Color Note = Color.Parse("#93a0a6");

    /// <summary>For health and other good things, and for what can be used.</summary>
    public static readonly Color Life = Color.Parse("#f5a93a");

    /// <summary>For a value that an upgrade raises.</summary>
    public static readonly Color Better = Color.Parse("#a9c96a");

    /// <summary>For harm, and for what is missing.</summary>
    public static readonly Color Harm = Color.Parse("#f2937a");
}
