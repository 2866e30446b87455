namespace KeepTheLamp.Engine;

/// <summary>Shows its object, with all objects below it, during a part of a film.</summary>
public sealed class Shot : Component, IFilmed
{
    /// <summary>Its pictures need a while to be drawn: those of a whole screen up to half a second.</summary>
    private const float SecondsToGetReady = 1.5f;

    /// <summary>Seconds of the film.</summary>
    public float from;

    public float until = float.PositiveInfinity;

    /// <summary>How long it takes to appear.</summary>
    public float fadeIn;

    /// <summary>How long it takes to vanish.</summary>
    public float fadeOut;

    void IFilmed.Show(float time, float? next)
    {
        var isSeen = IsSeenAt(time);
        var isSoonSeen = !isSeen && (time < from && from - time < SecondsToGetReady || next is { } jump && IsSeenAt(jump));
        SceneObject.SetActive(isSeen || isSoonSeen);
        if (!SceneObject.IsActiveSelf) return;

        var group = GetComponent<CanvasGroup>() ?? SceneObject.AddComponent<CanvasGroup>();
        group.OnlyGetsReady = isSoonSeen;
        group.alpha = MathF.Min(Share(time - from, fadeIn), Share(until - time, fadeOut));
    }

    private bool IsSeenAt(float time) => time >= from && time < until;

    private static float Share(float gone, float all) => all > 0 ? Math.Clamp(gone / all, 0, 1) : 1;
}
