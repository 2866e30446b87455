namespace KeepTheLamp;

/// <summary>The defence nights and the safe house: cannons, levels of the house, nights and their zombies.</summary>
public sealed class DefendConfig : TableReader<DefendConfig>
{
    private const int FirstRepairSupply = 101;
    private const int LastBulletSupply = 99;

    public AmmunitionInfo[] ammunition = [];
    public SafeZoneInfo[] safezone = [];
    public DFCheckPointInfo[] checkpoint = [];
    public DFPoolInfo[] pool = [];
    public DFZombies[] zombies = [];
    public DFSupplyInfo[] supply = [];
    public WeaponPlatformInfo[] weaponPlatform = [];

    private Dictionary<int, DFZombies> zombiesById = [];

    public void Initialize(string json)
    {
        Read("TD", json);
        zombiesById = zombies.ToDictionary(zombie => zombie.ID);
    }

    /// <param name="index">Counts from 0, unlike the other places here.</param>
    public AmmunitionInfo? GetAmmunitionInfo(int index) =>
        ammunition.At(index, "======GetAmmunitionInfo====id====");

    public AmmunitionInfo? GetAmmunitionInfoByID(string ID) => Array.Find(ammunition, cannon => cannon.ID == ID);

    /// <summary>The place of a cannon in the table. If there is none of that ID, it is the number of cannons.</summary>
    public int GetAmuunitionIndexByID(string ID)
    {
        var index = Array.FindIndex(ammunition, cannon => cannon.ID == ID);
        return index < 0 ? ammunition.Length : index;
    }

    public int GetCannonTypeByBulletID(string bulletID) =>
        Array.Find(ammunition, cannon => cannon.Bullet == bulletID)?.Type ?? 1;

    /// <param name="index">The level of the house.</param>
    public SafeZoneInfo? GetSafeZoneInfo(int index) => safezone.At(index - 1, "======GetSafeZoneInfo====id====");

    public SafeZoneInfo? GetSafeZoneInfoByID(string ID) => Array.Find(safezone, house => house.ID == ID);

    /// <summary>The first level of the house that has this picture.</summary>
    public SafeZoneInfo? GetSafeZoneInfoByModLv(short level) => Array.Find(safezone, house => house.house == level);

    public DFCheckPointInfo? GetDFCheckPointInfo(int index) =>
        checkpoint.At(index - 1, "======GetAmmunitionInfo====id====");

    public DFCheckPointInfo? GetDFCheckPointInfoByID(string ID) => Array.Find(checkpoint, night => night.ID == ID);

    public DFPoolInfo? GetDFPoolInfoInfo(int index) => pool.At(index - 1, "======GetDFPoolInfoInfo====id====");

    public DFZombies? GetDFZombiesInfo(int id)
    {
        if (zombiesById.TryGetValue(id, out var zombie)) return zombie;

        Log.Info($"======GetDFZombiesInfo====id===={id} nobody has it");
        return null;
    }

    public DFZombies? GetRandomZombiesByPoolId(int poolId)
    {
        if (GetDFPoolInfoInfo(poolId) is not { zombies.Length: > 0 } guests) return null;

        return GetDFZombiesInfo(guests.zombies[Dice.Range(0, guests.zombies.Length)]);
    }

    public DFSupplyInfo? GetBulletSupplyInfoByHouseLv(int houseLv) =>
        LastFor(houseLv, row => row.ID <= LastBulletSupply);

    public DFSupplyInfo? GetRepairSupplyInfoByHouseLv(int houseLv) =>
        LastFor(houseLv, row => row.ID >= FirstRepairSupply);

    public WeaponPlatformInfo? GetWeaponPlatformInfoById(int id) =>
        weaponPlatform.At(id - 1, "======GetWeaponPlatformInfoById====id====");

    // A house without a row of its own gets what the next smaller one gets.
    private DFSupplyInfo? LastFor(int houseLv, Predicate<DFSupplyInfo> isOfKind)
    {
        for (var level = houseLv; ; level--)
        {
            var found = Array.FindLast(supply, row => row.level == level && isOfKind(row));
            if (found != null || level <= 0) return found;
        }
    }
}
