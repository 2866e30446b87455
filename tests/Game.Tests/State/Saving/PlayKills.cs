/*
 * Run plays one sitting with the seeds 1, 2, 3 and so on until it has enough kills. Play lets the
 * bot act while Watch, hung on the game's Stepped event, notes the condition and now and then
 * copies the data folder; the play itself goes on undisturbed. Only when it has ended is each copy
 * put in place and the game started from it. The condition then found is looked up in the history
 * as one whole text, so whatever Condition mentions must neither get lost nor be doubled.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Modes;
using KeepTheLamp.Tests.Modes.Defence;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>
/// Kills the game at random moments while the bot plays. What is found after the next start must have been true at some moment
/// before, down to the last wound: so nothing is doubled and nobody is healed. How long ago that was is what the kill has cost.
/// </summary>
public static class PlayKills
{
    /// <summary>
    /// The average in seconds: the pause is drawn evenly between 0 and twice this, 30.
    /// </summary>
    private const double BetweenKills = 15;

    private static readonly Dictionary<string, Action<LoggedInGame, Bot>> sittings = new()
    {
        ["a city"] = (game, bot) =>
        {
            game.NewRun().Enter(GlobalConfig.SCENE_MAP);
            bot.LiveInTheCity();
        },
        ["a defence night"] = (game, bot) =>
        {
            game.BeforeNight(5).Carrying(Goods.Bread, 5).EnterNight();
            bot.Defend();
        },
        ["the runway"] = (game, bot) =>
        {
            game.WithAllParts().Carrying(Goods.Bat, 6).Carrying(Goods.Tin, 20).Enter(GlobalConfig.SCENE_AIRPORT);
            bot.ThrowTheSwitch();
            bot.HoldTheRunway();
        },
        ["the story"] = (game, bot) =>
        {
            game.ReadyFor("2_3").EnterStory();
            bot.WinPlace();
        },
    };

    public static IEnumerable<string> Sittings => sittings.Keys;

    /// <returns>For each kill what is wrong, or none; and how many seconds of play it has cost.</returns>
    public static List<(string? Fault, double Lost)> Run(string sitting, int kills)
    {
        var results = new List<(string? Fault, double Lost)>();
        // A seed can end before it has given all its kills, as when the hero dies. If 10 are
        // wanted and seed 1 gives 7, seed 2 is asked for 3.
        for (var seed = 1; results.Count < kills; seed++) results.AddRange(Play(sitting, seed, kills - results.Count));
        return results;
    }

    private static List<(string? Fault, double Lost)> Play(string sitting, int seed, int kills)
    {
        using var game = new LoggedInGame();
        // An entry of history stands for a stretch of unchanged condition, and Until is its last
        // moment. In left are the copied folders with the time of each copy.
        var (history, left) = (new List<(string Condition, double Until)>(), new List<(string Folder, double Time)>());
        var (random, next) = (new Random(seed), 0.0);
        // The game's dice and the times of the kills both follow from the seed, so that a reported
        // fault can be played again.
        Dice.Seed(seed);
        game.Stepped += Watch;
        try
        {
            sittings[sitting](game, new Bot(game) { Habits = Habits.Good });
        }
        catch (Exception end) when (end is HeroDied or HeroFled or OperationCanceledException)
        {
            // The next seed begins anew.
        }
        // Must come before the restarts below, whose steps would otherwise enter the history and
        // make further copies.
        game.Stepped -= Watch;
        return left.ConvertAll(kill =>
        {
            game.RestartAfterCrash(() =>
            {
                // Move demands that its target doesn't exist.
                Directory.Delete(App.DataFolder, recursive: true);
                Directory.Move(kill.Folder, App.DataFolder);
            });
            var found = Condition(game);
            // Takes the latest moment with this condition, so the cost is the smallest that fits.
            // Without a match the result is the default tuple, whose Condition is null.
            var moment = history.FindLast(moment => moment.Condition == found);
            return moment.Condition == null
                ? ($"In {sitting} with seed {seed}, {kill.Time:0} s after the start, the player finds what he never had:\n  {found}\n"
                    + $"He had\n  {history.Find(later => later.Until >= kill.Time).Condition}", 0)
                : ((string?)null, Math.Max(0, kill.Time - moment.Until));
        });

        void Watch()
        {
            var (now, condition) = (Time.RealNow, Condition(game));
            // An unchanged condition takes the place of its last entry, which moves Until forward
            // instead of adding a line for each step.
            if (history is [.., var last] && last.Condition == condition) history.RemoveAt(history.Count - 1);
            history.Add((condition, now));
            if (now < next || !SceneMgr.Instance.IsCombateScene()) return;

            // Drawn afresh after each copy. As next begins at 0, the first copy is made as soon as
            // the game is in a combat scene.
            next = now + 2 * BetweenKills * random.NextDouble();
            // Lets the writing end first, so that the copy holds whole files and the test measures
            // what had been saved by then.
            SaveFile.FinishWriting();
            left.Add((Copy(App.DataFolder), now));
            // Breaks off the bot's play from within a step; Play catches this exception as a
            // normal end.
            if (left.Count == kills) throw new OperationCanceledException();
        }
    }

    /// <summary>All that a player would mind losing, or like to have twice.</summary>
    private static string Condition(LoggedInGame game)
    {
        var server = game.Server;
        var (story, hero, gold) = (server.The<StoryBag>(), server.The<StoryHero>(), server.The<Purse>().gold);
        // While this holds, health, food and stamina are read from LiveAttributes instead of
        // Vitals, so that borrowed strength isn't taken for the player's own.
        var isStrengthLent = GlobalConfig.IsDefenceNight && !DFGameMgr.Instance.IsWin;
        int[] body = isStrengthLent ? GameVariable.LiveAttributes : [Vitals.currentBlood, Vitals.currentHungry, Vitals.currentEnergy];
        // Bag and storage box are counted together, by kind and in the order of the ids, so moving
        // goods between them or splitting a stack changes nothing. From the bag only what comes
        // from the city counts.
        var goods = Bag.Where(item => item.fromScene == ItemVo.FromCity).Concat(Current.Run.storageBox.itemVoList)
            .GroupBy(item => item.metaID, item => (item.num, item.durability)).OrderBy(same => same.Key)
            .Select(same => $"{same.Sum(item => item.num)} {same.Key} ({same.Sum(item => item.durability)})");
        // Takes in the actors of all buildings, whatever health they have left. Their number and
        // the sum of their blood go into the text, so an enemy that is healed or comes back shows.
        var dead = Current.Map.allBuildingVoList
            .SelectMany(building => building.allActiveCreateStuffList.Concat(building.allPassiveCreateStuffList))
            .OfType<ActorVo>().ToList();

        return $"health {body[0]}, food {body[1]}, stamina {body[2]}, {Current.Run.date.secondFromStart} s, {dead.Count} actors with "
            + $"{dead.Sum(actor => actor.blood)} health, {Current.Account.diamond} diamonds, {Current.Account.coins} coins, {gold} gold, "
            + $"level {hero.level} and {hero.experience}, {story.items.Values.Sum()} story items, {story.weapons.Count} weapons, "
            + string.Join(", ", goods);
    }

    private static string Copy(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("killed").FullName;
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            // The path relative to the folder is kept, so files in subfolders end up in the same
            // place within the copy.
            var target = Path.Combine(copy, Path.GetRelativePath(folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        return copy;
    }
}
