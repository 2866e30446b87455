namespace KeepTheLamp;

/// <summary>Short sequences that explain the house and its nights, step by step.</summary>
public sealed class DefendGuideConfig : TableReader<DefendGuideConfig>
{
    public DefendGuideInfo[] guideCfg = [];

    private readonly Dictionary<short, DefendGuideInfo> steps = [];

    /// <summary>The steps at which a sequence begins, in the order in which they are tried.</summary>
    public List<short> startIDList { get; } = [];

    public void Initialize(string json)
    {
        Read("DefendGuide", json);
        foreach (var step in guideCfg)
            if (steps.TryAdd(step.ID, step) && step.isFirst == 1)
                startIDList.Add(step.ID);
    }

    public DefendGuideInfo? GetGuideInfoById(short guideID) => steps.GetValueOrDefault(guideID);
}

/// <summary>What starts a sequence.</summary>
public enum DefendGuideEntryType
{
    HouseUpgradeAfterTalk = 1, EntryDefendGame, DefendWin, FirstTimeSecendFloor, SkillBtnUnlock, ReformSuccess,
    NoiceHouseCanUpgrade, BigMapDay, SkillUnLock,
}

public enum DefendGuideType { Dialogue = 1, Comic, DefendCameraMove, ButtonLight }

public sealed class DefendGuideInfo
{
    public short ID;
    public short isFirst;

    /// <summary>0 ends the sequence.</summary>
    public short nextID;

    /// <summary>The ID of the sequence's first step. At the end of the sequence it is saved as seen.</summary>
    public short groupID;

    public DefendGuideEntryType entryType;
    public DefendGuideType guideType;

    /// <summary>What the starting event must bring along; empty for anything.</summary>
    public string activeParam = "";

    public string dialogueID = "";
    public short targetParam;
    public float delay;
}
