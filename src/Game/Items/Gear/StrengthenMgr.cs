namespace KeepTheLamp;

/// <summary>Finds out what the player can strengthen or give a star in the story mode. Only worn things get a red dot.</summary>
public sealed class StrengthenMgr : Singleton<StrengthenMgr>
{
    private static BagMgr Bag => BagMgr.Instance;

    public void AllCheck()
    {
        CheckAllBagStarUp();
        CheckAllBagStreng();
    }

    public bool CheckAllBagStarUp() =>
        CheckWorn(CheckEquipUpStarAble, RedTipType.StarUpEquip, RedTipType.StarUpWeapon, RedTipType.StarUpHome);

    public bool CheckAllBagStreng() =>
        CheckWorn(CheckEquipStrengAble, RedTipType.StrengEquip, RedTipType.StrengWeapon, RedTipType.StrengHome);

    public bool CheckEquipUpStarAble(int id, BagItemType type) =>
        Bag.GetPiece(id, type) is { IsMaxStar: false } piece
        && SpareChipsFor(piece).Sum(chip => chip.count) >= piece.NextStarCost - piece.starExp;

    public bool CheckEquipStrengAble(int id, BagItemType type) =>
        Bag.GetPiece(id, type) is { IsMaxIntensify: false } piece
        && piece.intensify < Current.Hero.level && CanPayStep(piece);

    private static bool CanPayStep(BagEquipBase piece) =>
        Current.Hero.coin >= piece.NextStep.GoldCost
        && StrengthenConfig.Instance.Materials(piece.Kind, piece.NextStep.MaterialCost)
            .All(cost => Bag.GetOwnedCount(cost.Id) >= cost.Count);

    /// <summary>The chips in the bag for weapons or for clothes, of any quality.</summary>
    public static IEnumerable<BagItem> ChipsFor(BagItemType type) => Bag.GetItemListByItemType(BagItemType.Chip)
        .Select(id => Bag.GetChipInfoById(id)!).Where(chip => chip.config?.make == Tools.Instance.GetServerItemType(type));

    /// <summary>The chips that a star of a piece may use up, first those of its own kind, but none that can make something better.</summary>
    public static IEnumerable<BagItem> SpareChipsFor(BagEquipBase piece) => ChipsFor(piece.Kind)
        .Where(chip => chip.config!.level == piece.Quality && !Bag.IsWorthMaking(chip.id)).OrderByDescending(chip => chip.id == piece.ChipId);

    private static bool CheckWorn(Func<int, BagItemType, bool> isAble, RedTipType clothes, RedTipType weapons, RedTipType home)
    {
        return Tell(home, Tell(clothes, Any(BagItemType.Equip)) | Tell(weapons, Any(BagItemType.Weapon)));

        bool Any(BagItemType type) => BagMgr.WornIds(type).Any(id => isAble(id, type));
    }

    private static bool Tell(RedTipType dot, bool isOn)
    {
        DelegateMgr.Instance.redTipRefresh.Send(dot, isOn);
        return isOn;
    }
}
