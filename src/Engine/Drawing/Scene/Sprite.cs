namespace KeepTheLamp.Engine;

/// <summary>A picture in the scene. Its pivot lies where the object is, and 100 of its pixels are one unit.</summary>
public sealed class Sprite : SceneGraphic
{
    internal const float UnitsPerPixel = 0.01f;

    private static readonly Matrix3x2 toUnits = Matrix3x2.CreateScale(UnitsPerPixel);

    public Picture? image;

    /// <summary>Width and height in units, apart from the object's scale; 0 for those of the picture.</summary>
    public Vector2 size;

    public bool flipX;
    public bool flipY;

    /// <summary>In units, as seen from the object.</summary>
    public Area LocalArea =>
        image is null ? default : new Area(PixelArea(image).Min * UnitsPerPixel, PixelArea(image).Size * UnitsPerPixel);

    internal override bool MayShowIn(in Area view)
    {
        if (image is null) return false;
        // The greatest distance from the pivot on each side, since the sprite may be flipped.
        var (area, place) = (PixelArea(image), Transform.ToWorld);
        var own = Vector2.Max(Vector2.Abs(area.Min), Vector2.Abs(area.Max)) * UnitsPerPixel;
        var reach = own.X * Vector2.Abs(new Vector2(place.M11, place.M12)) + own.Y * Vector2.Abs(new Vector2(place.M21, place.M22));
        return view.Touches(new Area(place.Translation - reach, 2 * reach));
    }

    protected internal override void Draw(Painter painter, Color tint)
    {
        if (image is null) return;
        var place = toUnits * Transform.ToWorld;
        if (flipX || flipY) place = Matrix3x2.CreateScale(flipX ? -1 : 1, flipY ? -1 : 1) * place;
        painter.Draw(image, PixelArea(image), place, tint, material);
    }

    private Area PixelArea(Picture picture)
    {
        var pixels =
            new Vector2(size.X > 0 ? size.X / UnitsPerPixel : picture.Size.X, size.Y > 0 ? size.Y / UnitsPerPixel : picture.Size.Y);
        return new Area(-picture.Pivot * pixels, pixels);
    }
}
