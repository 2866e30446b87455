/*
 * Turns the even progress of a tween, 0 to 1, into the share of the way it shows. Tween.Advance
 * calls Apply in each step.
 */
namespace KeepTheLamp.Engine;

/// <summary>
/// OutQuad must stay first: a tween that sets no ease has the value 0.
/// </summary>
public enum Ease { OutQuad, Linear, InQuad, InOutQuad, InCubic, OutCubic, InQuint, InOutSine, OutCirc, InBack, OutBack }

internal static class Eases
{
    // Makes the "Back" kinds overshoot by a tenth.
    private const float Swing = 1.70158f;

    /// <summary>
    /// The last arm serves OutQuad. The Back kinds leave 0 to 1: at 0.5, InBack gives about -0.09
    /// and OutBack about 1.09.
    /// </summary>
    public static float Apply(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InQuad => t * t,
        Ease.InOutQuad => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => 1 - (1 - t) * (1 - t) * (1 - t),
        Ease.InQuint => t * t * t * t * t,
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.OutCirc => MathF.Sqrt(1 - (1 - t) * (1 - t)),
        Ease.InBack => t * t * ((Swing + 1) * t - Swing),
        Ease.OutBack => 1 + (t - 1) * (t - 1) * ((Swing + 1) * (t - 1) + Swing),
        _ => 1 - (1 - t) * (1 - t),
    };
}
