namespace KeepTheLamp;

/// <summary>Says that the player has walked into an ambush of zombies.</summary>
public sealed class StartStreetFightDialog : BigMapEncounterDialog;
