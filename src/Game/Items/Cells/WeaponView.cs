namespace KeepTheLamp;

/// <summary>
/// A weapon slot of the story mode. A cover over the picture shows how worn the weapon is. A tap puts it into the hero's hand.
/// </summary>
public sealed class WeaponView : Component
{
    public Image icon;
    public SceneObject selectImg;
    public Image mask;

    private int id = -1;

    /// <summary>If set, a tap calls this with the id instead of changing the weapon.</summary>
    public Action<int>? SelectAction { private get; set; }

    public int Id
    {
        get => id;
        set
        {
            id = value;
            UpdateView();
        }
    }

    private BagWeapon? Weapon => id > HeroMgr.BareHands ? BagMgr.Instance.GetWeaponInfoById(id) : null;

    public void UpdateView()
    {
        if (Weapon?.config is not { } row) return;

        icon.picture = ItemArt.Icon(row.icon);
        icon.SceneObject.SetActive(true);
        SetSelect(false);
    }

    public void Reset()
    {
        icon.SceneObject.SetActive(false);
        mask.fillAmount = 0;
        SetSelect(false);
    }

    public void SetSelect(bool isSelected) => selectImg.SetActive(isSelected);

    public void UpdateMask()
    {
        if (Weapon is { } weapon) mask.fillAmount = 1 - (float)weapon.LeftUseTime / weapon.lastring;
    }

    protected override void OnCreate() => ButtonEvents.Bind(icon.GetComponent<Button>()!, OnClick, SoundManger.FX.GUI_Click);

    private static bool IsReloading()
    {
        var hero = HeroMgr.Instance.HeroEntity;
        return hero != null && hero.GetComponent<Animator>() is { } animator && animator.ClipName.Contains("reload");
    }

    private void OnClick()
    {
        if (SelectAction != null) SelectAction(id);
        else if (!IsReloading()) HeroMgr.Instance.WeaponId = id;
    }
}
