namespace KeepTheLamp;

/// <summary>The ways to win a place of the story mode.</summary>
public enum CombatPassType { KillAll = 1, KillBoss, CountDown, Arrival, FindNpc, FindItem }
