namespace KeepTheLamp;

/// <summary>A city on the pilot's map.</summary>
public sealed class MapItem : Component
{
    private const float ChosenScale = 1.05f;
    private const float GrowSeconds = 0.15f;

    /// <summary>The number of the city, from 0 on.</summary>
    public int mapId;

    public Button btn;
    public SceneObject edge;
    public SceneObject finishTag;
    public Text mapName;

    /// <summary>The place of the plane at this city, on the map.</summary>
    public Vector2 Airport => Transform.LocalPosition + mapName.Transform.LocalPosition;

    private static RoundMgr Rounds => RoundMgr.Instance;

    public void HandleTouch()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (mapId == Rounds.ChoiceMapId || mapId == Rounds.CurRoundInfo.mapId) return;

        Rounds.ChoiceMapId = mapId;
        DelegateMgr.Instance.changeChoiceMap.Send();
    }

    protected override void OnActive()
    {
        var isWon = !Rounds.IsFinalMap() && Rounds.FinishRoundInfo.GetValueOrDefault(mapId)?.roundId <= Rounds.CurRoundInfo.roundId;
        finishTag.SetActive(isWon);
        btn.interactable = !isWon && !Rounds.IsFinalMap();
        mapName.text = RoundConfig.Instance.GetRoundCityInfo(mapId).City_name;
        Listen(DelegateMgr.Instance.changeChoiceMap, ChangeMap);
    }

    private void ChangeMap()
    {
        var isChosen = mapId == Rounds.ChoiceMapId;
        edge.SetActive(isChosen);
        Transform.KillTweens();
        Transform.LocalScale = Vector2.One;
        if (!isChosen) return;

        SceneObject.MoveToLastSibling();
        Transform.TweenScale(ChosenScale, GrowSeconds).Ease(Ease.OutBack).Unscaled();
    }
}
