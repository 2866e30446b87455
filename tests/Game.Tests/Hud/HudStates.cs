using KeepTheLamp.Tests.ScreenCheck;

namespace KeepTheLamp.Tests;

public static class HudStates
{
    [ScreenState]
    public static void SurvivalHud(LoggedInGame game)
    {
        game.NewRun().OnDay(12, hour: 22).Equipped().EnterWithHud();
        var player = Current.Player;
        player.property.SubBlood(player.property.maxBlood / 3);
        player.property.SubEnergy(190);
        player.AddBuffVo(
            new BuffVo
            {
                buffID = GlobalConfig.BUFF_ID_NO_ENERGY,
                durationTime = 7200,
                finishTime = Current.Run.date.secondFromStart + 5400,
            });
    }

    [ScreenState]
    public static void SurvivalHud_Shooting(LoggedInGame game)
    {
        game.NewRun().Equipped().EnterWithHud().Press(Key.Digit3);
        game.Press(Key.Q);
        var ahead = Tools.Instance.GetPlayer()!.Position + new Vector2(3, 0);
        MetaPrefabPath.instance.GetTemplate(ActorIds.Neighbour)!.Copy().Transform.Position = ahead;
        game.Press(Key.Space);
    }

    [ScreenState]
    public static void SurvivalHud_BadlyHurt(LoggedInGame game)
    {
        game.NewRun().EnterWithHud();
        Current.Vitals.currentBlood = 20;
        game.Hold(Key.D);
        game.Step(1);
    }

