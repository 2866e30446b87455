namespace KeepTheLamp;

/// <summary>Lets a zombie that floats down with an umbrella land: it loses the umbrella and begins to walk.</summary>
public sealed class DFCheckDownFloor : Component, ICollisionEnter
{
    private const float FoldSeconds = 0.3f;

    public void OnCollisionEnter(Collider other)
    {
        GetComponent<ZombieObjectHolder>()!.IsInAir = false;
        GetComponent<Body>()!.gravityScale = 1;
        if (SceneObject.Find("Brolly") is { } brolly) brolly.Transform.TweenScaleX(0, FoldSeconds).Then(brolly.Destroy);
        Destroy();
    }
}
