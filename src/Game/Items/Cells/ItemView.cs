namespace KeepTheLamp;

/// <summary>The cell of the story mode: an item, a chip, a weapon or clothing, in the frame of its quality.</summary>
public class ItemView : Component
{
    private const int GoldLevel = 4;
    private const int DiamondLevel = 5;

    public Image icon;
    public Text num;
    public Image qualityImg;

    /// <summary>The mark on things that the hero wears.</summary>
    public SceneObject ownTag;

    /// <summary>The mark on chips of which there are enough to make something.</summary>
    public SceneObject composeTag;

    public SceneObject selectImg;
    public SceneObject redTip;
    public SceneObject chipTag;
    public Button buttonIcon;
    public Text nameTxt;

    /// <summary>
    /// Whether the name is shown below the icon. It counts from the next <see cref="SetItemId(int, BagItemType, bool)"/> on.
    /// </summary>
    public bool isSetName;

    private Action<int>? touchAction;
    private bool showsOwned;

    public int Id { get; private set; }

    public int Quality { get; private set; }

    public BagItemType PItemType { get; private set; }

    private bool IsItem => PItemType is BagItemType.Item or BagItemType.Chip;

    /// <param name="showBagCount">Whether to show how many the player has, and for chips also how many are needed.</param>
    public void SetItemId(int id, BagItemType bagItemType, bool showBagCount)
    {
        (Id, PItemType, showsOwned) = (id, bagItemType, showBagCount);
        UpdateView();
    }

    public void SetItemId(int id, EquipType equipType, bool showBagCount) => SetItemId(id, BagMgr.KindOf(equipType), showBagCount);

    public void SetItemCount(int count) => SetItemCount(count == 0 && ChipsNeeded() == 0 ? "" : Invariant($"{count}"));

    public void SetItemCount(string count)
    {
        var needed = ChipsNeeded();
        var isEnough = needed > 0 && BagMgr.Instance.CheckItemComposeAbleById(Id);
        if (isEnough && BagMgr.Instance.IsWorthMaking(Id)) composeTag.SetActive(true);

        num.text = needed == 0 ? count
            : isEnough ? Invariant($"(<color=#54ce16>{count}</color>/{needed})") : Invariant($"({count}/{needed})");
        SetItemNumActive(true);
    }

    public void SetItemCountColor(Color color) => num.color = color;

    public void SetItemNumActive(bool isShown) => num.SceneObject.SetActive(isShown);

    /// <param name="action">Called with the id.</param>
    public void SetTouchAction(Action<int>? action)
    {
        touchAction = action;
        buttonIcon.enabled = true;
    }

    public void SetTagVisible(bool isShown) => ownTag.SetActive(isShown);

    public void SetSelect(bool isSelected) => selectImg.SetActive(isSelected);

    public void SetRedTip() => redTip.SetActive(true);

    public void SetGold(int count) => ShowMoney(ItemArt.Gold, GoldLevel, count);

    public void SetDimond(int count) => ShowMoney(ItemArt.Diamond, DiamondLevel, count);

    /// <summary>Shows an item of the survival game.</summary>
    public void SetOldModId(string metaID, int count)
    {
        ShowOther(ItemArt.Folder + metaID, level: 0);
        SetSelect(false);
        SetItemCount(count == 1 ? 0 : count);
    }

    protected override void OnCreate() => buttonIcon.Clicked += () => touchAction?.Invoke(Id);

    protected virtual void UpdateView()
    {
        var item = StoryItem.Of(Id, PItemType);
        HideMarks();
        SetSelect(false);
        icon.picture = ItemArt.Icon(item.Icon);
        UpdateQuality(Quality = item.Level);
        chipTag.SetActive(item.IsChip);
        nameTxt.text = item.Name;
        nameTxt.SceneObject.SetActive(isSetName);

        if (IsItem && showsOwned) SetItemCount(BagMgr.Instance.GetOwnedCount(Id));
        else SetItemNumActive(false);
    }

    protected virtual void UpdateQuality(int level) => qualityImg.picture = ItemArt.Frame(level);

    private int ChipsNeeded() => showsOwned && IsItem && StoryItem.Of(Id, PItemType) is { IsChip: true } chip
        ? StrengthenConfig.Instance.GetRechargeAlevelInfoByLevel(chip.Level).make
        : 0;

    private void ShowMoney(string picture, int level, int count)
    {
        buttonIcon.enabled = false;
        ShowOther(picture, level);
        SetItemCount(Invariant($"{count}"));
    }

    private void ShowOther(string picture, int level)
    {
        showsOwned = false;
        HideMarks();
        nameTxt.SceneObject.SetActive(false);
        UpdateQuality(level);
        icon.picture = ItemArt.At(picture);
    }

    private void HideMarks()
    {
        foreach (var mark in (ReadOnlySpan<SceneObject>)[redTip, composeTag, chipTag]) mark.SetActive(false);
    }
}
