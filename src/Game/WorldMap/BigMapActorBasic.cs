namespace KeepTheLamp;

/// <summary>Base of the player and the bosses on the world map. The record of each holds the tile on which it stands.</summary>
public abstract class BigMapActorBasic : Component
{
    protected BigMapLogicManger map;

    public BigMapActorVo Vo { get; private set; }

    public void Initialize(BigMapLogicManger logicManger, BigMapActorVo vo)
    {
        (map, Vo) = (logicManger, vo);
        Transform.LocalPosition = BigMapUtils.GetTileCenterPos(vo.Tile);
    }

    /// <summary>
    /// Begins to walk so many steps. At the end <see cref="OnRoundLogicFinish"/> is called once, unless the walk is stopped.
    /// </summary>
    public abstract void StartRoundLogic(int roundStep);

    /// <summary>Stops the walk at once, without calling <see cref="OnRoundLogicFinish"/>.</summary>
    public abstract void StopRound();

    protected void OnRoundLogicFinish() => map.OnActorRoundLogicFinish();

    protected void UpdateVoTileIndexByCurrentPos() => StandOn(BigMapUtils.GetTileIndexByPos(Transform.LocalPosition));

    protected void StandOn(QBIntVector2 tile) => (Vo.x, Vo.y) = (tile.x, tile.y);

    protected QBPathFindResult PathTo(QBIntVector2 tile) => BigMapPathFindEngine.Between(Vo.Tile, tile);
}
