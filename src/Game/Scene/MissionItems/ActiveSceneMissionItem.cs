namespace KeepTheLamp;

/// <summary>A mission item that the game has put somewhere in a building. It lies there until it is picked up.</summary>
public sealed class ActiveSceneMissionItem : SceneActiveCreateStuffBasic, IInteractiveable
{
    public string metaID = "";
    public Sprite icon;

    public float InteractiveRange => MissionFind.Range;

    public bool IsPlayUseInteractiveItemAnimation => true;

    public static void Drop(string metaID, Vector2 place)
    {
        if (MetaPrefabPath.instance.GetTemplate("ActiveMissionItem") is not { } template) return;

        var item = template.Copy(null, place).GetComponent<ActiveSceneMissionItem>()!;
        item.metaID = metaID;
        item.FirstTimeCreate();
    }

    public void Interactive(SceneObject user)
    {
        Current.Building?.TryToRemoveFromActiveStuffVo(ownRecord!);
        MissionFind.PickUp(SceneObject, metaID);
    }

    protected override BuildingStuffVoBasic CreateNewVo() => new MissionItemVo { metaID = metaID };

    protected override void Initialize(bool isFirstTimeCreate)
    {
        metaID = ((MissionItemVo)ownRecord!).metaID;
        MissionFind.Show(icon, metaID);
    }
}
