namespace KeepTheLamp;

/// <summary>How the survival game is balanced: rows found by their ID, some of them for <see cref="GameVariable"/>.</summary>
public sealed class RedesignConfig : TableReader<RedesignConfig>
{
    public RedesignValueInfo[] value = [];
    public RedesignPayInfo[] pay = [];

    private Dictionary<int, RedesignValueInfo> valueInfoDict = [];

    public void Initialize(string json)
    {
        Read("Redesign", json);
        valueInfoDict = value.ToDictionary(row => row.ID);

        GameVariable.PlayerInitWeight = (int)Needed(row: 3);
        GameVariable.CoachMoveSpeed = Needed(row: 19);
        GameVariable.DavidMoveSpeed = Needed(row: 20);
        GameVariable.RedGirlMoveSpeed = Needed(row: 21);
        GameVariable.PlayerInitUpBlood = (int)Needed(row: 15);
        GameVariable.InWeakPercent = Needed(row: 30);
    }

    public RedesignValueInfo? GetRedesignValueInfoById(int id)
    {
        if (valueInfoDict.TryGetValue(id, out var row)) return row;

        Log.Info($"======GetRedesignValueInfoById======no row {id}");
        return null;
    }

    private float Needed(int row) =>
        GetRedesignValueInfoById(row)?.value ?? throw new FormatException($"Redesign: the game can't do without row {row}");
}

public sealed class RedesignValueInfo
{
    public int ID;
    public int time;
    public short unit;
    public float value;
    public int limit;
    public int rise;
    public string newicon = "";
    public string Dec = "";
    public string[] picture = [];
}

public sealed class RedesignPayInfo
{
    public int ID;
    public int price;
    public PayItemInfo[] award = [];
    public int gold;
    public int diamond;
}

public sealed class PayItemInfo
{
    public string id = "";
    public int count;
}
