namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public delegate void PlayHpChange(int value, bool isCriticalHit, bool isBadGuy, Vector2 pos);
    public PlayHpChange? playHpChange;

    public delegate void PlayTextEffect(string value, Vector2 pos, float delay);
    public PlayTextEffect? playTextEffect;
}
