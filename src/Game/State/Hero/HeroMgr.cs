using Pb;

namespace KeepTheLamp;

/// <summary>The hero of the story mode, with the weapons, clothes and items that he takes into a fight.</summary>
public sealed partial class HeroMgr : Singleton<HeroMgr>
{
    public const int BareHands = 1;

    private const int MostWeapons = 3;
    private const int MostItems = 4;

    /// <summary>The worn pieces by their kind. They are still in the bag.</summary>
    private readonly Dictionary<EquipType, BagEquip> wornClothes = [];

    private readonly Dictionary<int, BagWeapon> wornWeapons = [];
    private readonly Dictionary<int, BagItem> itemsAtHand = [];
    private readonly List<UpAtrributeData> boosts = [];
    private int weaponId = BareHands;

    public HeroData HeroDataInfo { get; } = new();

    /// <summary>The hero's object in the present fight.</summary>
    public SceneObject? HeroEntity { get; set; }

    public int HeroConfigId => HeroDataInfo.configId;

    /// <summary>How brightly the weapon glows, from 0 to 2.</summary>
    public int WeaponLv { get; private set; }

    /// <summary>The id of the weapon in hand; 1 for none.</summary>
    public int WeaponId
    {
        get => weaponId;
        set
        {
            if (value == weaponId) return;

            weaponId = value;
            WeaponLv = BagMgr.Instance.GetWeaponInfoById(value) is { } weapon
                ? GameValueConfig.Instance.GetWeaponEffectShowLv(weapon.intensify)
                : 0;
            HeroDataInfo.UpdateEquip();
            DelegateMgr.Instance.changeWeapon.Send();
        }
    }

    internal IReadOnlyList<UpAtrributeData> Boosts => boosts;

    /// <summary>The weapon in hand; null for bare hands.</summary>
    public BagWeapon? WeaponInHand => BagMgr.Instance.GetWeaponInfoById(WeaponId);

    public WeaponInfo? GetCurWeaponInfo() => WeaponConfig.Instance.GetWeaponInfoById(WeaponId);

    public Dictionary<EquipType, BagEquip> GetEquipList() => wornClothes;

    public Dictionary<int, BagWeapon> GetWeaponList() => wornWeapons;

    public Dictionary<int, BagItem> GetItemList() => itemsAtHand;

    /// <summary>The number of weapon slots. The last one comes with the first purchase.</summary>
    public static int WeaponSlots(int firstPay) => firstPay > (int)ActivityState.Unpaid ? MostWeapons : MostWeapons - 1;

    /// <summary>The number of item slots. The last one is open while a pass is valid.</summary>
    public static int ItemSlots(bool hasCard) => hasCard ? MostItems : MostItems - 1;

    public int OpenSlots(EquipType type) => type switch
    {
        EquipType.Weapon => WeaponSlots(HeroDataInfo.isFisrtPay),
        EquipType.Item => ItemSlots(MYCardMgr.Instance.HasAnyCard),
        _ => 1,
    };

    /// <summary>
    /// Whether something can be put on without taking something off. For clothes this is always true, since a new one replaces the old.
    /// </summary>
    public bool HasRoomFor(EquipType type) =>
        type is not (EquipType.Weapon or EquipType.Item) || BagMgr.WornIds(BagMgr.KindOf(type)).Count() < OpenSlots(type);

    /// <summary>Updates the worn things after a change of the bag. Those that are gone are taken off.</summary>
    public void FollowBag()
    {
        Renew(wornClothes, equip => BagMgr.Instance.GetEquipInfoById(equip.id));
        Renew(wornWeapons, weapon => BagMgr.Instance.GetWeaponInfoById(weapon.id));
        Renew(itemsAtHand, item => BagMgr.Instance.GetItemInfoById(item.id));
        EquipMgr.Instance.ChangeWeapon();
    }

    /// <summary>Takes over from the server what the hero wears.</summary>
    public void InitHeroInfoData(HeroInfoResponse data)
    {
        TakeAllOff();
        foreach (var id in data.EquipList) UpdateEquipList(id);
        foreach (var id in data.WeaponList) UpdateWeaponList(id, 0);
        foreach (var id in data.ItemList) UpdateItemList(id, 0);
        BagMgr.Instance.CheckAllBetterEquipment();
    }

    public void UpdateEquipList(int id)
    {
        if (BagMgr.Instance.GetEquipInfoById(id) is not { config: { } row } equip)
        {
            Log.Warning("The hero can't wear what isn't in his bag: " + id);
            return;
        }
        wornClothes[row.Type] = equip;
        HeroDataInfo.UpdateEquip();
        TellChange(row.Type);
    }

