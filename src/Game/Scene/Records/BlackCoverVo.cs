namespace KeepTheLamp;

/// <summary>The record of the darkness over a room: whether the hero has seen the room.</summary>
public sealed class BlackCoverVo : BuildingStuffVoBasic
{
    public bool isHide;

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_BLACK_COVER_VO;

    protected override void OwnFields(JsonFields json) => json.Field("bCover_a", ref isHide);
}
