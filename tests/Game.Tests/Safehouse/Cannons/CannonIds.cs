namespace KeepTheLamp.Tests;

/// <summary>The five kinds of cannons: a gatling gun, a gun, a rocket launcher, a boxing glove and a bow.</summary>
public static class CannonIds
{
    public const string Hailstorm = "Cannon01", FullStop = "Cannon02", NewYear = "Cannon03", Doorman = "Cannon04", Needle = "Cannon05";
}
