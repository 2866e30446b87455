/*
 * Plays out a fight by the weapon and actor tables, with dice for hits and blows. Life asks
 * IsWorthIt before an ordinary foe, then passes the blood from StartBlood to Against, which
 * returns what is left. Bullets and broken weapons leave the shared bag, and blows land on the
 * shared survivor. Wear lasts from one fight to the next, so a life needs a single Fight.
 */
namespace KeepTheLamp.Bench.Beginner;

/// <summary>One of the dead, or a big one, against one weapon.</summary>
public sealed class Fight(Survivor survivor, Bag bag)
{
    // Measured by nobody yet: how often the dead strike, and how many of their blows a beginner takes.
    private const float SecondsBetweenBlows = 1.8f;
    private const float SecondsBetweenBlowsOfABoss = 2.4f;
    private const float BlowsThatLand = 0.75f;

    private const float RunBelow = 0.25f;
    private const int ThickSkin = 100;

    /// <summary>
    /// Read once for all lives; the file name without its extension is the weapon's ID.
    /// </summary>
    private static readonly Dictionary<string, MetaWeaponInfo> weapons = Directory
        .GetFiles(Path.Combine(ContentFolder.Locate(), "Meta", "Weapon"))
        .ToDictionary(file => Path.GetFileNameWithoutExtension(file), file => Json.Read<MetaWeaponInfo>(file, File.ReadAllText(file)));

    /// <summary>
    /// Strikes made with the copy in use, by weapon ID.
    /// </summary>
    private readonly Dictionary<string, int> wear = [];

    public bool HasGun => bag.Items.Any(item => item.isHaveDurability && weapons[item.ID].isShootBullet);

    public bool IsAmmunition(string id) => weapons.Values.Any(weapon => weapon.bulletMetaID == id);

    public int StartBlood(MetaActorInfo foe, int level)
    {
        var boss = MetaDifficultyConfig.instance.GetBoss_Diff(foe.ID);
        if (boss.hp > 0) return (int)MathF.Ceiling(boss.hp * foe.blood);

        var rooms = MetaDifficultyConfig.instance.GetRoomLevelDiff(level);
        return (int)MathF.Ceiling(rooms.hp * foe.blood * GameValueConfig.Instance.GetZombieHpEnhanceValueByDay(survivor.Day));
    }

    /// <summary>Whether the way back is the better answer.</summary>
    public bool IsWorthIt(MetaActorInfo foe, int level)
    {
        var weapon = weapons[Choose(foe.blood >= ThickSkin)];
        // Expected strikes times cooldown give the length of the fight, and that gives the blows
        // taken. For 100 blood, attack 20, missRate 0.8 and cooldown 0.9: 6.25 strikes, 5.6
        // seconds, 3.1 blows, of which 2.3 land. Despite its name, missRate is the chance to hit.
        var blows = StartBlood(foe, level) / (weapon.attackValue * weapon.missRate) * weapon.coolDown / SecondsBetweenBlows * BlowsThatLand;
        return GoesOffOnce(foe) || blows * Blow(foe, level) < survivor.Blood * 0.6f;
    }

    /// <returns>What is left of the foe: above 0 when the survivor ran or fell.</returns>
    public int Against(MetaActorInfo foe, int blood, int level)
    {
        var isBoss = foe.showDay > 0;
        var reach = MetaActorAttributeFacade.instance.GetMetaByID(foe.ID)!;
        var weapon = Choose(isBoss || blood >= ThickSkin);
        var pause = isBoss ? SecondsBetweenBlowsOfABoss : SecondsBetweenBlows;
        // A longer reach buys time before the first blow: range 5 against 1 at speed 2 gives 2
        // seconds, plus a random part of a pause.
        var nextBlow = Math.Max(0, weapons[weapon].attackRange - reach.attackRange) / reach.moveSpeed + pause * Dice.Range(0f, 1f);
        var time = 0f;

        while (blood > 0 && survivor.IsAlive && survivor.BloodShare > RunBelow)
        {
            if (!CanUse(weapon)) weapon = Choose(isBoss || blood >= ThickSkin);
            blood -= Strike(weapon);
            // The survivor strikes first, then all blows due within the cooldown follow; a foe who
            // has just fallen deals none. With cooldown 1, pause 1.8 and a first blow due at 0.5,
            // blows come after strikes 1 and 3.
            for (time += weapons[weapon].coolDown; blood > 0 && nextBlow < time; nextBlow += pause)
            {
                if (Dice.Range(0f, 1f) >= BlowsThatLand) continue;

                survivor.Hurt(Blow(foe, level));
                // Counts as beaten, so Against returns 0 unless the loop is never entered.
                if (GoesOffOnce(foe)) blood = 0;
            }
        }
        survivor.SpendIndoors(time);
        return Math.Max(0, blood);
    }

    // A gas fitter hits harder than he stands, and only once.
    private static bool GoesOffOnce(MetaActorInfo foe) => foe.attack > foe.blood;

    private string Choose(bool needsGun) => bag.Items
        .Where(item => item.isHaveDurability && CanUse(item.ID))
        .Select(item => item.ID)
        .Append("MetaWeaponHand")
        .MaxBy(id => weapons[id].attackValue * weapons[id].missRate / weapons[id].coolDown * (weapons[id].isShootBullet && !needsGun ? 0.1f : 1))!;

    private bool CanUse(string id) =>
        id == "MetaWeaponHand" || bag.Count(id) > 0 && (!weapons[id].isShootBullet || bag.Count(weapons[id].bulletMetaID) > 0);

    private int Strike(string id)
    {
        var weapon = weapons[id];
        if (weapon.isShootBullet) bag.Take(weapon.bulletMetaID);
        // Misses wear the weapon too. At durability 30 the 30th strike still counts, but uses up
        // that copy, and the next one starts from zero.
        if (id != "MetaWeaponHand" && (wear[id] = wear.GetValueOrDefault(id) + 1) >= MetaItemConfig.instance.GetMetaItemByID(id)!.durability)
        {
            wear.Remove(id);
            bag.Take(id);
        }

        // Without stamina a hit chance of 0.9 drops to 0.4, and one of 0.5 or less never hits.
        if (Dice.Range(0f, 1f) >= weapon.missRate - (survivor.Stamina == 0 ? 0.5f : 0)) return 0;
        return Dice.Range(0f, 1f) <= weapon.criticalRate ? (int)(weapon.attackValue * 1.5f) : weapon.attackValue;
    }

    private int Blow(MetaActorInfo foe, int level)
    {
        var boss = MetaDifficultyConfig.instance.GetBoss_Diff(foe.ID);
        var factor = boss.attack > 0 ? boss.attack : MetaDifficultyConfig.instance.GetRoomLevelDiff(level).attack;
        var blow = (int)MathF.Ceiling(foe.attack * factor * GameValueConfig.Instance.GetZombieATKEnhanceValueByDay(survivor.Day));

        // The first row whose time is still ahead wins, so the order matters: with times 2 and 5,
        // day 1 uses row 24, day 3 row 25 and day 6 neither.
        foreach (var id in (int[])[24, 25])
            if (RedesignConfig.Instance.GetRedesignValueInfoById(id) is { } early && survivor.Day < early.time) return Utile.RoundToInt(blow * early.value);
        return blow;
    }
}
