namespace KeepTheLamp.Engine;

/// <summary>A text within the scene, such as a damage number or the name of a building.</summary>
public sealed class WorldText : SceneGraphic
{
    private static readonly Matrix3x2 toUnits = Matrix3x2.CreateScale(Sprite.UnitsPerPixel);

    public string text = "";
    public Font? font;

    /// <summary>In hundredths of a unit, as in the art around it.</summary>
    public float size = 30;
    public bool isBold = true;
    public TextAlign align = TextAlign.Center;

    /// <summary>In units. A longer line continues on the next one. 0 sets no limit.</summary>
    public float width;

    /// <summary>The width of a dark line around the letters.</summary>
    public float outline = 3;

    private readonly TextCache shown = new();

    public WorldText() => (ambient, sortingLayer) = (0, SortingLayer.Effect);

    protected override void OnDestroy() => shown.Clear();

    protected internal override void Draw(Painter painter, Color tint)
    {
        if (text == "") return;
        var style = new TextStyle
        {
            Font = font,
            Size = size,
            IsBold = isBold,
            Align = align,
            Height = TextHeight.Middle,
            Outline = outline,
        };
        var wide = width / Sprite.UnitsPerPixel;
        painter.Draw(shown.Get(text, style, new Area(new Vector2(-wide / 2, 0), new Vector2(wide, 0))), toUnits * Transform.ToWorld, tint);
    }
}
