namespace KeepTheLamp;

/// <summary>How the player compares with others.</summary>
public sealed class RankDataMgr : Singleton<RankDataMgr>
{
    private const string Fists = GlobalConfig.WEAPON_META_PATH + "/" + GlobalConfig.WEAPON_HAND_META;

    /// <summary>What a blow with bare hands does.</summary>
    public int GetPlayerBaseAttack()
    {
        var player = VoManger.instance.playerVo;
        var fists = Json.Read<MetaWeaponInfo>(Fists, Resources.ReadText(Fists, ".json") ?? "");
        var attack = fists.attackValue * player.property.baseAttackPercent / 100;
        return attack + player.UpAttackValue + Math.Max(0, RoundMgr.Instance.GetPlayerUpValue());
    }
}
