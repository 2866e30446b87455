namespace KeepTheLamp;

/// <summary>The figures that are shown during a defence night.</summary>
public enum DefendUIUpdateType { All, HouseHpUpdata, WaveUpdate, ZombieNumUpdate }
