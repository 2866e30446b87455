namespace KeepTheLamp;

/// <summary>Everything that can be hit: actors, doors, barricades, cannons and parts of the house.</summary>
public interface IAttackableObject
{
    /// <summary>The object at which attackers aim.</summary>
    SceneObject target { get; }

    void OnReceiveHitInfo(HitInfoData hitInfo);

    /// <summary>Whether it is dead or destroyed, so that attackers look for another target.</summary>
    bool IsDead();
}
