namespace KeepTheLamp;

/// <summary>Sets a number of the animator.</summary>
public sealed class AnimationSetIntValueBD : AnimationTask
{
    public string paramaterName = "";
    public Shared<int> intValue;

    protected override void Tell(Animator animator) => animator.SetInt(paramaterName, intValue.Value);
}
