namespace KeepTheLamp;

public enum ActivityType { FirstRecharge = 1, DailyGiftPack, Invest }

public enum ActivityState { Unpaid = 1, Ready, Taken }

/// <summary>The state of a present: whether it can be taken or was taken.</summary>
public sealed record ActivityBaseData(int id, ActivityState ntype);
