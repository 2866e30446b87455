namespace KeepTheLamp;

/// <summary>Everything that can be hit: the living, the dead, doors and walls.</summary>
public interface IAttackableObject
{
    /// <summary>What is aimed at.</summary>
    SceneObject target { get; }

    void OnReceiveHitInfo(HitInfoData hitInfo);

    /// <summary>Nothing hurts it any more, so nobody aims at it.</summary>
    bool IsDead();
}
