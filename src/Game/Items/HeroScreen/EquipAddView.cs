namespace KeepTheLamp;

/// <summary>A slot on the hero screen: its contents, a red dot if the bag has something better, and a lock.</summary>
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

    /// <param name="celebrates">Whether new contents appear with an animation.</param>
    public void SetEquip(int id, bool isLocked, bool celebrates)
    {
        var isFilled = id != BagMgr.EmptySlot;
        if (celebrates && isFilled && id != CurId) sparkle.Play();

        (CurId, isLock) = (id, isLocked);
        view.SceneObject.SetActive(isFilled);
        if (isFilled) view.SetItemId(id, equipType, showBagCount: true);

        // Things that were put in while a pass was valid can still be taken out.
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
