using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What the hero of the story mode wears and carries into a fight.</summary>
internal sealed class Outfit : Topic
{
    // In requests, the number after those of PieceKind means a thing that the hero can use.
    private const int Useable = 3;
    private const int GarmentsAtOnce = 4;

    public List<int> items = [];
    public List<int> clothes = [];
    public List<int> weapons = [];

    /// <summary>
    /// The places that were emptied since the game last asked what the hero wears. The game fills the latest one first, so this does too.
    /// </summary>
    private readonly Stack<int> freeHands = new(), freePockets = new();

    /// <summary>The hero's power, which counts his level, his best weapon and his clothes. Each place advises a certain power.</summary>
    internal int FightPower => GSConfig.Instance.FightPower(
        The<StoryHero>().level,
        weapons.Select(id => The<StoryBag>().Rated(PieceKind.Weapon, id)),
        clothes.Select(id => The<StoryBag>().Rated(PieceKind.Clothing, id)));

    internal bool Wears(PieceKind kind, int id) => (kind == PieceKind.Weapon ? weapons : clothes).Contains(id);

    [Answers(GameConst.RpgWearEquipRequest)]
    private RpgWearResponse Change(RpgWearEquipRequest request)
    {
        var (on, off) = (request.Id, request.Id2);
        switch (request.Ntype)
        {
            case (int)PieceKind.Weapon:
                Swap(weapons, freeHands, on, off, HeroMgr.WeaponSlots(The<StoryGifts>().First), The<StoryBag>().weapons.ContainsKey(on));
                break;
            case (int)PieceKind.Clothing:
                Swap(clothes, new(), on, on == 0 ? off : WornWhere(on), GarmentsAtOnce, The<StoryBag>().clothes.ContainsKey(on));
                break;
            case Useable:
                var hasTicket = The<Tickets>().Holds(MYCardMgr.MonthCard) || The<Tickets>().Holds(MYCardMgr.YearCard);
                Swap(items, freePockets, on, off, HeroMgr.ItemSlots(hasTicket), The<StoryBag>().items.ContainsKey(on));
                break;
            default:
                throw new Refusal(ServerError.NotOwned);
        }
        return new RpgWearResponse { FightPower = FightPower, Id = on, Id2 = off, Ntype = request.Ntype };
    }

    private static void Swap(List<int> slots, Stack<int> free, int on, int off, int places, bool isOwned)
    {
        if (on != 0 && !isOwned) throw new Refusal(ServerError.NotOwned);

        var place = slots.IndexOf(off);
        var left = slots.Where(worn => worn != off && worn != on).ToList();
        if (on != 0 && left.Count >= places) throw new Refusal(ServerError.NoFreeSlot);

        if (on == 0 && place >= 0) free.Push(place);
        if (on != 0) left.Insert(Math.Min(place >= 0 ? place : free.TryPop(out var latest) ? latest : left.Count, left.Count), on);
        slots.Clear();
        slots.AddRange(left);
    }

    [Answers(GameConst.HeroInfoRequest)]
    private HeroInfoResponse Show(HeroInfoRequest _)
    {
        freeHands.Clear();
        freePockets.Clear();
        return new HeroInfoResponse { ItemList = { items }, EquipList = { clothes }, WeaponList = { weapons } };
    }

    private int WornWhere(int garment)
    {
        var place = EquipConfig.Instance.GetEquipmentInfoById(garment)?.Type;
        return clothes.Find(worn => EquipConfig.Instance.GetEquipmentInfoById(worn)!.Type == place);
    }
}
