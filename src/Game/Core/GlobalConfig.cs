namespace KeepTheLamp;

/// <summary>Constants and a few process-wide values that no table supplies.</summary>
public static partial class GlobalConfig
{
    /// <summary>0 the survival game, 1 the stage mode, 2 a defence night.</summary>
    public static int GameMode;
}
