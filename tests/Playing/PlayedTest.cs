namespace KeepTheLamp.Engine.Tests;

/// <summary>Base of tests that need a game. Each test gets a new one, which is open before the set-up of the test's class.</summary>
public abstract class PlayedTest
{
    protected TestGame game;

    [SetUp]
    public void OpenGame() => game = new TestGame();

    [TearDown]
    public void CloseGame() => game.Dispose();
}
