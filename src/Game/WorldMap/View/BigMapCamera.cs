namespace KeepTheLamp;

/// <summary>
/// The camera of the world map. It follows the player or a boss, until somebody drags the map, moves it by keys or turns the wheel.
/// </summary>
public sealed class BigMapCamera : Component
{
    /// <summary>How quickly the map stops after a swipe.</summary>
    private const float Friction = 6;

    /// <summary>How much of the picture, from the left, an open card leaves visible.</summary>
    private const float BesideCard = 0.58f;

    private const float ZoomPerNotch = 1.15f, ZoomHaste = 14, ScreensPerSecond = 1.3f;

    /// <summary>Half the height of the picture, in units.</summary>
    public float nearest = 3, farthest = 7;

    /// <summary>An object that is put where the camera is to go.</summary>
    public Transform spot;

    private Camera camera;
    private CameraFollow follow;
    private int? finger;
    private Vector2 velocity;
    private float wantedSize;

    /// <summary>Whether the player can't move the camera now.</summary>
    public bool IsLocked { get; set; }

    protected override void OnCreate()
    {
        (camera, follow) = (GetComponent<Camera>()!, GetComponent<CameraFollow>()!);
        wantedSize = camera.size;
    }

    protected override void OnFrame()
    {
        var seconds = Time.RealDelta;
        if (IsLocked || Time.Scale == 0) (finger, velocity) = (null, Vector2.Zero);
        else Steer(seconds);
        camera.size = float.Lerp(wantedSize, camera.size, MathF.Exp(-ZoomHaste * seconds));
    }

    // In real time, since it also moves while a card has stopped the game clock.
    protected override void OnLateFrame() => follow.Move(Time.RealDelta);

    public void BeginAt(Transform target)
    {
        follow.JumpTo(target.Position);
        Follow(target);
    }

    /// <param name="seconds">The time in which it leaves its former target.</param>
    public void Follow(Transform target, float seconds = 0)
    {
        velocity = Vector2.Zero;
        follow.RemoveAll(seconds);
        follow.Add(target, seconds);
    }

    public void LookAt(Vector2 place)
    {
        spot.Position = place;
        Follow(spot);
    }

    /// <summary>Moves the map aside if the card on the right would cover a place.</summary>
    public void KeepLeft(Vector2 place)
    {
        var covered = place.X - (camera.View.Min.X + camera.View.Size.X * BesideCard);
        if (covered > 0) LookAt(Transform.Position + new Vector2(covered, 0));
    }

    private void Steer(float seconds)
    {
        wantedSize = Math.Clamp(wantedSize * MathF.Pow(ZoomPerNotch, -Input.Wheel), nearest, farthest);
        if (seconds <= 0 || Drag(seconds)) return;

        var keys = new Vector2(Held(Key.D, Key.Right) - Held(Key.A, Key.Left), Held(Key.W, Key.Up) - Held(Key.S, Key.Down));
        velocity = Vector2.Lerp(keys * camera.View.Size.Y * ScreensPerSecond, velocity, MathF.Exp(-Friction * seconds));
        Shift(velocity * seconds);
    }

    /// <returns>Whether a finger holds the map.</returns>
    private bool Drag(float seconds)
    {
        for (var i = 0; i < Input.Touches.Count; i++)
        {
            var touch = Input.Touches[i];
            // One finger only: the wheel counts as two.
            if (touch.Phase == TouchPhase.Began && Input.Touches.Count == 1 && !Pointers.IsOverUi(touch.Id))
            {
                (finger, velocity) = (touch.Id, Vector2.Zero);
                return true;
            }
            if (touch.Id != finger) continue;

            var way = camera.ScreenToWorld(touch.Position - touch.Delta) - camera.ScreenToWorld(touch.Position);
            Shift(way);
            if (touch.Phase == TouchPhase.Ended) finger = null;
            else velocity = Vector2.Lerp(velocity, way / seconds, 0.4f);
            return true;
        }
        finger = null;
        return false;
    }

    private void Shift(Vector2 way)
    {
        if (way == Vector2.Zero) return;

        follow.RemoveAll();
        follow.JumpTo(Transform.Position + way);
    }

    private static int Held(Key key, Key other) => Input.IsHeld(key) || Input.IsHeld(other) ? 1 : 0;
}
