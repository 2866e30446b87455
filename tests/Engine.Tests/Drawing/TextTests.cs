/*
 * Lays out texts and checks their letters, lines and bounds without drawing them. The tests start
 * from one plain style of size 20 and change only what they are about. An area of default has no
 * size and sets no limit to the width, so a text in it stays on one line unless it holds a line
 * break.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

public sealed class TextTests
{
    private static readonly TextStyle plain = new() { Size = 20 };

    /// <summary>
    /// Spaces count as letters, so "1 &lt; 2 &gt; 0" has 9. A line break and the signs of a known
    /// tag do not count.
    /// </summary>
    [TestCase("a<color=red>b</color>c", 3, TestName = "A colour takes no room")]
    [TestCase("<color=#00aeffff>abc", 3, TestName = "A colour that is never closed holds to the end")]
    [TestCase("1 < 2 > 0", 9, TestName = "Signs that are no tag are text")]
    [TestCase("<hello>", 7, TestName = "An unknown tag is text")]
    [TestCase("<size=35>大</size>\n<b>小</b>", 2, TestName = "Size, weight and line breaks")]
    public void Markup_is_read_and_all_else_written(string text, int letters)
    {
        using var layout = new TextLayout(text, plain, default);
        Assert.That(layout.LetterAreas, Has.Count.EqualTo(letters));
    }

    /// <summary>
    /// Percentages build on each other: three times 1000% of size 20 would be 20000. Neither one
    /// huge size nor many steps may get past the limit.
    /// </summary>
    [TestCase("<size=1000000000>守")]
    [TestCase("<size=1000%><size=1000%><size=1000%>守")]
    public void No_markup_fills_the_city(string text)
    {
        using var layout = new TextLayout(text, plain, default);
        Assert.That(layout.Bounds.Size.X, Is.LessThan(1000));
    }

    /// <summary>
    /// There are two ways to show a name as it was typed: a style without markup, or escaping it
    /// within a text that has markup. All 14 signs must come out as letters, and escaping may add
    /// none.
    /// </summary>
    [Test]
    public void A_player_can_not_colour_the_texts_of_others()
    {
        const string name = "<color=red>Max";
        using var asLabel = new TextLayout(name, plain with { HasMarkup = false }, default);
        using var withinMarkup = new TextLayout(Markup.Escape(name), plain, default);

        Assert.That(asLabel.LetterAreas, Has.Count.EqualTo(name.Length));
        Assert.That(withinMarkup.LetterAreas, Has.Count.EqualTo(name.Length));
    }

    /// <summary>
    /// A Chinese letter is 20 wide, so three fit into a line. The comma would come fourth and may
    /// not begin a line, so it takes a letter along: 一二, 三，四, 五.
    /// </summary>
    [TestCase("one two three", 60, 3, TestName = "English breaks between words")]
    [TestCase("一二三四五六", 60, 2, TestName = "Chinese breaks anywhere")]
    [TestCase("一二三，四五", 60, 3, TestName = "No line begins with a comma")]
    [TestCase("Donaudampfschiff", 60, 4, TestName = "A word that is too long is broken")]
    public void Lines_break_where_a_reader_expects_it(string text, float width, int lines)
    {
        // The area has no height, so the overflow must be Show for all lines to keep their size
        // and be counted.
        using var layout = new TextLayout(text, plain with { Overflow = TextOverflow.Show }, new Area(default, new Vector2(width, 0)));
        Assert.That(layout.LineCount, Is.EqualTo(lines));
        Assert.That(layout.Bounds.Size.X, Is.LessThanOrEqualTo(width + 0.5f));
    }

    [TestCase("Open your bag. Something's rattling in it.", TestName = "The last line is more than one short word")]
    [TestCase("打开背包，里头有东西在响着呢。", TestName = "The last line is more than one Chinese letter")]
    public void The_last_line_gets_its_share(string text)
    {
        using var inOneLine = new TextLayout(text, plain, default);
        // One unit too narrow for a single line: filling the first line as far as it goes would
        // leave just "it." for the second.
        var area = new Area(default, new Vector2(inOneLine.Bounds.Size.X - 1, 0));
        using var layout = new TextLayout(text, plain, area);

        // Letters of one line share their lower edge, and the groups keep the order of the text,
        // so lines[1] is the last line. Of the 42 letters of the English text it must hold more
        // than 14.
        var lines = layout.LetterAreas.GroupBy(letter => letter.Min.Y).Select(line => line.Count()).ToList();
        Assert.That(lines, Has.Count.EqualTo(2));
        Assert.That(lines[1], Is.GreaterThan(text.Length / 3));
    }

    /// <summary>
    /// The lower bound makes sure that the text uses most of its room of 150 and is not shrunk or
    /// cut far more than needed.
    /// </summary>
    [TestCase(TextOverflow.Shrink)]
    [TestCase(TextOverflow.Cut)]
    public void A_text_that_is_too_long_still_fits(TextOverflow overflow)
    {
        var area = new Area(new Vector2(10, 10), new Vector2(150, 24));
        using var layout = new TextLayout("Somebody knocked at it", plain with { Overflow = overflow, Wraps = false }, area);
        Assert.That(layout.Bounds.Size.X, Is.LessThanOrEqualTo(150.5f).And.GreaterThan(120));
    }

    /// <summary>
    /// Y points up, so the top of the area is 100 and the bottom 0. The bounds must touch the edges
    /// of the area exactly.
    /// </summary>
    [TestCase(TextAlign.Left, TextHeight.Top, 0, 100)]
    [TestCase(TextAlign.Right, TextHeight.Bottom, 200, 0)]
    public void A_text_stands_where_it_is_aligned(TextAlign align, TextHeight height, float x, float y)
    {
        using var layout = new TextLayout("灯", plain with { Align = align, Height = height }, new Area(default, new Vector2(200, 100)));
        var corner = new Vector2(align == TextAlign.Left ? layout.Bounds.Min.X : layout.Bounds.Max.X,
            height == TextHeight.Top ? layout.Bounds.Max.Y : layout.Bounds.Min.Y);
        Assert.That(corner, Is.EqualTo(new Vector2(x, y)));
    }
}
