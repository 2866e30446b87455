namespace KeepTheLamp;

/// <summary>The events that the guide of the defence nights sends or waits for.</summary>
public enum DefendGuideBrocastType { SkillBtn = 1, OnTalkDialogClose = 2, OnEnterMainScene = 3 }
