namespace KeepTheLamp.Engine;

/// <summary>Keeps the layout of a text until something about it changes.</summary>
internal sealed class TextCache
{
    private (string Text, TextStyle Style, Area Area) made;
    private TextLayout? layout;

    public TextLayout Get(string text, TextStyle style, Area area)
    {
        if (layout is { } ready && made == (text, style, area)) return ready;

        Clear();
        made = (text, style, area);
        return layout = new TextLayout(text, style, area);
    }

    public void Clear()
    {
        layout?.Dispose();
        layout = null;
    }
}
