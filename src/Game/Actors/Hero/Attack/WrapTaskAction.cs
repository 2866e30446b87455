namespace KeepTheLamp;

/// <summary>The task of the hero's tree that runs one of the shared steps of <see cref="RealTaskFacade"/>.</summary>
public sealed class WrapTaskAction : TreeTask
{
    public string id = "";

    private RealTaskActionBase? action;

    protected override void OnAwake()
    {
        action = RealTaskFacade.Instance.GetAction(id);
        action?.Initialize(GetComponent<PlayerObjectHolder>()!);
    }

    protected override void OnStart() => action?.OnStart();

    protected override TreeStatus OnUpdate() => action?.OnUpdate() ?? TreeStatus.Failure;
}
