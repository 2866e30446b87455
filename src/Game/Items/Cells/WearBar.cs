namespace KeepTheLamp;

/// <summary>The bar below a weapon that shows its wear. It turns red before the weapon breaks.</summary>
public static class WearBar
{
    /// <summary>With this share of its blows or less, a weapon has a red bar.</summary>
    private const float RedFrom = 0.25f;

    private static readonly Color intact = Color.Parse("#a3b2b6");
    private static readonly Color nearlyBroken = Color.Parse("#d9412f");

    /// <param name="cover">Covers the used part of the bar.</param>
    public static void Show(ItemVo? item, SceneObject bar, Image cover)
    {
        bar.SetActive(item?.meta is { isHaveDurability: true });
        if (item?.meta is not { isHaveDurability: true } weapon) return;

        cover.fillAmount = 1 - (float)item.durability / weapon.GetDurabilityByReformLv(item.reformLv);
        bar.Find("Fill")!.GetComponent<Fill>()!.color = ColorOf(1 - cover.fillAmount);
    }

    /// <param name="left">The share of its blows that is left.</param>
    public static Color ColorOf(float left) => left <= RedFrom ? nearlyBroken : intact;

    /// <summary>Whether the bar has turned red with the last blow.</summary>
    public static bool HasJustReddened(int left, int most) => left <= most * RedFrom && left + 1 > most * RedFrom;
}
