using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What the hero of the stages wears and carries into a fight.</summary>
internal sealed class Outfit : Topic
{
    public List<int> items = [];
    public List<int> clothes = [];
    public List<int> weapons = [];

    /// <summary>What a stage compares with the strength it asks for: the hero, his best weapon and what he wears.</summary>
    internal int FightPower
    {
        get
        {
            var bag = The<StageBag>();
            var hero = Row(1).Rate(quality: 1, The<StageHero>().level - 1, stars: 0);
            var weapon = weapons.Select(id => Rate(Row(2), WeaponConfig.Instance.GetWeaponInfoById(id)!.level, bag.weapons[id]));
            var worn = clothes.Select(id =>
            {
                var kind = EquipConfig.Instance.GetEquipmentInfoById(id)!;
                return Rate(Row(kind.Type == EquipType.BackPack ? 4 : 3), kind.level, bag.clothes[id]);
            });
            return hero + weapon.DefaultIfEmpty().Max() + worn.Sum();
        }
    }

    [Answers(GameConst.HeroInfoRequest)]
    private HeroInfoResponse Show(HeroInfoRequest _) =>
        new() { ItemList = { items }, EquipList = { clothes }, WeaponList = { weapons } };

    private static GSInfo Row(int id) => GSConfig.Instance.GetGSInfoById(id)!;

    private static int Rate(GSInfo row, int quality, Piece piece) => row.Rate(quality, piece.level, piece.stars);
}
