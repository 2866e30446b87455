namespace KeepTheLamp.Engine;

// What a component may hear of fingers. The nearest object under the finger or above it that listens gets the event,
// with all its components that do.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>For whoever got the press, wherever the finger leaves; also when the object vanishes under it.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>After the release, when it comes on the same object as the press and nothing was dragged away meanwhile.</summary>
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
    /// <summary>False passes the drag on to whoever listens further up.</summary>
    bool TakesDrag => true;

    void OnDragStart(PointerEvent pointer) { }

    /// <summary>In each frame in which the finger has moved, wherever it is.</summary>
    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer) { }
}

public interface IWheel
{
    void OnWheel(float notches);
}

/// <summary>One object of the whole UI is selected: the one that was pressed last. Keys go to it.</summary>
public interface ISelect
{
    void OnSelect();

    void OnSelectedFrame() { }

    void OnDeselect() { }
}
