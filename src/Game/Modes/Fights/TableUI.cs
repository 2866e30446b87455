namespace KeepTheLamp;

/// <summary>A table on which a weapon can be mended. Its room counts how often.</summary>
public sealed class TableUI : Component, IInteractiveable
{
    public float InteractiveRange => 1.5f;

    public bool IsPlayUseInteractiveItemAnimation => false;

    public void Interactive(SceneObject user) => UIMgr.Instance.Open<RepairUI>();
}
