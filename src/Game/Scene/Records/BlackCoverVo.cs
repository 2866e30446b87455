namespace KeepTheLamp;

/// <summary>The darkness over a room that nobody has looked into.</summary>
public sealed class BlackCoverVo : BuildingStuffVoBasic
{
    public bool isHide;

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_BLACK_COVER_VO;

    protected override void OwnFields(JsonFields json) => json.Field("bCover_a", ref isHide);
}
