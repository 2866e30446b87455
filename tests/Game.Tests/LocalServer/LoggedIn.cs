namespace KeepTheLamp.Tests.LocalServer;

/// <summary>Tests of the server that begin with a new player who has just logged in.</summary>
public abstract class LoggedIn
{
    private protected TestClock clock;
    private protected Line line;

    [SetUp]
    public void LogIn()
    {
        clock = new TestClock();
        line = new Line();
        line.LogIn();
    }

    [TearDown]
    public void HangUp()
    {
        line.Dispose();
        clock.Dispose();
    }
}
