using System.Runtime.InteropServices;

namespace KeepTheLamp.Engine;

/// <summary>
/// Many small things that fly about for a moment: sparks, dust, scraps of card. Pairs of numbers are the least and the
/// greatest value.
/// </summary>
public sealed class Particles : SceneGraphic
{
    private static readonly List<Particles> woken = [];

    private readonly List<Particle> flying = [];

    // Nothing flies before the end of the first frame, since the object is often put in its place only after it has become active.
    private bool isFresh = true;
    private double began;
    private float due;

    /// <summary>The picture of each particle. Without one they are plain scraps of card.</summary>
    public Picture? image;

    /// <summary>How many come at once when the object becomes active.</summary>
    public int burst;

    /// <summary>How many follow in each second, for as many seconds; 0 for as long as the object is active.</summary>
    public float rate;
    public float seconds;

    /// <summary>Where they begin, around the object. In units.</summary>
    public Vector2 area;

    public Vector2 life = new(0.4f, 0.7f);

    /// <summary>Units a second, and where to: in degrees from the right, against the clock.</summary>
    public Vector2 speed = new(1f, 2f);
    public float direction = 90f;
    public float spread = 360f;

    /// <summary>Units a second more downwards in each second, and the share of speed that is lost in one.</summary>
    public float gravity;
    public float drag;

    /// <summary>Their width in units at the beginning and at the end of their life.</summary>
    public Vector2 size = new(0.12f, 0.04f);

    /// <summary>How they are turned at first, and how many degrees more in each second.</summary>
    public Vector2 angle = new(0f, 360f);
    public Vector2 spin = new(-180f, 180f);

    /// <summary>Whether flying particles move along with their object. Else they stay behind in the world.</summary>
    public bool movesAlong;

    public Color endColor = Color.White.WithAlpha(0f);

    /// <summary>Whether particles fly or are still to come, here or on the objects below.</summary>
    public bool IsAlive
    {
        get
        {
            foreach (var particles in SceneObject.GetComponentsBelow<Particles>())
                if (particles.flying.Count > 0 || particles.isFresh || particles.IsEmitting) return true;
            return false;
        }
    }

    private bool IsEmitting => rate > 0f && (seconds == 0f || Time.Now < began + seconds);

    /// <summary>Adds this many particles at once.</summary>
    public void Emit(int count)
    {
        for (var i = 0; i < count; i++) flying.Add(MakeParticle());
    }

    /// <summary>
    /// Starts the bursts of this frame's new objects. It is called at the end of the frame, when they are in their places.
    /// </summary>
    internal static void BurstWoken()
    {
        foreach (var particles in woken)
        {
            if (!particles.IsActive || !particles.isFresh) continue;

            particles.isFresh = false;
            particles.Emit(particles.burst);
        }
        woken.Clear();
    }

    protected override void OnActive()
    {
        flying.Clear();
        woken.Add(this);
        began = Time.Now;
        due = 0f;
    }

    protected override void OnInactive() => isFresh = true;

    protected override void OnFrame()
    {
        Fly();
        if (!IsEmitting) return;

        due += rate * Time.Delta;
        Emit((int)due);
        due -= MathF.Floor(due);
    }

    protected internal override void Draw(Painter painter, Color tint)
    {
        var end = tint with { A = 1f } * endColor;
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(flying))
        {
            var share = particle.Age / particle.Life;
            var width = size.X + (size.Y - size.X) * share;
            var place = Matrix3x2.CreateRotation(particle.Angle * (MathF.PI / 180f)) * Matrix3x2.CreateTranslation(particle.Place);
            if (movesAlong) place *= Transform.ToWorld;
            // A scrap stays opaque for a while before it fades.
            var shown = Color.Lerp(tint, end, share * share);
            if (image == null) painter.Fill(Square(width, particle.Slant * width), place, shown);
            else painter.Draw(image, Square(width, width * image.Size.Y / image.Size.X), place, shown, material);
        }
    }

    private static Area Square(float width, float height) => new(new Vector2(width, height) / -2f, new Vector2(width, height));

    private void Fly()
    {
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            ref var particle = ref CollectionsMarshal.AsSpan(flying)[i];
            particle.Age += Time.Delta;
            if (particle.Age >= particle.Life)
            {
                particle = flying[^1];
                flying.RemoveAt(flying.Count - 1);
                continue;
            }
            particle.Speed = particle.Speed * MathF.Max(1f - drag * Time.Delta, 0f) - new Vector2(0f, gravity * Time.Delta);
            particle.Place += particle.Speed * Time.Delta;
            particle.Angle += particle.Spin * Time.Delta;
        }
    }

    private Particle MakeParticle()
    {
        var (sin, cos) = MathF.SinCos((direction + Dice.Range(-spread, spread) / 2f) * (MathF.PI / 180f));
        var toSpace = movesAlong ? Matrix3x2.Identity : Transform.ToWorld;
        var start = new Vector2(Dice.Range(-area.X, area.X), Dice.Range(-area.Y, area.Y)) / 2f;
        return new Particle
        {
            Life = Dice.Range(life.X, life.Y),
            Place = Vector2.Transform(start, toSpace),
            // Transformed with the object, so that a mirrored one throws its sparks to the other side.
            Speed = Vector2.TransformNormal(new Vector2(cos, sin), toSpace) * Dice.Range(speed.X, speed.Y),
            Angle = Dice.Range(angle.X, angle.Y),
            Spin = Dice.Range(spin.X, spin.Y),
            Slant = Dice.Range(0.5f, 1.3f),
        };
    }

    private struct Particle
    {
        public float Age;
        public float Life;
        public Vector2 Place;
        public Vector2 Speed;
        public float Angle;
        public float Spin;

        /// <summary>The height of the scrap as a share of its width.</summary>
        public float Slant;
    }
}
