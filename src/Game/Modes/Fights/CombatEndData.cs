namespace KeepTheLamp;

/// <summary>How the server has settled a fight that was won.</summary>
/// <param name="id">How many checkpoints are won now.</param>
public readonly record struct CombatEndData(int id, int energy, int level, int exp);
