namespace KeepTheLamp;

/// <summary>Uses up the oil or ammunition of the hero's command, which repairs or loads his weapon.</summary>
public sealed class ReloadActionBD : EatItemActionBD;
