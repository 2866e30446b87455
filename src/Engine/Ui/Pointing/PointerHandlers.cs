namespace KeepTheLamp.Engine;

// The events that fingers send to components. The nearest object under the finger, or above it, that handles an event gets it,
// with all its components that do.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>The press has ended, on this object or elsewhere. This also comes when the object vanishes under the finger.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>The finger was pressed and released on this object, without a drag.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>The object or something below it is now under the finger.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IDrag
{
    /// <summary>False passes the drag on to the next object above that handles drags.</summary>
    bool TakesDrag => true;

    void OnDragStart(PointerEvent pointer) { }

    /// <summary>Called in each frame in which the finger has moved, even outside the object.</summary>
    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer) { }
}

public interface IWheel
{
    void OnWheel(float notches);
}

/// <summary>For text fields: the object that was pressed last is selected, and what is typed goes to it.</summary>
public interface ISelect
{
    void OnSelect();

    void OnSelectedFrame() { }

    void OnDeselect() { }
}
