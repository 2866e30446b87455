namespace KeepTheLamp;

/// <summary>
/// Base of things that are part of a room's template, such as chests and switches. Each finds its record by its room and its id there.
/// </summary>
public class ScenePassiveCreateStuffBasic : Component
{
    /// <summary>Unique within the room.</summary>
    public string ID = "";

    public string prefabID = "";

    protected BuildingStuffVoBasic ownRecord;

    public string UID { get; private set; } = "";

    // Not earlier, since the room gets its own record only after it is made.
    protected override void OnStart()
    {
        UID = MakeUID();
        var building = Current.Building;
        var known = building?.GetStuffVoByUID<BuildingStuffVoBasic>(UID);
        if (known != null && !CanRead(known))
        {
            // The record is of another kind, because an update has put another thing in this place.
            building!.allPassiveCreateStuffList.Remove(known);
            known = null;
        }
        ownRecord = known ?? CreateNewVo();
        if (known == null)
        {
            ownRecord.UID = UID;
            ownRecord.posV3 = new Vector3(Transform.Position, 0);
            ownRecord.prefabID = prefabID;
            building?.AddPassiveCreateStuffVo(ownRecord);
        }
        Initialize(isFirstTimeCreate: known == null);
    }

    /// <summary>Called when the thing has got its record.</summary>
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
