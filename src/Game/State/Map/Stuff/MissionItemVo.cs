namespace KeepTheLamp;

/// <summary>The saved record of a mission item in a building.</summary>
public sealed class MissionItemVo : BuildingStuffVoBasic
{
    public string metaID = "";

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_MISSION_ITEM_VO;

    protected override void OwnFields(JsonFields json) => json.Field("mission_a", ref metaID);
}
