namespace KeepTheLamp;

/// <summary>What an actor is to do next, and to whom.</summary>
public abstract class ActorCommandArgBasic
{
    /// <summary>The two ends of a patrol.</summary>
    public readonly Vector2[] patrolRyange = new Vector2[2];

    /// <summary>The end that the patrol is walking to.</summary>
    public int patrolIndex;

    public abstract Vector2 TargetPosV3 { get; }

    public abstract bool IsHaveCommandTarget { get; }
}
