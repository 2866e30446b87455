namespace KeepTheLamp;

/// <summary>Lets the animation of one object end the effect of another.</summary>
public sealed class OtherCallDestroy : Component
{
    public SelfDestoryable? target;

    public void CallToDestory()
    {
        if (target != null) target.CallToDestory();
    }
}
