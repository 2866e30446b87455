namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? useTableNotify;
}
