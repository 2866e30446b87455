namespace KeepTheLamp;

/// <summary>Uses up the oil or the bullets of the hero's command, as if they were food for his weapon.</summary>
public sealed class ReloadActionBD : EatItemActionBD;
