using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>A text field of one line.</summary>
public sealed class InputField : Selectable, IPointerClick, ISelect
{
    /// <summary>Shows the text. It may be wider than its parent, which should be a mask.</summary>
    public Text label;

    /// <summary>Visible while there is no text.</summary>
    public Graphic? placeholder;

    /// <summary>The blinking line where the next letter will stand. The template puts it at the left edge of the label.</summary>
    public RectTransform? caret;

    /// <summary>The coloured area behind marked text, or behind the unfinished text of an input method.</summary>
    public RectTransform? marking;

    /// <summary>0 sets no limit.</summary>
    public int maxLength;

    /// <summary>Whether the player can write as soon as the field appears, without tapping it.</summary>
    public bool writesAtOnce;

    /// <summary>Shows dots in place of letters.</summary>
    public bool isSecret;

    public bool isNumber;

    private readonly TextEditor editor = new();
    private readonly InputFieldView view;
    private bool isWriting;

    public InputField() => view = new InputFieldView(this, editor);

    /// <summary>The written text. Changes by the player and by code are both sent to <see cref="Changed"/>.</summary>
    [Field]
    public string text
    {
        get => editor.Text;
        set
        {
            if (value == editor.Text) return;
            editor.SetText(value);
            if (!SceneObject.IsLive) return;
            view.Show(isWriting);
            Changed?.Invoke(value);
        }
    }

    public Action<string>? Changed { get; set; }

    /// <summary>Called when the player has pressed Enter or Escape, or has tapped something else.</summary>
    public Action<string>? Finished { get; set; }

    /// <summary>Called by Enter, which then doesn't end the writing.</summary>
    public Action? Entered { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!isWriting) return;
        editor.MoveTo(view.IndexAt(pointer), marks: false);
        view.Show(isWriting);
    }

    public void OnSelect()
    {
        isWriting = IsUsable;
        editor.MaxLength = maxLength;
        editor.IsSecret = isSecret;
        editor.Allows = isNumber ? Rune.IsDigit : static letter => !Rune.IsControl(letter);
        view.Show(isWriting);
    }

    public void OnSelectedFrame()
    {
        if (!isWriting || (Input.Strokes.Count == 0 && !view.IsOutdated)) return;
        var before = editor.Text;
        Key? end = null;
        foreach (var stroke in Input.Strokes)
        {
            if (stroke.Key is Key.Enter or Key.Escape) end ??= stroke.Key;
            if (end == null) editor.Press(stroke);
        }
        view.Show(isWriting);
        if (before != editor.Text) Changed?.Invoke(editor.Text);
        if (end == Key.Enter && Entered != null) Entered();
        else if (end != null) Pointers.Select(null);
    }

    public void OnDeselect()
    {
        if (!isWriting) return;
        isWriting = false;
        Input.TextArea = null;
        view.Show(isWriting);
        Finished?.Invoke(editor.Text);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        view.Show(isWriting);
    }

    protected override void OnActive()
    {
        base.OnActive();
        if (writesAtOnce) StartRoutine(TakeKeys());
    }

    protected override void OnInactive()
    {
        // Else an invisible field would go on taking the keys.
        OnDeselect();
        base.OnInactive();
    }

    private IEnumerator<Wait> TakeKeys()
    {
        // Waits for the end of the frame, so that the key that opened the field is not typed into it.
        yield return Wait.EndOfFrame;
        Pointers.Select(SceneObject);
    }
}
