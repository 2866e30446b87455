/*
 * Plays a new game through a fight, a meal and a trade, then restarts it and compares the state
 * with the one before. Play holds this whole path and takes any bot, and the tests differ in the
 * game that they prepare: its language, or a server whose answers have lost their command. The
 * parts measure progress by the diary and by what Sight shows.
 */
using System.Text;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>
/// The bot plays the first day. Each part goes on until its goal is reached, so the test doesn't depend on random things.
/// </summary>
public sealed class FirstDayTests
{
    private const int EnoughToTrade = 40;

    [TestCase(GlobalConfig.I18N_EN)]
    [TestCase(GlobalConfig.I18N_ZH)]
    public void A_new_player_learns_loots_and_trades_and_finds_all_as_he_left_it(string language)
    {
        using var game = new LoggedInGame(language) { ShowsNewPacks = true };
        Play(new Bot(game));
    }

    [Test]
    public void A_server_may_leave_out_which_command_it_answers()
    {
        using var game = new LoggedInGame();
        // The wrapper passes each request on to the game's own server and changes the answer on
        // its way back.
        Web.ConnectTo(new ServerWithoutCommands(game.Server));
        Play(new Bot(game));
    }

    public static void Play(Bot bot)
    {
        bot.BeginFirstRun();
        var livedToTell = bot.Survive(() =>
        {
            KillLootAndWear(bot);
            Eat(bot);
            Trade(bot);
            bot.Leave();
            bot.AnswerDialogs();
        });
        Assert.That(livedToTell, bot.Diary.LastSteps);
        // Taken after the dialogs are answered and before the restart, so that nothing the bot
        // does changes the state in between.
        var left = Everything();

        bot.Restart();
        bot.Continue();

        Assert.That(Everything(), Is.EqualTo(left));
    }

    private static void KillLootAndWear(Bot bot)
    {
        // The diary may already have such entries, so the goal is one more than now: after two
        // kills noted, a third is needed. The words must match the beginnings of the notes that
        // the skills write.
        var (kills, chests) = (bot.Diary.Count("has killed"), bot.Diary.Count("finds"));
        bot.Scavenge(until: () =>
            bot.Diary.Count("has killed") > kills && bot.Diary.Count("finds") > chests && Bag.Exists(item => item.isWear));
    }

    private static void Eat(Bot bot)
    {
        // A meal alone isn't enough. If he were full, eating couldn't raise the value that is
        // compared below.
        bot.Scavenge(until: () => Eating.MealFor(Eating.Food) != null && Vitals.currentHungry < Vitals.maxHungry);
        var before = Vitals.currentHungry;
        bot.Eat(Eating.Food);
        Assert.That(Vitals.currentHungry, Is.GreaterThan(before));
    }

    private static void Trade(Bot bot)
    {
        // ToList settles the houses and their order before the first journey, so that moving about
        // doesn't disturb the loop.
        foreach (var house in Map.allBuildingVoList.Where(Living.HasTrader).OrderBy(Travelling.StepsTo).ToList())
        {
            // Clothes being worn don't count as goods to pay with. Ten things worth 4 each make 40
            // and are enough.
            bot.Scavenge(until: () =>
                Bag.Where(item => !item.isWear).Sum(item => item.num * TradeItemData.WorthOfOne(item)) >= EnoughToTrade);
            bot.TravelTo(house);
            // A house without a trader, or a trader with whom no deal is made, leads on to the
            // next house.
            if (Trading.NearestTrader is { } trader && bot.TradeWith(trader)) return;
        }
        throw bot.Stuck("Nobody would trade");
    }

    /// <summary>
    /// The records are turned into JSON text because text keeps the state of this moment, while the
    /// records themselves go on changing.
    /// </summary>
    private static string[] Everything() =>
    [
        Scenes.Current,
        Current.Hero.playerName,
        .. new IJsonSerializable[] { Survivor, Run, Map }
            .Select(record => Encoding.UTF8.GetString(JsonFields.TakeNotes(record).ToJson().WrittenSpan)),
    ];

    /// <summary>Writes 0 over every answer in place of its command.</summary>
    private sealed class ServerWithoutCommands(HttpMessageHandler server) : DelegatingHandler(server)
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            var response = await base.SendAsync(request, cancel);
            // Other requests pass unchanged, as just the answers to POST are parsed as frames of
            // the game.
            if (request.Method != HttpMethod.Post) return response;

            var answer = GameResponseFrame.Parse(await response.Content.ReadAsByteArrayAsync(cancel));
            response.Content = new ByteArrayContent((answer with { CommandId = 0 }).ToBytes());
            return response;
        }
    }
}
