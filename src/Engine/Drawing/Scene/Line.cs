namespace KeepTheLamp.Engine;

/// <summary>A line through points of the scene.</summary>
public sealed class Line : SceneGraphic
{
    public float width = 0.1f;

    /// <summary>The length of dashes and gaps in units; 0 for an unbroken line.</summary>
    public float dash;

    /// <summary>The points in the world. The place of the object doesn't matter.</summary>
    public List<Vector2> Points { get; } = [];

    protected internal override void Draw(Painter painter, Color tint)
    {
        var gone = 0f;
        for (var i = 1; i < Points.Count; i++) gone = DrawStretch(painter, tint, Points[i - 1], Points[i], gone);
    }

    /// <param name="gone">How long the line is up to here, so that dashes go on round a corner.</param>
    private float DrawStretch(Painter painter, Color tint, Vector2 from, Vector2 to, float gone)
    {
        var length = Vector2.Distance(from, to);
        if (length == 0) return gone;
        var ahead = (to - from) / length;
        if (dash <= 0)
        {
            painter.DrawLine(from, to, width, Matrix3x2.Identity, tint);
            return gone + length;
        }
        for (var at = -(gone % (2 * dash)); at < length; at += 2 * dash)
        {
            var (begin, end) = (MathF.Max(at, 0), MathF.Min(at + dash, length));
            if (end > begin) painter.DrawLine(from + ahead * begin, from + ahead * end, width, Matrix3x2.Identity, tint);
        }
        return gone + length;
    }
}
