namespace KeepTheLamp;

/// <summary>Turns taps on the ground into taps on tiles.</summary>
public sealed partial class BigMapSceneTouchProxy(BigMapLogicManger logicManger)
{
    public bool isEnable { get; set; }

    public void Initialize()
    {
        logicManger.Listen(Gestures.TouchUp, ClickOnScreen);
        isEnable = true;
    }

    private void ClickOnScreen(Gesture gesture)
    {
        var tile = BigMapUtils.GetTileIndexByPos(gesture.WorldPoint);
        if (isEnable && gesture.IsTap && gesture.Picked == null && BigMapUtils.IsOnMap(tile)) logicManger.ClickAtEmptyTile(tile);
    }
}
