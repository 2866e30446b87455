using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>A line that the player writes.</summary>
public sealed class InputField : Selectable, IPointerClick, ISelect
{
    /// <summary>Shows the text. It may be wider than its parent, which should be a mask.</summary>
    public Text label;

    /// <summary>Is seen while there is no text.</summary>
    public Graphic? placeholder;

    /// <summary>A thin line that stands at the left edge of the label's rectangle; it is moved from there.</summary>
    public RectTransform? caret;

    /// <summary>Lies behind what is marked or just being put together by an input method.</summary>
    public RectTransform? marking;

    /// <summary>0 sets no limit.</summary>
    public int maxLength;

    /// <summary>Shows dots in place of letters.</summary>
    public bool isSecret;

    public bool isNumber;

    private readonly TextEditor editor = new();
    private string composed = "";
    private bool isWriting;

    /// <summary>A change is told, whether the player or the code has made it.</summary>
    [Field]
    public string text
    {
        get => editor.Text;
        set
        {
            if (value == editor.Text) return;
            editor.SetText(value);
            Tell();
        }
    }

    public Action<string>? Changed { get; set; }

    /// <summary>The player has pressed Enter or gone elsewhere.</summary>
    public Action<string>? Finished { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!isWriting) return;
        var x = pointer.PointIn(label.Rect).X;
        var letters = label.LetterAreas;
        var index = 0;
        while (index < letters.Count && letters[index].Center.X < x) index++;
        editor.MoveTo(editor.Text.EnumerateRunes().Take(index).Sum(letter => letter.Utf16SequenceLength), marks: false);
        Show();
    }

    public void OnSelect()
    {
        isWriting = IsUsable;
        editor.MaxLength = maxLength;
        editor.Allows = isNumber ? Rune.IsDigit : static letter => !Rune.IsControl(letter);
        Show();
    }

    public void OnSelectedFrame()
    {
        if (!isWriting || (Input.Strokes.Count == 0 && Input.Composition == composed)) return;
        var before = editor.Text;
        var isOver = false;
        foreach (var stroke in Input.Strokes)
        {
            isOver |= stroke.Key is Key.Enter or Key.Escape;
            if (!isOver) editor.Press(stroke);
        }
        Show();
        if (before != editor.Text) Changed?.Invoke(editor.Text);
        if (isOver) Pointers.Select(null);
    }

    public void OnDeselect()
    {
        if (!isWriting) return;
        isWriting = false;
        Input.TextArea = null;
        Show();
        Finished?.Invoke(editor.Text);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Show();
    }

    private void Tell()
    {
        if (!SceneObject.IsLive) return;
        Show();
        Changed?.Invoke(editor.Text);
    }

    private void Show()
    {
        composed = isWriting ? Input.Composition : "";
        var all = isSecret ? new string('•', TextEditor.CountLetters(editor.Text)) : editor.Text;
        if (composed != "") all = editor.Text.Insert(editor.Caret, composed);
        if (label.text != all) label.text = all;
        if (placeholder != null) placeholder.enabled = all == "";

        if (caret != null) caret.SceneObject.SetActive(isWriting);
        if (marking != null) marking.SceneObject.SetActive(isWriting && (composed != "" || editor.Marked.Start != editor.Marked.End));
        if (isWriting) ShowCaret();
    }

    private void ShowCaret()
    {
        var at = EdgeOf(editor.Caret + composed.Length);
        KeepInView(at);
        if (caret != null) caret.AnchoredPosition = caret.AnchoredPosition with { X = at };
        if (marking != null)
        {
            var (start, end) = composed != "" ? (editor.Caret, editor.Caret + composed.Length) : editor.Marked;
            marking.AnchoredPosition = marking.AnchoredPosition with { X = EdgeOf(start) };
            marking.SizeDelta = marking.SizeDelta with { X = EdgeOf(end) - EdgeOf(start) };
        }
        var corner = Canvases.LocalToScreen(SceneObject.Rect, SceneObject.Rect.LocalArea.Min);
        Input.TextArea = new Area(corner, Canvases.LocalToScreen(SceneObject.Rect, SceneObject.Rect.LocalArea.Max) - corner);
    }

    /// <summary>How far right of the label's left edge the letter of an index begins.</summary>
    private float EdgeOf(int index)
    {
        var letters = label.LetterAreas;
        var count = TextEditor.CountLetters(label.text.AsSpan(0, Math.Min(index, label.text.Length)));
        if (letters.Count == 0) return 0;
        return (count < letters.Count ? letters[count].Min.X : letters[^1].Max.X) - label.Rect.LocalArea.Min.X;
    }

    private void KeepInView(float caretAt)
    {
        if (label.Rect.Parent is not RectTransform view) return;
        var left = Math.Clamp(-label.Rect.AnchoredPosition.X, MathF.Max(0, caretAt - view.Size.X + 4), caretAt);
        label.Rect.AnchoredPosition = label.Rect.AnchoredPosition with { X = -left };
    }
}
