namespace KeepTheLamp;

/// <summary>A barricade or a trap that somebody has thrown.</summary>
public sealed class ThrowableBlockVo : BuildingStuffVoBasic
{
    /// <summary>What a barricade still takes, or how often a trap still snaps.</summary>
    public int blood;

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_THROW_ABLE_BLOCK_VO;

    protected override void OwnFields(JsonFields json) => json.Field("trV_a", ref blood);
}
