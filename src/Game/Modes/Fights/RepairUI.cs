namespace KeepTheLamp;

/// <summary>The choice of a weapon that is repaired for free, at a repair table in a fight.</summary>
public sealed class RepairUI : BaseUI
{
    private const int MendedTip = 5;

    public Button comfirmBtn;
    public WeaponView[] weaponViews = [];

    /// <summary>The text below each weapon: its name, and how often it can still be used.</summary>
    public Text[] captions = [];
    public Image[] wearBars = [];
    public SceneObject nothingToMend;
    public Text whichTxt;

    private BagWeapon? selected;

    /// <summary>Says how many more repairs the table allows.</summary>
    public void TellHowLongItLasts(int uses) => whichTxt.text = string.Format(QuillBoxFacade.I18N.GetText("RepairUI_Table"), uses);

    public void OnClickRepair()
    {
        if (selected != null)
        {
            selected.ResetData();
            ButtonEvents.Play(SoundManger.FX.Repair);
            TipsMgr.Instance.OpenTips(TipsConfig.Instance.GetTipsInfoById(MendedTip)!.tips);
            DelegateMgr.Instance.useTableNotify.Send();
        }
        Close();
    }

    protected override void OnActive()
    {
        base.OnActive();
        var weapons = HeroMgr.Instance.GetWeaponList().Keys.Select(BagMgr.Instance.GetWeaponInfoById).OfType<BagWeapon>().ToList();
        foreach (var (slot, view) in weaponViews.Index())
        {
            view.SceneObject.SetActive(slot < weapons.Count);
            if (slot >= weapons.Count) continue;

            var weapon = weapons[slot];
            view.Id = weapon.id;
            view.SelectAction = SelectWeaponId;
            captions[slot].text = $"{weapon.config!.name}\n{weapon.LeftUseTime}/{weapon.lastring}";
            wearBars[slot].fillAmount = (float)weapon.LeftUseTime / weapon.lastring;
        }
        nothingToMend.SetActive(weapons.Count == 0);
        whichTxt.text = QuillBoxFacade.I18N.GetText("RepairUI_Which");
        SelectWeaponId(HeroMgr.BareHands);
    }

    private void SelectWeaponId(int id)
    {
        selected = BagMgr.Instance.GetWeaponInfoById(id);
        comfirmBtn.interactable = selected != null;
        foreach (var view in weaponViews) view.SetSelect(view.Id == id);
    }
}
