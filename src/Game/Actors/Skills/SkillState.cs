namespace KeepTheLamp;

/// <summary>Where the player stands with one skill today.</summary>
public readonly record struct SkillState(NewSkillInfo Info)
{
    public string Name => LanguageConfig.Instance.GetUIStr(Info.ID + "_Name");

    public Picture? Picture => Resources.Load<Picture>("Img/Item/" + Info.ID);

    public bool IsTaught => Info.IsTaught;

    public int Level => SkillDataMgr.Instance.GetSkillLvByDayLock(Info.ID);

    /// <summary>How high the day lets it go.</summary>
    public int Cap => Math.Min(Info.maxLv, NewSkillConfig.Instance.GetSkillMaxLvOnDay(Info.ID, Day));

    /// <summary>Its day hasn't come, or it hasn't been earned.</summary>
    public bool IsHidden => IsTaught ? Cap == 0 : Level == 0;

    public bool HasNextLevel => Level < Info.maxLv && (Level > 0 || Info.unlockWithMoney == 1);

    public bool IsForSale => HasNextLevel && Level < Cap;

    /// <summary>Says when the cap rises next.</summary>
    public string WaitText => string.Format(LanguageConfig.Instance.GetUIStr("SkillUI05"), NextCapDay + 1);

    private static int Day => Current.Run.date.day;

    private int NextCapDay => Cap == 0 ? Info.UnlockDay : (Day / Info.dayLock_Day + 1) * Info.dayLock_Day;

    public string Describe(int level) => NewSkillConfig.Instance.GetSkillDesc(Info.ID, level);
}
