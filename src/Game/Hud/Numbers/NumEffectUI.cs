namespace KeepTheLamp;

/// <summary>The layer of the UI on which damage numbers and words rise. A scene has at most one.</summary>
public sealed class NumEffectUI : Component
{
    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.playHpChange, PlayHpChange);
        Listen(DelegateMgr.Instance.playTextEffect, PlayTextEffect);
    }

    private void PlayHpChange(int value, bool isCriticalHit, bool isBadGuy, Vector2 pos) =>
        TextEffectMgr.Instance.PlayTextEffect(value, isCriticalHit, isBadGuy, PlaceOver(pos), Transform);

    private void PlayTextEffect(string text, Vector2 pos, float delay) =>
        TextEffectMgr.Instance.PlayTextEffect(text, PlaceOver(pos), Transform, delay);

    private Vector2 PlaceOver(Vector2 pos) => Canvases.SceneToLocal(SceneObject.Rect, pos);
}
