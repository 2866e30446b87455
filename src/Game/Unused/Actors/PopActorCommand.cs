namespace KeepTheLamp;

/// <summary>
/// Makes the latest command the current one, and copies its values into variables for the other tasks. Without a command the hero stands
/// idle.
/// </summary>
public sealed class PopActorCommand : TreeTask
{
    public Shared<SceneObject> aimTarget;
    public Shared<Vector2> aimPosV2;
    public Shared<float> localRangeVariable;
    public Shared<ObjectTemplate> itemPrefab;
    public Shared<bool> isPlayUseInteractiveItemAnimation;

    private readonly ActorCommand idle = new() { type = ActorCommand.TYPE.IDEL };

    protected override TreeStatus OnUpdate()
    {
        var command = Tree.GetVariable<Stack<ActorCommand>>(PlainVariables.commandStack) is { Count: > 0 } waiting ? waiting.Pop() : idle;
        Tree.SetVariable(PlainVariables.currentCommand, command);
        Tree.SetVariable(PlainVariables.newCommandArriveTrigger, false);
        aimTarget.Value = command.aimTarget;
        aimPosV2.Value = command.aimPosV2;
        localRangeVariable.Value = command.localRangeVariable;
        itemPrefab.Value = command.itemPrefab;
        isPlayUseInteractiveItemAnimation.Value = command.isPlayUseInteractiveItemAnimation;
        return TreeStatus.Success;
    }
}
