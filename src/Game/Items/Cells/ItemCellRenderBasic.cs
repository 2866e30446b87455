namespace KeepTheLamp;

/// <summary>A cell of a bag or a chest in the survival game, with one stack of items or nothing in it.</summary>
public class ItemCellRenderBasic : Component, IPointerEnter, IPointerExit
{
    public ItemIcon icon;

    /// <summary>The mark on things that the hero wears or has at hand.</summary>
    public SceneObject? wearIcon;

    /// <summary>The frame that is shown while the mouse is over an item.</summary>
    public SceneObject? pointedRim;

    /// <summary>The bar for the wear, which only weapons have.</summary>
    public SceneObject durableBar;

    /// <summary>Covers the used part of the bar.</summary>
    public Image durableCover;

    private bool isPointedAt;

    public ItemVo? vo { get; private set; }

    /// <summary>How many are in this cell. A large number takes several cells.</summary>
    public int num { get; private set; }

    public bool isEmpty => vo == null;

    /// <summary>Whether the player can't see what is in the cell.</summary>
    public virtual bool IsHidden => false;

    public void Fill(ItemVo? item, int count)
    {
        (vo, num) = (item, count);
        Refresh();
    }

    public virtual void Refresh()
    {
        if (GetComponent<Button>() is { } button) button.interactable = !isEmpty;
        if (wearIcon != null) wearIcon.SetActive(vo is { isWear: true });
        WearBar.Show(vo, durableBar, durableCover);
        ShowRim();
        if (vo == null)
        {
            icon.SetAsEmpty();
            return;
        }

        icon.DisplayAsInventoryIcon(vo.metaID, num, vo.reformLv);
        icon.HideCountOfSinglePiece(vo);
    }

    /// <summary>Lets the icon jump, because something has just been added.</summary>
    public void Bounce() => icon.Bounce();

    public void OnPointerEnter(PointerEvent pointer) => Point(true);

    public void OnPointerExit(PointerEvent pointer) => Point(false);

    protected override void OnCreate()
    {
        if (GetComponent<Button>() is { } button) button.Clicked += OnClickCellRender;
    }

    protected override void OnInactive() => isPointedAt = false;

    protected virtual void OnClickCellRender() { }

    private void Point(bool isOver)
    {
        isPointedAt = isOver;
        ShowRim();
        if (SceneObject.GetComponentAbove<ItemCaption>() is { } caption && (isOver || caption.Pointed == this))
            caption.Pointed = isOver ? this : null;
    }

    private void ShowRim()
    {
        if (pointedRim != null) pointedRim.SetActive(isPointedAt && !isEmpty);
    }
}
