namespace KeepTheLamp;

/// <summary>The values of the story mode's things.</summary>
public sealed partial class AttributeList
{
    private bool showUpgrade;

    /// <summary>Sets whether the values after an upgrade are shown. It counts from the next <see cref="SetId"/> on.</summary>
    public void SetShowUpgrade(bool isShown) => showUpgrade = isShown;

    public void SetId(int id, BagItemType bagItemType, AttributeOpenType openType)
    {
        ResetText(Invariant($"{id}"));
        var isOwn = openType == AttributeOpenType.Bag;
        switch (bagItemType)
        {
            case BagItemType.Weapon: ShowWeapon(id, isOwn); break;
            case BagItemType.Equip: ShowClothing(id, isOwn); break;
            case BagItemType.Item or BagItemType.Chip: ShowItem(id, isOwn, tellsOfResult: bagItemType == BagItemType.Chip); break;
        }
    }

    /// <summary>Shows an item. For a chip, these are the values of what is made from it.</summary>
    private void ShowItem(int id, bool isOwn, bool tellsOfResult)
    {
        if (ItemConfig.Instance.GetItemInfoById(id) is not { } row) return;

        if (row.make == ItemInfo.MakesWeapon) ShowWeapon(row.relationId, isOwn: false);
        else if (row.make == ItemInfo.MakesClothing) ShowClothing(row.relationId, isOwn: false);
        else if (isOwn) SetText("AttributeList_Owned", Number(BagMgr.Instance.GetOwnedCount(id)), "");

        if (!tellsOfResult || row.make == 0) Describe("AttributeList_AboutItem", row.Description);
    }

    private void ShowWeapon(int id, bool isOwn)
    {
        if (WeaponConfig.Instance.GetWeaponInfoById(id) is not { } row) return;

        var (now, next) = Compare(isOwn ? BagMgr.Instance.GetWeaponInfoById(id) : null, data => new BagWeapon(data));
        var best = WeaponConfig.Instance.weapon.Select(other => new BagWeapon(Piece(other.ID, other.M_intensify, other.M_star))).ToList();
        // Only the best weapon makes the hero stronger, so a step of a weaker one promises nothing. But what is better made needs only a few
        // cheap steps to become the best.
        var others = HeroMgr.Instance.GetWeaponList().Values.Where(other => other.id != id).ToList();
        var counts = next == null || others.All(other => other.fight < next.fight);
        var isPromising = counts || others.All(other => other.Quality < next!.Quality);
        if (showPower && now != null)
            AddWithBar("AttributeList_Strength", now.fight, best.Max(piece => piece.fight), isPromising ? next?.fight : null);
        // The last weapon has a hundred times the attack of the first one, so the bar grows equally with each doubling.
        var bestAttack = best.Max(piece => piece.attack);
        Add("AttributeList_Attack", now?.attack ?? row.ATK, next?.attack, share: attack => MathF.Log(1 + attack) / MathF.Log(1 + bestAttack));
        AddWithBar(Tools.Instance.GetWeaponAttackRangeDesc(id), row.ST, best.Max(piece => piece.config!.ST));
        AddWithBar("AttributeList_Durability", now?.lastring ?? row.END, best.Max(piece => piece.lastring), next?.lastring);
        Describe("AttributeList_AboutWeapon", counts ? row.dec : QuillBoxFacade.I18N.GetText("AttributeList_Spare") + "\n" + row.dec);
    }

    private void ShowClothing(int id, bool isOwn)
    {
        if (EquipConfig.Instance.GetEquipmentInfoById(id) is not { } row) return;

        var (now, next) = Compare(isOwn ? BagMgr.Instance.GetEquipInfoById(id) : null, data => new BagEquip(data));
        var best = EquipConfig.Instance.equipment.Select(other => new BagEquip(Piece(other.ID, other.M_intensify, other.M_star))).ToList();
        if (showPower && now != null) AddWithBar("AttributeList_Strength", now.fight, best.Max(piece => piece.fight), next?.fight);
        AddWithBar("AttributeList_Attack", now?.attack ?? row.ATK, best.Max(piece => piece.attack), next?.attack);
        AddWithBar("AttributeList_Armour", now?.def ?? row.DEF, best.Max(piece => piece.def), next?.def);
        AddWithBar("AttributeList_Protection", now?.ERA ?? row.ERA, best.Max(piece => piece.ERA), next?.ERA, Percent);
        AddWithBar("AttributeList_Health", now?.hp ?? row.HP, best.Max(piece => piece.hp), next?.hp);
        AddWithBar("AttributeList_Critical", row.CHC, best.Max(piece => piece.config!.CHC), write: Percent);
        Describe("AttributeList_AboutClothes", row.dec);
    }

    /// <summary>The pieces for the two columns: the present one, and the same after an upgrade.</summary>
    private (BagEquipBase? Now, BagEquipBase? Next) Compare(BagEquipBase? own, Func<Pb.BagEquip, BagEquipBase> make)
    {
        if (own == null || !showUpgrade) return (own, null);

        return upGrageType switch
        {
            UpGrageType.Intensify => (own, With(own.intensify + 1, own.star)),
            UpGrageType.StarUp => (own, With(own.intensify, own.star + 1)),
            UpGrageType.StarUpResult => (With(own.intensify, own.star - 1), own),
            _ => (own, null),
        };

        BagEquipBase With(int intensify, int star) => make(Piece(own.id, intensify, star));
    }

    private static Pb.BagEquip Piece(int id, int intensify, int star) => new() { Id = id, Count = 1, Intensify = intensify, Star = star };

    /// <param name="best">The highest value of any piece. The bar shows the square root, so that differences between the first pieces are
    /// visible.</param>
    private void AddWithBar(string title, float value, float best, float? upgraded = null, Func<float, string>? write = null) =>
        Add(title, value, upgraded, write, amount => MathF.Sqrt(amount / best));

    private void Describe(string heading, string description) => SetDesc(string.Format(QuillBoxFacade.I18N.GetText(heading), description));
}
