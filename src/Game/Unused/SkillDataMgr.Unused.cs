namespace KeepTheLamp;

// The game asks for the level alone.
public sealed partial class SkillDataMgr
{
    /// <returns>What the server has told about a skill; null for one that the player doesn't have.</returns>
    public SkillDataInfo? GetSkillDataByID(string skillID) =>
        levels.TryGetValue(skillID, out var level) ? new SkillDataInfo(skillID, level) : null;
}

public sealed record SkillDataInfo(string SkillId, int SkillLv);
