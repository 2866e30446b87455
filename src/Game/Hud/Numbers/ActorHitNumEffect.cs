/*
 * Animates one pooled label in the scene. PlayEffect and PlayPositiveEffect set its text, opacity
 * and starting scale, then PopAndRise plays the motion and gives the object back to the pool. A
 * run ends with the label at alpha 0, so both methods must set the alpha anew before the object is
 * used again.
 */
namespace KeepTheLamp;

/// <summary>A damage number or a word within the scene. In scenes with a <see cref="NumEffectUI"/>, that shows it instead.</summary>
public sealed class ActorHitNumEffect : Component
{
    private const float Rise = 0.6f;
    private const float SmallScale = 0.3f;

    private WorldText label;

    /// <param name="value">The damage; below 1 for a miss.</param>
    /// <param name="isBadGuy">Whether an enemy has hit.</param>
    public void PlayEffect(int value, bool isCriticalHit, bool isBadGuy)
    {
        // A value below 1 doesn't take this branch, so a miss is drawn by this label even while
        // something listens.
        if (value >= 1 && DelegateMgr.Instance.playHpChange.IsHeard)
        {
            TextEffectMgr.Instance.PlayTextInfo(value, isCriticalHit, Transform.Position, isBadGuy);
            // No sequence runs on this path, so the object has to go back to the pool here.
            GeneralUtils.QBRecylseToPool(SceneObject);
            return;
        }
        label.text = value < 1 ? $"<color=white>{QuillBoxFacade.I18N.GetText("Common_Miss")}</color>" : $"<color=red>- {value}</color>";
        label.color = label.color.WithAlpha(1);
        Transform.LocalScale = new Vector2(isCriticalHit ? 0.8f : SmallScale);
        PopAndRise(new TweenSequence(this), isCriticalHit ? 2.5f : 1.3f, isCriticalHit ? 1.4f : 1, riseSeconds: 0.3f);
    }

    public void PlayPositiveEffect(string text, float delay)
    {
        label.text = text;
        label.color = label.color.WithAlpha(0);
        Transform.LocalScale = new Vector2(SmallScale);
        // The label stays transparent during the wait; the fade of 0.01 seconds shows it just
        // before it pops.
        PopAndRise(new TweenSequence(this).Wait(delay).Append(label.TweenAlpha(1, seconds: 0.01f)), 1.3f, 1, riseSeconds: 0.5f);
    }

    protected override void OnCreate() => label = GetComponent<WorldText>()!;

    private void PopAndRise(TweenSequence sequence, float largest, float settled, float riseSeconds) => sequence
        .Append(Transform.TweenScale(largest, 0.2f))
        .Append(Transform.TweenScale(settled, 0.1f))
        .Append(Transform.TweenBy(new Vector2(0, Rise), riseSeconds))
        .Append(label.TweenAlpha(0, seconds: 0.3f))
        .Then(() => GeneralUtils.QBRecylseToPool(SceneObject));
}
