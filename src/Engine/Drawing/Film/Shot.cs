namespace KeepTheLamp.Engine;

/// <summary>Shows its object, with all objects below it, during a part of a film.</summary>
public sealed class Shot : Component, IFilmed
{
    /// <summary>Seconds of the film.</summary>
    public float from;

    public float until = float.PositiveInfinity;

    /// <summary>How long it takes to appear.</summary>
    public float fadeIn;

    /// <summary>How long it takes to vanish.</summary>
    public float fadeOut;

    void IFilmed.Show(float time)
    {
        var isSeen = time >= from && time < until;
        SceneObject.SetActive(isSeen);
        if (!isSeen || fadeIn + fadeOut == 0) return;

        var group = GetComponent<CanvasGroup>() ?? SceneObject.AddComponent<CanvasGroup>();
        group.alpha = MathF.Min(Share(time - from, fadeIn), Share(until - time, fadeOut));
    }

    private static float Share(float gone, float all) => all > 0 ? Math.Clamp(gone / all, 0, 1) : 1;
}
