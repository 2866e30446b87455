namespace KeepTheLamp.Tests;

/// <summary>Registers the game's components before the first test, so that templates can use them.</summary>
[SetUpFixture]
public sealed class KnowTheGame
{
    [OneTimeSetUp]
    public void Learn() => ComponentTypes.Add(typeof(GlobalConfig).Assembly);
}
