namespace KeepTheLamp;

/// <summary>Floats on for ever: what leaves on one side comes back on the other.</summary>
public sealed class Drift : Component, IOnCanvas
{
    /// <summary>Pixels a second, to the right and up.</summary>
    public Vector2 speed;

    /// <summary>How far it goes before it begins again.</summary>
    public float range = 1600;

    /// <summary>Comes out of nothing and goes there, as smoke does.</summary>
    public bool fades;

    private Vector2 start;
    private float way;

    protected override void OnStart()
    {
        start = SceneObject.Rect.AnchoredPosition;
        way = Dice.Range(0f, range);
        Move();
    }

    protected override void OnFrame()
    {
        way = (way + speed.Length() * Time.Delta) % range;
        Move();
    }

    private void Move()
    {
        SceneObject.Rect.AnchoredPosition = start + Vector2.Normalize(speed) * way;
        if (fades) GetComponent<Graphic>()!.Alpha = MathF.Sin(way / range * MathF.PI);
    }
}
