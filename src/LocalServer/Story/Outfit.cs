using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What the hero of the story mode wears and carries into a fight.</summary>
internal sealed class Outfit : Topic
{
    private const int Useable = 3;

    public List<int> items = [];
    public List<int> clothes = [];
    public List<int> weapons = [];

    /// <summary>What a stage compares with the strength it asks for: the hero, his best weapon and what he wears.</summary>
    internal int FightPower
    {
        get
        {
            var bag = The<StoryBag>();
            var hero = Row(1).Rate(quality: 1, The<StoryHero>().level - 1, stars: 0);
            var weapon = weapons.Select(id => Rate(Row(2), WeaponConfig.Instance.GetWeaponInfoById(id)!.level, bag.weapons[id]));
            var worn = clothes.Select(id =>
            {
                var kind = EquipConfig.Instance.GetEquipmentInfoById(id)!;
                return Rate(Row(kind.Type == EquipType.BackPack ? 4 : 3), kind.level, bag.clothes[id]);
            });
            return hero + weapon.DefaultIfEmpty().Max() + worn.Sum();
        }
    }

    internal bool Wears(PieceKind kind, int id) => (kind == PieceKind.Weapon ? weapons : clothes).Contains(id);

    [Answers(GameConst.RpgWearEquipRequest)]
    private RpgWearResponse Change(RpgWearEquipRequest request)
    {
        var (on, off) = (request.Id, request.Id2);
        switch (request.Ntype)
        {
            case (int)PieceKind.Weapon:
                // The third one is a present for the first purchase.
                Swap(weapons, on, off, places: The<StoryGifts>().First > 1 ? 3 : 2, The<StoryBag>().weapons.ContainsKey(on));
                break;
            case (int)PieceKind.Clothing:
                Swap(clothes, on, on == 0 ? off : WornWhere(on), places: 4, The<StoryBag>().clothes.ContainsKey(on));
                break;
            case Useable:
                Swap(items, on, off, places: The<Tickets>().Holds(1) || The<Tickets>().Holds(2) ? 4 : 3, The<StoryBag>().items.ContainsKey(on));
                break;
            default:
                throw new Refusal(ServerError.NotOwned);
        }
        return new RpgWearResponse { FightPower = FightPower, Id = on, Id2 = off, Ntype = request.Ntype };
    }

    private static void Swap(List<int> slots, int on, int off, int places, bool isOwned)
    {
        if (on != 0 && !isOwned) throw new Refusal(ServerError.NotOwned);

        var left = slots.Where(worn => worn != off && worn != on).ToList();
        if (on != 0 && left.Count >= places) throw new Refusal(ServerError.NoFreeSlot);

        slots.Clear();
        slots.AddRange(left);
        if (on != 0) slots.Add(on);
    }

    [Answers(GameConst.HeroInfoRequest)]
    private HeroInfoResponse Show(HeroInfoRequest _) =>
        new() { ItemList = { items }, EquipList = { clothes }, WeaponList = { weapons } };

    private int WornWhere(int garment)
    {
        var place = EquipConfig.Instance.GetEquipmentInfoById(garment)?.Type;
        return clothes.Find(worn => EquipConfig.Instance.GetEquipmentInfoById(worn)!.Type == place);
    }

    private static GSInfo Row(int id) => GSConfig.Instance.GetGSInfoById(id)!;

    private static int Rate(GSInfo row, int quality, Piece piece) => row.Rate(quality, piece.level, piece.stars);
}
