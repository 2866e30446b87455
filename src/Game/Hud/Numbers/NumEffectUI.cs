namespace KeepTheLamp;

/// <summary>The layer on which the numbers and words of a fight rise. A scene has one.</summary>
public sealed class NumEffectUI : Component
{
    /// <summary>Numbers begin above the blood bar, and take turns to the sides so that the one before can still be read.</summary>
    private static readonly Vector2[] lanes = [new(0, 14), new(24, 20), new(-24, 18)];

    private int lane;

    protected override void OnActive()
    {
        DelegateMgr.Instance.playHpChange += PlayHpChange;
        DelegateMgr.Instance.playTextEffect += PlayTextEffect;
    }

    protected override void OnInactive()
    {
        DelegateMgr.Instance.playHpChange -= PlayHpChange;
        DelegateMgr.Instance.playTextEffect -= PlayTextEffect;
    }

    private void PlayHpChange(int value, bool isCriticalHit, bool isBadGuy, Vector2 pos) =>
        TextEffectMgr.Instance.PlayTextEffect(value, isCriticalHit, isBadGuy, NextPlaceOver(pos), Transform);

    private void PlayTextEffect(string str, Vector2 pos, float delay) =>
        TextEffectMgr.Instance.PlayTextEffect(str, NextPlaceOver(pos), Transform, delay);

    private Vector2 NextPlaceOver(Vector2 pos) => Canvases.SceneToLocal(SceneObject.Rect, pos) + lanes[lane = (lane + 1) % lanes.Length];
}
