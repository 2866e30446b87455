namespace KeepTheLamp;

// The zombie's health and damage, which are worked out differently in each mode.
public partial class ZombieObjectHolder
{
    private static float CityFactor => RoundMgr.Instance.GetZombiesUpValue();

    private static MetaDifficultyConfig Difficulty => MetaDifficultyConfig.instance;

    /// <summary>The damage of one blow.</summary>
    public int GetAttackValue()
    {
        if (GlobalConfig.IsStoryMode) return entityInfo!.Attck;
        if (GlobalConfig.IsDefenceNight) return Utile.RoundToInt(entityInfo!.Attck * CityFactor);
        if (SpecialZombie is { sceneId: SpecialZombiesInfo.Airport } special)
            return Utile.RoundToInt(meta.attack * RoundMgr.Instance.GetAirPropertyPercent(special.zombieId, RoundMgr.AirAttack));

        return Ceil((vo?.EnhanceATKValue ?? 1) * CityFactor * AttackByDifficulty());
    }

    /// <summary>The health by the difficulty and the level of the building only.</summary>
    public static int BloodInRoom(MetaActorInfo kind, int roomLevel)
    {
        var blood = kind.blood * Difficulty.CurDiffInfo.Zombit_HP;
        // A level without factors has zeros.
        return Ceil(Difficulty.GetRoomLevelDiff(roomLevel) is { hp: > 0 } room ? room.hp * blood : blood);
    }

    private static int Ceil(float value) => (int)MathF.Ceiling(value);

    private static void GrowWithTheDays(ActorVo record)
    {
        var day = Current.Run.date.day;
        record.EnhanceHpValue = GameValueConfig.Instance.GetZombieHpEnhanceValueByDay(day);
        record.EnhanceATKValue = GameValueConfig.Instance.GetZombieATKEnhanceValueByDay(day);
    }

    private float AttackByDifficulty()
    {
        if (Difficulty.GetBoss_Diff(metaID) is { attack: > 0 } boss) return boss.attack * meta.attack;
        var attack = meta.attack * Difficulty.CurDiffInfo.Zombit_Attack;
        return Difficulty.GetRoomLevelDiff(RoomLevel) is { hp: > 0 } room ? attack * room.attack : attack;
    }

    private int FullBlood(ActorVo record)
    {
        if (GlobalConfig.IsStoryMode) return entityInfo!.HP;
        if (GlobalConfig.IsDefenceNight) return Utile.RoundToInt(entityInfo!.HP * CityFactor);
        if (SpecialZombie is { sceneId: SpecialZombiesInfo.Airport } special)
            return Ceil(meta.blood * RoundMgr.Instance.GetAirPropertyPercent(special.zombieId, RoundMgr.AirBlood));

        return Ceil(BloodInRoom(meta, RoomLevel) * record.EnhanceHpValue * CityFactor);
    }
}
