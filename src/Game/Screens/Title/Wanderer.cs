namespace KeepTheLamp;

/// <summary>A small zombie on the title that walks to and fro, and stops now and then.</summary>
public sealed class Wanderer : Component, IOnCanvas
{
    /// <summary>Pixels a second.</summary>
    public float speed = 12;

    /// <summary>How far it walks to both sides of its place.</summary>
    public float range = 120;

    private float home;
    private float goal;
    private float rest;

    protected override void OnStart()
    {
        home = SceneObject.Rect.AnchoredPosition.X;
        goal = home;
    }

    protected override void OnFrame()
    {
        if (rest > 0)
        {
            rest -= Time.Delta;
            return;
        }
        var place = SceneObject.Rect.AnchoredPosition;
        var step = speed * Time.Delta;
        if (MathF.Abs(goal - place.X) <= step) ThinkOfSomethingElse();
        else SceneObject.Rect.AnchoredPosition = place with { X = place.X + MathF.CopySign(step, goal - place.X) };
    }

    private void ThinkOfSomethingElse()
    {
        rest = Dice.Range(1f, 5f);
        goal = home + Dice.Range(-range, range);
        Transform.LocalScale =
            Transform.LocalScale with { X = MathF.CopySign(Transform.LocalScale.X, goal - SceneObject.Rect.AnchoredPosition.X) };
    }
}
