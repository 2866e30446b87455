namespace KeepTheLamp;

/// <summary>Makes the building of a scene: at random at the first visit, from its records at all others.</summary>
public sealed class SceneGeneratorFacade : Singleton<SceneGeneratorFacade>
{
    /// <summary>This word is part of the names of the safe house's row, layout, style and template.</summary>
    public const string SafeHouse = "SafeHouse";

    private SceneGenDTO mDTO;
    private SceneGenEndPos endGen;
    private SceneGenStairs mStairGen;
    private SceneGenRooms mRoomsGen;
    private SceneGenDoors mDoorGen;
    private SceneGenFromVo mVoGen;
    private SceneGenZombieAndMissionItem mZombieGen;

    public static SceneGeneratorFacade instance => Instance;

    /// <summary>Width, floors, enemy budget and cellar floors of the safe house.</summary>
    private static int[] HouseMeasures => Home.Level.RoomData;

    /// <summary>The chance that a light switch works, in percent.</summary>
    public int GetLightWorkingPrecent() => mDTO?.metaBuildingInfo?.openLightPrecent ?? 100;

    /// <summary>Begins with the building that the player has just entered.</summary>
    public void Initialize(SceneObject sceneRoot)
    {
        mDTO = new SceneGenDTO(sceneRoot, Current.Building!);
        endGen = new SceneGenEndPos(mDTO);
        mStairGen = new SceneGenStairs(mDTO);
        mRoomsGen = new SceneGenRooms(mDTO);
        mDoorGen = new SceneGenDoors(mDTO);
        mVoGen = new SceneGenFromVo(mDTO);
        mZombieGen = new SceneGenZombieAndMissionItem(mDTO);
    }

    /// <summary>Makes a building of the survival game for the first visit.</summary>
    public void GenerateBuildingFromMeta(MetaSceneGenerateBuildingInfo info)
    {
        mDTO.metaBuildingInfo = info;
        var grown = GameValueConfig.Instance.GetZombieNumEnhanceValueByDay(Current.Run.date.day)
            + RoundMgr.Instance.GetZombiesUpCountByLv(info.level);
        if (info.GetRandomBuildingTemplate() is not { } layout) return;

        if (layout.IsRandom())
        {
            layout.GetRandomTypeBuildingSize(out var width, out var floors, out var basement);
            if (width < 1 || floors <= basement) return;
            SetDTOInfo(width, floors, grown + layout.enemyValue, basement);
            GenerateBuildingWithFullRandom();
        }
        else if (MetaBuildingTemplateConfig.instance.GetBuildingTemplate(layout.key) is { } template)
        {
            if (layout.key.Contains(SafeHouse)) SetDTOInfo(HouseMeasures[0], HouseMeasures[1], layout.enemyValue, HouseMeasures[3]);
            else SetDTOInfo(template.width, template.height, grown + layout.enemyValue, 0);
            GenerateBuildingWithTemplete(template);
        }
    }

    /// <summary>Makes a building of the survival game as the player left it.</summary>
    public void GenerateBuildingFromVo()
    {
        var vo = mDTO.vo;
        var isSafeHouse = vo.metaBuildingType.Contains(SafeHouse);
        mDTO.metaBuildingInfo = MetaSceneGenerate.instance.GetBuildingInfoByID(vo.metaBuildingType);
        if (isSafeHouse) SetDTOInfo(HouseMeasures[0], HouseMeasures[1], vo.enemyValue, HouseMeasures[3]);
        else SetDTOInfo(vo.tileXNum, vo.tileYNum, vo.enemyValue, vo.tileBasementNum);

        endGen.Generate();
        mVoGen.Generate(vo.metaBuildingType);
        if (isSafeHouse) FitOutHouse();
        else mStairGen.FindAndInitStairs();
    }

    /// <summary>Makes the present place of the story mode.</summary>
    public void GenerateBuilding()
    {
        var stage = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
        var hasLift = stage.floor > 1;
        SetDTOInfo(CombatMgr.Instance.GetRoomBuildWidth(), stage.floor, CombatMgr.Instance.GetCurrentMapMonsterCount(), stage.baceFloor);

        endGen.Generate();
        if (hasLift) mStairGen.GenerateNew(stage);
        mRoomsGen.GenerateNew(stage);
        // In the table, 1 means a place without doors.
        if (stage.door != 1) mDoorGen.Generate();
        mZombieGen.GenerateNew();
    }

    /// <summary>Makes the safe house for a defence night.</summary>
    public void GenerateDFBuilding()
    {
        SetDTOInfo(HouseMeasures[0], HouseMeasures[1], HouseMeasures[2], HouseMeasures[3]);
        endGen.Generate();
        mRoomsGen.GenerateDefend();
        FitOutHouse();
        mRoomsGen.TellPatrolRange();
    }

    private void GenerateBuildingWithFullRandom()
    {
        endGen.Generate();
        mStairGen.Generate();
        mRoomsGen.Generate();
        mDoorGen.Generate();
        mZombieGen.Generate();
    }

    private void GenerateBuildingWithTemplete(MetaBuildingTemplate template)
    {
        endGen.Generate();
        if (template.allTileInfoList is [var only] && only.styleID.Contains(SafeHouse))
        {
            mRoomsGen.GenerateDefend();
            FitOutHouse();
            return;
        }
        mRoomsGen.Generate(template);
        mDoorGen.Generate();
        mStairGen.FindAndInitStairs();
        mZombieGen.Generate();
    }

    private void FitOutHouse()
    {
        mDoorGen.FindDefendBuild();
        mStairGen.FindDefendBuild();
        mRoomsGen.TellHouseRange();
    }

    private void SetDTOInfo(int roomWidth, int roomHeight, int enemyValue, int roomBaseMent)
    {
        var vo = mDTO.vo;
        (mDTO.tileXNum, mDTO.tileYNum, mDTO.tileBasementNum) = (roomWidth, roomHeight, roomBaseMent);
        (vo.tileXNum, vo.tileYNum, vo.tileBasementNum, vo.enemyValue) = (roomWidth, roomHeight, roomBaseMent, enemyValue);
        mDTO.tileBlockArray = new bool[roomWidth * roomHeight];
        mDTO.tileRoomReferenceArray = new SceneObject?[roomWidth * roomHeight];
    }
}
