namespace KeepTheLamp;

/// <summary>The state of a skill today: its level, its limit, and whether it can be raised.</summary>
public readonly record struct SkillState(NewSkillInfo Info)
{
    public string Name => LanguageConfig.Instance.GetUIStr(Info.ID + "_Name");

    public Picture? Picture => Resources.Load<Picture>("Img/Item/" + Info.ID);

    /// <summary>Whether the skill is taught for money, and not earned by doing something.</summary>
    public bool IsTaught => Info.IsTaught;

    public int Level => SkillDataMgr.Instance.GetSkillLvByDayLock(Info.ID);

    /// <summary>The highest level that is possible today.</summary>
    public int Cap => Math.Min(Info.maxLv, NewSkillConfig.Instance.GetSkillMaxLvOnDay(Info.ID, Day));

    /// <summary>Whether the skill isn't available yet.</summary>
    public bool IsHidden => IsTaught ? Cap == 0 : Level == 0;

    public bool HasNextLevel => Level < Info.maxLv && (Level > 0 || Info.unlockWithMoney == 1);

    public bool IsForSale => HasNextLevel && Level < Cap;

    /// <summary>The text that says on which day a higher level is possible.</summary>
    public string WaitText => string.Format(LanguageConfig.Instance.GetUIStr("SkillUI05"), GameDateTime.NumberOf(NextCapDay));

    private static int Day => Current.Run.date.day;

    private int NextCapDay => Cap == 0 ? Info.UnlockDay : (Day / Info.dayLock_Day + 1) * Info.dayLock_Day;

    public string Describe(int level) => NewSkillConfig.Instance.GetSkillDesc(Info.ID, level);
}
