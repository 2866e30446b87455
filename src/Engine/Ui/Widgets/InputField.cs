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

    /// <summary>Takes the keys when it appears, without a tap.</summary>
    public bool writesAtOnce;

    /// <summary>Shows dots in place of letters.</summary>
    public bool isSecret;

    public bool isNumber;

    private readonly TextEditor editor = new();
    private readonly InputFieldView view;
    private bool isWriting;

    public InputField() => view = new InputFieldView(this, editor);

    /// <summary>A change is told, whether the player or the code has made it.</summary>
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

    /// <summary>The player has pressed Enter or gone elsewhere.</summary>
    public Action<string>? Finished { get; set; }

    /// <summary>What Enter does in place of ending the writing.</summary>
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
        // Else the keys would belong to a field that nobody sees any more.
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
