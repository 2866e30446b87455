/*
 * Follows bosses over the map, the street and the safe house: when they come, how they chase and
 * what they carry from one place to the next. BeginRun gives each test a new run, then PutBoss or
 * the calendar adds a boss to the map's list. On entering a scene, tests wait until Fighting finds
 * the zombie that shares the boss's bossVo, since it comes some time after the hero. The screen
 * state at the top stands apart and sets up a street with burning oil.
 */
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.WorldMap.OnTheMap;

namespace KeepTheLamp.Tests.WorldMap;

public sealed class BossTests : LoggedInTest
{
    /// <summary>If houses keep bosses out from this level on, none does.</summary>
    private const int NoHousesLevel = 99;

    [ScreenState]
    public static void StreetScene_burning_oil(LoggedInGame game)
    {
        game.NewRun().OnDay(4, hour: 21).EnterStreet().Step(0.1f);
        SceneObject.FindAll<ZombieObjectHolder>().ForEach(zombie => zombie.SceneObject.Destroy());
        var hero = Tools.Instance.GetPlayer()!.Position;
        // With no speed the chef stays 5.5 units away and throws instead of closing in.
        Actors.CorridorTest.Put(ActorIds.HeadChef, hero.X + 5.5f, hero.Y).speedMultiple = 0;
        game.WaitUntil(() => SceneObject.FindAll<ChiefSkillBullet>().Any(), "The pot");
        // The hero moves off only once the pot is in the air, so that it doesn't land on him.
        game.PutHeroAt(hero - new Vector2(4, 0));
        game.WaitUntil(() => SceneObject.FindAll<MolotovFire>().Any(fire => fire.IsActive), "The oil");
    }

    [SetUp]
    public void BeginRun() => game.NewRun();

    [Test]
    public void Each_day_brings_one_boss_and_only_the_first_of_them_is_shown()
    {
        game.OnDay(10).OpenMap(new(9, 5)).Step(3);
        Assert.That(Map.bossList, Has.Count.EqualTo(2));
        Assert.That(Map.bossList[0].metaID, Is.EqualTo(ActorIds.Dustman));
        // The second boss is drawn from two, so either will do.
        Assert.That(Map.bossList[1].metaID, Is.AnyOf(ActorIds.Bricklayer, ActorIds.OrganGrinder));
        Assert.That(SceneObject.FindAll<BossBanner>(), Has.Count.EqualTo(1));
        Assert.That(Camera.Main!.View.Contains(BigMapUtils.GetTileCenterPos(Map.bossList[0].Tile)));
        // While the boss is shown, a blocker lies over the middle of the screen and catches taps.
        Assert.That(Canvases.ObjectAt(App.ScreenSize / 2)?.Name, Is.EqualTo("Blocker"));
        game.Press(Key.Escape);
        game.Press(Key.Tab);
        Assert.That(QBDialogManger.Instance.GetOpenUICount() + UIMgr.Instance.GetOpenUICount(), Is.Zero, "Keys open nothing meanwhile");

        game.Step(6);
        Assert.That(SceneObject.FindAll<BossBanner>(), Is.Empty);
        Assert.That(Camera.Main.View.Contains(Logic.player.Transform.Position));

        // A dead boss stays in the list, so the count is still 2, but it gets no figure on the
        // map. The view isn't locked either, as nothing new is to be shown.
        Map.bossList[0].bossVo.blood = 0;
        game.OpenMap();
        Assert.That((Map.bossList.Count, SceneObject.FindAll<BigMapBoss>().Count, Logic.view.IsLocked), Is.EqualTo((2, 1, false)));
    }

    [Test]
    public void A_boss_that_was_fled_from_sleeps_for_three_steps()
    {
        var boss = PutBoss(ActorIds.Dustman, new(9, 2));
        game.OpenMap(new(9, 2));

        // Lazy: the walk happens while ToList goes through it, and going through it again would
        // tap the tiles again. The hero starts on the boss's tile and moves away a row at a time.
        // The boss stays on row 2 for three steps, then follows by one row each.
        var rows = Enumerable.Range(3, 5).Select(y =>
        {
            game.TapTile(new(9, y));
            game.WaitUntil(() => Logic.IsWaiting);
            return boss.y;
        });
        Assert.That(rows.ToList(), Is.EqualTo([2, 2, 2, 3, 4]));
    }

    [Test]
    public void A_boss_follows_into_the_street_and_takes_its_wounds_back_to_the_map()
    {
        var boss = PutBoss(ActorIds.Dustman, new(9, 4));
        boss.bossVo.blood = 400;
        game.OpenMap(new(9, 6)).TapTile(new(9, 5));
        game.WaitFor("BossChaseOnDialog/FightBtn");
        game.Press(Key.Enter);
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_STREET);
        game.WaitUntil(() => Fighting(boss) != null, seconds: 6);
        game.Step(0.1f);
        Assert.That(Fighting(boss)!.vo!.blood, Is.EqualTo(400));

