using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>
/// The text of an <see cref="InputField"/> while it is written: its caret, its marked part, and what each key does to them.
/// </summary>
internal sealed class TextEditor
{
    private int mark;

    public string Text { get; private set; } = "";

    /// <summary>The index of the letter before which the caret stands.</summary>
    public int Caret { get; private set; }

    public (int Start, int End) Marked => (Math.Min(mark, Caret), Math.Max(mark, Caret));

    /// <summary>How many letters the text may have; 0 sets no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>True for passwords, which can't be copied.</summary>
    public bool IsSecret { get; set; }

    public Func<Rune, bool> Allows { get; set; } = static letter => !Rune.IsControl(letter);

    private string MarkedText => IsSecret ? "" : Text[Marked.Start..Marked.End];

    /// <summary>A rare Chinese letter takes two places of the text and counts as one.</summary>
    public static int CountLetters(ReadOnlySpan<char> text)
    {
        var count = 0;
        foreach (var _ in text.EnumerateRunes()) count++;
        return count;
    }

    public void SetText(string text)
    {
        Text = text;
        MoveTo(text.Length, marks: false);
    }

    public void MoveTo(int place, bool marks)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (Caret < Text.Length && char.IsLowSurrogate(Text[Caret])) Caret--;
        if (!marks) mark = Caret;
    }

    /// <summary>Replaces the marked part by a text. Letters that are not allowed or don't fit are left out.</summary>
    public void Insert(string text)
    {
        var (start, end) = Marked;
        var before = Text[..start];
        var after = Text[end..];
        var room = MaxLength > 0 ? MaxLength - CountLetters(before) - CountLetters(after) : int.MaxValue;
        var inserted = string.Concat(text.EnumerateRunes().Where(Allows).Take(Math.Max(0, room)));
        Text = before + inserted + after;
        MoveTo(start + inserted.Length, marks: false);
    }

    public void Press(Keystroke stroke)
    {
        if (stroke.Text != "") Insert(stroke.Text);
        else if (stroke.WithControl) Command(stroke.Key);
        else Edit(stroke.Key, stroke.WithShift);
    }

    private void Edit(Key key, bool marks)
    {
        switch (key)
        {
            case Key.Left: MoveTo(Before(Caret), marks); break;
            case Key.Right: MoveTo(After(Caret), marks); break;
            case Key.Home: MoveTo(0, marks); break;
            case Key.End: MoveTo(Text.Length, marks); break;
            case Key.Backspace: Remove(Before(Caret)); break;
            case Key.Delete: Remove(After(Caret)); break;
        }
    }

    private void Command(Key key)
    {
        switch (key)
        {
            case Key.A:
                MoveTo(0, marks: false);
                MoveTo(Text.Length, marks: true);
                break;
            case Key.C when MarkedText != "": Clipboard.Text = MarkedText; break;
            case Key.X when MarkedText != "":
                Clipboard.Text = MarkedText;
                Insert("");
                break;
            case Key.V: Insert(Clipboard.Text); break;
        }
    }

    private void Remove(int upTo)
    {
        if (mark == Caret) mark = upTo;
        Insert("");
    }

    private int Before(int place) => place > 1 && char.IsLowSurrogate(Text[place - 1]) ? place - 2 : Math.Max(0, place - 1);

    private int After(int place) => place < Text.Length && char.IsHighSurrogate(Text[place]) ? place + 2 : Math.Min(Text.Length, place + 1);
}
