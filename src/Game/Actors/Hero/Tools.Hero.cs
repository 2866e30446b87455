namespace KeepTheLamp;

public sealed partial class Tools
{
    // Rows of the tips that say why something can't be used now
    private const int HealthyTip = 6, FedTip = 7, RestedTip = 13, WrongModeTip = 17, NotAtHomeTip = 18, WrongPlaceTip = 19;

    /// <summary>Puts one of the three heroes into the scene as the one who is played. The camera follows him.</summary>
    public SceneObject CreatePlayer(int index, Vector2 place)
    {
        var template = QuillBoxFacade.RES!.GetRes<ObjectTemplate>($"Prefab/Actor/Player/PlayerCharacter_{index}", logError: true)!;
        var player = template.Copy(localPosition: place);
        if (GlobalConfig.IsStoryMode) HeroMgr.Instance.HeroEntity = player;
        else Current.Player.PlayerEntity = player;

        CameraFollow.Main?.FollowOnly(player.Transform);
        return player;
    }

    /// <summary>Another hero goes on with the run. In a building he takes the place of the old one at once.</summary>
    public void ChangePlayer(int index)
    {
        if (index is < GlobalConfig.CHARACTER_DAVID or > GlobalConfig.CHARACTER_COACH || GlobalConfig.IsStoryMode) return;

        if (!Scenes.Current.Contains(GlobalConfig.SCENE_MAP))
        {
            var old = GetPlayer();
            if (old == null || old.SceneObject.Name == $"PlayerCharacter_{index}") return;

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

    /// <summary>Whether it would do any good now. If not, the player is told why.</summary>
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
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when !GlobalConfig.IsSurvival => WrongModeTip,
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when !CheckIsSafeHouseScene() => NotAtHomeTip,
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when !CheckIsSafeHouseInDoor(offset: 1) => WrongPlaceTip,
            ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE when Home.IsUnderAttack => Home.NotNowTip,
            _ => null,
        };
    }
}
