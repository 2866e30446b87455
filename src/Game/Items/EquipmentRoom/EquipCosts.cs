namespace KeepTheLamp;

/// <summary>Shows the price of the next step of a piece, or what taking it apart gives back.</summary>
public sealed class EquipCosts : Component
{
    public Text heading;
    public ItemView[] cells = [];
    public Text[] amounts = [];

    private int used;

    public void ShowPrice(BagEquipBase piece)
    {
        var isShortOfGold = Current.Hero.coin < piece.NextStep.GoldCost;
        Begin(piece.IsMaxIntensify ? "EquipControlUI_Done" : isShortOfGold ? "EquipControlUI_CostGold" : "EquipControlUI_Cost");
        if (piece.IsMaxIntensify) return;

        foreach (var cost in StrengthenConfig.Instance.Materials(piece.Kind, piece.NextStep.MaterialCost))
            AddCost(cost.Id, cost.Count, BagMgr.Instance.GetOwnedCount(cost.Id));
        AddCost(item: null, piece.NextStep.GoldCost, Current.Hero.coin);
    }

    public void ShowRefund(BagEquipBase piece)
    {
        Begin("EquipControlUI_Refund");
        var (items, gold) = StrengthenConfig.Instance.Refund(piece);
        foreach (var back in items) Add(back.Id, Invariant($"+{back.Count}"), Palette.Better);
        if (gold > 0) Add(item: null, Invariant($"+{gold}"), Palette.Better);
    }

    private void Begin(string headingKey)
    {
        (heading.text, used) = (QuillBoxFacade.I18N.GetText(headingKey), 0);
        foreach (var cell in cells) cell.SceneObject.SetActive(false);
    }

    private void AddCost(int? item, int need, int own) => Add(item, Invariant($"{own}/{need}"), own < need ? Palette.Harm : Palette.Text);

    /// <param name="item">The item; null for gold.</param>
    private void Add(int? item, string amount, Color color)
    {
        var cell = cells[used];
        cell.SceneObject.SetActive(true);
        if (item is { } id)
        {
            cell.SetItemId(id, BagItemType.Chip, showBagCount: false);
            cell.SetTouchAction(_ => Tools.Instance.ShowItemDetailTip(id, BagItemType.Item));
        }
        else cell.SetGold(0);

        cell.SetItemNumActive(false);
        (amounts[used].text, amounts[used].color) = (amount, color);
        used++;
    }
}
