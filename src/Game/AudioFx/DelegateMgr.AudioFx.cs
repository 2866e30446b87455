namespace KeepTheLamp;

// Signals for numbers and words that rise over actors.
public sealed partial class DelegateMgr
{
    /// <summary>
    /// Somebody was hit, and the damage is to be shown: the amount, whether it was a critical hit, whether the hero was hit, and the place.
    /// </summary>
    public readonly Signal<int, bool, bool, Vector2> playHpChange = new();

    /// <summary>A word such as "Miss" is to be shown: the word, its place in the scene, and after how many seconds.</summary>
    public readonly Signal<string, Vector2, float> playTextEffect = new();
}
