namespace KeepTheLamp;

/// <summary>The saved record of the hero in the survival game: his bag, his slots, his buffs and his values.</summary>
public sealed partial class PlayerVo : IJsonSerializable
{
    /// <summary>The value of <see cref="selectWeaponIndex"/> for bare hands.</summary>
    public const int BareHands = -1;

    // The places in equipmentList
    public const int HatSlot = 0, ClothesSlot = 1, BagSlot = 2;

    /// <summary>The slot of the weapon in hand.</summary>
    public int selectWeaponIndex = BareHands;

    /// <summary>The weapon that the hero takes up again when he has handed over or dropped all that he carries to the cannons.</summary>
    public ItemVo? weaponPutAway;

    public PlayerProperty property = new();
    public List<ItemVo> bagList = [];

    /// <summary>The worn clothes. All things in the slots are also in the bag.</summary>
    public ItemVo?[] equipmentList = new ItemVo?[3];
    public ItemVo?[] useableItemList = new ItemVo?[4];
    public ItemVo?[] weaponList = new ItemVo?[3];

    public List<BuffVo> buffVoList = [];

    /// <summary>Whether the hero was revived, and the scene hasn't shown it yet.</summary>
    public bool JustReborn;

    /// <summary>The hero's object in the present scene.</summary>
    public SceneObject? PlayerEntity;

    /// <summary>A lasting bonus to the hero's attack.</summary>
    public int UpAttackValue;

    public ItemVo? WeaponInHand => selectWeaponIndex >= 0 ? weaponList[selectWeaponIndex] : null;

    /// <summary>Empties the slots whose things are no longer in the bag.</summary>
    public void DoubleCheckItemReference()
    {
        Check(equipmentList, item => IsItemInBag(item.uid));
        Check(useableItemList, item => IsItemInBag(item.uid));
        Check(weaponList, item => IsItemInBag(item.uid) && item.durability > 0);

        static void Check(ItemVo?[] slots, Predicate<ItemVo> canStay)
        {
            for (var i = 0; i < slots.Length; i++)
            {
                if (slots[i] is { } item && !canStay(item)) slots[i] = null;
            }
        }
    }

    public bool RemoveReferenceFromArray(ItemVo vo, ItemVo?[] slots)
    {
        var index = Array.IndexOf(slots, vo);
        if (index < 0) return false;

        slots[index] = null;
        return true;
    }

    public void AddBuffVo(BuffVo vo)
    {
        buffVoList.Add(vo);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.BUFF_VO_NUM_CHANGE);
    }

    public void RemoveBuffVo(string buffID)
    {
        buffVoList.RemoveAll(buff => buff.buffID == buffID);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.BUFF_VO_NUM_CHANGE);
    }

    public BuffVo? GetBuffVoByID(string buffID) => buffVoList.Find(buff => buff.buffID == buffID);

    public bool HasBuff(string buffID) => GetBuffVoByID(buffID) != null;

    public void RecalcuateBuffOnTimeChange()
    {
        var now = Current.Run.date.secondFromStart;
        if (buffVoList.RemoveAll(buff => buff.IsOver(now)) > 0) QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.BUFF_VO_NUM_CHANGE);
    }

    /// <summary>Prepares the hero for the next city. He takes along only what he wears.</summary>
    public void EnterNextRound()
    {
        buffVoList.Clear();
        bagList.RemoveAll(item => !item.isWear);
        property.Refill();
    }

    /// <summary>Removes the things that were found in the airport fight.</summary>
    public void ClearBagListChangeScene()
    {
        if (bagList.RemoveAll(item => item.fromScene == ItemVo.FromAirport) == 0) return;

        DoubleCheckItemReference();
        ForgetMissingWeapon();
        PlayerVoHanlder.RecalcuatePlayerBasicProperty();
    }

    public void Fields(JsonFields json)
    {
        // What he carries to the cannons isn't saved, so a hero who does has his weapon in hand after loading.
        var inHand = weaponPutAway == null ? selectWeaponIndex : Array.IndexOf(weaponList, weaponPutAway);
        json.Field("a", ref inHand, missing: BareHands);
        if (json.IsReading) selectWeaponIndex = inHand;
        json.Record("b", property);
        json.Field("KEY_UP_ATTACK_VALUE", ref UpAttackValue);
        json.Records("c", bagList, item => item.IsValid && item.fromScene == ItemVo.FromCity);

        // Without the buff of the safe house, which is given anew each time.
        json.Records("g", buffVoList, buff => buff.buffID != GlobalConfig.BUFF_SAVE_HOUSE);
        if (json.IsReading)
        {
            foreach (var item in bagList.Where(item => item.isWear)) PutOn(item);
            ForgetMissingWeapon();
        }
        else
        {
            WriteLinks(json, "d", equipmentList);
            WriteLinks(json, "e", useableItemList);
            WriteLinks(json, "f", weaponList);
        }
    }

    /// <summary>Puts a loaded item into its slot, or else into the first free one. If there is none, it is no longer worn.</summary>
    private void PutOn(ItemVo item)
    {
        var slots = SlotsFor(item.meta?.wearType);
        var index = item.wearIndex;
        if ((uint)index >= (uint)slots.Length || slots[index] != null) index = Array.IndexOf(slots, null);
        if (index >= 0) (slots[index], item.wearIndex) = (item, index);
        else item.isWear = false;
    }

    /// <summary>The slots for a kind of things; empty for things that can't be worn.</summary>
    public ItemVo?[] SlotsFor(MetaItem.ITEM_WEAR_TYPE? type) => type switch
    {
        MetaItem.ITEM_WEAR_TYPE.EQUIPMENT_HAT or MetaItem.ITEM_WEAR_TYPE.EQUIPMENT_SHIRT or MetaItem.ITEM_WEAR_TYPE.EQUIPMENT_BAG =>
            equipmentList,
        MetaItem.ITEM_WEAR_TYPE.WEAPON => weaponList,
        MetaItem.ITEM_WEAR_TYPE.USEABLE => useableItemList,
        _ => [],
    };

    private void ForgetMissingWeapon()
    {
        if ((uint)selectWeaponIndex >= (uint)weaponList.Length || weaponList[selectWeaponIndex] == null) selectWeaponIndex = BareHands;
    }

    /// <summary>Writes which items are in the slots. Only older versions of the game read this.</summary>
    private static void WriteLinks(JsonFields json, string key, ItemVo?[] slots)
    {
        var filled = slots.Index().Where(slot => slot.Item is { IsValid: true }).ToList();
        json.Objects(key, filled, (json, ref slot) =>
        {
            json.Field("a", ref slot.Index);
            json.Field("b", ref slot.Item!.uid);
        });
    }
}
