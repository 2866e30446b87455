/*
 * Caches ranking pages by ID and works out the player's own values for upload. RankList asks here
 * first and requests a page from the server only when it gets null; the answer arrives in
 * SetRankData, which stores it and then signals updateRankList. Clearing the cache is therefore
 * what makes pages load again. ServerDataMgr takes the values from GetPlayerGameData and sends
 * them ahead of a ranking request.
 */
using Pb;

namespace KeepTheLamp;

/// <summary>The rankings from the server, and the player's own values for them.</summary>
public sealed class RankDataMgr : Singleton<RankDataMgr>
{
    private const string Fists = GlobalConfig.WEAPON_META_PATH + "/" + GlobalConfig.WEAPON_HAND_META;

    private readonly Dictionary<int, RankListData> pages = [];
    private readonly Dictionary<int, RankDataInfo> ownLines = [];

    public RankListData? GetRankDataByType(int type) => pages.GetValueOrDefault(type);

    public RankDataInfo? GetMyRankDataByType(int type) => ownLines.GetValueOrDefault(type);

    public void SetRankData(RankListResponse answer)
    {
        var page = answer.RankID;
        // A page without a config entry is dropped, because ValueOn looks that entry up without a
        // null check.
        if (RankConfig.Instance.GetSubRankInfoByID(page) == null) return;

        pages[page] = new RankListData(page, [.. answer.RankList.Select(LineOf).OrderBy(line => line.rank)]);
        // Without a MyRank the empty row gives rank 0, which RankListUI shows as not ranked. The
        // player's uuid makes IsMe true, so the farthest page takes the city from the current
        // round and mapID isn't needed.
        ownLines[page] = LineOf(answer.MyRank ?? new PlayerRankData())
            with { uuid = GlobalConfig.PLAYER_ID, name = Current.Hero.playerName, mapID = 0 };
        // Sent last, since the listener reads both dictionaries, and a page still missing there
        // would be requested again.
        DelegateMgr.Instance.updateRankList.Send(page);
    }

    public void ClearRankData()
    {
        pages.Clear();
        ownLines.Clear();
    }

    /// <summary>In single precision and rounded down, as servers expect it: 106 percent of 50 are 52.</summary>
    public static int PercentOf(int attack, int percent) => (int)(attack * (percent / 100f));

    /// <summary>The damage of a blow with bare hands.</summary>
    public int GetPlayerBaseAttack()
    {
        var player = Current.Player;
        var fists = Json.Read<MetaWeaponInfo>(Fists, Resources.ReadText(Fists, ".json") ?? "");
        // Only the fists' own value is scaled: 50 at 106 percent, with an UpAttackValue of 3 and a
        // round value of -2, gives 52 + 3 + 0 = 55.
        var attack = PercentOf(fists.attackValue, player.property.baseAttackPercent);
        return attack + player.UpAttackValue + Math.Max(0, RoundMgr.Instance.GetPlayerUpValue());
    }

    /// <summary>The player's values and clothes, as other players see them.</summary>
    public PlayerGameData GetPlayerGameData()
    {
        var (player, hero) = (Current.Player, Current.Run.playerCharacterType);
        var body = player.property;
        // OfType skips null entries. The strongest weapon comes first, where EquipATK picks it up.
        var weapons = player.weaponList.OfType<ItemVo>().OrderByDescending(AttackOf).ToList();
        var heroName = hero switch { GlobalConfig.CHARACTER_REDGIRL => "RedGril", GlobalConfig.CHARACTER_COACH => "Coach", _ => "David" };
        var pace = MetaActorAttributeFacade.instance.GetMetaByID(heroName)!.moveSpeed;
        var fists = GetPlayerBaseAttack();
        // For Speed, speedMultiple is a percentage on top of 1: 50, with a pace of 2 and a VIP
        // factor of 1, gives 1.5 * 2 * 100 = 300. Protobuf strings refuse null, so an empty slot
        // is sent as "".
        return new PlayerGameData
        {
            Uuid = GlobalConfig.PLAYER_ID,
            Name = Current.Hero.playerName,
            Charactor = hero,
            Hp = body.maxBlood,
            Energe = body.maxEnergy,
            Hunger = body.maxHungry,
            Speed = (int)(AdventureVIPMgr.Instance.GetSpeedMultipleByVIPType() * (body.speedMultiple * 0.01f + 1) * pace * 100),
            BaseATK = fists,
            EquipATK = weapons is [var best, ..] ? AttackOf(best) : fists,
            Heat = player.equipmentList[PlayerVo.HatSlot]?.metaID ?? "",
            Cloth = player.equipmentList[PlayerVo.ClothesSlot]?.metaID ?? "",
            Bag = player.equipmentList[PlayerVo.BagSlot]?.metaID ?? "",
            Weapon = { weapons.Select(weapon => new Pb.ReformInfo { MetaID = weapon.metaID, Level = weapon.reformLv }) },
        };
    }

    private static RankDataInfo LineOf(PlayerRankData row) =>
        new(row.Uuid, row.Rank, row.Name, (short)row.Round, (int)row.Param, (int)row.Mapid);

    private static int AttackOf(ItemVo weapon) => AttributeList.AttackOf(MetaWeaponInfo.Of(weapon.metaID)!, weapon.reformLv);
}
