namespace KeepTheLamp.Tests.Modes.Fights;

/// <summary>Gets a test into the places of the story mode.</summary>
public static class Stages
{
    /// <summary>The story mode for a test without a building: whoever dies there, it decides nothing.</summary>
    public static void FightWithoutEnd()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        CombatMgr.Instance.SelectMapIndex = Array.FindIndex(DungeonConfig.Instance.checkpoint, row => row.pass == (short)CombatPassType.Arrival);
    }
}
