namespace KeepTheLamp;

/// <summary>Makes the city of a new run from hand-made blocks. An object of this class makes one map.</summary>
public sealed class GenerateMapVoHelper
{
    private const int BlockSize = GlobalConfig.BIG_MAP_EACH_GROUP_X_NUM;
    private const string NpcHouse = "NPC";

    private readonly MapVo map = new();
    private readonly List<MetaSceneGenerateBuildingInfo> specialBuildings =
        MetaSceneGenerate.instance.GetNewMustShowBuildingList();

    // Places whose building is chosen once all blocks are laid out.
    private readonly List<QBIntVector2> sitesForSpecials = [];
    private readonly List<QBIntVector2> sitesForPeople = [];
    private readonly List<BuildingVo> otherSafeHouses = [];
    private BuildingVo startSafeHouse;

    /// <summary>How many buildings fewer than usual this city has. Later cities have fewer.</summary>
    private int decreaseCount = RoundMgr.Instance.GetDownRoomCount();

    /// <summary>The size counts blocks of 10 x 10 tiles.</summary>
    public MapVo GenerateMapVo(int blocksX, int blocksY)
    {
        map.maxTileX = blocksX * BlockSize;
        map.maxTileY = blocksY * BlockSize;
        GeneralUtils.ShuffleList(specialBuildings);
        MetaMapPoolConfig.instance.Shuffle();

        var (startX, startY) = (Dice.Range(0, blocksX), Dice.Range(0, blocksY));
        for (var x = 0; x < blocksX; x++)
        {
            for (var y = 0; y < blocksY; y++)
            {
                var isStart = (x, y) == (startX, startY);
                var pool = isStart ? MetaMapPoolConfig.instance.bornMapPool : MetaMapPoolConfig.instance.normalMapPool;
                LayOut(pool.allMapInfoList[x * blocksY + y], x, y, isStart);
            }
        }

        PlaceNpcHouses();
        PlaceRemainingStoryBuildings();
        PlaceSafeHousesAndPlayer();
        HideMissionItems();
        return map;
    }

    private void LayOut(MetaEachMapInfo block, int blockX, int blockY, bool isStart)
    {
        var canLoseOne = !isStart && decreaseCount > 0;
        var hasStory = false;
        var safeHouses = new List<BuildingVo>();
        foreach (var tile in block.allTileInfoList)
        {
            var site = new QBIntVector2(blockX * BlockSize + tile.tileX, blockY * BlockSize + tile.tileY);
            switch (tile.key)
            {
                case MetaEachBuildingTiledInfo.SPECIAL_KEY_SAFE_HOUSE:
                    safeHouses.Add(new BuildingVo { x = site.x, y = site.y, metaBuildingType = SceneGeneratorFacade.SafeHouse });
                    break;
                case MetaEachBuildingTiledInfo.SPECIAL_KEY_NPC:
                    sitesForPeople.Add(site);
                    break;
                case MetaEachBuildingTiledInfo.SPECIAL_KEY_FIXED_BUILDING when hasStory:
                    sitesForSpecials.Add(site);
                    break;
                case MetaEachBuildingTiledInfo.SPECIAL_KEY_FIXED_BUILDING:
                    Build(site, specialBuildings[0].ID);
                    specialBuildings.RemoveAt(0);
                    hasStory = true;
                    break;
                default:
                    if (!canLoseOne) Build(site, tile.key);
                    else decreaseCount--;
                    canLoseOne = false;
                    break;
            }
        }

        var safeHouse = GeneralUtils.GetRandomElementInList(safeHouses)!;
        if (isStart) startSafeHouse = safeHouse;
        else otherSafeHouses.Add(safeHouse);
    }

    private void PlaceNpcHouses()
    {
        GeneralUtils.ShuffleList(sitesForPeople);
        foreach (var site in sitesForPeople.Take(GlobalConfig.BIG_MAP_NPC_HOUSE_NUM)) Build(site, NpcHouse);
    }

    private void PlaceRemainingStoryBuildings()
    {
        GeneralUtils.ShuffleList(sitesForSpecials);
        foreach (var (site, building) in sitesForSpecials.Zip(specialBuildings)) Build(site, building.ID);
    }

    private void PlaceSafeHousesAndPlayer()
    {
        GeneralUtils.ShuffleList(otherSafeHouses);
        startSafeHouse.isSetAsSafeHouse = true;
        map.allBuildingVoList.AddRange([.. otherSafeHouses, startSafeHouse]);

        var player = map.player;
        (player.x, player.y) = (startSafeHouse.x - 1, startSafeHouse.y);
        map.MarkTileAroundNoForgOfWar(startSafeHouse.x, startSafeHouse.y);
        map.MarkTileAroundNoForgOfWar(player.x, player.y);
    }

    private void HideMissionItems()
    {
        var places = map.allBuildingVoList.FindAll(building =>
            MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType).buildingType == BUILDING_TYPE.RANDOM_SHOW);
        foreach (var item in MetaMissionItemConfig.instance.itemList.Where(item => item.isRandomPlaceInMap != 0))
            GeneralUtils.GetRandomElementInList(places)?.dropMissionItemIDList.Add(item.ID);
    }

    private void Build(QBIntVector2 site, string kind) =>
        map.allBuildingVoList.Add(new BuildingVo { x = site.x, y = site.y, metaBuildingType = kind });
}
