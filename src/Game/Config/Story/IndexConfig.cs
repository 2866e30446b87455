namespace KeepTheLamp;

/// <summary>The tasks of the story mode and the lines that it opens with.</summary>
public sealed class IndexConfig : TableReader<IndexConfig>
{
    /// <summary>Daily tasks.</summary>
    public TaskInfo[] Task = [];
    /// <summary>Main tasks.</summary>
    public IndexInfo[] Index = [];
    public OpenInfo[] open = [];
    /// <summary>Branch tasks.</summary>
    public BranchTaskInfo[] Task2 = [];

    public void Initialize(string json) => Read("Index", json);

    public TaskInfo? GetTaskInfoByIndex(int index) => Task.At(index, "=======e=========");

    public TaskInfo? GetTaskInfoById(int id) => Task.At(id - 1, "=======e=========");

    public BranchTaskInfo? GetBranchInfoByIndex(int index) => Task2.At(index, "=======e=========");

    public BranchTaskInfo? GetBranchInfoById(int id) => Task2.At(id - 1, "=======e=========");

    public IndexInfo? GetIndexInfoByIndex(int index) => Index.At(index, "=======e=========");

    public IndexInfo? GetIndexInfoById(int id)
    {
        if (id >= 1 && id <= Index.Length) return Index[id - 1];

        Log.Info($"=======id========={id}===no such row, the table has {Index.Length}");
        return null;
    }

    public OpenInfo? GetOpenInfoByIndex(int index) => open.At(index, "=======e=========");
}

public sealed class TaskInfo
{
    public short ID;
    public string Dec { get => Phrases.Say(field); set; } = "";
    [Unread] public short awardItem;
    public ItemData[] award = [];
    public short taskType;
    public short taskVal;
}

public sealed class ItemData
{
    public int id;
    public int count;
}

public sealed class IndexInfo
{
    public short ID;
    public string Dec { get => Phrases.Say(field); set; } = "";
    /// <summary>The portrait of the person who gives the task.</summary>
    public string face = "";
    public string name { get => Phrases.Say(field); set; } = "";
}

public sealed class OpenInfo
{
    public short ID;
    public string Dec { get => Phrases.Say(field); set; } = "";
    /// <summary>Milliseconds.</summary>
    public int Delay;
    /// <summary>1: the line is added below those before it. Otherwise it replaces them.</summary>
    public int image;
}

public sealed class BranchTaskInfo
{
    public short ID;
    public string Dec { get => Phrases.Say(field); set; } = "";
    [Unread] public BranchItemInfo[] V_awardItem = [];
    [Unread] public BranchItemInfo[] Z_awardItem = [];
    public BranchItemInfo[] award = [];
    public BranchItemInfo[] V_award = [];
    public BranchItemInfo[] Z_award = [];
    public short taskType;
    public short taskVal;

    /// <summary>The rewards. Two stores add one of their own.</summary>
    public IEnumerable<BranchItemInfo> AwardsInThisStore =>
        ChannelConfig.Instance.GetChannelInfo(SDKDataMgr.Instance.RealChannelId).name switch
        {
            "vostle" => award.Concat(V_award),
            "zorvix" => award.Concat(Z_award),
            _ => award,
        };
}

/// <summary>Type 0 is an item, 1 a weapon, 2 clothing.</summary>
public sealed class BranchItemInfo
{
    public short id;
    public short count;
    public short type;
}
