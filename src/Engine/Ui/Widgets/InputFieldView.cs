/*
 * Puts the state of a TextEditor on screen for an InputField: label text, placeholder, caret and
 * marking. Show is the way in after a change. It sets the label's text first, because EdgeOf then
 * measures the letters of that label to place caret and marking, and KeepInView shifts the label
 * by the caret's edge. IndexAt goes the other way, from a finger to an index in the editor's text.
 */
namespace KeepTheLamp.Engine;

/// <summary>Shows the text of an <see cref="InputField"/> with its caret and marking, and scrolls a long one.</summary>
internal sealed class InputFieldView(InputField input, TextEditor editor)
{
    /// <summary>The unfinished text of an input method, which is shown at the caret.</summary>
    private string shownComposition = "";

    /// <summary>
    /// Compares with what Show last drew, so that the field redraws when the input method changes
    /// its text without a keystroke.
    /// </summary>
    public bool IsOutdated => shownComposition != Composed;

    private string Composed => input.isSecret ? "" : Input.Composition;

    private RectTransform Label => input.label.Rect;

    public void Show(bool isWriting)
    {
        shownComposition = isWriting ? Composed : "";
        var text = input.isSecret
            ? new string('•', TextEditor.CountLetters(editor.Text))
            : editor.Text.Insert(editor.Caret, shownComposition);
        if (input.label.text != text) input.label.text = text;
        if (input.placeholder != null) input.placeholder.enabled = text == "";

        var (start, end) = shownComposition != "" ? (editor.Caret, editor.Caret + shownComposition.Length) : editor.Marked;
        if (input.caret != null) input.caret.SceneObject.SetActive(isWriting);
        if (input.marking != null) input.marking.SceneObject.SetActive(isWriting && start != end);
        // Leaves before TextArea is set, so that the null which the field puts there on losing the
        // selection stays.
        if (!isWriting) return;
        ShowCaret(EdgeOf(editor.Caret + shownComposition.Length), EdgeOf(start), EdgeOf(end));
        Input.TextArea = ScreenArea();
    }

    /// <summary>The place in the text that is nearest to a finger.</summary>
    public int IndexAt(PointerEvent pointer)
    {
        var x = pointer.PointIn(Label).X;
        var letters = input.label.LetterAreas;
        var count = 0;
        while (count < letters.Count && letters[count].Center.X < x) count++;
        // Turns a count of letters into a place in the string: after a letter of two chars and one
        // of one char, 2 becomes 3.
        return editor.Text.EnumerateRunes().Take(count).Sum(letter => letter.Utf16SequenceLength);
    }

    private void ShowCaret(float at, float markedFrom, float markedTo)
    {
        if (input.caret != null) input.caret.AnchoredPosition = input.caret.AnchoredPosition with { X = at };
        if (input.marking != null)
        {
            input.marking.AnchoredPosition = input.marking.AnchoredPosition with { X = markedFrom };
            input.marking.SizeDelta = input.marking.SizeDelta with { X = markedTo - markedFrom };
        }
        KeepInView(at);
    }

    /// <summary>How far right of the label's left edge the letter of an index begins.</summary>
    private float EdgeOf(int index)
    {
        var letters = input.label.LetterAreas;
        if (letters.Count == 0) return 0;
        var before = TextEditor.CountLetters(input.label.text.AsSpan(0, Math.Min(index, input.label.text.Length)));
        return (before < letters.Count ? letters[before].Min.X : letters[^1].Max.X) - Label.LocalArea.Min.X;
    }

    private void KeepInView(float caretAt)
    {
        if (Label.Parent is not RectTransform window) return;
        const float caretWidth = 4;
        // In a window 200 wide, a caret at 300 shifts the label by 104; when the caret then goes
        // back to 50, the shift falls to 50.
        var hidden = MathF.Min(MathF.Max(-Label.AnchoredPosition.X, caretAt + caretWidth - window.Size.X), caretAt);
        Label.AnchoredPosition = Label.AnchoredPosition with { X = -MathF.Max(0, hidden) };
    }

    private Area ScreenArea()
    {
        var rect = input.SceneObject.Rect;
        var corner = Canvases.LocalToScreen(rect, rect.LocalArea.Min);
        return new Area(corner, Canvases.LocalToScreen(rect, rect.LocalArea.Max) - corner);
    }
}
