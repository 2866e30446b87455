namespace KeepTheLamp.LocalServer;

/// <summary>
/// What the game changes in its own save without asking, and gets back at the next login. Unlocked things go by the
/// shop offers that unlock them.
/// </summary>
public sealed class SavedAccount
{
    public bool hasPlayed;
    public int diamonds;
    public int coins;
    public int boxes;
    public List<string> unlocks = [];
    public Dictionary<string, int> items = [];
    public Dictionary<string, int> skills = [];

    public static SavedAccount Of(AppVo account) => new()
    {
        hasPlayed = account.isNotBrandNew,
        diamonds = account.diamond,
        coins = account.coins,
        boxes = account.boxNum,
        unlocks = [.. MetaItemConfig.instance.shopList.Where(offer => IsUnlocked(offer, account)).Select(offer => offer.ID)],
        items = account.outGameItemVoList.GroupBy(item => item.metaID).ToDictionary(same => same.Key, same => same.Sum(item => item.num)),
        skills = account.skilVoList.ToDictionary(skill => skill.ID, skill => skill.level),
    };

    private static bool IsUnlocked(MetaShopItem offer, AppVo account) => offer.unlockType switch
    {
        MetaShopItem.UNLOCK_TYPE_ITEM => account.unlockItemArray.Contains(offer.unlockMetaID),
        MetaShopItem.UNLOCK_TYPE_ACTOR => account.characterUnlockVo.HasSwitch(int.Parse(offer.unlockMetaID)),
        _ => false,
    };
}
