namespace KeepTheLamp;

/// <summary>A boss that comes into the building where the player is. It keeps the health that it has on the map.</summary>
public sealed class InMapBossLogicAgent(BigMapActorVo boss, Transform entry)
{
    private const int TilesPerHour = 2;
    private const string ArrivalCloud = "Prefab/FX/Charge/Arrival";

    private readonly QBPathFindResult way = BigMapPathFindEngine.Between(boss.Tile, Current.Map.player.Tile);
    private bool hasEntered;

    public bool IsFighting => hasEntered && boss.IsLivingBoss;

    public void Tick(int passedHour)
    {
        if (hasEntered || !GlobalConfig.IsSurvival) return;

        SetBossPosByCurrentRoundIndex(TilesPerHour * passedHour);
        TryToCreateBoss();
    }

    private void SetBossPosByCurrentRoundIndex(int tiles)
    {
        if (!way.isHavePath) return;

        var walked = Math.Clamp(tiles, 0, way.Steps);
        (boss.x, boss.y) = (way.paths[walked].x, way.paths[walked].y);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, way.Steps - walked);
    }

    private void TryToCreateBoss()
    {
        if (Home.KeepsBossesOut || boss.Tile != Current.Map.player.Tile) return;
        // It waits while a screen keeps the player from fighting.
        if (UIDisablePanel.IsOn) return;
        if (MetaPrefabPath.instance.GetTemplate(boss.bossVo.prefabID) is not { } template) return;

        hasEntered = true;
        (boss.bossVo.posV3, boss.bossVo.localScaleV3) = (new Vector3(entry.Position, 0), Vector3.One);
        template.Copy(localPosition: entry.Position).GetComponent<ZombieObjectHolder>()!.ReCreateByVo(boss.bossVo);
        Announce();
    }

    private void Announce()
    {
        GeneralUtils.QBCloneFromPool(Resources.Load<ObjectTemplate>(ArrivalCloud), entry.Position);
        CameraFollow.Main?.Shake();
        SoundManger.instance.PlayFX(SoundManger.FX.BossWalkSound1);
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.InGameBoss);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_ARRIVED_AT_PLAYER_SCENE);
    }
}
