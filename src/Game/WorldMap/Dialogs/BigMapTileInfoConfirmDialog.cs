namespace KeepTheLamp;

/// <summary>Asks whether the player wants to walk to a tile under the fog, and shows the price.</summary>
public sealed class BigMapTileInfoConfirmDialog : BigMapTripDialog, IShow<BigMapLogicManger, QBIntVector2>
{
    public void OnShow(BigMapLogicManger logicManger, QBIntVector2 tile) => ShowTrip(logicManger, tile);

    public void OnClickConfirmBtn() => SetOut();
}
