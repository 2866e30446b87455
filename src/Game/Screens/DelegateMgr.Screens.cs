namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal useTableNotify = new();
}
