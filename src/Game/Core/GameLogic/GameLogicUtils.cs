namespace KeepTheLamp;

/// <summary>Small rules of the survival game that several screens and actors share.</summary>
public static partial class GameLogicUtils
{
    public static string GetSkillDesc(string skillMetaID)
    {
        var level = Math.Max(1, Current.Account.GetSkillNowLevel(skillMetaID));
        return string.Format(QuillBoxFacade.I18N.DescriptionOf(skillMetaID),
            MetaSkillConfig.instance.GetEffectValue(skillMetaID, level));
    }

    /// <returns>Empty for a skill that has yet to be learned, or can't get any better.</returns>
    public static string GetNextLvSkillDesc(string skillMetaID)
    {
        var level = Current.Account.GetSkillNowLevel(skillMetaID);
        if (level < 1 || level >= MetaSkillConfig.instance.GetSkillMaxLevel(skillMetaID)) return "";

        var value = MetaSkillConfig.instance.GetEffectValue(skillMetaID, level + 1);
        var isShare = QuillBoxFacade.I18N.DescriptionOf(skillMetaID).Contains('%');
        return string.Format(QuillBoxFacade.I18N.GetText("Skill_NextLv"), isShare ? value + "%" : "+" + value);
    }

    public static bool IsCanGainShareReward() => Current.Account.lastShareTime.Date != Clock.LocalNow.Date;

    /// <summary>Gives the present for the first purchase with real money, once.</summary>
    public static void TryToAddFistPayRewardToBag()
    {
        if (Current.Account.isAlreadyPay) return;

        Current.Account.isAlreadyPay = true;
        GivePayersPresent(showTip: true);
    }

    /// <summary>Gives the present that a paying player gets with the first purchase, and again at the beginning of each run.</summary>
    public static void GivePayersPresent(bool showTip)
    {
        PlayerVoHanlder.GainItem(ItemIds.FryingPan, 1, reformLv: 0, showTip);
        PlayerVoHanlder.GainItem(ItemIds.Grenade, 2, reformLv: 0, showTip);
    }

    /// <summary>The parts of the runway that the player hasn't found yet.</summary>
    public static string[] MissingParts => Array.FindAll(GlobalConfig.FINAL_MISSION_IDS, part => !Current.Run.IsHaveTalkHistory(part));

    /// <summary>Whether all parts of the runway are found, so that the airport fight can begin.</summary>
    public static bool IsCanEnterFinalScene() => MissingParts.Length == 0;

    // The end of a run pays neither boxes nor coins. Only scripts may ask for them.
    public static int GetGainRewardBoxNum(int survivalDays) => 0;

    public static int GetGameFinishGainCoinsNum(int survivalDays) => 0;

    public static int GetGameRebornDiamondCostNum() => 500;

    /// <summary>A remark about how the hero feels, depending on whether health, food or stamina are below half.</summary>
    public static string GetTipsTextByPlayerStatus()
    {
        var vitals = Current.Vitals;
        var status = 1;
        if (vitals.currentEnergy < vitals.maxEnergy / 2f) status += 1;
        if (vitals.currentHungry < vitals.maxHungry / 2f) status += 2;
        if (vitals.currentBlood < vitals.maxBlood / 2f) status += 4;
        return QuillBoxFacade.I18N.GetText("PlayerStatus_" + status);
    }
}
