namespace KeepTheLamp;

/// <summary>Where each object template lies among the resources, by its name.</summary>
public sealed class MetaPrefabPath : MetaTable<MetaPrefabPath>
{
    public Dictionary<string, string> PrefabPath = [];

    public void Initialize(string json) => Read("PrefabConfig", json);

    public string? GetPath(string prefabName)
    {
        if (PrefabPath.TryGetValue(prefabName, out var path)) return path;

        Log.Error($"Can't find prefab with name: {prefabName} chekc PrefabConfig.json");
        return null;
    }

    public ObjectTemplate? GetTemplate(string prefabName) =>
        GetPath(prefabName) is { } path ? QuillBoxFacade.RES?.GetRes<ObjectTemplate>(path, logError: true) : null;
}
