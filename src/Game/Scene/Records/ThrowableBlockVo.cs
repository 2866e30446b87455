namespace KeepTheLamp;

/// <summary>The record of a barricade or trap that the hero has thrown.</summary>
public sealed class ThrowableBlockVo : BuildingStuffVoBasic
{
    /// <summary>The remaining health of a barricade, or how often a trap still works.</summary>
    public int blood;

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_THROW_ABLE_BLOCK_VO;

    protected override void OwnFields(JsonFields json) => json.Field("trV_a", ref blood);
}
