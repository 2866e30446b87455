namespace KeepTheLamp;

/// <summary>The saved state of the power suits, one for each hero.</summary>
public sealed class IronManVo : IJsonSerializable
{
    public const int Heroes = 3;
    private const int OtherShotCost = 10;

    public IronPowerVo?[] powerList = new IronPowerVo?[Heroes];
    public IronPowerVo?[] bulletList = new IronPowerVo?[Heroes];

    public IronPowerVo? GetPowerVoByCharactor(int roleID) => StoreOf(roleID, powerList);

    public IronPowerVo? GetBulletVoByCharactor(int roleID) => StoreOf(roleID, bulletList);

    public int GetPower(int roleID) => GetPowerVoByCharactor(roleID)?.CurPower ?? 0;

    public int GetBullet(int roleID) => GetBulletVoByCharactor(roleID)?.CurPower ?? 0;

    /// <summary>How much ammunition of the suit a shot takes.</summary>
    public static int GetWeaponCostPower(string bulletID) => IronmanMgr.Instance.GetCurMKInfo() is not { } suit ? 0 : bulletID switch
    {
        ItemIds.PistolRounds => suit.pistol,
        ItemIds.Rocket => suit.bazooka,
        ItemIds.RifleRounds => suit.rifle,
        ItemIds.LongRounds => suit.sniper,
        ItemIds.Shells => suit.shotgun,
        _ => OtherShotCost,
    };

    public void Fields(JsonFields json)
    {
        StoreFields(json, "a", powerList);
        StoreFields(json, "b", bulletList);
    }

    private static IronPowerVo? StoreOf(int roleID, IronPowerVo?[] stores) =>
        (uint)roleID < Heroes ? stores[roleID] ??= new IronPowerVo() : null;

    private static void StoreFields(JsonFields json, string key, IronPowerVo?[] stores)
    {
        var used = json.IsReading ? [] : stores.Index().Where(entry => entry.Item != null).ToList();
        json.Objects(key, used, (json, ref entry) =>
        {
            json.Field("c", ref entry.Index);
            json.Record("d", entry.Item ??= new IronPowerVo());
        });
        foreach (var (hero, store) in used)
        {
            if ((uint)hero < Heroes) stores[hero] = store;
        }
    }
}
