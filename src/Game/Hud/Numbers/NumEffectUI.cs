namespace KeepTheLamp;

/// <summary>The layer on which the numbers and words of a fight rise. A scene has one.</summary>
public sealed class NumEffectUI : Component
{
    private const float CrowdedSeconds = 0.9f;
    private const float CrowdedWidth = 0.8f;

    /// <summary>Numbers that follow close on each other take turns to the sides, so that each can be read.</summary>
    private static readonly Vector2[] lanes = [new(0, 0), new(52, 0), new(-52, 0)];

    private (Vector2 Place, double Time, int Lane) last;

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

    private Vector2 NextPlaceOver(Vector2 pos)
    {
        var isCrowded = Time.Now - last.Time < CrowdedSeconds && Vector2.Distance(pos, last.Place) < CrowdedWidth;
        last = (pos, Time.Now, isCrowded ? (last.Lane + 1) % lanes.Length : 0);
        return Canvases.SceneToLocal(SceneObject.Rect, pos) + lanes[last.Lane];
    }
}
