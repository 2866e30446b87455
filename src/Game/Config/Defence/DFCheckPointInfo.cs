namespace KeepTheLamp;

/// <summary>
/// One defence night. The zombies come in eight lines: L from the left, R from the right, A through the air. Of each line only the first
/// entry counts.
/// </summary>
public sealed class DFCheckPointInfo
{
    public string ID = "";
    [Unread] public short Index;
    public short wave;

    /// <summary>Days of peace after the night before.</summary>
    public short open_time;

    /// <summary>Days during which the gong can then be struck.</summary>
    public short close_time;

    /// <summary>The cannon that is advised for this night.</summary>
    public SuggestWeaponData[] gain = [];

    public MultiData1[] Spawn_L1 = [];
    public MultiData1[] Spawn_L2 = [];
    public MultiData1[] Spawn_AL1 = [];
    public MultiData1[] Spawn_AL2 = [];
    public MultiData1[] Spawn_R1 = [];
    public MultiData1[] Spawn_R2 = [];
    public MultiData1[] Spawn_AR1 = [];
    public MultiData1[] Spawn_AR2 = [];

    /// <summary>How fast the zombies with umbrellas come down, on the left and on the right.</summary>
    public float power_A1;
    public float power_A2;

    /// <summary>Seconds between waves: left, right, left by air, right by air.</summary>
    public short CD_1;
    public short CD_2;
    public short CD_A1;
    public short CD_A2;

    /// <summary>Seconds between the groups of a wave, on foot and by air.</summary>
    public short interval;
    public short interval_A;

    /// <summary>The zombies of each wave. If there are more waves than entries, the first entry comes again.</summary>
    public short[] pool = [];

    /// <summary>How many searched buildings are filled again afterwards, and by which factor they then hold more.</summary>
    public CountValue[] Reset_building = [];
    public int[] boss = [];
    public MetaCombineInfo[] award = [];
    public MoneyInfo[] money = [];
}

public sealed class SuggestWeaponData
{
    public string weapon = "";
    public int level;
}

/// <summary>How many zombies come at once, and how many times.</summary>
public sealed class MultiData1
{
    public int count;
    public int time;
}

public sealed class CountValue
{
    public short count;
    public float value;
}