    /// <param name="oldId">The thing that it replaces; 0 for none.</param>
    public void UpdateWeaponList(int id, int oldId)
    {
        if (!Swap(wornWeapons, id, oldId, BagMgr.Instance.GetWeaponInfoById(id), MostWeapons)) return;

        EquipMgr.Instance.ChangeWeapon();
        TellChange(EquipType.Weapon);
    }

    /// <param name="oldId">The thing that it replaces; 0 for none.</param>
    public void UpdateItemList(int id, int oldId)
    {
        if (Swap(itemsAtHand, id, oldId, BagMgr.Instance.GetItemInfoById(id), MostItems)) TellChange(EquipType.Item);
    }

    public void RemoveEquipItem(EquipType key)
    {
        wornClothes.Remove(key);
        HeroDataInfo.UpdateEquip();
        TellChange(key);
    }

    public void RemoveWeaponItem(int key)
    {
        if (wornWeapons.Remove(key)) EquipMgr.Instance.ChangeWeapon();
        TellChange(EquipType.Weapon);
    }

    public void RemoveItem(int key)
    {
        itemsAtHand.Remove(key);
        TellChange(EquipType.Item);
    }

    /// <summary>Notes a bonus that the hero has already got, to take it back when its time is over.</summary>
    public void AddAttributeList(UpAtrributeData boost) => boosts.Add(boost);

    /// <summary>To be called every frame.</summary>
    public void Update()
    {
        for (var i = boosts.Count - 1; i >= 0; i--)
        {
            var boost = boosts[i];
            boost.leftTime -= Time.Delta;
            if (boost.leftTime >= 0) continue;

            HeroDataInfo.Add(boost, -1);
            boosts.RemoveAt(i);
        }
    }

    /// <returns>The health that is left.</returns>
    public int EnemyAttack(int attack)
    {
        var hero = HeroDataInfo;
        if (GameVariable.InvincibleTime > 0 || CombatMgr.Instance.IsWin) return hero.Hp;
        if (hero.isDead) return 0;

        hero.Hp -= Math.Max(1, Utile.RoundToInt((attack - hero.defend) * (1 - hero.ERA)));
        if (hero.Hp == 0)
        {
            CombatMgr.Instance.CombatFinish(isWin: false, canRevive: true);
            hero.isDead = true;
            SoundManger.instance.PlayFX(SoundManger.FX.GUI_PlayerLose);
        }
        return hero.Hp;
    }

    public void Revive()
    {
        HeroDataInfo.ResetData();
        EquipMgr.Instance.ResetWeapon();
        GameVariable.InvincibleTime = GameConst.InvincibleTime;
        SetInvincibleItem();
    }

    /// <summary>Resets the hero between two scenes: full health, and bare hands.</summary>
    public void Clear()
    {
        HeroDataInfo.ResetData();
        WeaponId = BareHands;
    }

    public void ClearWhenLogout()
    {
        TakeAllOff();
        boosts.Clear();
    }

    private void TakeAllOff()
    {
        wornClothes.Clear();
        wornWeapons.Clear();
        itemsAtHand.Clear();
    }

    private static void Renew<TKey, T>(Dictionary<TKey, T> carried, Func<T, T?> inBag) where TKey : notnull where T : class
    {
        foreach (var (key, old) in carried.ToArray())
        {
            if (inBag(old) is { } record) carried[key] = record;
            else carried.Remove(key);
        }
    }

    /// <summary>Shows the light around the hero while he can't be hurt.</summary>
    private void SetInvincibleItem()
    {
        if (HeroEntity == null) return;

        QuillBoxFacade.RES?.GetRes<ObjectTemplate>(GlobalConfig.InvincibleEffectPath, logError: true)?.Copy(HeroEntity);
        SoundManger.instance.PlayFX(SoundManger.FX.Revive);
    }

    private static bool Swap<T>(Dictionary<int, T> carried, int id, int oldId, T? piece, int most) where T : class
    {
        if (piece == null)
        {
            Log.Warning("The hero can't carry what isn't in his bag: " + id);
            return false;
        }
        carried.Remove(oldId);
        return carried.Count < most && carried.TryAdd(id, piece);
    }

    private static void TellChange(EquipType type)
    {
        DelegateMgr.Instance.changeHeroEquip.Send(type);
        BagMgr.Instance.RefreshRedTips(type);
    }
}
