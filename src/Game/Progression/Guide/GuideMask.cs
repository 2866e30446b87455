namespace KeepTheLamp;

/// <summary>Darkens the screen except for a target, and stops fingers and keys everywhere else.</summary>
public sealed class GuideMask : Graphic
{
    private const float Darkness = 0.6f;

    private RectTransform? target;
    private Area whole;

    /// <summary>Sets the target. With null the mask fades, and stops nothing from now on.</summary>
    public void SetTarget(RectTransform? open)
    {
        target = open;
        if (open != null) whole = GuideSight.WholeOf(open);
        this.KillTweens();
        this.TweenAlpha(open != null ? Darkness : 0, open != null ? 0.5f : 0.2f).Unscaled();
    }

    protected override bool IsAt(Vector2 point) => target != null && !Canvases.AreaIn(Rect, target).Contains(point);

    protected override void Draw(Painter painter)
    {
        if (Alpha <= 0) return;

        var all = Rect.LocalArea;
        if (target == null)
        {
            Fill(all.Min, all.Max);
            return;
        }
        var hole = Canvases.AreaIn(Rect, target, whole);
        Fill(all.Min, all.Max with { Y = hole.Min.Y });
        Fill(all.Min with { Y = hole.Max.Y }, all.Max);
        Fill(all.Min with { Y = hole.Min.Y }, hole.Max with { X = hole.Min.X });
        Fill(hole.Min with { X = hole.Max.X }, all.Max with { Y = hole.Max.Y });

        void Fill(Vector2 from, Vector2 to) => painter.Fill(new Area(from, to - from), Transform.ToWorld, color);
    }
}
