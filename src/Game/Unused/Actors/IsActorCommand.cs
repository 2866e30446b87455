namespace KeepTheLamp;

/// <summary>The current command is of this type.</summary>
public sealed class IsActorCommand : TreeTask
{
    public ActorCommand.TYPE type;

    protected override TreeStatus OnUpdate() => SuccessIf(Tree.GetVariable<ActorCommand>(PlainVariables.currentCommand)?.type == type);
}
