namespace KeepTheLamp;

/// <summary>The bar below a weapon. It reddens before the weapon breaks.</summary>
public static class WearBar
{
    private const float NearlyBroken = 0.25f;
    private static readonly Color sound = Color.Parse("#a3b2b6");
    private static readonly Color worn = Color.Parse("#d9412f");

    /// <param name="cover">Hides the part of the bar that is gone.</param>
    public static void Show(ItemVo? item, SceneObject bar, Image cover)
    {
        bar.SetActive(item?.meta is { isHaveDurability: true });
        if (item?.meta is not { isHaveDurability: true } weapon) return;

        cover.fillAmount = 1 - (float)item.durability / weapon.GetDurabilityByReformLv(item.reformLv);
        bar.Find("Fill")!.GetComponent<Fill>()!.color = ColorOf(1 - cover.fillAmount);
    }

    /// <param name="left">The share of its blows that a weapon still has.</param>
    public static Color ColorOf(float left) => left <= NearlyBroken ? worn : sound;

    /// <summary>With the last blow it has come so far.</summary>
    public static bool HasJustReddened(int left, int most) => left <= most * NearlyBroken && left + 1 > most * NearlyBroken;
}
