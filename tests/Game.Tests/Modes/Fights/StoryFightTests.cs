using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Modes.Fights;

public sealed class StoryFightTests : LoggedInTest
{
    private static CombatMgr Fight => CombatMgr.Instance;

    [TestCase("1_1", TestName = "Bare hands clear the ninth floor")]
    [TestCase("2_5", TestName = "A boss is felled")]
    [TestCase("1_2", TestName = "The clock runs out")]
    [TestCase("1_3", TestName = "The exit is reached")]
    [TestCase("5_2", TestName = "The exit is reached at the left end")]
    [TestCase("1_5", TestName = "Somebody is found")]
    [TestCase("2_4", TestName = "The list is ticked off")]
    public void With_the_advised_power_a_place_is_won(string place)
    {
        game.EnterPlace(place);
        Assert.That(new Bot(game).WinPlace());
        game.WaitForServer();
        Assert.That(game.Server.The<StoryHero>().cleared, Is.EqualTo(Fight.SelectMapIndex + 1));
    }

    [TestCase("1_3", Key.D, TestName = "On the upper floor")]
    [TestCase("2_3", Key.D, TestName = "In the street to the right")]
    [TestCase("5_2", Key.A, TestName = "In the street to the left")]
    public void The_exit_can_be_used_as_far_as_he_can_run_on(string place, Key onwards)
    {
        game.EnterPlace(place).EmptyOfTheDead().StandAt(All<SceneExitSign>()[0]);
        game.Hold(onwards);
        for (var tenths = 0; tenths < 40; tenths++)
        {
            game.Step(0.1f);
            Assert.That(All<RockerFuncView>()[0].targetSprite.SceneObject.IsActive, $"after {tenths} tenths of a second");
        }
        game.Release(onwards);
        game.Press(Key.E);
        game.Step(0.1f);
        Assert.That(Questing.IsDecided);
    }

    [TestCase("1_5", TestName = "Nobody to be found")]
    [TestCase("2_4", TestName = "Nothing to be found")]
    public void A_list_without_entries_is_won_at_once(string place)
    {
        game.ReadyFor(place);
        var row = Fight.GetCurrentCheckPointInfo()!;
        (row.pass_1, row.pass_2) = ([], []);
        game.EnterStory();

        game.WaitFor("CombatWinUI");
    }

    [Test]
    public void Who_just_stands_there_is_left_alone_at_first_and_falls_before_the_clock_runs_out(
        [Values("1_2", "1_9", "2_6", "3_4", "4_1", "4_8", "5_8")] string place)
    {
        game.EnterPlace(place);
        game.Step(seconds: 3);
        Assert.That(Current.Hero.Hp, Is.EqualTo(Current.Hero.maxHp), "Nobody waits in the room where he begins");

        game.WaitUntil(() => Questing.IsDecided, "The end", seconds: Fight.GetCurrentCheckPointInfo()!.pass_3);
        game.Step(seconds: Fight.GetCurrentCheckPointInfo()!.pass_3);
        Assert.That((GlobalConfig.JustLost, Fight.IsWin), Is.EqualTo((true, false)), "A fallen hero does not win by waiting");
    }

    [Test]
    public void Against_the_clock_the_dead_still_come_when_the_time_is_nearly_up([Values("1_2", "5_8")] string place)
    {
        game.EnterPlace(place);
        var seconds = Fight.GetCurrentCheckPointInfo()!.pass_3;
        GameVariable.InvincibleTime = seconds;
        var lastVisit = 0;
        for (var second = 0; second < seconds - 2; second++)
        {
            game.Step(seconds: 1);
            foreach (var enemy in Enemies.Where(enemy => FloorsUp(enemy) == 0 && Distance(enemy) < 2).ToList())
            {
                enemy.DropDead();
                lastVisit = second;
            }
        }
        Assert.That(lastVisit, Is.GreaterThan(seconds - 20));
    }

    [Test]
    public void A_bite_from_behind_tells_a_newcomer_how_to_turn([Values] bool isFromBehind)
    {
        game.EnterPlace("1_1");
        var (hero, biter) = (HeroMgr.Instance.HeroEntity!.GetComponent<PlayerObjectHolder>()!, Enemies.First());
        hero.TurnTo(hero.Transform.Position.X + (isFromBehind ? -1 : 1));
        hero.BrainBD.Tree.SendEvent(nameof(BDConfig.EVENT.RECEIVE_HIT_INFO),
            new HitInfoData { attacker = biter.SceneObject, attackValue = 1 });

        Assert.That(All<ActorTipsBar>().Single().msgTF.text.StartsWith("Behind me"), Is.EqualTo(isFromBehind));
    }

