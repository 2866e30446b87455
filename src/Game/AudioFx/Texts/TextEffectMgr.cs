namespace KeepTheLamp;

/// <summary>
/// The damage numbers and words that rise over a fight. An actor that was hit calls this class; <see cref="NumEffectUI"/> is told, finds
/// the place on the screen and calls back.
/// </summary>
public sealed class TextEffectMgr : SingletonComponent<TextEffectMgr>
{
    public const int TypeCount = 4;

    private const float Rise = 25f;
    private const float FullScale = 1.2f;
    private const float AppearSeconds = 0.1f;
    private const float FadeSeconds = 0.3f;

    public enum TextType { GoodGuy, BadGuyNormal, BadGuyCirtical, Normal }

    /// <summary>How much lower a text starts for each second of its delay, so that it is below the one before it.</summary>
    private const float QueueDrop = 16f;

    /// <summary>The room that a number needs.</summary>
    private static readonly Vector2 room = new(60, 28);

    /// <summary>The places for a text, counted in <see cref="room"/> from its own place. It takes the first free one.</summary>
    private static readonly Vector2[] spots = [new(0, 0), new(0, 1), new(1, 0), new(-1, 0), new(1, 1), new(-1, 1), new(0, 2)];

    private readonly List<Text> rising = [];
    private readonly Dictionary<TextType, Queue<TextInfo>> idleTexts = new(TypeCount);
    private readonly List<ObjectTemplate?> templates = new(TypeCount);

    // On a defence night many zombies are hit at once, so their numbers come one after the other.
    private readonly Wait[] waitForSeconds = [Wait.NextFrame, Wait.Seconds(0.1f), Wait.Seconds(0.15f), Wait.Seconds(0.2f)];
    private int index;

    /// <summary>A text and how it moves. On a defence night the movements differ, so that texts side by side can be read.</summary>
    private sealed record TextInfo(Text text, float offsetX, float upTime, float height);

    /// <param name="value">The damage; below 1 for a miss.</param>
    /// <param name="isBadGuy">Whether an enemy has hit.</param>
    public void PlayTextInfo(int value, bool isCriticalHit, Vector2 pos, bool isBadGuy)
    {
        if (value < 1) PlayPositiveEffect($"<color=white>{QuillBoxFacade.I18N.GetText("Common_Miss")}</color>", pos, delay: 0f);
        else if (!DelegateMgr.Instance.playHpChange.IsHeard) return;
        else if (GlobalConfig.IsDefenceNight) StartRoutine(ReportLater(value, isCriticalHit, pos, isBadGuy));
        else DelegateMgr.Instance.playHpChange.Send(value, isCriticalHit, isBadGuy, pos);
    }

    public void PlayPositiveEffect(string text, Vector2 pos, float delay) => DelegateMgr.Instance.playTextEffect.Send(text, pos, delay);

    public void PlayTextEffect(int value, bool isCriticalHit, bool isBadGuy, Vector2 pos, Transform parent) =>
        PlayTextEffect(value.ToString(), TypeOf(isCriticalHit, isBadGuy), pos, parent, delay: 0f, isReduce: true);

    public void PlayTextEffect(string text, Vector2 pos, Transform parent, float delay) =>
        PlayTextEffect(text, TextType.Normal, pos, parent, delay, isReduce: false);

    /// <param name="pos">The place within <paramref name="parent"/>.</param>
    /// <param name="isReduce">Whether a minus is put before the text.</param>
    public void PlayTextEffect(string value, TextType textType, Vector2 pos, Transform parent, float delay, bool isReduce)
    {
        if (TakeText(textType, parent.SceneObject) is not { } info) return;

        var text = info.text;
        text.text = isReduce ? "-" + value : value;
        text.Transform.LocalPosition = GlobalConfig.IsDefenceNight || delay > 0
            ? pos + new Vector2(info.offsetX, -delay * QueueDrop)
            : FindRoom(pos);
        rising.Add(text);
        if (delay > 0)
        {
            text.Alpha = 0f;
            text.TweenAlpha(1f, AppearSeconds).Delay(delay);
        }
        text.SceneObject.SetActive(true);
        text.SceneObject.MoveToLastSibling();

        var end = text.Transform.LocalPosition + new Vector2(0f, info.height);
        text.Transform.TweenScale(FullScale, 0.8f * info.upTime).Delay(delay);
        text.Transform.TweenLocalPosition(end, info.upTime).Delay(delay)
            .Then(() => text.TweenAlpha(0f, FadeSeconds).Then(() => PutBack(textType, info)));
    }

    /// <summary>Forgets all texts. Their objects are removed with the scene.</summary>
    public void Clear()
    {
        idleTexts.Clear();
        rising.Clear();
    }

    protected override void Init()
    {
        for (var number = 1; number <= TypeCount; number++)
            templates.Add(Resources.Load<ObjectTemplate>("ServerGame/Prefabs/SceneItem/Text/Text" + number));
    }

    private static TextType TypeOf(bool isCriticalHit, bool isBadGuy) =>
        isBadGuy ? TextType.GoodGuy : isCriticalHit ? TextType.BadGuyCirtical : TextType.BadGuyNormal;

    private IEnumerator<Wait> ReportLater(int value, bool isCriticalHit, Vector2 pos, bool isBadGuy)
    {
        yield return waitForSeconds[index];

        index = (index + 1) % waitForSeconds.Length;
        DelegateMgr.Instance.playHpChange.Send(value, isCriticalHit, isBadGuy, pos);
    }

    private Vector2 FindRoom(Vector2 wanted)
    {
        rising.RemoveAll(text => text == null);
        foreach (var spot in spots)
        {
            if (IsFree(wanted + spot * room)) return wanted + spot * room;
        }
        return wanted;
    }

    private bool IsFree(Vector2 place)
    {
        foreach (var text in rising)
        {
            if (Vector2.Abs(text.Transform.LocalPosition - place) / room is { X: < 0.99f, Y: < 0.99f }) return false;
        }
        return true;
    }

    private TextInfo? TakeText(TextType type, SceneObject parent)
    {
        if (idleTexts.TryGetValue(type, out var idle))
            while (idle.TryDequeue(out var info))
            {
                // The canvas with the text may have been destroyed meanwhile.
                if (info.text == null) continue;

                info.text.SceneObject.SetParent(parent);
                info.text.Transform.LocalScale = Vector2.One;
                return info;
            }
        return templates[(int)type]?.Copy<Text>(parent) is { } text ? MakeInfo(text) : null;
    }

    private static TextInfo MakeInfo(Text text) => GlobalConfig.IsDefenceNight
        ? new TextInfo(text, Dice.Range(-25f, 25f), Dice.Range(50f, 100f) * 0.01f, Dice.Range(25f, 35f))
        : new TextInfo(text, 0f, 1f, Rise);

    private void PutBack(TextType type, TextInfo info)
    {
        rising.Remove(info.text);
        info.text.SceneObject.SetActive(false);
        info.text.Alpha = 1f;
        if (!idleTexts.TryGetValue(type, out var idle)) idleTexts[type] = idle = new Queue<TextInfo>(20);
        idle.Enqueue(info);
    }
}
