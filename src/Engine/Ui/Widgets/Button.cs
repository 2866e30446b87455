namespace KeepTheLamp.Engine;

public sealed class Button : Selectable, IPointerClick
{
    /// <summary>What the template binds, such as <c>onClick="BagDialog.OnClickCloseBtn"</c>: code can't take it away.</summary>
    public Binding? onClick;

    /// <summary>When a finger comes down on it, and when that finger leaves, with a click or without.</summary>
    public Binding? onPress, onRelease;

    private bool owesRelease;

    /// <summary>What code adds: <c>button.Clicked += Close</c>, and <c>button.Clicked = null</c> removes all of it.</summary>
    public Action? Clicked { get; set; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsPressed || owesRelease) return;
        owesRelease = true;
        onPress?.Call();
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        if (IsPressed || !owesRelease) return;
        owesRelease = false;
        onRelease?.Call();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsUsable) return;
        if (onClick != null || Clicked != null) Pointers.ClickFrame = Time.FrameCount;
        Click();
    }

    /// <summary>As if the player had tapped it.</summary>
    public void Click()
    {
        onClick?.Call();
        Clicked?.Invoke();
    }
}
