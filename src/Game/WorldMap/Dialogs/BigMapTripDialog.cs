namespace KeepTheLamp;

/// <summary>Base of the cards beside the map that show the price of a walk, while the map shows the way.</summary>
public abstract class BigMapTripDialog : QBDialogBasic, IPointerClick
{
    private const float SlideSeconds = 0.22f;

    public RectTransform card;

    /// <summary>The invisible area over the map, which takes the taps beside the card.</summary>
    public SceneObject outside;

    public Text reachTimeTF, hungryCostTF, energyCostTF;
    public Text warningTF;

    private BigMapLogicManger map;
    private QBIntVector2 tileToGo;
    private Vector2 cardPlace;

    public override void Initialize() => cardPlace = card.AnchoredPosition;

    public override void OnHide()
    {
        if (!map.IsWaiting) return;

        map.player.pathRender.Stop();
        map.selectTileFrame.SetActive(false);
    }

    /// <summary>A tap on the map puts the card away, or turns it to the building that was tapped.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Target != outside) return;

        Close();
        var tile = BigMapUtils.GetTileIndexByPos(Camera.Main!.ScreenToWorld(pointer.Position));
        if (Current.Map.GetBuildingVoAt(tile.x, tile.y) != null) map.ClickAtEmptyTile(tile);
    }

    protected static string Say(string key) => QuillBoxFacade.I18N.GetText(key);

    protected WalkPrice ShowTrip(BigMapLogicManger logicManger, QBIntVector2 tile)
    {
        (map, tileToGo) = (logicManger, tile);
        var path = BigMapPathFindEngine.Between(logicManger.player.Vo.Tile, tile);
        logicManger.player.pathRender.RenderPath(logicManger.player.Transform, path.paths);
        logicManger.view.KeepLeft(BigMapUtils.GetTileCenterPos(tile));

        var price = WalkPrice.For(path.Steps);
        hungryCostTF.text = Cost(price.Hunger, Current.Vitals.currentHungry);
        energyCostTF.text = Cost(price.Energy, Current.Vitals.currentEnergy);
        reachTimeTF.text = WorkPriceView.Hours(price.Seconds);
        warningTF.text = Warning(price);

        card.KillTweens();
        card.AnchoredPosition = cardPlace + new Vector2(card.Size.X, 0);
        card.TweenAnchored(cardPlace, SlideSeconds).Ease(Ease.OutCubic).Unscaled();
        return price;
    }

    protected void SetOut()
    {
        map.GUIConfirmMoveToTile(tileToGo);
        Close();
    }

    private static string Cost(int cost, int owned) => cost == 0 ? "0" : owned < cost ? $"<color=red>-{cost}</color>" : $"-{cost}";

    private static string Warning(WalkPrice price)
    {
        if (price.Blood >= Current.Vitals.currentBlood) return Say("BigMapTrip_Deadly");
        if (price.Blood > 0) return string.Format(Say("BigMapTrip_Starving"), price.Blood);

        var arrival = (Current.Run.date.secondFromStart + price.Seconds) % GameDateTime.DAY_SECOND;
        return price.Steps > 0 && GameDateTime.IsDarkAt(arrival / GameDateTime.HOUS_SECOND) ? Say("BigMapTrip_Dark") : "";
    }
}
