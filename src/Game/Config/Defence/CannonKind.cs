namespace KeepTheLamp;

/// <summary>The kinds of cannons, which differ in how they shoot.</summary>
public enum CannonKind { Gatling = 1, Gun, Rocket, Fist, Bow }
