namespace KeepTheLamp;

/// <summary>Shows one kind of supply that the hero carries.</summary>
public sealed class PickUpItemView : Component
{
    private const float Seconds = 0.3f;
    private const float ComesFrom = 115;
    private const float RisesBy = 40;

    public CanvasGroup canvasGroup;
    public Image itemImg;
    public Text countTxt;

    public string metaId { get; private set; } = "";

    public void SetData(DFPickUpItemData slot)
    {
        metaId = slot.metaID;
        itemImg.picture = ItemArt.Icon(metaId);
        countTxt.text = $"{slot.count}/{slot.maxValue}";
    }

    public void FadeIn()
    {
        (canvasGroup.alpha, Transform.LocalPosition) = (0, new Vector2(ComesFrom, 0));
        canvasGroup.TweenAlpha(1, Seconds).Then(() => Transform.TweenLocalX(0, Seconds));
    }

    public void FadeOut()
    {
        DoMoveUp(Transform.LocalPosition.Y + RisesBy);
        canvasGroup.KillTweens();
        canvasGroup.TweenAlpha(0, Seconds).Then(SceneObject.Destroy);
    }

    public void DoMoveUp(float y) => Transform.TweenLocalY(y, Seconds);

    protected override void OnStart() => itemImg.Transform.TweenScale(1.1f, Seconds).Rounds(-1, swingBack: true);
}
