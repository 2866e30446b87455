namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>Story mode: the hero has mended a weapon at a workbench.</summary>
    public readonly Signal useTableNotify = new();
}
