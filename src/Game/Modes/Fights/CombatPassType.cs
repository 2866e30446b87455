namespace KeepTheLamp;

/// <summary>The ways to win a place of the story mode. With <c>CountDown</c>, the hero has to live until the clock has run down.</summary>
public enum CombatPassType { KillAll = 1, KillBoss, CountDown, Arrival, FindNpc, FindItem }
