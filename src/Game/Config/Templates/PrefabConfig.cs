namespace KeepTheLamp;

/// <summary>The templates that stage rooms name by number: tables, drawers, marked boxes.</summary>
public sealed class PrefabConfig : TableReader<PrefabConfig>
{
    public PrefabInfo[] prefab = [];

    public void Initialize(string json) => Read("PrefabPath", json);

    public PrefabInfo? GetPrefabInfoById(int id) => prefab.At(id - 1, "===========e=======");
}

public sealed class PrefabInfo
{
    public short ID;
    public string path = "";
}
