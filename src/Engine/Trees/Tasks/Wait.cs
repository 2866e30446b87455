namespace KeepTheLamp.Engine.Trees;

/// <summary>Succeeds after some game time.</summary>
internal sealed class Wait : TreeTask
{
    public float seconds;

    /// <summary>When this is set, each wait has a random length between <see cref="seconds"/> and this.</summary>
    public float upTo;

    private Deadline deadline;

    protected override void OnStart() => deadline = Deadline.In(upTo > seconds ? Dice.Range(seconds, upTo) : seconds);

    protected override TreeStatus OnUpdate() => deadline.HasCome ? TreeStatus.Success : TreeStatus.Running;
}
