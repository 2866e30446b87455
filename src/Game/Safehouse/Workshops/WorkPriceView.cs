namespace KeepTheLamp;

/// <summary>Shows a price in a row: the materials, then time, stamina and food. What the player lacks is red.</summary>
public sealed class WorkPriceView : Component
{
    public ItemIcon[] itemIcons = [];

    /// <summary>Each is hidden when it is 0, together with its parent, which has the symbol.</summary>
    public Text timeCostTF, energyCostTF, hungryCostTF;

    public static string Hours(int seconds) =>
        Invariant($"{GameDateTime.GetHour(seconds):0.##}{QuillBoxFacade.I18N.GetText("Common_Hour")}");

    public static string Minus(int amount, bool isThere) => isThere ? Invariant($"-{amount}") : Invariant($"<color=red>-{amount}</color>");

    public void Show(WorkPrice price)
    {
        foreach (var (index, icon) in itemIcons.Index())
        {
            icon.SceneObject.SetActive(index < price.Items.Count);
            if (index >= price.Items.Count) continue;

            var cost = price.Items[index];
            icon.DisplayAsItemCostIcon(cost.metaID, Current.Player.GetOwnItemNumByMetaId(cost.metaID), cost.num);
            icon.SetClickDetail(cost.metaID, 0);
        }
        Write(timeCostTF, price.Seconds, Hours(price.Seconds));
        Write(energyCostTF, price.Energy, Minus(price.EnergyTaken, price.HasEnergy));
        Write(hungryCostTF, price.Hunger, Minus(price.Hunger, price.HasFood));
    }

    private static void Write(Text label, int amount, string text)
    {
        label.SceneObject.Parent!.SetActive(amount > 0);
        label.text = text;
    }
}
