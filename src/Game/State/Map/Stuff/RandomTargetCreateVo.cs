namespace KeepTheLamp;

/// <summary>The saved record of a place for one of several things, with the one that was chosen at random.</summary>
public sealed class RandomTargetCreateVo : BuildingStuffVoBasic
{
    public string targetPrefabID = "";

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_RANDOM_TARGET_CREATE_VO;

    protected override void OwnFields(JsonFields json) => json.Field("ranCr_a", ref targetPrefabID);
}