    [Test]
    public void A_win_counts_once_and_what_was_found_goes_home()
    {
        game.EnterPlace("1_4").EmptyOfTheDead().Open(All<BoxUI>()[0]);
        var (wins, diamonds, place) = (0, Current.Account.diamond, Fight.GetCurrentCheckPointInfo()!);
        var found = ItemMgr.Instance.GetCombatItemList().Values.First();
        var paid = place.award.Concat(place.F_award).Where(one => one.id == found.id).Sum(one => one.count);
        var owned = game.Server.The<StoryBag>().items.GetValueOrDefault(found.id);
        DelegateMgr.Instance.combatWin.Add(() => wins++);

        Fight.CombatFinish(isWin: true, canRevive: true);
        Fight.CombatFinish(isWin: true, canRevive: true);
        Fight.CombatFinish(isWin: false, canRevive: false);
        game.WaitForServer();

        Assert.That((wins, GlobalConfig.JustLost, Current.Account.diamond), Is.EqualTo((1, false, diamonds + place.diamond)));
        Assert.That(game.Server.The<StoryBag>().items[found.id], Is.EqualTo(owned + paid + found.count));
    }

    [Test]
    public void The_way_on_is_offered_only_after_the_closing_talk()
    {
        game.EnterPlace("1_1");
        EntityMgr.Instance.KillAllZombies();
        var wayOn = All<GameSceneUI>()[0].goWinBtn.SceneObject;
        game.WaitFor("GameTalkUI");
        Assert.That(wayOn.IsActive, Is.False);

        UIMgr.Instance.CloseUI(nameof(GameTalkUI));
        game.Step(0.5f);
        game.Press(Key.Enter);
        game.Step(0.5f);
        Assert.That(Sight.IsOpen("CombatWinUI"), Is.False, "A key that was meant for the talk leaves no box behind.");

        game.Press(Key.Enter);
        game.WaitFor("CombatWinUI");
    }

    [Test]
    public void The_goal_counts_the_dead_that_are_left()
    {
        game.EnterPlace("1_1");
        var left = EntityMgr.Instance.Zombies.Count - 1;
        EntityMgr.Instance.Kill(EntityMgr.Instance.Zombies.Take(1));

        game.WaitUntil(() => All<TaskRoot>()[0].tasks[1].text == $"Still standing: {left}");
    }

    [Test]
    public void Whoever_falls_by_himself_shows_no_damage()
    {
        game.EnterPlace("1_5");
        var shown = new List<int>();
        DelegateMgr.Instance.playHpChange.Add((damage, _, _, _) => shown.Add(damage));
        EntityMgr.Instance.KillAllZombies();
        game.WaitUntil(() => EntityMgr.Instance.Zombies.Count == 0);

        Assert.That(shown, Is.Empty);
    }

    [Test]
    public void Only_the_death_of_whoever_is_to_be_found_loses_the_fight_and_for_good()
    {
        game.EnterPlace("1_5");
        EntityMgr.Instance.KillAllZombies();
        game.WaitUntil(() => EntityMgr.Instance.Zombies.Count == 0);
        Assert.That(Questing.IsDecided, Is.False);

        All<NPCObjectHolder>()[0].DropDead();
        game.WaitFor("CombatLoseUI");
    }

