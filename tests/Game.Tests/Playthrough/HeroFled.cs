namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Thrown when the hero has run away from a building, which ends the present skill. He is on the map then.</summary>
public sealed class HeroFled : Exception;
