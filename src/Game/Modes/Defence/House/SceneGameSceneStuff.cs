namespace KeepTheLamp;

/// <summary>A part of the house on a defence night, such as a workshop or a garden bed, which the zombies want to destroy.</summary>
public sealed class SceneGameSceneStuff : Component, IAttackableObject
{
    private const float FlashSeconds = 0.1f;

    /// <summary>The parts are darkened, so that the supplies in front of them are easy to see.</summary>
    private static readonly Color shade = new(0.5f, 0.48f, 0.55f);

    private SafeZoneInfo? safeZoneInfo;
    private Sprite[] sprites = [];
    private HouseDamage damage;
    private Tween? flash;

    /// <summary>The health. Blows after the destruction take it below 0.</summary>
    public int Hp { get; private set; }

    public SceneObject target => SceneObject;

    // A destroyed part loses its collider instead. By that the zombies know that they have to look for another one.
    public bool IsDead() => false;

    public void OnReceiveHitInfo(HitInfoData hit)
    {
        if (safeZoneInfo == null) return;

        var stood = Hp > 0;
        Hp -= Utile.RoundToInt(hit.attackValue * (1 - safeZoneInfo.DEF));
        DelegateMgr.Instance.onDefendInfoUpdate.Send(DefendUIUpdateType.HouseHpUpdata);
        damage.Show((float)Hp / safeZoneInfo.HP);
        if (stood && Hp <= 0) Break();
        else SoundManger.instance.PlayFX(SoundManger.FX.Hit_house, Transform.Position);
        PlayBloodChangeEffect();
    }

    protected override void OnCreate()
    {
        // Once the city is won, the hero only packs here for the next one.
        if (GameVariable.FinishGame) SceneObject.SetActive(false);
        else if (GlobalConfig.IsDefenceNight) InitComp();
    }

    private void InitComp()
    {
        safeZoneInfo = DFGameMgr.Instance.GetCurrentSafeInfo()!;
        Hp = safeZoneInfo.HP;
        sprites = [.. SceneObject.GetComponentsBelow<Sprite>()];
        OnColorChange(shade);
        damage = Resources.Load<ObjectTemplate>("Prefab/GameScene/TD/HouseDamage")!.Copy(SceneObject).GetComponent<HouseDamage>()!;
        if (GetComponent<SafeHouseFurniture>() is { } workshop) damage.ChooseHole((int)workshop.type);

        // By this tag, the zombies find their targets.
        SceneObject.Tag = GlobalConfig.TAG_WEAPON;
        SceneObject.PutOnLayer(Layers.Number(GlobalConfig.LAYER_GAMESCENE));
        DFGameMgr.Instance.AddSceneStuff(this);
    }

    private void Break()
    {
        DFGameMgr.Instance.CheckIsLose(Transform);
        GetComponent<BoxCollider>()!.enabled = false;
        SoundManger.instance.PlayFX(SoundManger.FX.BrokenDoor, Transform.Position);
        if (GetComponent<SafeHouseFurniture>() is { } furniture) BreakWorkshop(furniture);
        else if (GetComponent<SafeHouseGarden>() != null) QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.GAME_VO_GARDEN_VO_CHANGE);
    }

    private static void BreakWorkshop(SafeHouseFurniture furniture)
    {
        if (SafeHouseFurniture.GetKeyByType(furniture.type) is not { } workshop) return;

        PrestigeItemMgr.Instance.WorkShopUpgradeReq(workshop, isBreakOrFix: true, PrestigeItemMgr.Broken);
        Current.Run.SetWorkshopLevelByType(workshop, 0);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.GAME_VO_WORKSHOP_LEVEL_CHANGE);
    }

    private void PlayBloodChangeEffect()
    {
        flash?.Kill();
        flash = new Tween(this, FlashSeconds, share => OnColorChange(Color.Lerp(GameConst.BehitColor, shade, share)))
            .Rounds(3, swingBack: true);
    }

    private void OnColorChange(Color color)
    {
        foreach (var sprite in sprites) sprite.color = color;
    }
}
