/*
 * Checks the tables of items, weapons, clothing, strengthening, rebuilding and heroes against each
 * other and against limits that the game relies on. Weapons and Clothing share CheckPiece for the
 * limits of a piece and CheckPart for the item it is made from. Things_to_use follows the same
 * link from the item's side, so both directions are covered. Findings go to the inherited faults,
 * except in Known_by_number, which asserts each case at once.
 */
namespace KeepTheLamp.Tests.Content;

/// <summary>The tables of the story mode's items, and of the weapons that Old Wick rebuilds.</summary>
public sealed class GearTableTests : TableCheck
{
    /// <summary>
    /// The highest level of an item, and also the highest quality of a rebuilt weapon.
    /// </summary>
    private const int BestQuality = 6;
    private const int MostStars = 5;

    /// <summary>
    /// These rows have numbers for ids and come from ItemConfig, which is another table than the
    /// MetaItemConfig with its text ids.
    /// </summary>
    private static ItemInfo[] Items => ItemConfig.Instance.items;

    [Test]
    public void Things_to_use()
    {
        const string file = "Tables/NewItems.json items";
        faults.NeedPlaces(file, Items, item => item.ID);
        foreach (var item in Items)
        {
            var row = $"{file} {item.ID}";
            faults.Need(row + ".temType", Enum.IsDefined(item.temType), "is no type of item");
            faults.Need(row + ".level", item.level is >= 1 and <= BestQuality, $"must be 1 to {BestQuality}");
            // Reads as "if it is thrown, it needs a prefab": other types pass at the first half.
            // The check of effect below works the same way for Fight and Food.
            faults.Need(row + ".itemPrefab", item.temType != ItemType.Fight || item.itemPrefab.Length > 0, "has nothing to throw");
            faults.Need(row + ".effect", item.temType is not (ItemType.Fight or ItemType.Food) || item.effect.Length > 0, "does nothing");
            // The value of make decides which table relationId points into. For any other value
            // relationId isn't looked at.
            if (item.make == ItemInfo.MakesWeapon) faults.NeedRow(row + ".relationId", item.relationId, WeaponConfig.Instance.weapon);
            if (item.make == ItemInfo.MakesClothing) faults.NeedRow(row + ".relationId", item.relationId, EquipConfig.Instance.equipment);
        }
    }

    /// <summary>The code asks for these by their number.</summary>
    [TestCase(1, ItemType.Fight, TestName = "1 is thrown")]
    [TestCase(2, ItemType.Fight, TestName = "2 is thrown")]
    [TestCase(3, ItemType.Fight, TestName = "3 is thrown")]
    [TestCase(11, ItemType.Food, TestName = "11 fills guns")]
    [TestCase(12, ItemType.Food, TestName = "12 fills guns")]
    [TestCase(13, ItemType.Food, TestName = "13 fills guns")]
    [TestCase(27, ItemType.Assist, TestName = "27 sweeps a place")]
    [TestCase(28, ItemType.Material, TestName = "28 makes the first weapon")]
    [TestCase(61, ItemType.Material, TestName = "61 makes the first clothing")]
    [TestCase(102, ItemType.Assist, TestName = "102 pays for a parcel")]
    [TestCase(109, ItemType.Assist, TestName = "109 stands for what lies about")]
    public void Known_by_number(int id, ItemType type) => Assert.That(ItemConfig.Instance.GetItemInfoById(id)?.temType, Is.EqualTo(type));

    [Test]
    public void Weapons()
    {
        const string file = "Tables/Arms.json";
        var weapons = WeaponConfig.Instance.weapon;
        faults.NeedPlaces(file + " effect", WeaponConfig.Instance.effect, effect => effect.ID);
        faults.NeedPlaces(file + " weapon", weapons, weapon => weapon.ID);
        // Reads the first row by its place, so an empty weapon table throws here.
        faults.Need(file + " weapon 1", weapons[0].actionType == 1, "bare hands are struck with");
        foreach (var weapon in weapons)
        {
            var row = $"{file} weapon {weapon.ID}";
            faults.NeedRow(row + ".Effect", weapon.Effect, WeaponConfig.Instance.effect);
            // Weapons with actionType 1 are struck with and need neither prefab. For the others
            // one of the two isn't enough.
            faults.Need(row, weapon.actionType == 1 || (weapon.ShellPrefab.Length > 0 && weapon.BulletPrefab.Length > 0),
                "a gun without a shell and a bullet never fires");
            CheckPiece(row, weapon.level, weapon.M_star, weapon.M_intensify);
            // Weapon 1 is the bare hands, which aren't made from anything, so no part is asked
            // for.
            if (weapon.ID > 1) CheckPart(row, weapon.makeId, ItemInfo.MakesWeapon, weapon.ID);
        }
    }

    [Test]
    public void Clothing()
    {
        const string file = "Tables/Equipment.json";
        faults.NeedPlaces(file + " equipment", EquipConfig.Instance.equipment, piece => piece.ID);
        faults.NeedPlaces(file + " effect", EquipConfig.Instance.effect, effect => effect.ID);
        foreach (var piece in EquipConfig.Instance.equipment)
        {
            var row = $"{file} equipment {piece.ID}";
            faults.Need(row + ".Type", piece.Type is EquipType.Hat or EquipType.Clothes or EquipType.Shoes or EquipType.BackPack,
                "can't be worn anywhere");
            CheckPiece(row, piece.level, piece.M_star, piece.M_intensify);
            CheckPart(row, piece.makeId, ItemInfo.MakesClothing, piece.ID);
        }
    }

