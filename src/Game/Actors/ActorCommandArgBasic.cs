namespace KeepTheLamp;

/// <summary>Base of the commands for actors: what to do next, and the target.</summary>
public abstract class ActorCommandArgBasic
{
    /// <summary>The two ends of a patrol.</summary>
    public readonly Vector2[] patrolRyange = new Vector2[2];

    /// <summary>The index of the end to which the patrol is walking.</summary>
    public int patrolIndex;

    public abstract Vector2 TargetPosV3 { get; }

    public abstract bool IsHaveCommandTarget { get; }
}
