namespace KeepTheLamp;

/// <summary>
/// Base of the pages with offers. The cards stay when the offers change, so that none vanishes while it is being pressed.
/// </summary>
public abstract class ShopListView<TCard> : Component where TCard : Component
{
    public SceneObject content;

    private readonly List<TCard> cards = [];

    protected abstract string CardPath { get; }

    protected abstract List<ShopSellItem> CaculateData();

    /// <param name="place">The number of the offer on the page, from 1 on.</param>
    protected abstract void UpdateShopItemView(TCard card, ShopSellItem offer, int place);

    protected override void OnActive() => UpdateView();

    protected void UpdateView()
    {
        var offers = CaculateData();
        while (cards.Count < offers.Count) cards.Add(Resources.Load<ObjectTemplate>(CardPath)!.Copy<TCard>(content));
        foreach (var (index, card) in cards.Index())
        {
            card.SceneObject.Name = $"Offer{index + 1}";
            card.SceneObject.SetActive(index < offers.Count);
            if (index < offers.Count) UpdateShopItemView(card, offers[index], index + 1);
        }
    }
}
