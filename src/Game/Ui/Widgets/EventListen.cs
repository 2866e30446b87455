namespace KeepTheLamp;

/// <summary>Reports what fingers do on an object to code that has no component of its own there.</summary>
public sealed class EventListen : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit, IDrag, ISelect
{
    private const float RepeatsAfter = 0.05f;

    public Action<SceneObject, PointerEvent>? onClick, onDown, onUp, onEnter, onExit, onDrag;
    public Action<SceneObject>? onSelect, onUpdateSelect;

    /// <summary>Called when a finger comes and goes, and in every frame in which it stays.</summary>
    public Action<SceneObject, bool, PointerEvent>? onTouch;

    private PointerEvent? pointerEventData;
    private float secondsOfLife;

    public bool isTouch { get; private set; }

    /// <summary>Without a listener for drags, they go on to the object above, so that a list can still be scrolled.</summary>
    public bool TakesDrag => onDrag != null;

    public static EventListen GetEventListen(SceneObject sceneObject) =>
        sceneObject.GetComponent<EventListen>() ?? sceneObject.AddComponent<EventListen>();

    public void OnPointerClick(PointerEvent pointer) =>
        onClick?.Invoke(ButtonOf(pointer.Target != null ? pointer.Target : SceneObject), pointer);

    public void OnPointerDown(PointerEvent pointer)
    {
        onDown?.Invoke(SceneObject, pointer);
        Touch(true, pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        onUp?.Invoke(SceneObject, pointer);
        Touch(false, pointer);
    }

    public void OnPointerEnter(PointerEvent pointer) => onEnter?.Invoke(SceneObject, pointer);

    public void OnPointerExit(PointerEvent pointer)
    {
        onExit?.Invoke(SceneObject, pointer);
        // If a key holds the button, the mouse leaving it doesn't release it.
        if (!isTouch || pointer == pointerEventData) Touch(false, pointer);
    }

    public void OnDrag(PointerEvent pointer) => onDrag?.Invoke(SceneObject, pointer);

    public void OnSelect() => onSelect?.Invoke(SceneObject);

    public void OnSelectedFrame() => onUpdateSelect?.Invoke(SceneObject);

    public void OnDeselect() { }

    protected override void OnFrame()
    {
        if (isTouch && secondsOfLife > RepeatsAfter) onTouch?.Invoke(SceneObject, true, pointerEventData!);
        secondsOfLife += Time.Delta;
    }

    private void Touch(bool isDown, PointerEvent pointer)
    {
        isTouch = isDown;
        pointerEventData = pointer;
        onTouch?.Invoke(SceneObject, isDown, pointer);
    }

    /// <summary>The button to which a tapped label belongs.</summary>
    private static SceneObject ButtonOf(SceneObject target) =>
        target.GetComponent<Text>() != null && target.Parent?.GetComponent<Button>() != null ? target.Parent : target;
}
