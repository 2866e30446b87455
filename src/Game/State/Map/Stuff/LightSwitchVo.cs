namespace KeepTheLamp;

public sealed class LightSwitchVo : BuildingStuffVoBasic
{
    public bool isOn;

    /// <summary>Drawn by chance at the first visit. A switch that doesn't work is removed from the building.</summary>
    public bool isWorking;

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_LIGHT_SWITCH_VO;

    protected override void OwnFields(JsonFields json)
    {
        json.Field("lightVo_a", ref isOn);
        json.Field("lightVo_b", ref isWorking);
    }
}
