namespace KeepTheLamp;

/// <summary>The saved record of a building on the world map, with everything in it that has to be the same at the next visit.</summary>
public sealed class BuildingVo : IJsonSerializable
{
    /// <summary>Whether the building has been made. If not, the next visit makes a new one.</summary>
    public bool isAlreadyGenerate;

    /// <summary>The things that the game itself has put there: rooms, zombies, doors, bodies.</summary>
    public List<BuildingStuffVoBasic> allActiveCreateStuffList = [];

    /// <summary>The things that are part of the rooms, such as chests, with their states.</summary>
    public List<BuildingStuffVoBasic> allPassiveCreateStuffList = [];

    /// <summary>The budget for zombies. Each kind has its price.</summary>
    public int enemyValue;

    public bool isSetAsSafeHouse;
    public string metaBuildingType = "";

    /// <summary>Its size in rooms: width, floors above and below the ground.</summary>
    public int tileXNum, tileYNum, tileBasementNum;

    /// <summary>The tile on the map.</summary>
    public int x, y;

    /// <summary>How many of its chests have been emptied, in percent.</summary>
    public int discoveredRate;

    /// <summary>The defence night after which the building was filled again.</summary>
    public string resetId = "";

    public List<string> dropMissionItemIDList = [];

    public QBIntVector2 Tile => new(x, y);

    /// <summary>The living person in the house of a single trader; null before the first visit.</summary>
    public NPCActorVo? Host => isAlreadyGenerate && metaBuildingType == MetaEachBuildingTiledInfo.SPECIAL_KEY_NPC
        ? allPassiveCreateStuffList.OfType<NPCActorVo>().FirstOrDefault(person => person.blood > 0)
        : null;

    public void AddActiveCreateStuffVo(BuildingStuffVoBasic vo) => allActiveCreateStuffList.Add(vo);

    public void AddPassiveCreateStuffVo(BuildingStuffVoBasic vo) => allPassiveCreateStuffList.Add(vo);

    /// <summary>Removes the record of a thing that is gone for good.</summary>
    public void TryToRemoveFromActiveStuffVo(BuildingStuffVoBasic vo) => allActiveCreateStuffList.Remove(vo);

    public T? GetStuffVoByUID<T>(string uid) where T : BuildingStuffVoBasic =>
        (allActiveCreateStuffList.Find(stuff => stuff.UID == uid) ?? allPassiveCreateStuffList.Find(stuff => stuff.UID == uid)) as T;

    public NPCActorVo? GetNpcActorVoByMetaID(string metaID)
    {
        var npc = allPassiveCreateStuffList.OfType<NPCActorVo>().FirstOrDefault(npc => npc.npcMetaID == metaID);
        if (npc == null) Log.Error($"Can't find NPCActor with metaID {metaID} in current scene");
        return npc;
    }

    /// <summary>Counts the emptied chests when the player leaves. The result never gets lower.</summary>
    public void CalculateDiscoveredRate()
    {
        var chests = allPassiveCreateStuffList.OfType<ChestVo>().ToList();
        if (chests.Count == 0) return;

        var emptied = chests.Count(chest => chest.isRemoved);
        var rate = emptied == chests.Count ? 100 : (int)((float)emptied / chests.Count * 100);
        discoveredRate = Math.Max(discoveredRate, rate);
        if (rate == 100) SkillDataMgr.Instance.CheckRunFastSkillUnLock();
    }

    /// <summary>Makes the next visit find the building full again, after a defence night.</summary>
    public void ResetData(string id)
    {
        discoveredRate = 0;
        resetId = id;
        isAlreadyGenerate = false;
    }

    /// <summary>The factor for the contents of the chests since the building was filled again.</summary>
    public float GetUpItemValue() =>
        resetId.Length > 0 && DefendConfig.Instance.GetDFCheckPointInfoByID(resetId) is { Reset_building: [var reset, ..] }
            ? reset.value
            : 1;

    public void Fields(JsonFields json)
    {
        json.Field("i", ref x);
        json.Field("j", ref y);
        json.Field("g", ref tileXNum);
        json.Field("h", ref tileYNum);
        json.Field("h1", ref tileBasementNum);
        json.Field("k", ref discoveredRate);
        json.Field("f", ref metaBuildingType);
        json.Field("a", ref isAlreadyGenerate);
        json.Field("e", ref isSetAsSafeHouse);
        json.Field("d", ref enemyValue);
        json.Field("KEY_RESET_ID", ref resetId);
        json.Objects("l", dropMissionItemIDList, (json, ref id) => json.Field("a", ref id));
        json.Objects("b", allActiveCreateStuffList, StuffFields);
        json.Objects("c", allPassiveCreateStuffList, StuffFields);
    }

    private static void StuffFields(JsonFields json, ref BuildingStuffVoBasic stuff)
    {
        if (json.IsReading)
        {
            var kind = "";
            json.Field("class", ref kind);
            if (kind.Length > 0) stuff = BuildingStuffVoFactory.GetVoByClassName(kind)!;
        }
        stuff?.Fields(json);
    }
}
