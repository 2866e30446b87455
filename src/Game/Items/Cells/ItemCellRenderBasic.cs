namespace KeepTheLamp;

/// <summary>A cell of a bag or a chest in the survival game, with one stack of items or nothing in it.</summary>
public class ItemCellRenderBasic : Component
{
    public ItemIcon icon;

    /// <summary>Marks what the hero has on him.</summary>
    public SceneObject? wearIcon;

    /// <summary>Only weapons wear out.</summary>
    public SceneObject durableBar;

    /// <summary>Covers the part of the bar that is gone.</summary>
    public Image durableCover;

    public ItemVo? vo { get; private set; }

    /// <summary>How many lie in this cell; the rest of them lie in others.</summary>
    public int num { get; private set; }

    public bool isEmpty => vo == null;

    public void Fill(ItemVo? item, int count)
    {
        (vo, num) = (item, count);
        Refresh();
    }

    public virtual void Refresh()
    {
        if (GetComponent<Button>() is { } button) button.interactable = !isEmpty;
        if (wearIcon != null) wearIcon.SetActive(vo is { isWear: true });
        durableBar.SetActive(vo?.meta is { isHaveDurability: true });
        if (vo == null)
        {
            icon.SetAsEmpty();
            return;
        }
        icon.DisplayAsInventoryIcon(vo.metaID, num, vo.reformLv);
        if (vo.meta is { isHaveDurability: true } weapon) durableCover.fillAmount = 1 - (float)vo.durability / weapon.GetDurabilityByReformLv(vo.reformLv);
    }

    protected override void OnCreate()
    {
        if (GetComponent<Button>() is { } button) button.Clicked += OnClickCellRender;
    }

    protected virtual void OnClickCellRender() { }
}
