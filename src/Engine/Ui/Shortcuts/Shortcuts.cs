namespace KeepTheLamp.Engine;

/// <summary>Finds the control that a pressed key belongs to, and presses it.</summary>
internal static class Shortcuts
{
    /// <summary>For how long a key that has just pressed something can't pay.</summary>
    private const double DoubleTapSeconds = 0.5;

    /// <summary>Presses of a key that follow each other faster are taps, however long they go on. Slower ones are meant.</summary>
    private const double SecondsBetweenTaps = 0.3;

    private static readonly List<Shortcut> active = [];
    private static readonly List<KeyFinger> fingers = [];

    /// <summary>
    /// The latest press of a key that was obeyed, and until when others count as taps of the same. What it has pressed is null once that
    /// has left the screen.
    /// </summary>
    private static (Key Key, Shortcut? Shortcut, double TapsUntil) latest;

    public static void Add(Shortcut shortcut) => active.Add(shortcut);

    public static void Remove(Shortcut shortcut)
    {
        active.Remove(shortcut);
        if (latest.Shortcut == shortcut) latest.Shortcut = null;
    }

    public static void Run()
    {
        // A player who clicks in between isn't tapping a key on and on.
        if (Input.WasTouched) latest = default;
        foreach (var key in Input.Pressed)
        {
            if (!Input.WasPressed(key) || TopmostFor(key) is not { } shortcut) continue;
            if (IsDoubleTap(key, shortcut))
            {
                latest.TapsUntil = Math.Max(latest.TapsUntil, Time.RealNow + SecondsBetweenTaps);
                continue;
            }
            latest = (key, shortcut, Time.RealNow + DoubleTapSeconds);
            Hold(shortcut);
        }
        // A joystick also obeys a key that was pressed before it was in reach, so that the hero walks on after a dialog or a door.
        for (var i = 0; i < active.Count; i++)
        {
            if (active[i] is { Steers: true, IsHeld: true, IsInReach: true } shortcut) Hold(shortcut);
        }
        for (var i = fingers.Count - 1; i >= 0; i--)
        {
            if (!fingers[i].Follow()) fingers.RemoveAt(i);
        }
    }

    /// <inheritdoc cref="Pointers.LetGoOf"/>
    public static void LetGoOf(SceneObject leaving)
    {
        foreach (var finger in fingers) finger.Pointer.LetGoOf(leaving);
    }

    public static void Reset()
    {
        fingers.Clear();
        latest = default;
    }

    private static Shortcut? TopmostFor(Key key) =>
        Canvases.AllOn<Shortcut>().FindLast(shortcut => (shortcut.key == key || shortcut.otherKey == key) && shortcut.IsInReach);

    private static bool IsDoubleTap(Key key, Shortcut shortcut) => shortcut.ignoresDoubleTap
        && key == latest.Key && shortcut != latest.Shortcut && Time.RealNow < latest.TapsUntil;

    private static void Hold(Shortcut shortcut)
    {
        foreach (var finger in fingers)
        {
            if (finger.Control != shortcut.SceneObject) continue;
            finger.Add(shortcut);
            return;
        }
        fingers.Add(new KeyFinger(shortcut));
        fingers[^1].Press();
    }
}
