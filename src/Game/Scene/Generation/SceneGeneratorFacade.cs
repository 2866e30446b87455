namespace KeepTheLamp;

/// <summary>Makes the building of a scene: at random at the first visit, from its records at all others.</summary>
public sealed class SceneGeneratorFacade : Singleton<SceneGeneratorFacade>
{
    /// <summary>This word is part of the names of the safe house's row, layout, style and template.</summary>
    public const string SafeHouse = "SafeHouse";

    private SceneGenDTO plan;
    private SceneGenEndPos endGen;
    private SceneGenStairs stairs;
    private SceneGenRooms rooms;
    private SceneGenDoors doors;
    private SceneGenFromVo knownThings;
    private SceneGenZombieAndMissionItem zombies;

    public static SceneGeneratorFacade instance => Instance;

    /// <summary>Width, floors, enemy budget and cellar floors of the safe house.</summary>
    private static int[] HouseMeasures => Home.Level.RoomData;

    /// <summary>The chance that a light switch works, in percent.</summary>
    public int GetLightWorkingPrecent() => plan?.metaBuildingInfo?.openLightPrecent ?? 100;

    /// <summary>Begins with the building that the player has just entered.</summary>
    public void Initialize(SceneObject sceneRoot)
    {
        plan = new SceneGenDTO(sceneRoot, Current.Building!);
        endGen = new SceneGenEndPos(plan);
        stairs = new SceneGenStairs(plan);
        rooms = new SceneGenRooms(plan);
        doors = new SceneGenDoors(plan);
        knownThings = new SceneGenFromVo(plan);
        zombies = new SceneGenZombieAndMissionItem(plan);
    }

    /// <summary>Makes a building of the survival game for the first visit.</summary>
    public void GenerateBuildingFromMeta(MetaSceneGenerateBuildingInfo info)
    {
        plan.metaBuildingInfo = info;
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
        var vo = plan.vo;
        var isSafeHouse = vo.metaBuildingType.Contains(SafeHouse);
        plan.metaBuildingInfo = MetaSceneGenerate.instance.GetBuildingInfoByID(vo.metaBuildingType);
        if (isSafeHouse) SetDTOInfo(HouseMeasures[0], HouseMeasures[1], vo.enemyValue, HouseMeasures[3]);
        else SetDTOInfo(vo.tileXNum, vo.tileYNum, vo.enemyValue, vo.tileBasementNum);

        endGen.Generate();
        knownThings.Generate(vo.metaBuildingType);
        if (isSafeHouse) FitOutHouse();
        else stairs.FindAndInitStairs();
    }

    /// <summary>Makes the present place of the story mode.</summary>
    public void GenerateBuilding()
    {
        var stage = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
        var hasLift = stage.floor > 1;
        SetDTOInfo(CombatMgr.Instance.GetRoomBuildWidth(), stage.floor, CombatMgr.Instance.GetCurrentMapMonsterCount(), stage.baceFloor);

        endGen.Generate();
        if (hasLift) stairs.GenerateNew(stage);
        rooms.GenerateNew(stage);
        // In the table, 1 means a place without doors.
        if (stage.door != 1) doors.Generate();
        zombies.GenerateNew();
    }

    /// <summary>Makes the safe house for a defence night.</summary>
    public void GenerateDFBuilding()
    {
        SetDTOInfo(HouseMeasures[0], HouseMeasures[1], HouseMeasures[2], HouseMeasures[3]);
        endGen.Generate();
        rooms.GenerateDefend();
        FitOutHouse();
        rooms.TellPatrolRange();
    }

    private void GenerateBuildingWithFullRandom()
    {
        endGen.Generate();
        stairs.Generate();
        rooms.Generate();
        doors.Generate();
        zombies.Generate();
    }

    private void GenerateBuildingWithTemplete(MetaBuildingTemplate template)
    {
        endGen.Generate();
        if (template.allTileInfoList is [var only] && only.styleID.Contains(SafeHouse))
        {
            rooms.GenerateDefend();
            FitOutHouse();
            return;
        }
        rooms.Generate(template);
        doors.Generate();
        stairs.FindAndInitStairs();
        zombies.Generate();
    }

    private void FitOutHouse()
    {
        doors.FindDefendBuild();
        stairs.FindDefendBuild();
        rooms.TellHouseRange();
    }

    private void SetDTOInfo(int roomWidth, int roomHeight, int enemyValue, int basements)
    {
        var vo = plan.vo;
        (plan.tileXNum, plan.tileYNum, plan.tileBasementNum) = (roomWidth, roomHeight, basements);
        (vo.tileXNum, vo.tileYNum, vo.tileBasementNum) = (roomWidth, roomHeight, basements);
        vo.enemyValue = enemyValue;
        plan.tileBlockArray = new bool[roomWidth * roomHeight];
        plan.tileRoomReferenceArray = new SceneObject?[roomWidth * roomHeight];
    }
}
