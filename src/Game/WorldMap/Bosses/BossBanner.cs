namespace KeepTheLamp;

/// <summary>The banner with the face and name of a boss, which slides in and out.</summary>
public sealed class BossBanner : Component
{
    public const float SHOW_TIME_PLAY_TIME = 5;

    private const float FadeSeconds = 0.4f, SweepSeconds = 0.5f;

    public Transform band;
    public RectTransform face;
    public RectTransform words;

    public static bool IsShown { get; private set; }

    public static void Show(string bossMetaID)
    {
        if (SceneObject.FindActive("Canvas/GUIEffectRoot") is not { } root) return;

        QuillBoxFacade.RES?.GetRes<ObjectTemplate>($"Prefab/GUI/BossShowTime/{bossMetaID}_ShowTime", logError: true)?.Copy(root);
    }

    protected override void OnActive() => IsShown = true;

    protected override void OnInactive() => IsShown = false;

    protected override void OnStart()
    {
        SoundManger.instance.PlayFX(SoundManger.FX.ZombieComing);
        CameraFollow.Main?.Shake();
        band.LocalScale = new Vector2(1, 0);
        band.TweenScaleY(1, SweepSeconds / 2);
        SweepIn(face, from: -900);
        SweepIn(words, from: 1200);
        GetComponent<CanvasGroup>()!.TweenAlpha(0, FadeSeconds).Delay(SHOW_TIME_PLAY_TIME - FadeSeconds).Then(SceneObject.Destroy);
    }

    private static void SweepIn(RectTransform part, float from)
    {
        var place = part.AnchoredPosition;
        part.AnchoredPosition += new Vector2(from, 0);
        part.TweenAnchored(place, SweepSeconds).Ease(Ease.OutBack);
    }
}
