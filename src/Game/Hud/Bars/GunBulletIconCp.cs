namespace KeepTheLamp;

/// <summary>Shows how many rounds the hero's gun has. In the story mode, it is how often the gun can still be used.</summary>
public sealed class GunBulletIconCp : Component
{
    public Sprite icon;
    public WorldText numTF;

    private MetaWeaponInfo? weapon;
    private int? shown;

    private static bool IsSuitFiring => IronmanMgr.Instance.isWearIronSuit
        && VoManger.instance.ironManVo.GetBullet(Current.Run.playerCharacterType) > 0;

    /// <param name="meta">The weapon; null in the story mode.</param>
    public void Initialize(MetaWeaponInfo? meta)
    {
        weapon = meta;
        OnFrame();
    }

    protected override void OnCreate()
    {
        if (GlobalConfig.IsDefenceNight) Tools.Instance.ChangeLayer(SceneObject, GlobalConfig.LAYER_ACTORUI, cascade: true);
    }

    protected override void OnFrame()
    {
        icon.SceneObject.SetActive(!IsSuitFiring);
        numTF.SceneObject.SetActive(!IsSuitFiring);
        if (CountRounds() is { } rounds && rounds != shown) UpdateNum(rounds);
    }

    protected override void OnInactive() => weapon = null;

    private int? CountRounds()
    {
        if (GlobalConfig.IsStoryMode) return HeroMgr.Instance.WeaponInHand?.LeftUseTime;
        return weapon == null ? null : Current.Player.GetBagNoDurabilityItemNumByMetaID(weapon.bulletMetaID);
    }

    private void UpdateNum(int num)
    {
        shown = num;
        numTF.text = num < 1 ? $"<color=red>{num}</color>" : $"{num}";
        icon.color = num < 1 ? DurableProgress.RED_COLOR : Color.White;
    }
}
