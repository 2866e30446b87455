namespace KeepTheLamp;

/// <summary>Lets a new zombie begin to walk when it touches the floor. One that has come through the air loses its umbrella.</summary>
public sealed class DFCheckDownFloor : Component, ICollisionEnter
{
    private const float FoldSeconds = 0.3f;

    public void OnCollisionEnter(Collider other)
    {
        GetComponent<ZombieObjectHolder>()!.IsInAir = false;
        GetComponent<Body>()!.gravityScale = 1;
        if (SceneObject.Find("Brolly") is { } umbrella) umbrella.Transform.TweenScaleX(0, FoldSeconds).Then(umbrella.Destroy);
        Destroy();
    }
}
