namespace KeepTheLamp.Engine;

/// <summary>All fingers on the UI, and the selected object, which gets what is typed.</summary>
public static class Pointers
{
    private static readonly List<Pointer> pointers = [];

    /// <summary>The object that was pressed last, if it can be selected.</summary>
    public static SceneObject? Selected { get; private set; }

    /// <summary>The last frame in which the player used a button or a toggle.</summary>
    public static int ClickFrame { get; internal set; } = -1;

    /// <summary>Whether something of the UI lies under a finger, so that the scene below should not answer to it.</summary>
    public static bool IsOverUi(int finger)
    {
        // The wheel's imaginary fingers are where the mouse is.
        if (WheelPinch.IsPinch(finger)) finger = Input.Mouse;
        foreach (var pointer in pointers)
        {
            if (pointer.Finger == finger) return pointer.Target != null;
        }
        return false;
    }

    public static void Select(SceneObject? selected)
    {
        if (Selected == selected) return;
        var before = Selected;
        Selected = selected;
        Listeners.Tell<ISelect, bool>(before, false, static (part, _) => part.OnDeselect());
        Listeners.Tell<ISelect, bool>(selected, true, static (part, _) => part.OnSelect());
    }

    internal static void Run()
    {
        for (var i = 0; i < Input.Touches.Count; i++)
        {
            if (!WheelPinch.IsPinch(Input.Touches[i].Id)) Follow(Input.Touches[i]);
        }
        Hover();
        for (var i = pointers.Count - 1; i >= 0; i--)
        {
            var pointer = pointers[i];
            if (!pointer.IsHere)
            {
                pointers.RemoveAt(i);
                pointer.Leave();
            }
            pointer.IsHere = false;
        }

        if (Selected != null && !Selected.IsActive) Select(null);
        Listeners.Tell<ISelect, bool>(Selected, true, static (part, _) => part.OnSelectedFrame());
    }

    /// <summary>Releases an object that is about to be destroyed under a finger, while it can still be called.</summary>
    internal static void LetGoOf(SceneObject leaving)
    {
        foreach (var pointer in pointers) pointer.LetGoOf(leaving);
        Shortcuts.LetGoOf(leaving);
    }

    internal static void Reset()
    {
        pointers.Clear();
        Selected = null;
        ClickFrame = -1;
    }

    private static void Follow(Touch touch)
    {
        var pointer = PointerOf(touch.Id, touch.Position);
        pointer.MoveTo(touch.Position);
        if (touch.Phase == TouchPhase.Began) pointer.Press();
        if (touch.Phase == TouchPhase.Ended) pointer.Release();
    }

    /// <summary>The mouse is over things also while its button is up.</summary>
    private static void Hover()
    {
        if (Input.MousePosition is not { } position) return;
        var mouse = PointerOf(Input.Mouse, position);
        if (!mouse.IsHere) mouse.MoveTo(position);
        if (Input.Wheel != 0)
            Listeners.Tell<IWheel, float>(
                Listeners.Nearest<IWheel>(mouse.Target), Input.Wheel, static (part, notches) => part.OnWheel(notches));
    }

    private static Pointer PointerOf(int finger, Vector2 start)
    {
        foreach (var pointer in pointers)
        {
            if (pointer.Finger == finger) return pointer;
        }
        var newcomer = new Pointer(finger, start);
        pointers.Add(newcomer);
        return newcomer;
    }
}
