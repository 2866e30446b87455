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
        var isOver = false;
        foreach (var stroke in Input.Strokes)
        {
            isOver |= stroke.Key is Key.Enter or Key.Escape;
            if (!isOver) editor.Press(stroke);
        }
        view.Show(isWriting);
        if (before != editor.Text) Changed?.Invoke(editor.Text);
        if (isOver) Pointers.Select(null);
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

    protected override void OnInactive()
    {
        // Else the keys would belong to a field that nobody sees any more.
        OnDeselect();
        base.OnInactive();
    }
}
