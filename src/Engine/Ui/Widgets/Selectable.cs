namespace KeepTheLamp.Engine;

/// <summary>What all things that can be pressed have in common: whether they may be used, and how they show it.</summary>
public abstract class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IOnCanvas
{
    /// <summary>Changes with the state; without one, the graphic of the same object.</summary>
    public Graphic? target;

    /// <summary>Off where something else shows the state.</summary>
    public bool showsState = true;

    public Picture? pressedPicture;
    public Picture? disabledPicture;

    /// <summary>Colours of the target where it has no picture for the state.</summary>
    public Color pressedColor = new(0.78f, 0.78f, 0.78f);
    public Color disabledColor = new(0.55f, 0.6f, 0.62f);

    /// <summary>What stands on it, label and symbol: goes down with a press and pales when disabled.</summary>
    public RectTransform? face;
    public float sinksBy = 5;
    public Color disabledFace = Color.Parse("#7d8b92");

    private bool isInteractable = true;
    private bool isUnderFinger;
    private bool isFaceDown;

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

    protected bool IsPressed { get; private set; }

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
        IsPressed = IsUsable;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        IsPressed = false;
        ShowState();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        isUnderFinger = true;
        if (IsPressed) ShowState();
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        isUnderFinger = false;
        if (IsPressed) ShowState();
    }

    protected override void OnCreate()
    {
        if (target == null) target = GetComponent<Graphic>();
    }

    protected override void OnActive() => ShowState();

    protected override void OnInactive()
    {
        IsPressed = false;
        ShowState();
    }

    protected void ShowState()
    {
        if (!showsState) return;
        var isDown = IsPressed && isUnderFinger;
        if (target != null) ShowOnTarget(target, isDown);
        if (face == null) return;

        if (isFaceDown != isDown) face.AnchoredPosition += new Vector2(0, isDown ? -sinksBy : sinksBy);
        isFaceDown = isDown;
        foreach (var part in face.SceneObject.GetComponentsBelow<Graphic>(inactiveToo: true)) part.StateColor = isInteractable ? null : disabledFace;
    }

    private void ShowOnTarget(Graphic shown, bool isDown)
    {
        var picture = !isInteractable ? disabledPicture : isDown ? pressedPicture : null;
        if (shown is Image image) image.StatePicture = picture;

        if (picture != null || (isInteractable && !isDown)) shown.StateColor = null;
        else shown.StateColor = shown.color.WithAlpha(1) * (isInteractable ? pressedColor : disabledColor);
    }
}
