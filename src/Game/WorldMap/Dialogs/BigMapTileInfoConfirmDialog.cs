namespace KeepTheLamp;

/// <summary>Asks before a walk into the fog.</summary>
public sealed class BigMapTileInfoConfirmDialog : BigMapTripDialog, IShow<BigMapLogicManger, QBIntVector2>
{
    public void OnShow(BigMapLogicManger logicManger, QBIntVector2 tile) => ShowTrip(logicManger, tile);

    public void OnClickConfirmBtn() => SetOut();
}
