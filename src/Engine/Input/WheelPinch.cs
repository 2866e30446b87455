namespace KeepTheLamp.Engine;

/// <summary>
/// Lets the mouse wheel zoom, by two imaginary fingers on the screen: turning it away from the player spreads them, towards the player
/// closes them.
/// </summary>
internal sealed class WheelPinch
{
    private const int FirstFinger = -1;
    private const int SecondFinger = -2;
    private const float PixelsPerNotch = 10;
    private const float StartApart = 400;
    private const int FramesToLift = 12;

    private Vector2 center;
    private float apart;
    private float notches;
    private int restingFor = FramesToLift;

    public static bool IsPinch(int finger) => finger < Input.Mouse;

    public void Turn(List<Touch> touches, float wheel, Vector2 at)
    {
        if (wheel == 0 && restingFor >= FramesToLift) return;

        notches += wheel;
        restingFor = wheel == 0 ? restingFor + 1 : 0;
        var first = touches.FindIndex(static touch => touch.Id == FirstFinger);
        if (first < 0)
        {
            // A pinch is measured from where the fingers come down, so they move only from the next frame on.
            (center, apart) = (at, StartApart);
            touches.Add(new Touch(FirstFinger, Place(-1), Vector2.Zero, TouchPhase.Began));
            touches.Add(new Touch(SecondFinger, Place(1), Vector2.Zero, TouchPhase.Began));
            return;
        }
        apart = MathF.Max(apart + notches * PixelsPerNotch, 0);
        var phase = restingFor >= FramesToLift ? TouchPhase.Ended : notches == 0 ? TouchPhase.Still : TouchPhase.Moved;
        notches = 0;
        touches[first] = Moved(touches[first], Place(-1), phase);
        touches[first + 1] = Moved(touches[first + 1], Place(1), phase);
    }

    private static Touch Moved(Touch touch, Vector2 to, TouchPhase phase) => new(touch.Id, to, to - touch.Position, phase);

    private Vector2 Place(int side) => center + new Vector2(side * apart / 2, 0);
}