    /// <summary>
    /// Holds the rules that weapons and clothing have in common: the quality has a row in Alevel,
    /// and stars and strengthenings stay within their limits. With prices for levels 0 to 10, which
    /// are 11 rows, a piece may be strengthened 10 times but not 11.
    /// </summary>
    private void CheckPiece(string row, int quality, int stars, int strengthenings)
    {
        faults.NeedRow(row + ".level", quality, StrengthenConfig.Instance.Alevel);
        faults.Need(row + ".M_star", stars <= MostStars, $"must be at most {MostStars}");
        // The screen reads one price more than there are steps.
        faults.Need(row + ".M_intensify", strengthenings < StrengthenConfig.Instance.streng.Length, "goes further than the prices");
    }

    private void CheckPart(string row, int part, int makes, int piece)
    {
        faults.NeedRow(row + ".makeId", part, Items);
        // Closes the link from piece to part and back. If weapon 4 has makeId 30, item 30 must
        // make a weapon and its relationId must be 4. Two weapons therefore can't share one part,
        // since relationId holds a single number. A part that isn't found fails the pattern and is
        // reported too.
        faults.Need(row + ".makeId", ItemConfig.Instance.GetItemInfoById(part) is { } item
            && item.make == makes && item.relationId == piece, $"item {part} makes something else");
    }

    [Test]
    public void Prices_of_strengthening()
    {
        const string file = "Tables/Strengthen.json";
        var prices = StrengthenConfig.Instance;
        for (var level = 0; level < prices.streng.Length; level++)
        {
            // The Level of a row must equal its place in the array, so the first row is level 0.
            faults.Need($"{file} streng {level}.Level", prices.streng[level].Level == level, "levels must run 0, 1, 2 without gaps");
            // Level 0 has no step before it, and testing that first keeps the index from becoming
            // -1. After a price of 100, 200 is still allowed and 201 is a fault.
            faults.Need($"{file} streng {level}.GoldCost",
                level == 0 || prices.streng[level].GoldCost <= 2 * prices.streng[level - 1].GoldCost, "is more than twice the step before");
            // One count for each of the three materials that are checked under composite below.
            faults.Need($"{file} streng {level}.MaterialCost", prices.streng[level].MaterialCost.Length == 3, "must have 3 counts");
        }
        faults.NeedPlaces(file + " Alevel", prices.Alevel, row => row.level);
        foreach (var material in prices.GetWeaponIntensifyItem().Concat(prices.GetEquipIntensifyItem()))
            faults.NeedRow(file + " composite", material, Items);
        faults.Need(file + " composite", prices.GetWeaponIntensifyItem().Length == 3 && prices.GetEquipIntensifyItem().Length == 3,
            "must have 3 materials each");
        // Otherwise buying and taking apart would earn something: a piece worth 100 costs 70 with
        // the card, and a factor of 0.8 would give back 80.
        faults.Need(file + " composite.factor", prices.GetBreakDownFactor() <= 0.7f,
            "with a year card a piece costs 0.7: taking it apart may not give back more");
    }

    [Test]
    public void Rebuilt_weapons()
    {
        foreach (var weapon in ReformConfig.Instance.Arms)
        {
            var row = "Tables/ReformConfig.json Arms " + weapon.ID;
            faults.NeedItem(row, weapon.ID);
            // The materials stand in makeId1 and makeId2, one list for each rebuilding, so a third
            // would have none.
            faults.Need(row + ".time", weapon.time is 1 or 2, "must be 1 or 2: there are no materials for more");
            faults.Need(row + ".quality", weapon.quality is >= 1 and <= BestQuality, $"must be 1 to {BestQuality}");
            // Each of these lists needs one entry for each rebuilding. A weapon with time 2 and
            // three values in ATK is a fault. The report gives the length but not the name of the
            // list.
            foreach (var length in new[]
            {
                weapon.name.Length, weapon.ATK.Length, weapon.Range.Length, weapon.Critical.Length, weapon.HitRange.Length,
            })
                faults.Need(row, length == weapon.time, $"is rebuilt {weapon.time} times and has a list of {length}");
            foreach (var material in weapon.makeId1.Concat(weapon.makeId2)) faults.NeedItem(row + " materials", material.metaID);
        }
    }

    [Test]
    public void Heroes()
    {
        const string file = "Tables/Hero.json";
        var heroes = HeroConfig.Instance;
        faults.NeedPlaces(file + " hero", heroes.hero, hero => hero.ID);
        faults.NeedPlaces(file + " HeroUpgrade", heroes.HeroUpgrade, row => row.HeroLevel);
        faults.NeedPlaces(file + " HeroAttr", heroes.HeroAttr, row => row.Level);
        foreach (var hero in heroes.hero)
        {
            // The highest level needs a row in both tables, HeroAttr and HeroUpgrade, so raising
            // Max_level means adding to both.
            faults.NeedRow($"{file} hero {hero.ID}.Max_level", hero.Max_level, heroes.HeroAttr);
            faults.NeedRow($"{file} hero {hero.ID}.Max_level", hero.Max_level, heroes.HeroUpgrade);
            faults.Need($"{file} hero {hero.ID}.Min_level",
                hero.Min_level >= 1 && hero.Min_level <= hero.Max_level, "must lie between 1 and Max_level");
        }
    }
}
