/*
 * Builds fades of opacity and colour by passing TweenValue a getter, a setter, the target and the
 * seconds.
 */
namespace KeepTheLamp.Engine;

public static class Fades
{
    /// <summary>
    /// The setter rereads the colour each time, so changes made meanwhile to red, green or blue are
    /// kept.
    /// </summary>
    public static Tween TweenAlpha<T>(this T graphic, float to, float seconds) where T : Component, IColored =>
        graphic.TweenValue(() => graphic.Color.A, value => graphic.Color = graphic.Color.WithAlpha(value), to, seconds);

    public static Tween TweenAlpha(this CanvasGroup group, float to, float seconds) =>
        group.TweenValue(() => group.alpha, value => group.alpha = value, to, seconds);

    public static Tween TweenColor<T>(this T graphic, Color to, float seconds) where T : Component, IColored =>
        graphic.TweenValue(() => graphic.Color, value => graphic.Color = value, to, seconds);
}
