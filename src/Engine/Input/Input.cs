namespace KeepTheLamp.Engine;

/// <summary>One step of writing into a text field: some text, or a key such as Backspace or Left.</summary>
public readonly record struct Keystroke(Key Key, string Text, bool WithShift = false, bool WithControl = false);

/// <summary>
/// The fingers, mouse and keys of the player, as the game sees them within one frame. The window reports here what happens, and so
/// does a test. All points are pixels of the screen from its lower left corner, y up.
/// </summary>
public static class Input
{
    /// <summary>The finger that the mouse stands for. Real fingers have greater numbers.</summary>
    public const int Mouse = 0;

    private enum Kind { Press, Move, Release, Wheel, KeyDown, KeyUp, Text, ReleaseAll }

    private readonly record struct Happening(
        Kind What, int Finger = 0, Vector2 At = default, float Notches = 0, Key Key = Key.None, string Text = "");

    private static readonly Queue<Happening> waiting = new();
    private static readonly List<Touch> touches = [];
    private static readonly List<Keystroke> strokes = [];
    private static readonly HashSet<Key> held = [];
    private static readonly HashSet<Key> pressed = [];
    private static readonly HashSet<Key> released = [];
    private static readonly WheelPinch pinch = new();
    private static bool isWriting;

    /// <summary>All fingers on the screen, in the order in which they came down. One that was lifted stays for one more frame.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse is, pressed or not; null until it has moved.</summary>
    public static Vector2? MousePosition { get; private set; }

    /// <summary>How far the wheel was turned in this frame; away from the player is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>What was written in this frame, in order. A key that is held counts again and again.</summary>
    public static IReadOnlyList<Keystroke> Strokes => strokes;

    /// <summary>The unfinished text of an input method, such as Pinyin that hasn't become Chinese yet.</summary>
    public static string Composition { get; private set; } = "";

    /// <summary>
    /// Where the player is writing text, so that the window can show an input method there; null while no text field is in use.
    /// </summary>
    public static Area? TextArea { get; set; }

    /// <summary>
    /// The player has turned to another window in this frame. Keys and fingers end now without having been lifted on purpose.
    /// </summary>
    internal static bool WasInterrupted { get; private set; }

    internal static HashSet<Key> Pressed => pressed;

    /// <summary>Whether a key is held down. While the player writes text, none is.</summary>
    public static bool IsHeld(Key key) => !isWriting && held.Contains(key);

    /// <summary>Whether a key went down in this frame. While the player writes text, none does.</summary>
    public static bool WasPressed(Key key) => !isWriting && pressed.Contains(key);

    /// <summary>Whether any key or finger went down in this frame.</summary>
    public static bool WasAnythingPressed => pressed.Count > 0 || WasTouched;

    /// <summary>Whether a finger, or the mouse, went down in this frame.</summary>
    internal static bool WasTouched => touches.Exists(static touch => touch.Phase == TouchPhase.Began);

    /// <summary>Whether a key was let go in this frame.</summary>
    public static bool WasReleased(Key key) => released.Contains(key);

    public static void Press(int finger, Vector2 at) => waiting.Enqueue(new Happening(Kind.Press, finger, at));

    /// <summary>Reports where a finger is now. The mouse reports this also while its button is up.</summary>
    public static void Move(int finger, Vector2 at) => waiting.Enqueue(new Happening(Kind.Move, finger, at));

    public static void Release(int finger, Vector2 at) => waiting.Enqueue(new Happening(Kind.Release, finger, at));

    public static void TurnWheel(float notches) => waiting.Enqueue(new Happening(Kind.Wheel, Notches: notches));

    /// <summary>Reports a key that went down, and each repetition while it is held.</summary>
    public static void KeyDown(Key key) => waiting.Enqueue(new Happening(Kind.KeyDown, Key: key));

    public static void KeyUp(Key key) => waiting.Enqueue(new Happening(Kind.KeyUp, Key: key));

