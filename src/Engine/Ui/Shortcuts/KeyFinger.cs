namespace KeepTheLamp.Engine;

/// <summary>
/// Presses a control with an imaginary finger while one of its keys is down. Of several keys, as those of a joystick, the latest one
/// counts.
/// </summary>
internal sealed class KeyFinger(Shortcut first)
{
    // Far below the numbers of real fingers and the mouse.
    private const int FirstNumber = -100;

    private readonly List<Shortcut> held = [first];

    public SceneObject Control { get; } = first.SceneObject;

    public Pointer Pointer { get; } = new(FirstNumber - (int)first.key, first.ScreenPoint(Vector2.Zero));

    public void Press()
    {
        Pointer.MoveTo(held[0].ScreenPoint(Vector2.Zero));
        // The arrival of the finger may have caused the control to be switched off.
        if (Control.IsActive) Pointer.Press();
    }

    public void Add(Shortcut shortcut)
    {
        if (!held.Contains(shortcut)) held.Add(shortcut);
    }

    /// <returns>Whether the finger is still down.</returns>
    public bool Follow()
    {
        var latest = held[^1];
        held.RemoveAll(static shortcut => !shortcut.IsHeld);
        if (held.Count > 0 && held[^1].IsInReach)
        {
            if (held[^1].Steers) Pointer.HoldAt(held[^1].ScreenPoint(held[^1].drag));
            return true;
        }
        if (latest.WasReleased && latest.IsInReach) Pointer.Release();
        else Pointer.Cancel();
        Pointer.Leave();
        return false;
    }
}
