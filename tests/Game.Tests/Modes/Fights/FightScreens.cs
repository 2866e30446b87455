using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Modes.Fights;

public static class FightScreens
{
    [ScreenState]
    public static void GameScene_against_the_clock(LoggedInGame game)
    {
        game.EnterPlace("2_6").StandAt(Sight.All<BoxUI>()[0]);
        game.Press(Key.Space);
    }

    [ScreenState]
    public static void GameScene_a_find(LoggedInGame game)
    {
        game.EnterPlace("3_3").EmptyOfTheDead();
        game.Step(seconds: 9);
        game.Open(Sight.All<BoxUI>().First(box => box.isTaskBox));
        game.Step(0.3f);
    }

    [ScreenState]
    public static void GameScene_somebody_alive(LoggedInGame game) => game.EnterPlace("1_5").StandAt(Sight.All<NPCObjectHolder>()[0]);

    [ScreenState]
    public static void GameScene_the_way_out(LoggedInGame game) => game.EnterPlace("4_9").StandAt(Sight.All<SceneExitSign>()[0]);

    [ScreenState]
    public static void GameScene_in_by_the_right_door(LoggedInGame game) => game.EnterPlace("2_5").Step(seconds: 1);

    [ScreenState]
    public static void GameScene_a_weapon_nearly_worn_out(LoggedInGame game)
    {
        game.EnterPlace("1_4").Step(seconds: 1);
        game.Press(Key.Digit2);
        game.Step(seconds: 1);
        var weapon = HeroMgr.Instance.WeaponInHand!;
        weapon.LeftUseTime = weapon.lastring / 4 + 1;
        Tools.Instance.GetPlayerObjectHolder()!.Weapon!.DropWeaponDurabilityAndBullet(hasTarget: true);
        game.Step(0.3f);
    }

    [ScreenState]
    public static void SettingDialog_in_a_story_fight(LoggedInGame game) => game.EnterPlace("2_3").Press(Key.Escape);

    [ScreenState]
    public static void RepairUI(LoggedInGame game)
    {
        game.EnterPlace("2_3").EmptyOfTheDead();
        HeroMgr.Instance.GetWeaponList().Values.First().LeftUseTime = 17;
        game.StandAt(Sight.All<TableUI>()[0]);
        game.UseTable();
        game.Press(Key.Digit2);
    }

    public static LoggedInGame EmptyOfTheDead(this LoggedInGame game)
    {
        foreach (var zombie in EntityMgr.Instance.Zombies) zombie.Destroy();
        return game;
    }

    public static void UseTable(this LoggedInGame game)
    {
        game.Press(Key.E);
        game.WaitFor("RepairUI");
        game.Step(0.4f);
    }

    public static void Open(this LoggedInGame game, BoxUI box)
    {
        game.StandAt(box);
        game.Press(Key.E);
        game.WaitUntil(() => box == null, "The box's end");
    }
}
