namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>
    /// Somebody has been hurt. Shows the number: what it cost, whether it was a critical hit, whether the hero was hurt, and where.
    /// </summary>
    public readonly Signal<int, bool, bool, Vector2> playHpChange = new();

    /// <summary>A word is to rise at a place of the scene, such as "Miss", after so many seconds.</summary>
    public readonly Signal<string, Vector2, float> playTextEffect = new();
}
