namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>A dialog or a screen has been opened or closed.</summary>
    public readonly Signal handleDialog = new();
}
