namespace KeepTheLamp;

/// <summary>A building of the world map, and everything in it that must be as it was at the next visit.</summary>
public sealed class BuildingVo : IJsonSerializable
{
    /// <summary>False: the next visit furnishes it anew.</summary>
    public bool isAlreadyGenerate;

    /// <summary>What the game put there: zombies, doors, dropped chests.</summary>
    public List<BuildingStuffVoBasic> allActiveCreateStuffList = [];

    /// <summary>What belongs to the rooms and only has to remember its state.</summary>
    public List<BuildingStuffVoBasic> allPassiveCreateStuffList = [];

    /// <summary>What its zombies may cost.</summary>
    public int enemyValue;

    public bool isSetAsSafeHouse;
    public string metaBuildingType = "";

    /// <summary>Its size in rooms: width, floors above and below the ground.</summary>
    public int tileXNum, tileYNum, tileBasementNum;

    /// <summary>Its tile on the map.</summary>
    public int x, y;

    /// <summary>How many of its chests have been emptied, in percent.</summary>
    public int discoveredRate;

    /// <summary>The defence night that filled it again.</summary>
    public string resetId = "";

    public List<string> dropMissionItemIDList = [];

    public QBIntVector2 Tile => new(x, y);

    public void AddActiveCreateStuffVo(BuildingStuffVoBasic vo) => allActiveCreateStuffList.Add(vo);

    public void AddPassiveCreateStuffVo(BuildingStuffVoBasic vo) => allPassiveCreateStuffList.Add(vo);

    /// <summary>For what is gone for good.</summary>
    public void TryToRemoveFromActiveStuffVo(BuildingStuffVoBasic vo) => allActiveCreateStuffList.Remove(vo);

    public T? GetStuffVoByUID<T>(string uid) where T : BuildingStuffVoBasic =>
        (allActiveCreateStuffList.Find(stuff => stuff.UID == uid) ?? allPassiveCreateStuffList.Find(stuff => stuff.UID == uid)) as T;

    public NPCActorVo? GetNpcActorVoByMetaID(string metaID)
    {
        var npc = allPassiveCreateStuffList.OfType<NPCActorVo>().FirstOrDefault(npc => npc.npcMetaID == metaID);
        if (npc == null) Log.Error($"Can't find NPCActor with metaID {metaID} in current scene");
        return npc;
    }

    /// <summary>Counts the emptied chests when the player leaves. What is known once is never forgotten.</summary>
    public void CalculateDiscoveredRate()
    {
        var chests = allPassiveCreateStuffList.OfType<ChestVo>().ToList();
        if (chests.Count == 0) return;

        var emptied = chests.Count(chest => chest.isRemoved);
        var rate = emptied == chests.Count ? 100 : (int)((float)emptied / chests.Count * 100);
        discoveredRate = Math.Max(discoveredRate, rate);
        if (rate == 100) SkillDataMgr.Instance.CheckRunFastSkillUnLock();
    }

    /// <summary>After a defence night: the next visit finds it full again.</summary>
    public void ResetData(string id)
    {
        discoveredRate = 0;
        resetId = id;
        isAlreadyGenerate = false;
    }

    /// <summary>How many times more lies in its chests since it was filled again.</summary>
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
