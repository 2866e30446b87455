namespace KeepTheLamp;

/// <summary>The server's answer after a won fight.</summary>
/// <param name="id">How many places are won now.</param>
public readonly record struct CombatEndData(int id, int energy, int level, int exp);
