namespace KeepTheLamp;

/// <summary>Brings each boss into the city on its day. A dead one keeps its record, and so never comes again.</summary>
public static class BigMapSceneBossInitHelper
{
    private static Dictionary<int, List<MetaActorInfo>> BossesByDay => MetaActorConfig.instance.BossInfo;

    /// <summary>Adds the bosses that have come by now, and aren't on the map yet.</summary>
    /// <returns>Whether the camera now moves to show a new boss.</returns>
    public static bool TryToPutBossOnMap(List<BigMapActorBasic> actors, BigMapLogicManger logicManger)
    {
        if (GameVariable.FinishGame) return false;

        foreach (var (day, rows) in BossesByDay)
        {
            if (day > Current.Run.date.day) continue;
            // If two bosses have the same day, only one of them comes, by chance.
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

    /// <summary>Lets the next boss come before its day.</summary>
    /// <returns>The id of the boss; null if there is none left.</returns>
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

        // If the player has just got away from this boss, it sleeps for some steps.
        boss.bossRemainSleepRoundNum = boss.Tile == Current.Map.player.Tile ? GlobalConfig.BOSS_BIG_MAP_SLEEP_ROUND_NUM : 0;
        var actor = template.Copy<BigMapActorBasic>(logicManger.SceneObject);
        actor.Initialize(logicManger, boss);
        return actor;
    }
}
