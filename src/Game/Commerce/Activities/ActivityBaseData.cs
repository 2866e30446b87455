namespace KeepTheLamp;

public enum ActivityType { FirstRecharge = 1, DailyGiftPack, Invest }

public enum ActivityState { Unpaid = 1, Ready, Taken }

/// <summary>How far the player is with one present.</summary>
public sealed record ActivityBaseData(int id, ActivityState ntype);
