namespace KeepTheLamp.Engine;

public sealed class Button : Selectable, IPointerClick
{
    /// <summary>The method that the template has bound, such as <c>onClick="BagDialog.OnClickCloseBtn"</c>.</summary>
    public Binding? onClick;

    /// <summary>Called when a finger presses the button, and when that finger is lifted or has left, with a click or without.</summary>
    public Binding? onPress, onRelease;

    private bool owesRelease;

    /// <summary>
    /// For code that wants to hear of clicks: <c>button.Clicked += Close</c>. Setting it to null leaves <see cref="onClick"/> as it is.
    /// </summary>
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

    /// <summary>Does what a click by the player does.</summary>
    public void Click()
    {
        onClick?.Call();
        Clicked?.Invoke();
    }
}
