namespace KeepTheLamp.Tests;

/// <summary>Each test gets a game of its own, in English, with a new player at the title.</summary>
public abstract class LoggedInTest
{
    protected LoggedInGame game;

    [SetUp]
    public void OpenGame() => game = new LoggedInGame();

    [TearDown]
    public void CloseGame() => game.Dispose();
}
