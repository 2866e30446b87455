namespace KeepTheLamp.Engine.Tests;

/// <summary>Each test gets a game of its own, which is open before and closed after all that the class itself sets up.</summary>
public abstract class PlayedTest
{
    protected TestGame game;

    [SetUp]
    public void OpenGame() => game = new TestGame();

    [TearDown]
    public void CloseGame() => game.Dispose();
}
