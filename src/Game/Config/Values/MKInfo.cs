namespace KeepTheLamp;

/// <summary>The power suit of one hero. Lists with an entry a blow follow the three blows of its attack.</summary>
public sealed class MKInfo
{
    public string ID = "";
    public byte moveEffect;
    public float[] hitDalay = [];
    public XY[] houtui = [];
    public XY[] penshe = [];
    public XY[] bulletOffset = [];
    public XY[] attOffset = [];

    public short power;
    public short[] Power_expend = [];
    public float[] ATK_factor = [];

    public short store;
    public short pistol;
    public short rifle;
    public short shotgun;
    public short bazooka;
    public short sniper;

    public TimeValue[] supply = [];
    public TimeValue[] supply_2 = [];

    public short ATK;
    public short SPEED;
    public float recoil;
    public short ATK_range;
    [Unread] public short mitigation;
    public float atkCD3;
    public float atkCD;

    public string atk1 = "";
    public string atk2 = "";
    public string atk3 = "";
    public string atk_bullet1 = "";
    public string atk_bullet2 = "";
    public string atk_bullet3 = "";
    public string Hit1 = "";
    public string Hit2 = "";
    public string Hit3 = "";
    public string pensheEffect = "";
}

public sealed class XY
{
    public float x;
    public float y;
}

public sealed class TimeValue
{
    [Unread] public short time;
    public short value;
}
