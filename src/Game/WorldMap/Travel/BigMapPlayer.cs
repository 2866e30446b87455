namespace KeepTheLamp;

/// <summary>
/// The player on the world map. When he reaches a tile, it is noted and paid for and loses its fog in the same moment, so the game can be
/// saved at any point of the way.
/// </summary>
public sealed class BigMapPlayer : BigMapActorBasic
{
    /// <summary>How near to the middle of a tile the player has to be to have reached it, in units.</summary>
    private const float Reach = 0.2f;

    private const float HopHeight = 0.1f;
    private const int HopsPerStep = 2;

    public BigMapPlayerPathRender pathRender;
    public Transform pin;

    private QBIntVector2[] path = [];
    private int reached;
    private Tween? walk;
    private SoundFxPlayProxy? soundFxPlayProxy;

    /// <summary>The tile on which a boss catches the player. From half-way through a step, this is the next tile.</summary>
    public QBIntVector2 TileUnderfoot => walk != null ? BigMapUtils.GetTileIndexByPos(Transform.Position) : Vo.Tile;

    /// <returns>The number of steps; -1 if there is no way.</returns>
    public int SetDestination(QBIntVector2 tile)
    {
        path = PathTo(tile).paths;
        return path.Length - 1;
    }

    public override void StartRoundLogic(int roundStep)
    {
        var seconds = (path.Length - 1) * GlobalConfig.BIG_MAP_MOVE_SPEED_BASIC;
        reached = 0;
        walk = Transform.TweenPath(path.Skip(1).Select(BigMapUtils.GetTileCenterPos), seconds)
            .EachStep(OnPlayerMoveUpdate)
            .Then(OnPlayerMoveFinish);
        pin.TweenJumps(HopHeight, (path.Length - 1) * HopsPerStep, seconds);
        soundFxPlayProxy = SoundManger.instance.PlayFX(SoundManger.FX.WalkInMap);
        pathRender.RenderPath(Transform, path);
    }

    public override void StopRound()
    {
        Arrive(TileUnderfoot);
        walk?.Kill();
        StandStill();
    }

    private void OnPlayerMoveUpdate()
    {
        // A slow frame may carry him past more than one tile.
        while (walk != null && reached < path.Length - 1 && HasReached(reached + 1)) PlayerMoveToNextTile(path[++reached]);
    }

    /// <summary>
    /// Whether the player has reached or passed a tile of the path. A passed tile lies behind him, since paths have no sharp turns.
    /// </summary>
    private bool HasReached(int index)
    {
        var middle = BigMapUtils.GetTileCenterPos(path[index]);
        var ahead = Vector2.Normalize(middle - BigMapUtils.GetTileCenterPos(path[index - 1]));
        return Vector2.Dot(middle - Transform.Position, ahead) <= Reach;
    }

    private void PlayerMoveToNextTile(QBIntVector2 tile)
    {
        Arrive(tile);
        pathRender.PassTile();
        WalkPrice.PayForOneTile();

        var isDead = Current.Vitals.currentBlood < 1;
        if (!isDead && (tile == path[^1] || !IsAmbushed())) return;

        Transform.Position = BigMapUtils.GetTileCenterPos(tile);
        if (isDead) map.OnPlayerDiedOnRoad();
        else map.OnPlayerWantEnterStreet();
    }

    private void Arrive(QBIntVector2 tile)
    {
        StandOn(tile);
        Current.Map.MarkTileAroundNoForgOfWar(tile.x, tile.y);
    }

    private static bool IsAmbushed() => Dice.Range(0, 101) <= GlobalConfig.BIG_MAP_MOVE_ENTER_STREET_PERCENT;

    private void OnPlayerMoveFinish()
    {
        // He may have been stopped in the last frame of the move.
        if (walk == null) return;

        StandStill();
        pathRender.Stop();
        OnRoundLogicFinish();
    }

    private void StandStill()
    {
        walk = null;
        pin.KillTweens();
        pin.LocalPosition = Vector2.Zero;
        if (soundFxPlayProxy != null && soundFxPlayProxy.SceneObject.IsActive) soundFxPlayProxy.Stop();
        soundFxPlayProxy = null;
    }
}
