namespace KeepTheLamp.Engine;

/// <summary>A streak along the way that its object has just gone, thinner and fainter towards its end.</summary>
public sealed class Trail : SceneGraphic
{
    /// <summary>For how much game time a place stays part of the streak.</summary>
    public float seconds = 0.15f;

    /// <summary>The width at the object, in units.</summary>
    public float width = 0.06f;

    /// <summary>The colour at the far end.</summary>
    public Color endColor = Color.White.WithAlpha(0);

    // The oldest first.
    private readonly List<(Vector2 Place, double Time)> marks = [];

    /// <summary>Removes the streak. To be called after the object has jumped to another place.</summary>
    public void Clear() => marks.Clear();

    protected override void OnInactive() => Clear();

    protected override void OnLateFrame()
    {
        if (marks.Count == 0 || Time.Delta > 0) marks.Add((Transform.Position, Time.Now));
        while (marks.Count > 1 && Time.Now - marks[1].Time >= seconds) marks.RemoveAt(0);
    }

    protected internal override void Draw(Painter painter, Color tint)
    {
        for (var i = 1; i < marks.Count; i++)
        {
            var (from, way) = (marks[i - 1].Place, marks[i].Place - marks[i - 1].Place);
            if (way == Vector2.Zero) continue;

            var age = (float)(Time.Now - marks[i].Time) / seconds;
            var (ahead, thickness) = (Vector2.Normalize(way), width * (1 - age));
            var place = new Matrix3x2(ahead.X, ahead.Y, -ahead.Y, ahead.X, from.X, from.Y);
            var stretch = new Area(new Vector2(0, -thickness / 2), new Vector2(way.Length(), thickness));
            painter.Fill(stretch, place, tint * Color.Lerp(Color.White, endColor, age));
        }
    }
}
