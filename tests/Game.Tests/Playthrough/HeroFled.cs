namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Ends whatever the bot was doing in a building: it has run out of it, and is on the map.</summary>
public sealed class HeroFled : Exception;