    [ScreenState]
    public static void SurvivalHud_FallingAsleep(LoggedInGame game)
    {
        game.NewRun().EnterWithHud();
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_SHOW_SLEEP_EFFECT);
        game.Step(2);
    }

    [ScreenState]
    public static void SurvivalHud_AllAtOnce(LoggedInGame game)
    {
        PutNoticeBoard(game.NewRun().Equipped().EnterEmptyRoom());
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOW_INTERPHONE_TIPS, QuillBoxFacade.I18N.GetText("Hud_Sleep"));

        var zombie = MetaPrefabPath.instance.GetTemplate(ActorIds.Neighbour)!.Copy();
        zombie.Transform.Position = Tools.Instance.GetPlayer()!.Position + new Vector2(4, 0);
        var bar = Resources.Load<ObjectTemplate>("Prefab/Actor/Enemey/Common/Confused/confuse_all")!.Copy<ConfusedBar>(zombie);
        bar.Transform.LocalPosition = new Vector2(0, 2.2f);
        bar.SetFloowActor(zombie.Transform);
        bar.SetProgress(0.6f);
    }

    [ScreenState]
    public static void SettingDialog(LoggedInGame game) => game.NewRun().EnterWithHud().Press(Key.Escape);

    [ScreenState]
    public static void BuffInfoDialog(LoggedInGame game) => LookAtBuff(game, GlobalConfig.BUFF_ID_NO_ENERGY);

    [ScreenState]
    public static void BuffInfoDialog_Lasting(LoggedInGame game) => LookAtBuff(game, GlobalConfig.BUFF_NPC_KILLER);

    [ScreenState]
    public static void GameLoseDialog(LoggedInGame game) => game.NewRun().OnDay(3).EnterWithHud().Die();

    [ScreenState]
    public static void GameLoseDialog_ForDiamonds(LoggedInGame game) =>
        game.NewRun().Owning(diamonds: 620).OnDay(124, 17).EnterWithHud().Die();

    [ScreenState]
    public static void GameLoseDialog_AfterWonNight(LoggedInGame game)
    {
        game.NewRun().OnDay(10);
        Current.Run.AddPass();
        game.WaitForServer();
        DFGameMgr.Instance.SleepThroughTheDay();
        game.OnDay(124, 17).EnterWithHud().Die();
    }

    [ScreenState]
    public static void GameLoseDialog_Sharing(LoggedInGame game)
    {
        GameLoseDialog(game);
        game.Tap("GameLoseDialog/Corner/ShareInfoBtn");
    }

    [ScreenState]
    public static void GameLoseDialog_OverTitle(LoggedInGame game)
    {
        GameLoseDialog_ForDiamonds(game);
        game.RestartAfterCrash();
        game.Tap("Title/Menu/Game/Begin");
        game.Step(1);
    }

    [ScreenState]
    public static void GameLoseDialog_AfterWonNightOverTitle(LoggedInGame game)
    {
        GameLoseDialog_AfterWonNight(game);
        game.RestartAfterCrash();
        game.Tap("Title/Menu/Game/Begin");
        game.Step(1);
    }

    [ScreenState]
    public static void DiamondConfirmDialog(LoggedInGame game)
    {
        GameLoseDialog_ForDiamonds(game);
        game.Press(Key.R);
    }

    [ScreenState]
    public static void NewTipUI_WayHome(LoggedInGame game)
    {
        game.NewRun().EnterWithHud();
        Current.Map.player.x += Current.Map.player.x < 12 ? 9 : -9;
        game.Press(Key.H);
    }

    [ScreenState]
    public static void NewTipUI_CarriedHome(LoggedInGame game)
    {
        game.NewRun().EnterWithHud();
        (Current.Vitals.currentBlood, Current.Vitals.currentHungry) = (5, 0);
        game.Press(Key.H);
    }

    [ScreenState]
    public static void SurvivalHud_at_a_door(LoggedInGame game)
    {
        game.NewRun().EnterBuilding("Apartment_1");
        var door = SceneObject.FindAll<SceneDoorStuff>().MinBy(door => door.Transform.Position.X)!;
        game.PutHeroAt(new Vector2(door.Transform.Position.X - 1, SceneMgr.Instance.StartPos.Y)).Step(1.5f);
    }

    [ScreenState]
    public static void NpcBar(LoggedInGame game) => PutNpcBar(game.NewRun().EnterWithHud());

    [ScreenState]
    public static void NpcBar_with_words(LoggedInGame game)
    {
        var (bar, _) = PutNpcBar(game.NewRun().EnterWithHud());
        bar.SceneObject.Parent!.GetComponentBelow<NPCTipsBar>()!.ShowTips("One more step and I stop being polite.");
        game.Step(0.4f);
    }

    internal static (NPCInteractiveBar Bar, NPCActorVo Npc) PutNpcBar(LoggedInGame game)
    {
        var node = Resources.Load<ObjectTemplate>("Prefab/Actor/Parts/NpcFollowNode")!.Copy<ActorFollowNode>();
        node.target = Tools.Instance.GetPlayer();
        var (bar, npc) = (node.SceneObject.GetComponentBelow<NPCInteractiveBar>()!, new NPCActorVo { npcMetaID = ActorIds.Dough });
        bar.Initialize(npc);
        bar.Show();
        game.Step(0.3f);
        return (bar, npc);
    }

    internal static SceneObject PutNoticeBoard(LoggedInGame game)
    {
        TestGame.StandIn("Board", """
            <Object name="HouseUpgradeBtn" layer="GameScene">
              <BoxCollider size="1,3" isTrigger="true"/><Touchable/><Object name="IconMark"/>
            </Object>
            """);
        var board = Resources.Load<ObjectTemplate>("Board")!.Copy();
        (board.Name, board.Transform.Position) = ("HouseUpgradeBtn", Tools.Instance.GetPlayer()!.Position);
        game.Step(1.1f);
        return board;
    }

    internal static void LookAtBuff(LoggedInGame game, string buffID, bool isNewRun = true)
    {
        if (isNewRun) game.NewRun();
        game.Owning(diamonds: 100).EnterWithHud();
        Current.Player.AddBuffVo(new BuffVo { buffID = buffID });
        game.Step(0.5f);
        game.Press(Key.F1 + game.Find("Status/Buffs").Children.Count - 1);
        game.Step(0.5f);
    }
}
