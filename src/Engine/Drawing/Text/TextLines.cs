namespace KeepTheLamp.Engine;

/// <summary>The letters of a text, broken into lines. <see cref="TextLayout"/> gives them their places.</summary>
internal sealed class TextLines
{
    /// <summary>From one line to the next, as a share of the letters' size.</summary>
    private const float Pitch = 1.25f;

    /// <summary>A last line that takes up less of the room looks like a word left behind.</summary>
    private const float LeastOfLastLine = 1 / 3f;

    private readonly List<Letter> letters;
    private readonly TextStyle style;
    private readonly float scale;

    /// <param name="End">The index after the last letter of the line.</param>
    /// <param name="Size">The size of the largest letter.</param>
    public readonly record struct Line(int Start, int End, float Width, float Size);

    private TextLines(List<Letter> letters, TextStyle style, float width, float scale)
    {
        this.letters = letters;
        this.style = style;
        this.scale = scale;
        var room = style.Wraps && width > 0 ? width : float.PositiveInfinity;
        Break(room);
        if (EndsWithLeftover(room)) Balance(room);
        Size = new Vector2(All.Max(line => line.Width), All.Sum(GapAbove) + All.Sum(line => line.Size) - GapAbove(All[0]));
    }

    public List<Line> All { get; } = [];

    public List<Letter> Letters => letters;

    public Vector2 Size { get; }

    public bool IsCut { get; private set; }

    public bool BreaksWord { get; private set; }

    /// <summary>Breaks the letters and, where the style asks for it, makes them fit into an area.</summary>
    public static TextLines Fit(List<Letter> letters, TextStyle style, Vector2 area)
    {
        var lines = new TextLines(letters, style, area.X, 1);
        if (style.Overflow == TextOverflow.Show || area.X <= 0 || area.Y <= 0 || letters.Count == 0 || lines.FitsInto(area)) return lines;
        return style.Overflow == TextOverflow.Shrink ? Shrink(letters, style, area) : Cut(letters, style, area);
    }

    public float GapAbove(Line line) => line.Size * (Pitch * style.LineSpacing - 1);

    public float SizeOf(Letter letter) => MathF.Floor(letter.Size * scale * 4) / 4;

    public float WidthOf(Letter letter)
    {
        var size = SizeOf(letter);
        var width = letter.Picture is { } picture ? size * picture.Size.X / picture.Size.Y : size * FaceOf(letter)[letter.Code].Width;
        return width + scale * (style.LetterSpacing + (letter.Code == ' ' ? style.WordSpacing : 0));
    }

    public Face FaceOf(Letter letter) => (style.Font ?? Font.Standard).For(letter.Code, letter.IsBold);

    private static TextLines Shrink(List<Letter> letters, TextStyle style, Vector2 area)
    {
        // At most to half the size, since nobody could read it otherwise.
        var (fitting, tooLarge) = (0.5f, 1f);
        for (var i = 0; i < 5; i++)
        {
            var middle = (fitting + tooLarge) / 2;
            if (new TextLines(letters, style, area.X, middle).FitsInto(area)) fitting = middle;
            else tooLarge = middle;
        }
        var lines = new TextLines(letters, style, area.X, fitting);
        lines.IsCut = !lines.FitsInto(area);
        return lines;
    }

    private static TextLines Cut(List<Letter> letters, TextStyle style, Vector2 area)
    {
        var (fitting, tooMany) = (0, letters.Count);
        while (tooMany - fitting > 1)
        {
            var middle = (fitting + tooMany) / 2;
            if (new TextLines(Begin(letters, middle), style, area.X, 1).FitsInto(area)) fitting = middle;
            else tooMany = middle;
        }
        return new TextLines(Begin(letters, fitting), style, area.X, 1) { IsCut = true };
    }

    private static List<Letter> Begin(List<Letter> letters, int count)
    {
        var dot = letters[Math.Max(0, count - 1)] with { Code = '.', Picture = null };
        return [.. letters.Take(count), dot, dot, dot];
    }

    /// <summary>Whether the lines fit into an area. The height may be a little greater, since letters don't fill it.</summary>
    private bool FitsInto(Vector2 area) => Size.X <= area.X + 0.5f && Size.Y <= area.Y + All[0].Size * 0.2f;

    private bool EndsWithLeftover(float room) =>
        All.Count > 1 && !BreaksWord && letters[All[^1].Start - 1].Code != '\n' && All[^1].Width < room * LeastOfLastLine;

    /// <summary>Makes the lines as short as their number allows, so that the last one gets its share.</summary>
    private void Balance(float room)
    {
        var count = All.Count;
        var (tooNarrow, enough) = (room / 2, room);
        for (var i = 0; i < 5; i++)
        {
            var middle = (tooNarrow + enough) / 2;
            Break(middle);
            if (All.Count > count || BreaksWord) tooNarrow = middle;
            else enough = middle;
        }
        Break(enough);
    }

    private void Break(float room)
    {
        All.Clear();
        BreaksWord = false;
        var (start, width, written) = (0, 0f, 0f);
        var (chance, widthAtChance) = (0, 0f);
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            if (letter.Code == '\n')
            {
                Add(start, i, written);
                (start, width, written) = (i + 1, 0, 0);
                continue;
            }
            if (i > start && LineBreaks.IsAllowed(letters[i - 1].Code, letter.Code)) (chance, widthAtChance) = (i, written);

            width += WidthOf(letter);
            if (letter.Code != ' ') written = width;
            if (written <= room || i == start) continue;

            // A word without a break is broken where the room ends.
            if (chance <= start) (chance, widthAtChance, BreaksWord) = (i, width - WidthOf(letter), true);
            Add(start, chance, widthAtChance);
            (start, width, written) = (chance, 0, 0);
            i = chance - 1;
        }
        Add(start, letters.Count, written);
    }

    private void Add(int start, int end, float width)
    {
        var size = 0f;
        for (var i = start; i < end; i++) size = MathF.Max(size, SizeOf(letters[i]));
        All.Add(new Line(start, end, width, size > 0 ? size : style.Size * scale));
    }
}
