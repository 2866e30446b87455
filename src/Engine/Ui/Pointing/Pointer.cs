namespace KeepTheLamp.Engine;

/// <summary>One finger or the mouse on the UI: finds out what it touches, and sends presses, clicks and drags to it.</summary>
internal sealed class Pointer(int finger, Vector2 start)
{
    // In pixels of a screen 720 high. A shorter way is still a tap, since no hand is quite still.
    private const float DragBeginsAfter = 10;

    private readonly PointerEvent now = new(finger) { Position = start };
    private readonly List<SceneObject> entered = [];
    private SceneObject? pressed;
    private SceneObject? clicked;
    private SceneObject? dragged;

    public int Finger => now.Finger;

    public SceneObject? Target => now.Target;

    /// <summary>Whether its finger was here in this frame.</summary>
    public bool IsHere { get; set; }

    /// <summary>Whether a finger has gone too far for a tap.</summary>
    public static bool IsDrag(Vector2 from, Vector2 to) => Vector2.Distance(from, to) >= DragBeginsAfter * App.ScreenSize.Y / 720;

    public void MoveTo(Vector2 position)
    {
        IsHere = true;
        (now.Position, now.Delta) = (position, position - now.Position);
        now.Target = Canvases.ObjectAt(position);
        Enter(now.Target);

        // An object that is switched off under the finger is released now, without a click.
        if (pressed != null && !pressed.IsActive) LetGo();
        if (dragged != null && !dragged.IsActive) EndDrag();
        if (dragged != null && now.Delta != Vector2.Zero) Drag();
    }

    /// <summary>
    /// Sends a drag even when the finger hasn't moved, since another finger on the same joystick may have let it spring back.
    /// </summary>
    public void HoldAt(Vector2 position)
    {
        MoveTo(position);
        if (dragged != null && now.Delta == Vector2.Zero) Drag();
    }

    public void Press()
    {
        now.PressPosition = now.Position;
        Pointers.Select(Listeners.Nearest<ISelect>(now.Target));
        clicked = Listeners.Nearest<IPointerClick>(now.Target);
        pressed = Listeners.Nearest<IPointerDown>(now.Target) ?? clicked;
        dragged = DragListener(now.Target);
        Tell<IPointerDown>(pressed, static (listener, now) => listener.OnPointerDown(now));
    }

    public void Release()
    {
        var isClick = !Input.WasInterrupted && clicked != null && Listeners.Nearest<IPointerClick>(now.Target) == clicked;
        var click = clicked;
        Cancel();
        if (isClick) Tell<IPointerClick>(click, static (listener, now) => listener.OnPointerClick(now));
    }

    /// <summary>A release without a click.</summary>
    public void Cancel()
    {
        LetGo();
        EndDrag();
    }

    /// <inheritdoc cref="Pointers.LetGoOf"/>
    public void LetGoOf(SceneObject leaving)
    {
        if (pressed != null && pressed.IsWithin(leaving)) LetGo();
        if (dragged != null && dragged.IsWithin(leaving)) EndDrag();
    }

    /// <summary>The finger is off the screen.</summary>
    public void Leave()
    {
        now.Target = null;
        Enter(null);
    }

    private void LetGo()
    {
        var released = pressed;
        (pressed, clicked) = (null, null);
        Tell<IPointerUp>(released, static (listener, now) => listener.OnPointerUp(now));
    }

    private void Drag()
    {
        if (!now.IsDragging)
        {
            if (!IsDrag(now.PressPosition, now.Position)) return;
            now.IsDragging = true;
            // When a list is scrolled, the entry under the finger is released without a click.
            if (dragged != pressed) LetGo();
            Tell<IDrag>(dragged, static (listener, now) => listener.OnDragStart(now));
        }
        Tell<IDrag>(dragged, static (listener, now) => listener.OnDrag(now));
    }

    private void EndDrag()
    {
        var released = dragged;
        dragged = null;
        if (!now.IsDragging) return;
        Tell<IDrag>(released, static (listener, now) => listener.OnDragEnd(now));
        now.IsDragging = false;
    }

    /// <summary>
    /// Sends <see cref="IPointerExit"/> to the objects that the finger has left, then <see cref="IPointerEnter"/> to those that it has
    /// reached.
    /// </summary>
    private void Enter(SceneObject? target)
    {
        for (var i = entered.Count - 1; i >= 0; i--)
        {
            var left = entered[i];
            if (left.IsActive && target is not null && target.IsWithin(left)) continue;
            entered.RemoveAt(i);
            Tell<IPointerExit>(left, static (listener, now) => listener.OnPointerExit(now));
        }
        EnterNew(target);
    }

    private void EnterNew(SceneObject? target)
    {
        if (target is null || entered.Contains(target)) return;
        EnterNew(target.Parent);
        entered.Add(target);
        Tell<IPointerEnter>(target, static (listener, now) => listener.OnPointerEnter(now));
    }

    private static SceneObject? DragListener(SceneObject? target)
    {
        var at = Listeners.Nearest<IDrag>(target);
        while (at is not null && !at.GetComponent<IDrag>()!.TakesDrag) at = Listeners.Nearest<IDrag>(at.Parent);
        return at;
    }

    private void Tell<T>(SceneObject? listener, Action<T, PointerEvent> tell) where T : class => Listeners.Tell(listener, now, tell);
}
