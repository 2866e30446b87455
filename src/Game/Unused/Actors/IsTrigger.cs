namespace KeepTheLamp;

/// <summary>Succeeds when a variable of the tree is true, and resets it at the end of the frame.</summary>
public sealed class IsTrigger : TreeTask
{
    public Shared<bool> trigger;

    protected override TreeStatus OnUpdate()
    {
        if (trigger.Value) Tree.StartRoutine(ClearAfterFrame());
        return SuccessIf(trigger.Value);
    }

    private IEnumerator<Wait> ClearAfterFrame()
    {
        yield return Wait.EndOfFrame;
        trigger.Value = false;
    }
}
