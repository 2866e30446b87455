namespace KeepTheLamp.Engine;

public static class Fades
{
    public static Tween TweenAlpha(this Graphic graphic, float to, float seconds) =>
        graphic.TweenValue(() => graphic.Alpha, value => graphic.Alpha = value, to, seconds);

    public static Tween TweenAlpha(this CanvasGroup group, float to, float seconds) =>
        group.TweenValue(() => group.alpha, value => group.alpha = value, to, seconds);

    public static Tween TweenColor(this Graphic graphic, Color to, float seconds)
    {
        var from = to;
        return new Tween(graphic, seconds, t => graphic.color = Color.Lerp(from, to, t), () => from = graphic.color);
    }
}
