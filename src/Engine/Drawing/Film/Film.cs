namespace KeepTheLamp.Engine;

/// <summary>
/// The root of a film: a template of the UI, 1280 x 720, whose pictures come, move and go by the film's own time. See
/// <see cref="Shot"/> and <see cref="Glide"/>.
/// </summary>
public sealed class Film : Component
{
    /// <summary>In seconds.</summary>
    public float length;
}

/// <summary>A component that shows something else at each moment of a film.</summary>
internal interface IFilmed
{
    /// <param name="time">In seconds since the film began.</param>
    /// <param name="next">Where the film will jump to, if anywhere.</param>
    void Show(float time, float? next);
}
