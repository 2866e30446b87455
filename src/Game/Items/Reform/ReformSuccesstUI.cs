namespace KeepTheLamp;

/// <summary>Shows how a weapon is rebuilt: the old one shakes, then the new one appears in a burst of light.</summary>
public sealed class ReformSuccesstUI : BaseUI
{
    private const float SecondsOfFiling = 0.6f;

    public Button closeBtn;
    public ItemIcon weaponIcon, weaponIcon_Change;
    public Text _name, _name_Change;
    public AttributeList attributeList;
    public RewardShine shine;

    public void SetWeaponInfo(string metaId)
    {
        var reforms = ReformDataMgr.Instance;
        var level = reforms.GetReformLevelByMetaId(metaId);
        var before = Math.Max(0, level - 1);
        attributeList.SetIdMod1(metaId, before);
        weaponIcon.DisplayAsWeaponIcon(metaId, before);
        weaponIcon_Change.DisplayAsWeaponIcon(metaId, level);
        _name.text = reforms.GetItemNameByReformLv(metaId, before);
        _name_Change.text = reforms.GetItemNameByReformLv(metaId, level);

        shine.Hide();
        weaponIcon.Transform.ShakeAngle(degrees: 12, swings: 8, SecondsOfFiling).Unscaled().Then(() =>
        {
            shine.Pop();
            shine.Glow();
        });
    }

    public override void Close()
    {
        base.Close();
        DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.ReformSuccess, 0);
    }

    protected override void AddUIEvent() => AddBtnEvent(closeBtn, Close);

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.StartUP);
    }
}
