namespace KeepTheLamp;

/// <summary>One slot of the hero: what is in it, whether the bag has something better, and its lock.</summary>
public sealed class EquipAddView : Component
{
    private const int ClearedBeforeOffers = 3;
    private const int ComesLaterTip = 20;

    public EquipType equipType;
    public ItemView view;
    public Image emptyIcon;
    public SceneObject lockIcon;
    public SceneObject redTip;
    public Sparkle sparkle;

    private bool isLock;

    public int CurId { get; private set; } = BagMgr.EmptySlot;

    public Action<int, EquipType>? ChangeEquip { get; set; }

    private int UnlockingPage => equipType == EquipType.Item ? ActivityListUI.CardPage : ActivityListUI.FirstRechargePage;

    /// <param name="celebrates">Something new in it makes an entrance.</param>
    public void SetEquip(int id, bool isLocked, bool celebrates)
    {
        var isFilled = id != BagMgr.EmptySlot;
        if (celebrates && isFilled && id != CurId) sparkle.Play();

        (CurId, isLock) = (id, isLocked);
        view.SceneObject.SetActive(isFilled);
        if (isFilled) view.SetItemId(id, equipType, showBagCount: true);

        // What was put in while a card ran can still be taken out.
        lockIcon.SetActive(isLocked && !isFilled);
        emptyIcon.SceneObject.SetActive(!isLocked && !isFilled);
        UpdateRedTip(equipType);
    }

    public void OnClick()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (!lockIcon.IsActiveSelf) ChangeEquip?.Invoke(CurId, equipType);
        else if (CombatMgr.Instance.HightMapIndex < ClearedBeforeOffers)
            TipsMgr.Instance.OpenTipOfRow(ComesLaterTip);
        else UIMgr.Instance.Open<ActivityListUI>().SwitchPage(UnlockingPage);
    }

    protected override void OnActive() => Listen(DelegateMgr.Instance.equipAddRedTipCall, UpdateRedTip);

    private void UpdateRedTip(EquipType changed)
    {
        if (changed == equipType) redTip.SetActive(!isLock && BagMgr.Instance.CheckBetterItem(equipType, CurId));
    }
}
