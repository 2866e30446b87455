using static KeepTheLamp.BlackBoardVo;

namespace KeepTheLamp;

/// <summary>
/// Runs the world map, in rounds: the player walks some steps, and every boss gets as many. When all have arrived, the player enters
/// the building on that tile, or chooses the next goal.
/// </summary>
public sealed class BigMapLogicManger : Component
{
    public const string FINAL_BOSS_BUILDING_META_ID = "Airport";

    private const int CityIsWonTip = 15;

    public BigMapPlayer player;
    public BigMapCamera view;
    public SceneObject selectTileFrame;

    private readonly List<BigMapActorBasic> actors = [];
    private BigMapSceneTouchProxy? touch;
    private int actorsDone;

    /// <summary>Whether the player can choose a goal: nobody moves, and the map isn't about to be left.</summary>
    public bool IsWaiting
    {
        get => touch is { isEnable: true };
        private set => touch!.isEnable = value;
    }

    private BuildingVo? BuildingUnderPlayer => Current.Map.GetBuildingVoAt(player.Vo.x, player.Vo.y);

    protected override void OnStart()
    {
        touch = new BigMapSceneTouchProxy(this);
        touch.Initialize();
        player.Initialize(this, Current.Map.player);
        actors.Add(player);
        view.BeginAt(player.Transform);
        IADFacade.instance.Initialize();
        QBDialogManger.Instance.Prepare(nameof(BigMapBuildingInfoDialog));
        TryToAddBigMapEvent();
        DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.BigMapDay, Current.Run.date.day);
    }

    public void ClickAtEmptyTile(QBIntVector2 tile)
    {
        MoveSelectFrame(tile);
        if (Current.Map.GetBuildingVoAt(tile.x, tile.y) is { } building) ClickAtBuilding(building);
        else if (Current.Map.isUnderGrayTile(tile.x, tile.y))
            QBDialogManger.Instance.Open<BigMapTileInfoConfirmDialog>(ask => ask.OnShow(this, tile));
        else if (player.SetDestination(tile) is > 0 and var steps) StartNewRound(steps);
    }

    /// <summary>Handles a tap on the player's pin as one on the tile where he stands, since the pin reaches into the tile behind.</summary>
    public void ClickAtPlayer()
    {
        if (IsWaiting) ClickAtEmptyTile(player.Vo.Tile);
    }

    public void GUIConfirmMoveToTile(QBIntVector2 tile)
    {
        if (!IsWaiting) return;

        var steps = player.SetDestination(tile);
        if (steps > 0) StartNewRound(steps);
        else if (steps == 0) OnRoundFinish();
    }

    public void GUIConfirmBossChaseOnPlayer() => EnterCurrentTileScene();

    public void OnBossChaseOnPlayer(BigMapBoss boss)
    {
        StopAllActor();
        QBDialogManger.Instance.Open<BossChaseOnDialog>(dialog => dialog.OnShow(this, boss));
    }

    public void OnPlayerWantEnterStreet()
    {
        StopAllActor();
        QBDialogManger.Instance.Open<StartStreetFightDialog>(dialog => dialog.OnShow(this));
    }

    public void OnPlayerDiedOnRoad()
    {
        StopAllActor();
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED);
    }

    public void OnActorRoundLogicFinish()
    {
        if (++actorsDone == actors.Count) OnRoundFinish();
    }

    /// <summary>Shows what is new when the map opens: a boss, a talk or a question, but only one of them.</summary>
    private void TryToAddBigMapEvent()
    {
        if (BigMapSceneBossInitHelper.TryToPutBossOnMap(actors, this)) return;
        if (BigMapDialogueInitHelper.TryToShowDialogue()) return;

        BigMapAskForVotePopHelper.TryToPopAskForVoteDialog();
    }

    private void ClickAtBuilding(BuildingVo building)
    {
        var row = MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType);
        var isAirport = row.ID == FINAL_BOSS_BUILDING_META_ID;
        if (row.buildingType is BUILDING_TYPE.SAFE_HOUSE or BUILDING_TYPE.NPC_BUILDING)
            QBDialogManger.Instance.PopDialog(DialogConfig.BigMapBuildingSafeHouseDialog, this, building);
        else if (isAirport && (GameVariable.FinishGame || !GameLogicUtils.IsCanEnterFinalScene()))
            RefuseAirport();
        else
            QBDialogManger.Instance.Open<BigMapBuildingInfoDialog>(dialog => dialog.OnShow(this, building));
    }

    /// <summary>Says why there is no way in. No card opens, so the tile doesn't stay marked.</summary>
    private void RefuseAirport()
    {
        selectTileFrame.SetActive(false);
        if (GameVariable.FinishGame) TipsMgr.Instance.OpenTipOfRow(CityIsWonTip);
        else GUIFlyMsgManger.SayError("Error_09", string.Join("\n", GameLogicUtils.MissingParts.Select(QuillBoxFacade.I18N.NameOf)));
    }

    private void MoveSelectFrame(QBIntVector2 tile)
    {
        var frame = selectTileFrame.Transform;
        selectTileFrame.SetActive(true);
        frame.KillTweens();
        (frame.Position, frame.LocalScale) = (BigMapUtils.GetTileCenterPos(tile), new Vector2(1.35f));
        frame.TweenScale(1, 0.2f).Ease(Ease.OutBack).Unscaled();
    }

    private void StartNewRound(int steps)
    {
        IsWaiting = false;
        actorsDone = 0;
        view.Follow(player.Transform);
        foreach (var actor in actors) actor.StartRoundLogic(steps);
    }

    private void StopAllActor()
    {
        foreach (var actor in actors) actor.StopRound();
    }

    private void OnRoundFinish()
    {
        selectTileFrame.SetActive(false);
        if (BuildingUnderPlayer != null) EnterCurrentTileScene();
        else
        {
            IsWaiting = true;
            BigMapSceneBossInitHelper.TryToPutBossOnMap(actors, this);
        }
        VoManger.instance.Save();
    }

    private void EnterCurrentTileScene()
    {
        var building = BuildingUnderPlayer;
        if (building is { metaBuildingType: not FINAL_BOSS_BUILDING_META_ID }) Enter(LOADING_ENTER_MAIN_SCENE.GAME_NORMAL, building);
        else if (building != null && GameLogicUtils.IsCanEnterFinalScene())
            Enter(LOADING_ENTER_MAIN_SCENE.FINAL_BOSS, Current.Building);
        else Enter(LOADING_ENTER_MAIN_SCENE.STREET, new BuildingVo { metaBuildingType = "Street" });
    }

    private void Enter(LOADING_ENTER_MAIN_SCENE sceneType, BuildingVo? building)
    {
        IsWaiting = false;
        VoManger.instance.blackBoard.enterSceneType = sceneType;
        Current.Map.CurrentEnterBuildVo = building;
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_LOADING);
    }
}
