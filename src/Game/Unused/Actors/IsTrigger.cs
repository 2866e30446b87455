namespace KeepTheLamp;

/// <summary>A variable has been set. It stays so for the rest of the frame in which this sees it.</summary>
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
