namespace KeepTheLamp;

/// <summary>Lets a light flicker like a flame.</summary>
public sealed class Flicker : Component, IOnCanvas
{
    /// <summary>The lowest opacity. The highest is 1.</summary>
    public float weakest = 0.7f;

    public float seconds = 1.7f;

    private Graphic light;
    private float start;

    protected override void OnStart()
    {
        light = GetComponent<Graphic>()!;
        start = Dice.Range(0f, seconds);
    }

    protected override void OnFrame()
    {
        var wave = 0.6f * Waves.At(start, seconds) + 0.4f * Waves.At(start, seconds * 0.37f);
        light.Alpha = weakest + (1 - weakest) * (wave + 1) / 2;
    }
}
