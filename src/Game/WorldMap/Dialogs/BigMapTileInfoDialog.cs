namespace KeepTheLamp;

/// <summary>For developers: the numbers of a tile and of the way there. Nothing in the game opens it.</summary>
public sealed class BigMapTileInfoDialog : QBDialogBasic, IShow<BigMapLogicManger, QBIntVector2, QBIntVector2>
{
    public Text msgTF;
    public Button okBtn;

    private BigMapLogicManger map;
    private QBIntVector2 tileToGo;

    public void OnShow(BigMapLogicManger logicManger, QBIntVector2 tile, QBIntVector2 playerTile)
    {
        (map, tileToGo) = (logicManger, tile);
        okBtn.interactable = !Current.Map.isUnderGrayTile(tile.x, tile.y);
        msgTF.text = $"Check tile ( {tile.x} , {tile.y} )";
        if (!okBtn.interactable) return;

        var price = WalkPrice.For(BigMapPathFindEngine.Between(playerTile, tile).Steps);
        msgTF.text += $"\nEnergy : {price.Energy} Hungry : {price.Hunger}";
    }

    public void OnClickConfirmBtn()
    {
        map.GUIConfirmMoveToTile(tileToGo);
        Close();
    }
}
