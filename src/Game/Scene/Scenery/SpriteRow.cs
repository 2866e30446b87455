namespace KeepTheLamp;

/// <summary>Repeats a picture from left to right over the whole view of the camera, at the height of the object.</summary>
public sealed class SpriteRow : SceneGraphic
{
    private const float UnitsPerPixel = 0.01f;

    /// <summary>In pixels. The pictures overlap a little, so that no thin line is visible between them.</summary>
    private const float Overlap = 3;

    public Picture image;

    /// <summary>The colour of the area below the row.</summary>
    public Color below = Color.Clear;

    protected override void Draw(Painter painter, Color tint)
    {
        if (Camera.Main is not { } camera) return;

        var from = Transform.PointToLocal(camera.View.Min) / UnitsPerPixel;
        var to = Transform.PointToLocal(camera.View.Max) / UnitsPerPixel;
        var place = Matrix3x2.CreateScale(UnitsPerPixel) * Transform.ToWorld;
        if (below.A > 0 && from.Y < 0) painter.Fill(new Area(from, new Vector2(to.X - from.X, Overlap - from.Y)), place, below * tint);

        var step = image.Size.X - Overlap;
        for (var x = MathF.Floor(from.X / step) * step; x < to.X; x += step)
            painter.Draw(image, new Area(new Vector2(x, 0), image.Size), place, tint);
    }
}
