namespace KeepTheLamp;

/// <summary>The bar below a weapon of the survival game.</summary>
public static class WearBar
{
    private const float NearlyBroken = 0.75f;
    private static readonly Color sound = Color.Parse("#a3b2b6");
    private static readonly Color worn = Color.Parse("#d9412f");

    /// <param name="cover">Hides the part of the bar that is gone.</param>
    public static void Show(ItemVo? item, SceneObject bar, Image cover)
    {
        bar.SetActive(item?.meta is { isHaveDurability: true });
        if (item?.meta is not { isHaveDurability: true } weapon) return;

        cover.fillAmount = 1 - (float)item.durability / weapon.GetDurabilityByReformLv(item.reformLv);
        bar.Find("Fill")!.GetComponent<Fill>()!.color = cover.fillAmount >= NearlyBroken ? worn : sound;
    }
}
