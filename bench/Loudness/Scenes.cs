using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Actors.PowerSuit;
using KeepTheLamp.Tests.Modes;
using KeepTheLamp.Tests.Modes.Defence;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.WorldMap;

namespace KeepTheLamp.Bench.Loudness;

/// <summary>What the game sounds like in one place, and how loud that may be in LUFS.</summary>
/// <param name="Prepare">Goes to that place, unheard.</param>
/// <param name="Play">What is heard and measured.</param>
internal sealed record Scene(string Name, float Softest, float Loudest, Action<LoggedInGame> Prepare, Action<LoggedInGame, Bot> Play)
{
    // In seconds.
    private const float TitleMusic = 125, OpeningFilm = 74, AWhile = 60;

    /// <summary>From the soft to the loud ones.</summary>
    public static readonly Scene[] All =
    [
        new("building, walking", -28, -24, game => game.NewRun().EnterBuilding("Apartment_1"), (_, bot) => WalkAbout(bot)),
        new("tutorial, searching", -28, -23, EnterTutorial, (_, bot) => bot.ClearBuilding()),
        new("home", -26, -22, game => game.NewRun().EnterSafeHouse(), (game, _) => game.Step(AWhile)),
        new("opening film", -26, -21, StartFilm, (game, _) => game.Step(OpeningFilm)),
        new("map", -26, -21, game => game.NewRun().OpenMap(), (game, _) => game.Step(AWhile)),
        new("title", -25, -21, _ => { }, (game, _) => game.Step(TitleMusic)),
        new("one dead, bat", -25, -18, game => EnterArena(game, Goods.Bat), (_, bot) => Fight(bot, crowd: 1)),
        new("three dead, pistol", -25, -18, game => EnterArena(game, Goods.Pistol), (_, bot) => Fight(bot, crowd: 3)),
        new("three dead, suit with beams", -25, -18,
            game => EnterArenaInSuit(game, GlobalConfig.CHARACTER_DAVID), (_, bot) => Fight(bot, crowd: 3)),
        new("three dead, heavy suit", -25, -18,
            game => EnterArenaInSuit(game, GlobalConfig.CHARACTER_COACH), (_, bot) => Fight(bot, crowd: 3)),
        new("story fight, fists", -25, -20, game => game.EnterPlace("1_1"), (_, bot) => bot.WinPlace()),
        new("first defence night, no cannons", -23, -18,
            game => game.BeforeNight(1, hasCannons: false).EnterNight(), (game, _) => game.Step(AWhile)),
        new("tenth defence night, cannons", -22, -18, game => game.BeforeNight(10).EnterNight(), (game, _) => game.Step(AWhile)),
        new("airport", -22, -18, ThrowTheSwitch, (_, bot) => bot.HoldTheRunway()),
        new("boss", -22, -18, MeetBoss, (_, bot) => bot.Kill(Sight.All<ZombieObjectHolder>().First(enemy => enemy.isBoss))),
    ];

    private static void StartFilm(LoggedInGame game)
    {
        game.Agree().Tap("Title/Menu/Game/Begin");
        game.WaitFor("Canvas/Skip");
    }

    private static void EnterTutorial(LoggedInGame game)
    {
        StartFilm(game);
        game.Tap("Canvas/Skip");
        game.WaitUntil(() => Sight.IsOpen(DialogConfig.NewUserGuideDialog), "The tutorial");
    }

    private static void WalkAbout(Bot bot)
    {
        foreach (var zombie in Sight.All<ZombieObjectHolder>()) zombie.SceneObject.Destroy();
        var end = Time.RealNow + AWhile;
        while (Time.RealNow < end) bot.Hold(Time.RealNow % 12 < 6 ? Key.D : Key.A, 3, until: () => false);
    }

    private static void EnterArena(LoggedInGame game, string weapon)
    {
        game.NewRun().Carrying(weapon).Carrying(Goods.PistolRounds, 500).EnterEmptyRoom();
        MakeTough();
    }

    private static void EnterArenaInSuit(LoggedInGame game, int hero)
    {
        game.NewRun();
        Current.Run.playerCharacterType = hero;
        game.EnterEmptyRoom();
        SuitBlowTests.PutOn(game, hero);
        MakeTough();
    }

    private static void ThrowTheSwitch(LoggedInGame game)
    {
        game.WithAllParts().Carrying(Goods.Rifle).Carrying(Goods.RifleRounds, 500).Enter(GlobalConfig.SCENE_AIRPORT);
        MakeTough();
        new Bot(game).ThrowTheSwitch();
    }

    private static void MakeTough()
    {
        const int plenty = 100_000;
        (Sight.Vitals.baseMaxBlood, Sight.Vitals.maxBlood, Sight.Vitals.currentBlood) = (plenty, plenty, plenty);
    }

    private static void Fight(Bot bot, int crowd)
    {
        for (var end = Time.RealNow + AWhile; Time.RealNow < end; bot.Wait())
        {
            if (Sight.Enemies.FirstOrDefault() is var enemy && enemy != null) bot.Kill(enemy);
            else
            {
                bot.Wait(2);
                var side = Sight.Hero.Position.X > (SceneMgr.Instance.StartPos.X + SceneMgr.Instance.EndPos.X) / 2 ? -1 : 1;
                for (var i = 0; i < crowd; i++)
                    MetaPrefabPath.instance.GetTemplate(ActorIds.Neighbour)!
                        .Copy(localPosition: Sight.Hero.Position + new Vector2(side * (4 + i), 0));
            }
        }
    }

    private static void MeetBoss(LoggedInGame game)
    {
        game.NewRun().Carrying(Goods.Pistol).Carrying(Goods.PistolRounds, 100).Carrying(Goods.Bandage, 5);
        Sight.Run.date.day = 5;
        OnTheMap.PutBoss(ActorIds.Dustman, OnTheMap.Map.player.Tile);
        game.EnterStreet();
        game.WaitUntil(() => Sight.All<ZombieObjectHolder>().Exists(enemy => enemy.isBoss), "The Dustman");
    }
}
