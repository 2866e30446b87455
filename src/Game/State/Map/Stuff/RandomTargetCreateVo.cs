namespace KeepTheLamp;

/// <summary>A place where chance has decided who or what stands there.</summary>
public sealed class RandomTargetCreateVo : BuildingStuffVoBasic
{
    public string targetPrefabID = "";

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_RANDOM_TARGET_CREATE_VO;

    protected override void OwnFields(JsonFields json) => json.Field("ranCr_a", ref targetPrefabID);
}
