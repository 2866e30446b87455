namespace KeepTheLamp;

/// <summary>What the guide of the defence nights tells, or waits for.</summary>
public enum DefendGuideBrocastType { SkillBtn = 1, OnTalkDialogClose = 2, OnEnterMainScene = 3 }
