namespace KeepTheLamp;

/// <summary>Lets a zombie that was called by a boss die after some time.</summary>
public sealed class SummonBuff : Component
{
    /// <summary>The time in seconds.</summary>
    public float baseTime;

    /// <summary>Whether a random time of up to <see cref="ranAddMaxTime"/> is added.</summary>
    public bool isRandomTime;

    public float ranAddMaxTime;

    protected override void OnStart() =>
        After(baseTime + (isRandomTime ? Dice.Range(0f, ranAddMaxTime) : 0), GetComponent<ZombieObjectHolder>()!.DropDead);
}
