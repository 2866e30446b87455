namespace KeepTheLamp;

/// <summary>The pilot's map, on which the player chooses the next city. Then the plane flies there.</summary>
public sealed class MapUI : BaseUI
{
    public Button comeNextBtn;
    public Button closeBtn;
    public SceneObject mapInfo;
    public ScrollView scrollRect;

    /// <summary>The map. It can't be touched any more once the plane may start.</summary>
    public CanvasGroup chart;

    public Transform airPlane;
    public Animator airAni;
    public RectTransform line;
    public Transform endTag;
    public Text roundCount;
    public Text city;
    public Text choiceName;
    public Text choiceDesc;
    public float flySpeed = 60;

    private int cityOfPlane;
    private bool isLeaving;
    private SoundFxPlayProxy? soundFxPlayProxy;

    private static RoundMgr Rounds => RoundMgr.Instance;

    private RectTransform Content => scrollRect.content;

    public override void Close()
    {
        if (!isLeaving) base.Close();
    }

    protected override void AddUIEvent()
    {
        AddBtnEvent(comeNextBtn, ComeNextBtnHandle);
        AddBtnEvent(closeBtn, Close);
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.gotoNewRoundMap, GotoNextRound);
        Listen(DelegateMgr.Instance.changeChoiceMap, ChangeMap);
        // After the last city there is no choice: the journey leads to the first one.
        Rounds.ChoiceMapId = Rounds.IsFinalMap() ? 0 : RoundMgr.NoCity;
        cityOfPlane = Rounds.IsFinalMap() ? 0 : Rounds.CurRoundInfo.mapId;
        // At the end of the frame, when the cities listen and the view has its size.
        World.AtEndOfFrame(ShowChart);
    }

    protected override void OnInactive() => StopEngine();

    private MapItem CityOf(int mapId) => mapInfo.GetComponentsBelow<MapItem>(inactiveToo: true).First(item => item.mapId == mapId);

    private void ShowChart()
    {
        Content.AnchoredPosition = CentredOn(CityOf(cityOfPlane));
        airPlane.LocalPosition = CityOf(cityOfPlane).Airport;
        ShowRoute(false);
        ShowWhereWeAre();
        SetLeaving(false);
        DelegateMgr.Instance.changeChoiceMap.Send();
    }

    private void ShowWhereWeAre()
    {
        roundCount.text = string.Format(QuillBoxFacade.I18N.GetText("MapUI_City"), Rounds.CurRoundInfo.roundId);
        city.text = RoundConfig.Instance.GetRoundCityInfo(Rounds.CurRoundInfo.mapId).City_name;
    }

    private void ChangeMap()
    {
        var (chosen, texts) = (Rounds.ChoiceMapId, LanguageConfig.Instance);
        var hasChosen = chosen != RoundMgr.NoCity;
        comeNextBtn.interactable = hasChosen;
        choiceName.text = hasChosen ? RoundConfig.Instance.GetRoundCityInfo(chosen).City_name : texts.GetUIStr("NextCityTalkUI03");
        choiceDesc.text = hasChosen ? texts.GetUIStr($"City_{chosen + 1:00}_Desc") : QuillBoxFacade.I18N.GetText("MapUI_Hint");
    }

    private void ComeNextBtnHandle()
    {
        if (isLeaving || Rounds.ChoiceMapId == RoundMgr.NoCity) return;

        SetLeaving(true);
        ServerDataMgr.Instance.OnEnterNextRoundRequest(Rounds.ChoiceMapId, refused: () => SetLeaving(false));
    }

    // In each frame, so that the map is in the middle of a window that is wider.
    protected override void OnLateFrame()
    {
        var view = scrollRect.SceneObject.Rect;
        var spare = MathF.Max(0, SceneObject.Rect.Size.X - Content.Size.X);
        view.OffsetMin = view.OffsetMin with { X = spare / 2 };
    }

    /// <summary>Notes that the player is leaving. Once the server is asked, there is no way back into the old city.</summary>
    private void SetLeaving(bool value)
    {
        isLeaving = value;
        chart.isTouchable = closeBtn.interactable = comeNextBtn.interactable = !value;
    }

    private void GotoNextRound()
    {
        if (!isLeaving) return;

        var (start, target) = (CityOf(cityOfPlane), CityOf(Rounds.CurRoundInfo.mapId));
        var seconds = Vector2.Distance(start.Transform.LocalPosition, target.Transform.LocalPosition) / flySpeed;
        if (seconds == 0)
        {
            FinishAni();
            return;
        }

        Content.AnchoredPosition = CentredOn(start);
        Content.TweenAnchored(CentredOn(target), seconds).Unscaled().Then(FinishAni);
        airPlane.TweenLocalPosition(target.Airport, seconds).Unscaled();
        airAni.Play("Airplane");
        soundFxPlayProxy = SoundManger.instance.PlayFX(SoundManger.FX.AirPlane, loop: true);

        var way = target.Airport - start.Airport;
        airPlane.LocalScale = new Vector2(way.X > 0 ? -1 : 1, 1);
        (line.LocalPosition, line.SizeDelta) = (start.Airport, line.SizeDelta with { X = way.Length() });
        line.LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        endTag.LocalPosition = target.Airport;
        ShowRoute(true);
    }

    private void FinishAni()
    {
        airAni.Play("idle_airplane");
        ShowRoute(false);
        StopEngine();
        ShowWhereWeAre();
        Tools.Instance.EnterNextRound();
    }

    private void ShowRoute(bool isShown)
    {
        line.SceneObject.SetActive(isShown);
        endTag.SceneObject.SetActive(isShown);
    }

    private void StopEngine()
    {
        if (soundFxPlayProxy != null) soundFxPlayProxy.Stop();
        soundFxPlayProxy = null;
    }

    /// <summary>The place of the map at which a city is in the middle of the view, as far as the edges allow.</summary>
    private Vector2 CentredOn(MapItem item)
    {
        var (view, place) = (((RectTransform)Content.Parent!).Size, item.Transform.LocalPosition);
        var hidden = Vector2.Max(Content.Size - view, Vector2.Zero);
        return new Vector2(-Math.Clamp(place.X - view.X / 2, 0, hidden.X), Math.Clamp(-place.Y - view.Y / 2, 0, hidden.Y));
    }
}