    [Test]
    public void Nobody_begins_to_talk_again_behind_the_victory()
    {
        game.EnterPlace("1_5");
        var jangle = All<NPCObjectHolder>()[0];
        jangle.TellStory();
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(GameTalkUI)));

        UIMgr.Instance.CloseUI(nameof(GameTalkUI));
        game.Win();
        jangle.TellStory();
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(GameTalkUI)), Is.False);
    }

    [Test]
    public void The_keys_strike_change_the_weapon_and_eat()
    {
        game.EnterPlace("1_4").Step(seconds: 1);
        var hero = Current.Hero;
        var body = Tools.Instance.GetPlayerObjectHolder()!.animator;
        var resting = body.ClipName;
        game.Press(Key.Space);
        game.Step(0.1f);
        Assert.That(body.ClipName, Is.Not.EqualTo(resting), "a blow");

        game.Step(seconds: 1);
        game.Press(Key.Digit3);
        game.Step(seconds: 1);
        hero.Hp = 1;
        game.Press(Key.Digit5);
        game.Step(seconds: 3);
        game.Press(Key.Digit5);
        game.Step(seconds: 3);
        Assert.That(HeroMgr.Instance.WeaponId, Is.EqualTo(HeroMgr.Instance.GetWeaponList().Keys.Last()));
        Assert.That(hero.Hp, Is.GreaterThan(1));
        Assert.That(ItemMgr.Instance.GetUsedItems()[Stages.Buns], Is.EqualTo(1), "the second bun has to wait");
    }

    [Test]
    public void A_weapon_gives_a_sign_before_it_is_worn_out()
    {
        game.EnterPlace("1_4").Step(seconds: 1);
        game.Press(Key.Digit2);
        game.Step(seconds: 1);
        var hero = Tools.Instance.GetPlayerObjectHolder()!;
        var weapon = HeroMgr.Instance.WeaponInHand!;
        var bar = game.Find<Image>("FireBtn/Wear/Fill");
        var (sound, tips) = (bar.color, All<ActorTipsBar>().Single());
        weapon.LeftUseTime = weapon.lastring / 4 + 2;
        hero.Weapon!.DropWeaponDurabilityAndBullet(hasTarget: true);
        Assert.That((bar.color, tips.msgTF.text.StartsWith("This is nearly")), Is.EqualTo((sound, false)));

        for (var blows = 0; blows < 2; blows++) hero.Weapon.DropWeaponDurabilityAndBullet(hasTarget: true);
        Assert.That((bar.color == sound, tips.msgTF.text.StartsWith("This is nearly")), Is.EqualTo((false, true)));
    }

    [Test]
    public void He_limps_when_badly_hurt_and_a_blow_that_does_nothing_shows_nothing()
    {
        game.EnterPlace("1_1");
        var (hero, numbers) = (Tools.Instance.GetPlayerObjectHolder()!, 0);
        DelegateMgr.Instance.playHpChange.Add((_, _, _, _) => numbers++);
        Bite(invincibleSeconds: 5);
        Assert.That(numbers, Is.Zero);

        Current.Hero.Hp = Current.Hero.maxHp / 5 + 1;
        game.Step();
        Assert.That(hero.animator.GetBool("isWeak"), Is.False);
        Bite(invincibleSeconds: 0);
        Assert.That((numbers, hero.animator.GetBool("isWeak")), Is.EqualTo((1, true)));

        void Bite(float invincibleSeconds)
        {
            GameVariable.InvincibleTime = invincibleSeconds;
            hero.BrainBD.Tree.SendEvent(nameof(BDConfig.EVENT.RECEIVE_HIT_INFO),
                new HitInfoData { attacker = Enemies.First().SceneObject, attackValue = 1 });
            game.Step();
        }
    }

    [Test]
    public void A_table_mends_twice_and_is_whole_again_in_the_next_fight()
    {
        FightScreens.RepairUI(game);
        game.Press(Key.Enter);
        var weapon = HeroMgr.Instance.GetWeaponList().Values.First();
        Assert.That(weapon.LeftUseTime, Is.EqualTo(weapon.lastring));

        game.Step(seconds: 1);
        game.UseTable();
        game.Press(Key.Digit3);
        game.Press(Key.Enter);
        game.Step(0.1f);
        Assert.That(All<TableUI>(), Is.Empty);

        game.EnterStory().WaitUntil(() => All<TableUI>().Count == 1, "The table");
    }

    [Test]
    public void More_of_the_dead_come_only_once_the_door_is_open_and_only_so_many()
    {
        game.EnterPlace("2_6").EmptyOfTheDead().Step(seconds: 9);
        Assert.That(Enemies, Is.Empty);

        var upstairs = All<RoomController>().Last();
        var born = new HashSet<ZombieObjectHolder>();
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.OPEN_ROOM_DOOR, upstairs.Transform.Position);
        for (var second = 0; second < 45; second++)
        {
            game.Step(seconds: 1);
            born.UnionWith(Enemies);
        }
        Assert.That(born.Count(enemy => enemy.bornRoom == upstairs.SceneObject), Is.EqualTo(4));
    }
}
