namespace KeepTheLamp;

/// <summary>Lets a picture of the title move slowly in one direction, such as a cloud. At the end of its way it begins anew.</summary>
public sealed class Drift : Component, IOnCanvas
{
    /// <summary>Pixels a second, to the right and up.</summary>
    public Vector2 speed;

    /// <summary>How far it goes before it begins again.</summary>
    public float range = 1600;

    /// <summary>Whether it fades in at the beginning and out at the end, as smoke does.</summary>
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
