namespace KeepTheLamp.Tests.Actors;

/// <summary>A bare floor between two walls, with the hero in its middle and the real controls before it.</summary>
public sealed class Yard
{
    public const float HalfWidth = 20;

    private const string Scene = """
        <Scene>
          <Object name="Helper"><QuillBoxInitHelper/></Object>
          <Object name="Main Camera"><Camera size="5.5" background="#2e4f59"/><CameraFollow/></Object>
          <Object name="Floor" layer="PhysicStaicBlock" position="0,-0.6"><BoxCollider size="50,1"/></Object>
          <Object name="Left" layer="PhysicStaicBlock" tag="Wall" position="-20.5,2"><BoxCollider size="1,5"/></Object>
          <Object name="Right" layer="PhysicStaicBlock" tag="Wall" position="20.5,2"><BoxCollider size="1,5"/></Object>
          <Use template="Prefab/GUI/SceneUI/SurvivalHud"/>
        </Scene>
        """;

    private readonly LoggedInGame game;

    public Yard(LoggedInGame game, int hero = GlobalConfig.CHARACTER_DAVID, int mode = GlobalConfig.MODE_SURVIVAL)
    {
        this.game = game.NewRun();
        Current.Map.CurrentEnterBuildVo = new BuildingVo { metaBuildingType = "School" };
        TestGame.StandIn("Scenes/Yard", Scene);
        game.Enter("Yard");
        if (mode == GlobalConfig.MODE_STORY) Modes.Fights.Stages.FightWithoutEnd();
        else GlobalConfig.GameMode = mode;
        GameVariable.IsAutoSelectTarget = false;
        Tools.Instance.CreatePlayer(hero, Vector2.Zero);
        game.Step(1);
    }

    public static PlayerVo Player => Current.Player;

    public static PlayerObjectHolder Hero => Tools.Instance.GetPlayerObjectHolder()!;

    public static float X => Hero.Transform.Position.X;

    /// <summary>Puts a weapon into one of the three weapon slots, and its ammunition into the bag.</summary>
    public static ItemVo Pack(string weapon, int slot = 0, int rounds = 60)
    {
        if (MetaWeaponInfo.Of(weapon) is { isShootBullet: true } gun && rounds > 0)
            VoManger.instance.AddItemToBag(gun.bulletMetaID, rounds);
        return Wear(weapon, 1, Player.weaponList, slot);
    }

    /// <summary>Puts an item into one of the four slots for food and things to throw.</summary>
    public static ItemVo KeepAtHand(string item, int count, int slot = 0) => Wear(item, count, Player.useableItemList, slot);

    /// <summary>Puts a zombie into the yard. It neither moves nor bites unless it is awake.</summary>
    public ZombieObjectHolder Put(float x, int blood = 10_000, bool isAwake = false, string kind = ActorIds.Neighbour)
    {
        var template = Resources.Load<ObjectTemplate>(MetaPrefabPath.instance.GetPath(kind)!)!;
        var zombie = template.Copy(localPosition: new Vector2(x, 0)).GetComponent<ZombieObjectHolder>()!;
        if (GlobalConfig.IsStoryMode) zombie.entityInfo = new ZombiesInfo { HP = blood };
        game.Step();
        zombie.vo!.blood = zombie.vo.maxBlood = blood;
        zombie.GetComponent<BehaviorTree>()!.enabled = isAwake;
        return zombie;
    }

    /// <summary>The hero takes up the weapon, and can use it when this returns.</summary>
    public ItemVo Arm(string weapon, int rounds = 60)
    {
        var item = Pack(weapon, 0, rounds);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, 0);
        game.Step(0.1f + MetaWeaponInfo.Of(weapon)!.coolDown);
        return item;
    }

    private static ItemVo Wear(string id, int count, ItemVo?[] slots, int slot)
    {
        VoManger.instance.AddItemToBag(id, count);
        var item = slots[slot] = Player.bagList.FindLast(item => item.metaID == id)!;
        (item.isWear, item.wearIndex) = (true, slot);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
        DelegateMgr.Instance.updateOldWeaponInfo.Send();
        DelegateMgr.Instance.updateOldItemInfo.Send();
        return item;
    }
}
