namespace KeepTheLamp;

/// <summary>
/// What all kinds of chests have in common: they can be touched, shake when they open, and fade away when they are empty.
/// </summary>
/// <param name="onEmptied">Called when the fading begins, since the hero may leave before it ends.</param>
internal sealed class ChestBody(Component chest, ChestVo vo, Action onEmptied, Action onGone)
{
    private const float Linger = 0.4f;
    private const float FadeSeconds = 0.5f;

    public bool IsFading { get; private set; }

    /// <summary>
    /// Draws the contents of a chest from a drop list. A building that was filled again after a defence night has more of everything.
    /// </summary>
    public static List<ItemVo> Fill(string dropKey)
    {
        var items = MetaItemDropConfig.instance.CreateNewDropList(dropKey);
        var plenty = Current.Building?.GetUpItemValue() ?? 1;
        foreach (var item in items) item.num = Utile.RoundToInt(plenty * item.num);
        return items;
    }

    /// <summary>The name of the drop list for a kind of chest in this kind of building.</summary>
    public static string KeyHere(Enum kind) => $"{Current.Building?.metaBuildingType}_{kind}";

    public void Listen()
    {
        chest.Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CHEST_DIALOG_CLOSE), OnChestVoChange);
        chest.Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.BOX_SEARCH_PROPERTY_CHANGE), RefreshBoxTouchDisplay);
        RefreshBoxTouchDisplay();
    }

    public void Open()
    {
        if (chest.SceneObject.Find("Look") is { } look) look.Transform.ShakeScale(new Vector2(-0.08f, 0.12f), 3, 0.3f).Unscaled();
        SoundManger.instance.PlayFX(SoundManger.FX.OpenBox);
    }

    public void Search()
    {
        Open();
        QBDialogManger.Instance.PopDialog(DialogConfig.SearchChestDialog, vo.UID);
    }

    public void OnChestVoChange()
    {
        if (vo.itemVoList.Count == 0) PlayFadeOutEffect(FadeSeconds, Linger);
    }

    public void PlayFadeOutEffect(float seconds, float delay)
    {
        if (IsFading) return;
        IsFading = true;
        onEmptied();
        SetTouchable(false);
        foreach (var sprite in chest.SceneObject.GetComponentsBelow<Sprite>()) sprite.TweenAlpha(0, seconds).Delay(delay);
        chest.TweenNothing(delay + seconds).Then(() =>
        {
            onGone();
            chest.SceneObject.Destroy();
        });
    }

    private void RefreshBoxTouchDisplay() => SetTouchable(true);

    private void SetTouchable(bool isTouchable)
    {
        if (chest.GetComponent<Collider>() is { } collider) collider.enabled = isTouchable;
        chest.SceneObject.Find("IconMark")?.SetActive(isTouchable);
    }
}
