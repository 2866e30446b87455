namespace KeepTheLamp;

/// <summary>Whoever moves on the map. His record always holds the tile that he counts as standing on.</summary>
public abstract class BigMapActorBasic : Component
{
    protected BigMapLogicManger mLogicManger;

    public BigMapActorVo Vo { get; private set; }

    public void Initialize(BigMapLogicManger logicManger, BigMapActorVo vo)
    {
        (mLogicManger, Vo) = (logicManger, vo);
        Transform.LocalPosition = BigMapUtils.GetTileCenterPos(vo.Tile);
    }

    /// <summary>Ends with exactly one <see cref="OnRoundLogicFinish"/>, unless it is stopped.</summary>
    public abstract void StartRoundLogic(int roundStep);

    /// <summary>At once, and without a report.</summary>
    public abstract void StopRound();

    protected void OnRoundLogicFinish() => mLogicManger.OnActorRoundLogicFinish();

    protected void StandOn(QBIntVector2 tile) => (Vo.x, Vo.y) = (tile.x, tile.y);

    protected QBPathFindResult PathTo(QBIntVector2 tile) => BigMapPathFindEngine.Between(Vo.Tile, tile);
}
