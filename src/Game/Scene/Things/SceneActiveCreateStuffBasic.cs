namespace KeepTheLamp;

/// <summary>What the game puts into a building, such as a room, a door or a body. The building remembers it.</summary>
public class SceneActiveCreateStuffBasic : Component, ISceneActiveCreateStuff
{
    /// <summary>The name under which <see cref="MetaPrefabPath"/> knows its template.</summary>
    public string prefabID = "";

    protected BuildingStuffVoBasic? mVo;

    /// <summary>For somebody who comes with a room: the same at every visit. Outside a room it is a new one.</summary>
    public static string UIDWithinRoom(SceneObject actor, string marker) =>
        actor.GetComponentAbove<SceneActiveCreateStuffBasic>() is { } room ? room.GetUID() + "_" + marker : QBUUID.instance.GetShortUID();

    /// <summary>For whoever made it, once it stands in its place.</summary>
    public void FirstTimeCreate()
    {
        mVo = CreateNewVo();
        mVo.UID = QBUUID.instance.GetShortUID();
        mVo.prefabID = prefabID;
        mVo.TakePlaceOf(Transform);
        Current.Building?.AddActiveCreateStuffVo(mVo);
        Initialize(isFirstTimeCreate: true);
    }

    public virtual void ReCreateByVo(BuildingStuffVoBasic record)
    {
        mVo = record;
        Initialize(isFirstTimeCreate: false);
    }

    public string? GetUID()
    {
        if (mVo == null) Log.Error("Call to get uid but not init yet");
        return mVo?.UID;
    }

    protected virtual BuildingStuffVoBasic CreateNewVo() => new();

    /// <summary>It has its record now.</summary>
    protected virtual void Initialize(bool isFirstTimeCreate) { }
}
