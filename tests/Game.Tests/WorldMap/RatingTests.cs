namespace KeepTheLamp.Tests.WorldMap;

public sealed class RatingTests : LoggedInTest
{
    [Test]
    public void A_player_is_asked_for_a_rating_only_once()
    {
        MapScreens.AskVoteDialog(game);
        game.Step(0.4f);
        game.Tap("AskVoteDialog/CancelBtn");
        game.OpenMap();

        Assert.That(OnTheMap.IsOpen(nameof(AskVoteDialog)), Is.False);
    }
}
