namespace KeepTheLamp;

/// <summary>The task of the hero's tree that runs one of the shared steps of <see cref="RealTaskFacade"/>.</summary>
public sealed class WrapTaskAction : TreeTask
{
    public string id = "";

    private RealTaskActionBase? mActionTask;

    protected override void OnAwake()
    {
        mActionTask = RealTaskFacade.Instance.GetAction(id);
        mActionTask?.Initialize(GetComponent<PlayerObjectHolder>()!);
    }

    protected override void OnStart() => mActionTask?.OnStart();

    protected override TreeStatus OnUpdate() => mActionTask?.OnUpdate() ?? TreeStatus.Failure;
}
