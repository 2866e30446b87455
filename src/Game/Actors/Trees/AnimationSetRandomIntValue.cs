namespace KeepTheLamp;

/// <summary>Sets a number of the animator to a random value.</summary>
public sealed class AnimationSetRandomIntValue : AnimationTask
{
    public string paramaterName = "";
    public int min;
    public int max;

    /// <summary>Whether <see cref="max"/> itself is possible.</summary>
    public bool inclusive;

    protected override void Tell(Animator animator) => animator.SetInt(paramaterName, Dice.Range(min, inclusive ? max + 1 : max));
}
