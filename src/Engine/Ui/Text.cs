namespace KeepTheLamp.Engine;

/// <summary>A label. Its text may hold markup, such as a word in another colour.</summary>
public class Text : Graphic, ILayoutItem
{
    public string text = "";

    /// <summary>The name of a text in the tables. It is shown in the player's language when <see cref="text"/> is empty.</summary>
    public string key = "";

    public Font? font;
    public float size = 20;
    public bool isBold = true;
    public TextAlign align;
    public TextHeight height = TextHeight.Middle;

    /// <summary>Whether a long line continues on the next one.</summary>
    public bool wraps = true;

    public TextOverflow overflow = TextOverflow.Shrink;
    public float lineSpacing = 1;
    public float letterSpacing;
    public float wordSpacing;

    /// <summary>Moves the second letter of a line by this much, the third by twice as much, and so on.</summary>
    public float letterStep;

    /// <summary>The width of a dark line around the letters, for texts over a scene.</summary>
    public float outline;

    /// <summary>False for texts that players have written, whose signs must not be taken for markup.</summary>
    public bool hasMarkup = true;

    /// <summary>
    /// True for short labels of which there are many on one screen. Their letters are drawn as pictures, which needs no draw call for each
    /// label.
    /// </summary>
    public bool isOneOfMany;

    private readonly TextCache shown = new();
    private readonly TextCache inOneLine = new(), inWidth = new();

    /// <summary>Cream, the colour of letters on dark card.</summary>
    public Text() => color = Color.Parse("#efe3c6");

    /// <summary>Turns a key into the player's language.</summary>
    public static Func<string, string>? Translate { get; set; }

    /// <summary>The area that the letters cover, as seen from the pivot.</summary>
    public Area Bounds => Layout.Bounds;

    /// <summary>Where each letter stands, as seen from the pivot.</summary>
    public IReadOnlyList<Area> LetterAreas => Layout.LetterAreas;

    public float PreferredWidth => Measure(inOneLine, default).X;

    /// <summary>The text as it is drawn now. It lasts until something about it changes.</summary>
    public TextLayout Layout => shown.Get(text, Style, Rect.LocalArea);

    protected virtual TextStyle Style => new()
    {
        Font = font, Size = size, IsBold = isBold, Align = align, Height = height, Wraps = wraps, Overflow = overflow,
        LineSpacing = lineSpacing, LetterSpacing = letterSpacing, WordSpacing = wordSpacing, LetterStep = letterStep,
        Outline = outline, HasMarkup = hasMarkup,
    };

    public float PreferredHeight(float width) => Measure(inWidth, new Vector2(width, 0)).Y;

    protected override void OnCreate()
    {
        if (text == "" && key != "") text = Translate?.Invoke(key) ?? key;
    }

    protected override void OnDestroy()
    {
        shown.Clear();
        inOneLine.Clear();
        inWidth.Clear();
    }

    protected internal override void Draw(Painter painter)
    {
        var color = ShownColor;
        if (text != "" && color.A > 0) painter.Draw(Layout, Transform.ToWorld, color, isOneOfMany);
    }

    private Vector2 Measure(TextCache measured, Vector2 room)
    {
        var size = measured.Get(text, Style, new Area(default, room)).Bounds.Size;
        return new Vector2(MathF.Ceiling(size.X), MathF.Ceiling(size.Y));
    }
}
