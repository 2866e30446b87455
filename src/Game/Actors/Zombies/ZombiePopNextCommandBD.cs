namespace KeepTheLamp;

/// <summary>Begins the zombie's next command. Without one it is idle.</summary>
public sealed class ZombiePopNextCommandBD : ActorTask<ZombieObjectHolder>
{
    public ZombieBrainBD brain;

    private readonly ZombieCommandArgBD idle = new() { commandType = ZombieCommandArgBD.COMMAND_TYPE.IDEL };

    protected override TreeStatus OnUpdate()
    {
        holder.CurrentCommand = brain.PopAndRunNextCommand() ?? idle;
        return TreeStatus.Success;
    }
}
