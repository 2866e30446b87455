namespace KeepTheLamp;

/// <summary>What a task of the story mode counts.</summary>
public enum TaskType { KILL = 1, WIN = 2, ENHANCED_WEAPONS = 3, GET_STARS = 4, KILL_BOSS = 5, MOP_UP = 6, LOOK_IN = 10, WEAR = 11 }
