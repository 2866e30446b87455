namespace KeepTheLamp;

/// <summary>Succeeds if the zombie's command is of a certain kind.</summary>
public sealed class IsCanRunZombieCommand : ActorTask<ZombieObjectHolder>
{
    public ZombieCommandArgBD.COMMAND_TYPE runCommandType;

    protected override TreeStatus OnUpdate() => SuccessIf(holder.CurrentCommand?.commandType == runCommandType);
}
