namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>A dialog or a screen has opened or closed.</summary>
    public readonly Signal handleDialog = new();
}
