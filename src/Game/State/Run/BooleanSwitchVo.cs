namespace KeepTheLamp;

/// <summary>32 switches that are saved as one number.</summary>
public sealed class BooleanSwitchVo : IJsonSerializable
{
    public uint switchTarget;

    public void SetSwitch(int index) => QBAttribute.SetAttribute(ref switchTarget, index);

    public bool HasSwitch(int index) => QBAttribute.HasAttribute(switchTarget, index);

    public void Fields(JsonFields json) => json.Field("a", ref switchTarget);
}
