namespace KeepTheLamp.Tests;

/// <summary>Before the first test: templates may use the components of the game.</summary>
[SetUpFixture]
public sealed class KnowTheGame
{
    [OneTimeSetUp]
    public void Learn() => ComponentTypes.Add(typeof(GlobalConfig).Assembly);
}
