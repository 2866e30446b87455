namespace KeepTheLamp;

/// <summary>A find that somebody in the city waits for.</summary>
public sealed class MissionItemVo : BuildingStuffVoBasic
{
    public string metaID = "";

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_MISSION_ITEM_VO;

    protected override void OwnFields(JsonFields json) => json.Field("mission_a", ref metaID);
}
