namespace KeepTheLamp;

public sealed class DoorStuffVo : BuildingStuffVoBasic
{
    public int blood;
    public bool isOpen;

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_DOOR_STUFF_VO;

    protected override void OwnFields(JsonFields json)
    {
        json.Field("dVo_a", ref blood);
        json.Field("dVo_b", ref isOpen);
    }
}
