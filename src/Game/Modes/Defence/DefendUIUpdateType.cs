namespace KeepTheLamp;

/// <summary>Which figure of a defence night has changed.</summary>
public enum DefendUIUpdateType { All, HouseHpUpdata, WaveUpdate, ZombieNumUpdate }
