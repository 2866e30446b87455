namespace KeepTheLamp;

/// <summary>What comes with a room, such as a chest or a switch. It finds its record again by its room and its name there.</summary>
public class ScenePassiveCreateStuffBasic : Component
{
    /// <summary>Nothing else in its room has the same.</summary>
    public string ID = "";

    public string prefabID = "";

    protected BuildingStuffVoBasic mVo;

    public string UID { get; private set; } = "";

    // Not sooner: its room gets its own record after it was made.
    protected override void OnStart()
    {
        UID = MakeUID();
        var building = Current.Building;
        var known = building?.GetStuffVoByUID<BuildingStuffVoBasic>(UID);
        if (known != null && !CanRead(known))
        {
            // An update has put something else in its place.
            building!.allPassiveCreateStuffList.Remove(known);
            known = null;
        }
        mVo = known ?? CreateNewVo();
        if (known == null)
        {
            mVo.UID = UID;
            mVo.posV3 = new Vector3(Transform.Position, 0);
            mVo.prefabID = prefabID;
            building?.AddPassiveCreateStuffVo(mVo);
        }
        Initialize(isFirstTimeCreate: known == null);
    }

    /// <summary>It has its record now.</summary>
    protected virtual void Initialize(bool isFirstTimeCreate) { }

    protected virtual string GetSubID() => ID;

    protected virtual BuildingStuffVoBasic CreateNewVo() => new();

    protected virtual bool CanRead(BuildingStuffVoBasic record) => true;

    private string MakeUID()
    {
        var room = SceneObject.Parent != null ? SceneObject.Parent.GetComponentAbove<SceneActiveCreateStuffBasic>() : null;
        if (room != null) return room.GetUID() + "_" + GetSubID();

        var fresh = QBUUID.instance.GetGUID();
        ID = "[NOT_USE] UID is: " + fresh;
        return fresh;
    }
}
