using Pb;
using static KeepTheLamp.SkillBuyType;

namespace KeepTheLamp;

/// <summary>The player's skills. The server keeps their levels. In the first city, the day limits how high they count.</summary>
public sealed partial class SkillDataMgr : Singleton<SkillDataMgr>
{
    public const string SmellySkill = "HSkill02";
    public const string InvestigateSkill = "HSkill04";
    private const int InvestigateTalkDay = 7;

    private readonly Dictionary<string, int> levels = [];

    /// <summary>Whether the hero has the skill to smell like a zombie, so that some zombies don't attack him.</summary>
    public bool smellyUnlock;

    /// <summary>Whether the hero has the skill to see into dark rooms.</summary>
    public bool investigatUnLock { get; private set; }

    public void OnSkillDataListRet(SkillDataResponse skillData)
    {
        levels.Clear();
        foreach (var skill in skillData.SkillInfo)
        {
            levels.TryAdd(skill.SkillID, skill.Level);
            if (skill.SkillID == SmellySkill) smellyUnlock = skill.Level > 0;
        }
        TellChange();
    }

    public void OnSkillUpgradeRet(SkillUpgradeResponse skillData)
    {
        foreach (var id in skillData.SkillID)
        {
            levels[id] = skillData.SkillLv;
            // Of a skill that was earned, the guide tells the player.
            if (skillData.MoneyValue > 0) ShowUpgrade(id, skillData.SkillLv);
        }

        var account = Current.Account;
        if ((SkillBuyType)skillData.BuyType is RaiseForDiamonds or LearnForDiamonds) account.SubDiamond(skillData.MoneyValue);
        else account.SubCoins(skillData.MoneyValue);
        TellChange();
    }

    /// <summary>The bought level of a skill, without the limit of the day.</summary>
    public int GetSkillServerLvByID(string skillID) =>
        NewSkillConfig.Instance.GetSkillInfoById(skillID) is { } skill ? Math.Min(levels.GetValueOrDefault(skillID), skill.maxLv) : 0;

    /// <summary>The level of a skill that counts today.</summary>
    public int GetSkillLvByDayLock(string skillId) => Math.Min(
        GetSkillServerLvByID(skillId), NewSkillConfig.Instance.GetSkillMaxLvOnDay(skillId, Current.Run.date.day));

    public int GetSkillLvByType(NewSkillEffectType type) => GetSkillLvByDayLock(IdOf(type));

    // What a skill does at a level, at the level that counts today ("ServerLv"), and the same by its effect

    public float GetSkillEffectValue_1(string skillID, int skillLv) =>
        NewSkillConfig.Instance.GetSkillInfoById(skillID)?.EffectValue1(skillLv) ?? 0;

    public float GetSkillEffectValue_1_ByServerLv(string skillID) => GetSkillEffectValue_1(skillID, GetSkillLvByDayLock(skillID));

    public float GetSkillEffectValue_1_ByType(NewSkillEffectType type) => GetSkillEffectValue_1_ByServerLv(IdOf(type));

    public float GetSkillEffectValue_2(string skillID, int skillLv) =>
        NewSkillConfig.Instance.GetSkillInfoById(skillID)?.EffectValue2(skillLv) ?? 0;

    public float GetSkillEffectValue_2_ByServerLv(string skillID) => GetSkillEffectValue_2(skillID, GetSkillLvByDayLock(skillID));

    public float GetSkillEffectValue_2_ByType(NewSkillEffectType type) => GetSkillEffectValue_2_ByServerLv(IdOf(type));

    public string GetSkillSpacialValue(string skillID, int skillLv) =>
        NewSkillConfig.Instance.GetSkillInfoById(skillID)?.SpecialValue(skillLv) ?? "";

    public string GetSkillSpacialValue_ByServerLv(string skillID) => GetSkillSpacialValue(skillID, GetSkillLvByDayLock(skillID));

    public string GetSkillSpacialValueByType(NewSkillEffectType type) => GetSkillSpacialValue_ByServerLv(IdOf(type));

    /// <summary>Applies the skills to the values of the run.</summary>
    public void SyncSkillEffect()
    {
        investigatUnLock = GetSkillServerLvByID(InvestigateSkill) > 0;

        var run = Current.Run;
        if (investigatUnLock && run.date.day >= InvestigateTalkDay && Tools.Instance.CheckIsSafeHouseScene())
            DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.SkillUnLock, InvestigateSkill);

        foreach (var skill in NewSkillConfig.Instance.NewSkill)
        {
            var value = Utile.RoundToInt(GetSkillEffectValue_1_ByServerLv(skill.ID));
            switch (skill.effectType)
            {
                case NewSkillEffectType.EFFECT_TYPE_EXTRA_HUNGRY: run.skillEatExtraGainPercent = value; break;
                case NewSkillEffectType.EFFECT_TYPE_CHEST_EXTRA_GAIN: run.skillSearchChestExtraGainPercent = value; break;
                case NewSkillEffectType.EFFECT_TYPE_TOOL_WORKSHOP_DOUBLE: run.skillToolWorkShopDoublePercent = value; break;
                case NewSkillEffectType.EFFECT_TYPE_FOOD_WORKSHOP_DOUBLE: run.skillFoodWorkShopDoublePercent = value; break;
                case NewSkillEffectType.EFFECT_TYPE_HIT_CRITICAL: run.skillCriticalRate = value; break;
            }
        }
        PlayerVoHanlder.RecalcuatePlayerBasicProperty();
    }

    /// <summary>Gives the player the skill of running when enough buildings are searched.</summary>
    public void CheckRunFastSkillUnLock()
    {
        var skill = NewSkillConfig.Instance.GetSkillInfoByEffectType(NewSkillEffectType.EFFECT_TYPE_RUN_FUST);
        if (skill is not { Value1: [var first, ..] } || GetSkillServerLvByID(skill.ID) > 0) return;

        if (Current.Map.SearchedBuildings < first.Get) return;

        RequestUnlockSkillFree([skill.ID]);
        DefendGuideMgr.Instance.AddChangerSceneGuide(DefendGuideEntryType.SkillUnLock, skill.ID);
    }

    public void RequestUnlockSkillFree(string[] skillID)
    {
        if (skillID.Length > 0)
            ServerDataMgr.Instance.OnSkillUpgradeRequest(skillID, skillLv: 1, LearnForDiamonds, moneyValue: 0, showLoading: false);
    }

    private static string IdOf(NewSkillEffectType type) => NewSkillConfig.Instance.GetSkillInfoByEffectType(type)?.ID ?? "";

    private static void ShowUpgrade(string id, int level)
    {
        if (NewSkillConfig.Instance.GetSkillUpgradeTxtByLv(id, level) is { Length: > 0 } text) TipsMgr.Instance.OpenTips(text);
    }

    private void TellChange()
    {
        SyncSkillEffect();
        DelegateMgr.Instance.onSkillDataUpdate.Send();
        if (SkillEffectMgr.IsCreate) SkillEffectMgr.Instance.OnSkillDataUpdate();
    }
}
