namespace KeepTheLamp.Engine;

public sealed class Button : Selectable, IPointerClick
{
    /// <summary>What the template binds, such as <c>onClick="BagDialog.OnClickCloseBtn"</c>: code can't take it away.</summary>
    public Binding? onClick;

    /// <summary>What code adds: <c>button.Clicked += Close</c>, and <c>button.Clicked = null</c> removes all of it.</summary>
    public Action? Clicked { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsUsable) Click();
    }

    /// <summary>As if the player had tapped it.</summary>
    public void Click()
    {
        onClick?.Call();
        Clicked?.Invoke();
    }
}
