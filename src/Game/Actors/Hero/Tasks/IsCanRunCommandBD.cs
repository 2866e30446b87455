namespace KeepTheLamp;

/// <summary>Succeeds while the hero's command is of this kind.</summary>
public sealed class IsCanRunCommandBD : HeroTask
{
    public PlayerCommandArgBD.COMMAND_TYPE runCommandType;

    protected override TreeStatus OnUpdate() => SuccessIf(holder.CurrentCommand?.commandType == runCommandType);
}
