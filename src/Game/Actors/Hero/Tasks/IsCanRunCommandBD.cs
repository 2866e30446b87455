namespace KeepTheLamp;

/// <summary>Succeeds if the hero's command is of a certain kind.</summary>
public sealed class IsCanRunCommandBD : HeroTask
{
    public PlayerCommandArgBD.COMMAND_TYPE runCommandType;

    protected override TreeStatus OnUpdate() => SuccessIf(holder.CurrentCommand?.commandType == runCommandType);
}
