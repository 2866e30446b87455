namespace KeepTheLamp;

/// <summary>A button of the bar that folds away.</summary>
public sealed class BarBtn : Component, IPointerEnter, IPointerExit
{
    /// <summary>The key of the text that the bar shows while the mouse is over the button.</summary>
    public string nameKey = "";

    public void OnPointerEnter(PointerEvent pointer) => Point(isOver: true);

    public void OnPointerExit(PointerEvent pointer) => Point(isOver: false);

    protected override void OnInactive() => Point(isOver: false);

    private void Point(bool isOver) => SceneObject.GetComponentAbove<InGameBottomBtnGroup>()?.Point(this, isOver);
}
