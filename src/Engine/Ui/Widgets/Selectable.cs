namespace KeepTheLamp.Engine;

/// <summary>
/// Base of buttons, toggles, sliders and text fields: whether they can be used, and how they look while pressed or disabled.
/// </summary>
public abstract class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IOnCanvas
{
    /// <summary>The graphic that looks different while pressed or disabled. Without one it is that of the same object.</summary>
    public Graphic? target;

    /// <summary>False for controls whose looks the game changes itself.</summary>
    public bool showsState = true;

    public Picture? pressedPicture;
    public Picture? disabledPicture;

    /// <summary>Colours of the target where it has no picture for the state.</summary>
    public Color pressedColor = new(0.78f, 0.78f, 0.78f);
    public Color disabledColor = new(0.55f, 0.6f, 0.62f);

    /// <summary>The colour of the target under the mouse; white for no change.</summary>
    public Color hoverColor = Color.White;

    /// <summary>How far label and symbols, which are all its children, move down while it is pressed.</summary>
    public float sinksBy;

    /// <summary>The colour of label and symbols while it is disabled.</summary>
    public Color disabledLabel = Color.Parse("#a0adb2");

    private readonly List<RectTransform> sunk = [];
    private bool isInteractable = true;
    private bool isHovered;
    private PointerEvent? pressedBy;

    /// <summary>Whether the player may use it now.</summary>
    [Field]
    public bool interactable
    {
        get => isInteractable;
        set
        {
            if (isInteractable == value) return;
            isInteractable = value;
            ShowState();
        }
    }

    protected bool IsPressed => pressedBy != null;

    /// <summary>The picture while it is neither pressed nor disabled; null for that of the target.</summary>
    protected virtual Picture? NormalPicture => null;

    protected virtual Color? NormalLabel => null;

    protected bool IsUsable
    {
        get
        {
            if (!isInteractable || !IsActive) return false;
            for (var at = SceneObject; at is not null; at = at.Parent)
            {
                if (at.GetComponent<CanvasGroup>() is { enabled: true, isInteractable: false }) return false;
            }
            return true;
        }
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        pressedBy = IsUsable ? pointer : null;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (pressedBy == pointer) pressedBy = null;
        ShowState();
    }

    public void OnPointerEnter(PointerEvent pointer) => Hover(isOver: true);

    public void OnPointerExit(PointerEvent pointer) => Hover(isOver: false);

    protected override void OnCreate()
    {
        if (target == null) target = GetComponent<Graphic>();
    }

    protected override void OnActive() => ShowState();

    protected override void OnInactive()
    {
        (pressedBy, isHovered) = (null, false);
        ShowState();
    }

    protected void ShowState()
    {
        if (!showsState) return;
        var isDown = pressedBy is { Target: { } touched } && touched.IsWithin(SceneObject);
        if (target != null) ShowOnTarget(target, isDown);
        Sink(isDown);
        foreach (var child in SceneObject.Children) Recolor(child);
    }

    private void Hover(bool isOver)
    {
        var wasHovered = isHovered;
        isHovered = isOver && hoverColor != Color.White;
        if (IsPressed || isHovered != wasHovered) ShowState();
    }

    private void ShowOnTarget(Graphic shown, bool isDown)
    {
        var picture = !isInteractable ? disabledPicture : isDown ? pressedPicture : null;
        if (shown is Image image) image.StatePicture = picture ?? NormalPicture;

        if (picture != null || (isInteractable && !isDown && !isHovered)) shown.StateColor = null;
        else shown.StateColor = shown.color.WithAlpha(1) * (!isInteractable ? disabledColor : isDown ? pressedColor : hoverColor);
    }

    private void Sink(bool isDown)
    {
        if (sinksBy == 0 || isDown == sunk.Count > 0) return;
        if (isDown) sunk.AddRange(SceneObject.Children.Select(child => child.Rect));
        foreach (var part in sunk) part.AnchoredPosition += new Vector2(0, isDown ? -sinksBy : sinksBy);
        if (!isDown) sunk.Clear();
    }

    private void Recolor(SceneObject part)
    {
        // The picture of the key keeps its colours: with cap and letter in one colour it couldn't be read.
        if (part.GetComponent<KeyCap>() != null) return;
        if (part.GetComponent<Graphic>() is { } graphic)
            graphic.StateColor = !isInteractable ? disabledLabel : graphic is Text ? NormalLabel : null;
        foreach (var child in part.Children) Recolor(child);
    }
}
