namespace KeepTheLamp;

/// <summary>A repair table in a fight of the story mode, which can be used a few times.</summary>
public sealed class TableUI : Component, IInteractiveable
{
    /// <summary>How many more repairs it allows.</summary>
    public int usesLeft;

    public float InteractiveRange => 1.5f;

    public bool IsPlayUseInteractiveItemAnimation => false;

    public void Interactive(SceneObject user) => UIMgr.Instance.Open<RepairUI>().TellHowLongItLasts(usesLeft);
}
