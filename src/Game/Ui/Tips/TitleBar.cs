namespace KeepTheLamp;

/// <summary>The upper end of a window. Short messages stand above it, where they cover nothing that the window shows.</summary>
public sealed class TitleBar : Component
{
    private static readonly List<TitleBar> shown = [];

    /// <summary>Of the window that was opened last.</summary>
    public static TitleBar? Latest => shown.Count > 0 ? shown[^1] : null;

    protected override void OnActive() => shown.Add(this);

    protected override void OnInactive() => shown.Remove(this);
}
