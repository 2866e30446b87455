namespace KeepTheLamp;

/// <summary>Succeeds when the actor's current command has a certain type.</summary>
public sealed class IsActorCommand : TreeTask
{
    public ActorCommand.TYPE type;

    protected override TreeStatus OnUpdate() => SuccessIf(Tree.GetVariable<ActorCommand>(PlainVariables.currentCommand)?.type == type);
}
