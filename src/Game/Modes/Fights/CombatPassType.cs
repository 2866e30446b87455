namespace KeepTheLamp;

/// <summary>How a checkpoint is won.</summary>
public enum CombatPassType { KillAll = 1, KillBoss, CountDown, Arrival, FindNpc, FindItem }