    /// <summary>Reports finished text, from keys or an input method.</summary>
    public static void Write(string text) => waiting.Enqueue(new Happening(Kind.Text, Text: text));

    public static void Compose(string text) => Composition = text;

    /// <summary>Reports that the player has turned to another window: no key or finger is down any more.</summary>
    public static void ReleaseAll() => waiting.Enqueue(new Happening(Kind.ReleaseAll));

    /// <summary>Takes over what has happened since the last frame.</summary>
    internal static void BeginFrame()
    {
        strokes.Clear();
        pressed.Clear();
        released.Clear();
        Wheel = 0;
        WasInterrupted = false;
        isWriting = TextArea != null;
        touches.RemoveAll(static touch => touch.Phase == TouchPhase.Ended);
        for (var i = 0; i < touches.Count; i++) touches[i] = touches[i] with { Delta = Vector2.Zero, Phase = TouchPhase.Still };

        while (!WasInterrupted && waiting.TryPeek(out var next) && HasRoomFor(next))
        {
            waiting.Dequeue();
            TakeOver(next);
        }
        pinch.Turn(touches, Wheel, MousePosition ?? App.ScreenSize / 2);
    }

    internal static void Reset()
    {
        waiting.Clear();
        touches.Clear();
        held.Clear();
        (MousePosition, TextArea, Composition) = (null, null, "");
        BeginFrame();
    }

    /// <summary>
    /// Whether this frame can take the event too. A press and its release come in different frames, however quick they were, so that the
    /// game misses neither.
    /// </summary>
    private static bool HasRoomFor(Happening next) => next.What switch
    {
        Kind.Release => PhaseOf(next.Finger) != TouchPhase.Began,
        Kind.Press => PhaseOf(next.Finger) != TouchPhase.Ended,
        Kind.KeyUp => !pressed.Contains(next.Key),
        Kind.ReleaseAll => pressed.Count == 0 && !touches.Exists(static touch => touch.Phase == TouchPhase.Began),
        _ => true,
    };

    private static TouchPhase? PhaseOf(int finger)
    {
        foreach (var touch in touches)
        {
            if (touch.Id == finger) return touch.Phase;
        }
        return null;
    }

    private static void TakeOver(Happening now)
    {
        if (now is { Finger: Mouse, What: Kind.Press or Kind.Move or Kind.Release }) MousePosition = now.At;
        switch (now.What)
        {
            case Kind.Press:
                if (PhaseOf(now.Finger) is null) touches.Add(new Touch(now.Finger, now.At, Vector2.Zero, TouchPhase.Began));
                break;
            case Kind.Move: MoveTouch(now, TouchPhase.Moved); break;
            case Kind.Release: MoveTouch(now, TouchPhase.Ended); break;
            case Kind.Wheel: Wheel += now.Notches; break;
            case Kind.KeyDown:
                if (held.Add(now.Key)) pressed.Add(now.Key);
                strokes.Add(new Keystroke(now.Key, "", held.Contains(Key.Shift), held.Contains(Key.Control)));
                break;
            case Kind.KeyUp:
                if (held.Remove(now.Key)) released.Add(now.Key);
                break;
            case Kind.Text: strokes.Add(new Keystroke(Key.None, now.Text)); break;
            case Kind.ReleaseAll: LetGo(); break;
        }
    }

    private static void LetGo()
    {
        Composition = "";
        WasInterrupted = true;
        released.UnionWith(held);
        held.Clear();
        for (var i = 0; i < touches.Count; i++)
        {
            if (!WheelPinch.IsPinch(touches[i].Id)) touches[i] = touches[i] with { Phase = TouchPhase.Ended };
        }
    }

    private static void MoveTouch(Happening now, TouchPhase phase)
    {
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.Id != now.Finger || touch.Phase == TouchPhase.Ended) continue;
            if (touch.Phase == TouchPhase.Began) phase = TouchPhase.Began;
            touches[i] = new Touch(touch.Id, now.At, touch.Delta + now.At - touch.Position, phase);
        }
    }
}
