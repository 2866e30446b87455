namespace KeepTheLamp;

/// <summary>
/// Base of things that the game itself puts into a building, such as rooms, doors and bodies. At the next visit they are made again from
/// their records.
/// </summary>
public class SceneActiveCreateStuffBasic : Component, ISceneActiveCreateStuff
{
    /// <summary>The name under which <see cref="MetaPrefabPath"/> knows its template.</summary>
    public string prefabID = "";

    protected BuildingStuffVoBasic? ownRecord;

    /// <summary>
    /// The id of an actor that is part of a room's template. It is the same at every visit. Outside a room it is a new one.
    /// </summary>
    public static string UIDWithinRoom(SceneObject actor, string marker) =>
        actor.GetComponentAbove<SceneActiveCreateStuffBasic>() is { } room ? room.GetUID() + "_" + marker : QBUUID.instance.GetShortUID();

    /// <summary>To be called once by the code that has made the thing, when it is in its place. It gets its record here.</summary>
    public void FirstTimeCreate()
    {
        ownRecord = CreateNewVo();
        ownRecord.UID = QBUUID.instance.GetShortUID();
        ownRecord.prefabID = prefabID;
        ownRecord.TakePlaceOf(Transform);
        Current.Building?.AddActiveCreateStuffVo(ownRecord);
        Initialize(isFirstTimeCreate: true);
    }

    public virtual void ReCreateByVo(BuildingStuffVoBasic record)
    {
        ownRecord = record;
        Initialize(isFirstTimeCreate: false);
    }

    public string? GetUID()
    {
        if (ownRecord == null) Log.Error("Call to get uid but not init yet");
        return ownRecord?.UID;
    }

    protected virtual BuildingStuffVoBasic CreateNewVo() => new();

    /// <summary>Called when the thing has got its record.</summary>
    protected virtual void Initialize(bool isFirstTimeCreate) { }
}
