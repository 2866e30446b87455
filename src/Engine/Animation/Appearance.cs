namespace KeepTheLamp.Engine;

/// <summary>How a piece looks at one key of a clip: everything but its place. What is null is as in the template.</summary>
internal readonly record struct Appearance(float? Alpha, Color? Color, bool? IsActive, Picture? Picture)
{
    /// <summary>Colours change gradually; the rest changes when the later key is reached.</summary>
    public static Appearance Lerp(in Appearance earlier, in Appearance later, float share, in Appearance rest) => earlier with
    {
        Alpha = Math.Clamp(float.Lerp(earlier.Alpha ?? rest.Alpha ?? 1, later.Alpha ?? rest.Alpha ?? 1, share), 0, 1),
        Color = rest.Color is { } color ? Engine.Color.Lerp(earlier.Color ?? color, later.Color ?? color, Math.Clamp(share, 0, 1)) : null,
    };
}
