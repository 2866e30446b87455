namespace KeepTheLamp.Engine;

/// <summary>Cuts off the objects below this one: they can be seen and touched only within its rectangle.</summary>
public sealed class Mask : Component;
