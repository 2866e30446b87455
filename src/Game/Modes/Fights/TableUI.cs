namespace KeepTheLamp;

/// <summary>A table on which a weapon can be repaired, a few times.</summary>
public sealed class TableUI : Component, IInteractiveable
{
    /// <summary>How many more repairs it lasts for. Its room counts them.</summary>
    public int usesLeft;

    public float InteractiveRange => 1.5f;

    public bool IsPlayUseInteractiveItemAnimation => false;

    public void Interactive(SceneObject user) => UIMgr.Instance.Open<RepairUI>().TellHowLongItLasts(usesLeft);
}