        // With the others gone, FindEnemy below can only come upon the boss.
        foreach (var other in SceneObject.FindAll<ZombieObjectHolder>().Where(zombie => zombie != Fighting(boss)))
            other.SceneObject.Destroy();
        var (bot, hero) = (new Bot(game), Current.Vitals);
        // Assigns from right to left, so the maximum is raised before the current blood. The hero
        // needs that much to outlast the fight.
        hero.currentBlood = hero.maxBlood = 5000;
        bot.Hold(Key.D, seconds: 20, until: () => Tools.Instance.GetPlayerObjectHolder()!.FindEnemy() != null);
        bot.Hold(Key.Space, seconds: 20, until: () => Fighting(boss)!.vo!.blood < 400);
        // Kept before he leaves, because Fighting finds nothing once the street is gone.
        var inTheStreet = Fighting(boss)!.vo!;
        SceneObject.FindAll<SceneExitSign>()[0].Interactive(Tools.Instance.GetPlayerObjectHolder()!.SceneObject);
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAP);
        game.CloseAndContinue().Step(0.1f);

        var left = Map.bossList.Single().bossVo;
        Assert.That(left.blood, Is.EqualTo(inTheStreet.blood).And.InRange(1, 399));
        // The bar shrinks with the blood: 300 of 400 gives 0.75. The cast comes before the
        // division, which would otherwise give 0.
        Assert.That(SceneObject.FindAll<BigMapBoss>().Single().bloodBar.LocalScale.X, Is.EqualTo((float)left.blood / left.maxBlood));
    }

    [Test]
    public void In_the_street_a_boss_stands_between_the_hero_and_the_way_out(
        [Values(ActorIds.Bricklayer, ActorIds.Dustman, ActorIds.Gossip, ActorIds.Biscuit)] string kind)
    {
        var boss = PutBoss(kind, Map.player.Tile);
        game.EnterStreet().Step(0.1f);
        SceneObject.FindAll<ZombieObjectHolder>().ForEach(zombie => zombie.SceneObject.Destroy());
        var hero = Tools.Instance.GetPlayer()!;

        game.Hold(Key.D);
        // As long as the boss isn't there the difference is null, which matches no range, so the
        // wait goes on. Above 0 means that it stands on the side he is walking to.
        game.WaitUntil(() => Fighting(boss)?.Transform.Position.X - hero.Position.X is > 0 and < 3, "The meeting", seconds: 20);

        Assert.That(hero.Position.X, Is.LessThan(SceneMgr.Instance.EndPos.X));
    }

    [TestCase(NoHousesLevel, ExpectedResult = true, TestName = "A boss comes two tiles an hour and into a weak house")]
    [TestCase(1, ExpectedResult = false, TestName = "A strong house keeps a boss out")]
    public bool Boss_at_home(int shelteringLevel)
    {
        // The level from which houses keep bosses out: 1 shuts this one, while 99 leaves it open.
        GameVariable.RealSafeHouseLv = shelteringLevel;
        var boss = PutBoss(ActorIds.Dustman, Map.SafeHouse!.Tile.Beside(3));
        game.EnterSafeHouse();
        List<int> stepsLeft = [];
        QuillBoxFacade.NOTIFY.AddListener<int>(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, stepsLeft.Add);

        for (var tick = 1; tick <= 3; tick++)
        {
            // Waits for each report before adding the next hour, so that two hours don't run into
            // one.
            game.WaitUntil(() => stepsLeft.Count == tick);
            Current.Run.date.AddSecond(GameDateTime.HOUS_SECOND);
        }

        // Starts three tiles off and comes two an hour: 3, then 1, then 0 rather than -1.
        Assert.That(stepsLeft, Is.EqualTo([3, 1, 0]));
        return Fighting(boss) != null;
    }

    [Test]
    public void A_boss_waits_until_the_hero_can_defend_himself_and_takes_its_music_along_when_it_dies()
    {
        GameVariable.RealSafeHouseLv = NoHousesLevel;
        var boss = PutBoss(ActorIds.Dustman, Map.SafeHouse!.Tile);
        game.EnterSafeHouse();
        DelegateMgr.Instance.onDisableUI.Send(true);
        // As long as the wait allowed below, so it is the disabled UI that keeps the boss away.
        game.Step(6);
        Assert.That(Fighting(boss), Is.Null);

        DelegateMgr.Instance.onDisableUI.Send(false);
        game.WaitUntil(() => Fighting(boss) != null, "The boss", seconds: 6);
        game.Step(1.5f);
        var sound = SoundManger.instance;
        Assert.That(Music(), Is.EqualTo(sound.bgInGameBoss));

        Fighting(boss)!.DropDead();
        game.Step(7);
        Assert.That(Music(), Is.EqualTo(sound.bgSaveHouse));

        AudioClip? Music() => sound.GetComponent<AudioSource>()!.clip;
    }

    [Test]
    public void A_boss_that_is_called_comes_before_its_day()
    {
        game.EnterSafeHouse();
        BossBanner.Show(BigMapSceneBossInitHelper.ForcePushNextBoss()!);
        Assert.That(SceneObject.FindAll<BossBanner>(), Has.Count.EqualTo(1));
        Assert.That(BigMapSceneBossInitHelper.GetNextBossInfo()!.ID, Is.EqualTo(ActorIds.Bricklayer));

        game.OpenMap();
        // The list moved on to the next boss, yet the one called is on the map, and the view is
        // locked to show it.
        Assert.That((Map.bossList.Single().metaID, Logic.view.IsLocked), Is.EqualTo((ActorIds.Dustman, true)));
    }

    /// <summary>
    /// Searched anew at each call. Null until the boss has entered the scene and again once its
    /// object is gone.
    /// </summary>
    private static ZombieObjectHolder? Fighting(BigMapActorVo boss) =>
        SceneObject.FindAll<ZombieObjectHolder>().Find(zombie => zombie.vo == boss.bossVo);
}
