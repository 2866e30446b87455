namespace KeepTheLamp;

/// <summary>Somebody in the dark who walks to and fro, stops to listen, and thinks of something else.</summary>
public sealed class Wanderer : Component, IOnCanvas
{
    /// <summary>Pixels a second.</summary>
    public float speed = 12;

    /// <summary>To both sides of where the template put it.</summary>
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
