namespace KeepTheLamp;

/// <summary>Tuning numbers of the survival game, found by their ID. Some of them go to <see cref="GameVariable"/>.</summary>
public sealed class RedesignConfig : TableReader<RedesignConfig>
{
    public RedesignValueInfo[] value = [];
    [Unread] public RedesignPayInfo[] pay = [];

    private Dictionary<int, RedesignValueInfo> valuesById = [];

    public void Initialize(string json)
    {
        Read("Redesign", json);
        valuesById = value.ToDictionary(row => row.ID);

        GameVariable.PlayerInitWeight = (int)Needed(row: 3);
        GameVariable.CoachMoveSpeed = Needed(row: 19);
        GameVariable.DavidMoveSpeed = Needed(row: 20);
        GameVariable.RedGirlMoveSpeed = Needed(row: 21);
        GameVariable.PlayerInitUpBlood = (int)Needed(row: 15);
        GameVariable.InWeakPercent = Needed(row: 30);
    }

    public RedesignValueInfo? GetRedesignValueInfoById(int id)
    {
        if (valuesById.TryGetValue(id, out var row)) return row;

        Log.Info($"======GetRedesignValueInfoById======no row {id}");
        return null;
    }

    private float Needed(int row) =>
        GetRedesignValueInfoById(row)?.value ?? throw new FormatException($"Redesign: the game can't do without row {row}");
}

/// <summary>
/// What the columns mean depends on the row. For most, <c>value</c> is the number, and <c>time</c> a day or seconds that go with it. For an
/// offer of the shop, each of the first <c>time</c> purchases adds <c>rise</c> to the price.
/// </summary>
public sealed class RedesignValueInfo
{
    public int ID;
    public int time;
    public short unit;
    public float value;
    [Unread] public int limit;
    public int rise;
    [Unread] public string newicon = "";
    [Unread] public string Dec = "";
    public string[] picture = [];
}

public sealed class RedesignPayInfo
{
    public int ID;
    [Unread] public int price;
    [Unread] public PayItemInfo[] award = [];
    [Unread] public int gold;
    [Unread] public int diamond;
}

public sealed class PayItemInfo
{
    [Unread] public string id = "";
    [Unread] public int count;
}
