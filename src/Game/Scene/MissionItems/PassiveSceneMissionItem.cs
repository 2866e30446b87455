namespace KeepTheLamp;

/// <summary>A mission item that is part of a room's template. It is there until the player has one of its kind.</summary>
public sealed class PassiveSceneMissionItem : ScenePassiveStuff<MissionItemVo>, IInteractiveable
{
    public string metaID = "";
    public Sprite icon;

    public float InteractiveRange => MissionFind.Range;

    public bool IsPlayUseInteractiveItemAnimation => true;

    public void Interactive(SceneObject user) => MissionFind.PickUp(SceneObject, metaID);

    protected override BuildingStuffVoBasic CreateNewVo() => new MissionItemVo { metaID = metaID };

    protected override void Initialize(bool isFirstTimeCreate)
    {
        if (Current.Run.IsHaveTalkHistory(metaID)) SceneObject.Destroy();
        else MissionFind.Show(icon, metaID);
    }
}
