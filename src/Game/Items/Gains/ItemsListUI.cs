namespace KeepTheLamp;

/// <summary>Shows the contents of something, such as a gift pack, in a row below a title.</summary>
public sealed class ItemsListUI : BaseUI
{
    /// <summary>From so many things on, the row scrolls.</summary>
    private const int FewestThatScroll = 7;

    public ObjectTemplate itemPrefab;
    public RectTransform content;
    public Text title;

    public void SetTitle(string text) => title.text = text;

    /// <param name="oldList">Things of the survival game.</param>
    /// <param name="newList">Things of the story mode.</param>
    /// <param name="cup">Coins of the survival game.</param>
    public void SetItemList(
        List<MetaCombineInfo>? oldList, List<BagCombineItem>? newList = null, int cup = 0, int diamond = 0, int prestige = 0)
    {
        var rewards = new RewardList();
        rewards.AddItems(oldList?.Select(item => new MetaCombineInfo { metaID = item.metaID, num = item.num }), newList);
        rewards.AddMoney(cup, cell => cell.SetGoldView(cup, isNew: false));
        rewards.AddMoney(diamond, cell => cell.SetDimondView(diamond));
        rewards.AddMoney(prestige, cell => cell.SetPrestigeView(prestige));

        content.SceneObject.DestroyChildren();
        foreach (var show in rewards) show(itemPrefab.Copy<TaskAwardItem>(content.SceneObject));
        content.GetComponent<HorizontalLayout>()!.align = rewards.Count < FewestThatScroll ? TextAlign.Center : TextAlign.Left;
        content.AnchoredPosition = Vector2.Zero;
    }
}
