namespace KeepTheLamp;

/// <summary>How a cannon fights.</summary>
public enum CannonKind { Gatling = 1, Gun, Rocket, Fist, Bow }
