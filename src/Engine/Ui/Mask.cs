namespace KeepTheLamp.Engine;

/// <summary>What hangs on this object can be seen and touched only within its rectangle.</summary>
public sealed class Mask : Component;
