namespace KeepTheLamp;

// Creates and changes the hero, and finds out which items the hero can use.
public sealed partial class Tools
{
    // The numbers of the tips that say why something can't be used now
    private const int HealthyTip = 6, FedTip = 7, RestedTip = 13, WrongModeTip = 17, NotAtHomeTip = 18, WrongPlaceTip = 19;

    /// <summary>Makes the player's hero in the scene. The camera follows him.</summary>
    public SceneObject CreatePlayer(int index, Vector2 place)
    {
        var template = QuillBoxFacade.RES!.GetRes<ObjectTemplate>($"Prefab/Actor/Player/PlayerCharacter_{index}", logError: true)!;
        var player = template.Copy(localPosition: place);
        if (GlobalConfig.IsStoryMode) HeroMgr.Instance.HeroEntity = player;
        else Current.Player.PlayerEntity = player;

        CameraFollow.Main?.FollowOnly(player.Transform);
        return player;
    }

    /// <summary>Changes the run to another hero. In a building, the new one replaces the old one at once.</summary>
    public void ChangePlayer(int index)
    {
        if (index is < GlobalConfig.CHARACTER_DAVID or > GlobalConfig.CHARACTER_COACH || GlobalConfig.IsStoryMode) return;

        if (!Scenes.Current.Contains(GlobalConfig.SCENE_MAP))
        {
            var old = GetPlayer();
            if (old == null || old.SceneObject.Name == $"PlayerCharacter_{index}") return;

            // Everything that belongs to the old hero ends as if he had died.
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED);
            CreatePlayer(index, old.Position);
            DelegateMgr.Instance.preChangeRole.Send(index);
            old.SceneObject.Destroy();
        }

        VoManger.instance.ChangePlayer(index);
        DelegateMgr.Instance.changeRole.Send(index);
        VoManger.instance.Save();
    }

    public void StopMove()
    {
        var hero = GetPlayerObjectHolder();
        if (hero != null) hero.BrainBD?.Stop();
    }

    /// <summary>Whether using an item would help now. If not, the player is told why.</summary>
    public bool CheckCanUseItem(ItemVo itemVo)
    {
        var reasons = itemVo.meta?.effect.Select(effect => WhyNotNow(effect.type)).ToList() ?? [];
        if (reasons.Count == 0 || reasons.Contains(null)) return true;

        TipsMgr.Instance.OpenTipOfRow(reasons[0]!.Value);
        return false;
    }

    private int? WhyNotNow(ITEM_EFFECT_TYPE effect)
    {
        var vitals = Current.Vitals;
        return effect switch
        {
            ITEM_EFFECT_TYPE.HEALTH or ITEM_EFFECT_TYPE.ADD_HP_PERCENTAGE when vitals.currentBlood >= vitals.maxBlood =>
                HealthyTip,
            ITEM_EFFECT_TYPE.FOOD or ITEM_EFFECT_TYPE.ADD_HUNGER_PERCENTAGE when vitals.currentHungry >= vitals.maxHungry =>
                FedTip,
            ITEM_EFFECT_TYPE.STAMINA or ITEM_EFFECT_TYPE.ADD_ENENGY_PERCENTAGE when vitals.currentEnergy >= vitals.maxEnergy =>
                RestedTip,
            // The flare that calls a boss: it is thrown outside the safe house, in its yard.
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when !GlobalConfig.IsSurvival => WrongModeTip,
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when !CheckIsSafeHouseScene() => NotAtHomeTip,
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when !CheckIsSafeHouseInDoor(offset: 1) => WrongPlaceTip,
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when Home.IsUnderAttack => Home.NotNowTip,
            _ => null,
        };
    }
}
