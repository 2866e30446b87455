namespace KeepTheLamp.LocalServer;

/// <summary>Weapons and clothes of the story mode, of which the hero has at most one each. Messages and tables use these numbers.</summary>
internal enum PieceKind { Weapon = 1, Clothing = 2 }

/// <summary>The rules that the tables of weapons and of clothes have in common.</summary>
/// <param name="Part">The item that the piece is made from.</param>
internal sealed record PieceRules(int Quality, int Part, int MaxStars, int MaxLevel)
{
    public static PieceRules Of(PieceKind kind, int id)
    {
        if (kind == PieceKind.Weapon && WeaponConfig.Instance.GetWeaponInfoById(id) is { } weapon)
            return new PieceRules(weapon.level, weapon.makeId, weapon.M_star, weapon.M_intensify);
        if (kind == PieceKind.Clothing && EquipConfig.Instance.GetEquipmentInfoById(id) is { } garment)
            return new PieceRules(garment.level, garment.makeId, garment.M_star, garment.M_intensify);

        throw new Refusal(ServerError.NotForSale);
    }
}
