namespace KeepTheLamp.Tests;

/// <summary>The skills of the survival game by their names in the game.</summary>
public static class SkillIds
{
    // Learnt for coins or diamonds. Everybody has the first one from the start.
    public const string StillBreathing = "Skill01", CleanPlate = "Skill02", ThickSkin = "Skill03", LongFingers = "Skill04";
    public const string MeasureTwice = "Skill05", BigPot = "Skill06", SecondStomach = "Skill07", NightShift = "Skill08";
    public const string GoodAim = "Skill09";

    // Unlocked by something that the hero does
    public const string OneOfThem = SkillDataMgr.SmellySkill, LamplightersEyes = SkillDataMgr.InvestigateSkill, StairLegs = "HSkill05";
}
