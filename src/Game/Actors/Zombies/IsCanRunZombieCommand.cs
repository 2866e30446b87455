namespace KeepTheLamp;

/// <summary>The zombie's command is of this kind.</summary>
public sealed class IsCanRunZombieCommand : ActorTask<ZombieObjectHolder>
{
    public ZombieCommandArgBD.COMMAND_TYPE runCommandType;

    protected override TreeStatus OnUpdate() => SuccessIf(holder.CurrentCommand?.commandType == runCommandType);
}
