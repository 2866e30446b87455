namespace KeepTheLamp;

/// <summary>Brings each boss into the city on its day. A dead one keeps its record, and so never comes again.</summary>
public static class BigMapSceneBossInitHelper
{
    private static Dictionary<int, List<MetaActorInfo>> BossesByDay => MetaActorConfig.instance.BossInfo;

    /// <summary>Adds to the scene and to the actors whoever belongs on the map and isn't there yet.</summary>
    /// <returns>Whether the camera now goes off to show a new one.</returns>
    public static bool TryToPutBossOnMap(List<BigMapActorBasic> actors, BigMapLogicManger logicManger)
    {
        if (GameVariable.FinishGame) return false;

        foreach (var (day, rows) in BossesByDay)
        {
            if (day > Current.Run.date.day) continue;
            // Of two that share a day, chance lets one come.
            var pair = rows.Take(2).ToList();
            if (!pair.Exists(HasCome)) GetOrCreateBossVo(GeneralUtils.GetRandomElementInList(pair)!.ID);
        }

        var isShowing = false;
        foreach (var boss in Current.Map.bossList.Where(boss => boss.IsLivingBoss && !actors.Exists(actor => actor.Vo == boss)))
        {
            if (CretaeBossActor(boss, logicManger) is not { } actor) continue;
            actors.Add(actor);
            if (!boss.isPlayedShowTimeCG && !isShowing)
            {
                actor.SceneObject.AddComponent<BigMapBossShowTime>().Play(boss.metaID, logicManger);
                isShowing = true;
            }
            boss.isPlayedShowTimeCG = true;
        }
        return isShowing;
    }

    /// <summary>Wakes the next one before its day.</summary>
    /// <returns>Its id, or none where nobody is left to come.</returns>
    public static string? ForcePushNextBoss() =>
        GameVariable.FinishGame || GetNextBossInfo() is not { } row ? null : GetOrCreateBossVo(row.ID).metaID;

    public static MetaActorInfo? GetNextBossInfo() =>
        BossesByDay.OrderBy(day => day.Key).SelectMany(day => day.Value).FirstOrDefault(row => !HasCome(row));

    public static BigMapActorVo GetOrCreateBossVo(string bossMetaID)
    {
        if (Current.Map.bossList.Find(boss => boss.metaID == bossMetaID) is { } known) return known;

        var blood = MetaActorConfig.instance.GetActorInfo(bossMetaID)!.blood;
        if (MetaDifficultyConfig.instance.GetBoss_Diff(bossMetaID).hp is > 0 and var factor)
            blood = (int)Math.Ceiling((decimal)factor * blood);
        var created = new BigMapActorVo
        {
            metaID = bossMetaID,
            x = Dice.Range(0, GlobalConfig.BIG_MAP_TILE_MAX_NUM_X),
            y = Dice.Range(0, GlobalConfig.BIG_MAP_TILE_MAX_NUM_Y),
            bossVo = new ActorVo { blood = blood, maxBlood = blood, prefabID = bossMetaID },
        };
        Current.Map.bossList.Add(created);
        return created;
    }

    private static bool HasCome(MetaActorInfo row) => Current.Map.bossList.Exists(boss => boss.metaID == row.ID);

    private static BigMapActorBasic? CretaeBossActor(BigMapActorVo boss, BigMapLogicManger logicManger)
    {
        var path = $"{GlobalConfig.BIG_MAP_BOSS_ICON_PREFAB_FOLODER_PATH}/BigMapBossIcon_{boss.metaID}";
        if (QuillBoxFacade.RES?.GetRes<ObjectTemplate>(path, logError: true) is not { } template) return null;

        // Who has just got away from it gets a head start.
        boss.bossRemainSleepRoundNum = boss.Tile == Current.Map.player.Tile ? GlobalConfig.BOSS_BIG_MAP_SLEEP_ROUND_NUM : 0;
        var actor = template.Copy<BigMapActorBasic>(logicManger.SceneObject);
        actor.Initialize(logicManger, boss);
        return actor;
    }
}
