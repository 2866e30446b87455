namespace KeepTheLamp;

/// <summary>The power suits, one for each hero.</summary>
public sealed class IronManVo : IJsonSerializable
{
    private const int Heroes = 3;

    public IronPowerVo?[] powerList = new IronPowerVo?[Heroes];
    public IronPowerVo?[] bulletList = new IronPowerVo?[Heroes];

    public IronPowerVo? GetPowerVoByCharactor(int roleID) => StoreOf(roleID, powerList);

    public IronPowerVo? GetBulletVoByCharactor(int roleID) => StoreOf(roleID, bulletList);

    public int GetPower(int roleID) => GetPowerVoByCharactor(roleID)?.CurPower ?? 0;

    public int GetBullet(int roleID) => GetBulletVoByCharactor(roleID)?.CurPower ?? 0;

    public void Fields(JsonFields json)
    {
        StoreFields(json, "a", powerList);
        StoreFields(json, "b", bulletList);
    }

    private static IronPowerVo? StoreOf(int roleID, IronPowerVo?[] stores) =>
        (uint)roleID < Heroes ? stores[roleID] ??= new IronPowerVo() : null;

    private static void StoreFields(JsonFields json, string key, IronPowerVo?[] stores)
    {
        var used = new List<(int Hero, IronPowerVo Store)>();
        for (var hero = 0; hero < stores.Length; hero++)
        {
            if (stores[hero] is { } store) used.Add((hero, store));
        }
        if (json.IsReading) used.Clear();

        json.Objects(key, used, (json, ref entry) =>
        {
            entry.Store ??= new IronPowerVo();
            json.Field("c", ref entry.Hero);
            json.Record("d", entry.Store);
        });
        foreach (var (hero, store) in used)
        {
            if ((uint)hero < Heroes) stores[hero] = store;
        }
    }
}
