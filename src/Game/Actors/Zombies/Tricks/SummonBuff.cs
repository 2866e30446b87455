namespace KeepTheLamp;

/// <summary>A boss's helper that drops dead when its time is up.</summary>
public sealed class SummonBuff : Component
{
    /// <summary>In seconds.</summary>
    public float baseTime;

    /// <summary>It gets up to <see cref="ranAddMaxTime"/> more.</summary>
    public bool isRandomTime;

    public float ranAddMaxTime;

    protected override void OnStart() =>
        After(baseTime + (isRandomTime ? Dice.Range(0f, ranAddMaxTime) : 0), GetComponent<ZombieObjectHolder>()!.DropDead);
}
