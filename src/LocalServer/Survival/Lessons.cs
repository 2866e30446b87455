using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The skills of the survival game that the player has been taught or has earned.</summary>
internal sealed class Lessons : Topic
{
    public Dictionary<string, int> levels = [];

    [Answers(GameConst.SkillDataRequest)]
    private SkillDataResponse Show(SkillDataRequest _) =>
        new() { SkillInfo = { levels.Select(skill => new SkillInfo { SkillID = skill.Key, Level = skill.Value }) } };
}
