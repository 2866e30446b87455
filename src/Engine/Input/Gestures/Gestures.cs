namespace KeepTheLamp.Engine;

/// <summary>
/// Turns touches of the scene into taps on its things. Fingers that come down on the UI, or are lifted over it, don't count.
/// </summary>
public static class Gestures
{
    private static readonly List<Press> presses = [];

    private readonly record struct Press(int Finger, Vector2 Start, SceneObject? Picked, int Fingers);

    /// <summary>Sent when a finger is lifted from the scene.</summary>
    public static readonly Signal<Gesture> TouchUp = new();

    internal static void Run()
    {
        if (Input.WasInterrupted) Forget();
        for (var i = 0; i < Input.Touches.Count; i++)
        {
            var touch = Input.Touches[i];
            if (WheelPinch.IsPinch(touch.Id)) continue;
            if (touch.Phase == TouchPhase.Began) Begin(touch);
            if (touch.Phase == TouchPhase.Ended) End(touch);
        }
    }

    /// <summary>Forgets the fingers that are down now: lifting them does nothing.</summary>
    internal static void Forget() => presses.Clear();

    internal static void Reset()
    {
        Forget();
        TouchUp.Listeners = null;
    }

    private static void Begin(Touch touch)
    {
        if (Pointers.IsOverUi(touch.Id) || Camera.Main is not { } camera) return;

        var picked = Picker.At(camera.ScreenToWorld(touch.Position));
        presses.Add(new Press(touch.Id, touch.Position, picked, Fingers: 1));
        for (var i = 0; i < presses.Count; i++) presses[i] = presses[i] with { Fingers = Math.Max(presses[i].Fingers, presses.Count) };
        if (picked != null && presses.Count == 1 && picked.GetComponent<Touchable>() is { IsActive: true } thing) Guard.Run(thing.Touch);
    }

    private static void End(Touch touch)
    {
        if (Take(touch.Id) is not { } press || Pointers.IsOverUi(touch.Id) || Camera.Main is not { } camera) return;

        var (picked, world) = (press.Picked, camera.ScreenToWorld(touch.Position));
        // The player touched a thing that is gone by now, and didn't mean the floor behind it.
        if (!ReferenceEquals(picked, null) && !picked.IsActive) return;

        var isTap = press.Fingers == 1 && !Pointer.IsDrag(press.Start, touch.Position);
        if (isTap && picked != null && picked.GetComponent<Tappable>() is { IsActive: true } thing) Guard.Run(thing.Tap);
        Guard.Tell(TouchUp.Listeners, new Gesture(press.Fingers, world, picked, isTap));
    }

    private static Press? Take(int finger)
    {
        foreach (var press in presses)
        {
            if (press.Finger != finger) continue;
            presses.Remove(press);
            return press;
        }
        return null;
    }
}
