namespace KeepTheLamp;

/// <summary>The dead were waiting on the way.</summary>
public sealed class StartStreetFightDialog : BigMapEncounterDialog;
