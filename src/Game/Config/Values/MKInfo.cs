namespace KeepTheLamp;

/// <summary>The power suit of one hero. Lists with an entry a blow follow the three blows of its attack.</summary>
public sealed class MKInfo
{
    public string ID = "";
    /// <summary>1: fading pictures of the hero stay behind while he runs.</summary>
    public byte moveEffect;

    /// <summary>The seconds before the glow of each blow.</summary>
    public float[] hitDalay = [];

    /// <summary>Where the dust rises when the hero slides back ("houtui") after a blow.</summary>
    public XY[] houtui = [];

    /// <summary>Where the puff ("penshe") appears behind the hero's back.</summary>
    public XY[] penshe = [];

    /// <summary>Where the beam of each blow begins, and where its glow appears.</summary>
    public XY[] bulletOffset = [];
    public XY[] attOffset = [];

    /// <summary>How much power it holds, and how much of it each blow takes.</summary>
    public short power;
    public short[] Power_expend = [];
    public float[] ATK_factor = [];

    /// <summary>How much ammunition it holds, and how much of it a shot of each kind of gun takes.</summary>
    public short store;
    public short pistol;
    public short rifle;
    public short shotgun;
    public short bazooka;
    public short sniper;

    /// <summary>How many percent of the power, and of the ammunition, come back in an hour.</summary>
    public TimeValue[] supply = [];
    public TimeValue[] supply_2 = [];

    public short ATK;
    public short SPEED;
    public float recoil;
    public short ATK_range;
    [Unread] public short mitigation;
    /// <summary>After a pause of so many seconds, the first blow comes again.</summary>
    public float atkCD3;

    /// <summary>Seconds from one blow to the next.</summary>
    public float atkCD;

    // The templates of the three blows: the glow, the beam, and what appears where it hits
    public string atk1 = "";
    public string atk2 = "";
    public string atk3 = "";
    public string atk_bullet1 = "";
    public string atk_bullet2 = "";
    public string atk_bullet3 = "";
    public string Hit1 = "";
    public string Hit2 = "";
    public string Hit3 = "";
    /// <summary>The template of the puff.</summary>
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
