namespace KeepTheLamp;

/// <summary>Draws a number of the animator by lot.</summary>
public sealed class AnimationSetRandomIntValue : AnimationTask
{
    public string paramaterName = "";
    public int min;
    public int max;

    /// <summary><see cref="max"/> itself may be drawn.</summary>
    public bool inclusive;

    protected override void Tell(Animator animator) => animator.SetInt(paramaterName, Dice.Range(min, inclusive ? max + 1 : max));
}
