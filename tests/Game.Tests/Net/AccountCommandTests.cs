using Google.Protobuf;
using Pb;

namespace KeepTheLamp.Tests.Net;

/// <summary>Answers that only a server elsewhere gives.</summary>
public sealed class AccountCommandTests : LoggedInTest
{
    [Test]
    public void The_older_command_renames_the_hero_too()
    {
        Exchange(() => ServerDataMgr.Instance.OnRpgChangeNameRequest("ann"),
            GameConst.RpgChangeNameRequest, new RpgChangeNameResponse { Name = "Ann", Times = 2 });

        var hero = HeroMgr.Instance.HeroDataInfo;
        Assert.That((hero.playerName, hero.changeNameTimes), Is.EqualTo(("Ann", 2)));
    }

    [Test]
    public void The_server_can_say_that_playing_time_is_over()
    {
        Exchange(ServerDataMgr.Instance.HeroAttributeReq, GameConst.HeroAttributeRequest, new HeroAttributeResponse { IsGameOver = 1 });

        Assert.That(GameVariable.GameOverReason, Is.EqualTo(1));
    }

    private void Exchange(Action ask, short command, IMessage answer)
    {
        var server = new MadeUpServer();
        game.WaitForServer();
        Web.ConnectTo(server);
        ask();
        game.WaitUntil(() => server.IsAsked);
        server.Answer(new GameResponseFrame(0, command, answer.ToByteArray()).ToBytes());
        game.WaitForServer();
    }
}
