namespace KeepTheLamp;

/// <summary>How far the player has come in the story mode, and how the running fight stands.</summary>
public sealed class CombatMgr : Singleton<CombatMgr>
{
    /// <summary>The checkpoint that is entered or fought, from 0.</summary>
    public int SelectMapIndex;

    /// <summary>Nobody has won here yet.</summary>
    public bool IsFirstFight;
}
