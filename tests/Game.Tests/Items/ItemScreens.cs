namespace KeepTheLamp.Tests.Items;

/// <summary>Chests, the details of items and what was gained.</summary>
public static class ItemScreens
{
    public const string Wood = "Item1001";
    public const string Rounds = "Item1013";
    public const string Bread = "Item5001";
    public const string Broom = "Item4001";
    public const string Gun = "Item4012";
    public const string Cap = "Item2001";
    public const string Coat = "Item2015";
    public const string Rucksack = "Item2022";
    public const string Parcel = "Item8001";
    public const string Choice = "Item8002";

    public static ItemVo InBag(string id) => Current.Player.bagList.First(item => item.metaID == id);

    /// <summary>Opens a chest of the building with these things in it.</summary>
    public static ChestVo OpenChest(LoggedInGame game, params (string Id, int Count)[] items)
    {
        var chest = new ChestVo();
        foreach (var (id, count) in items) chest.AddItemVoNumInChest(ItemVo.GetNewOne(id, 0), count);
        Current.Building!.AddPassiveCreateStuffVo(chest);
        QBDialogManger.Instance.PopDialog(DialogConfig.SearchChestDialog, chest.UID);
        game.Step(0.4f);
        return chest;
    }

    public static LoggedInGame Packed(LoggedInGame game)
    {
        game.NewRun().Carrying(Wood, 7).Carrying(Rounds, 24).Carrying(Bread, 3).Carrying(Broom).Carrying(Gun)
            .Carrying(Cap).Carrying(Coat).Carrying(Rucksack).Carrying(Choice).EnterSafeHouse();
        InBag(Broom).durability /= 5;
        return game;
    }

    [ScreenState]
    public static void SearchChestDialog(LoggedInGame game) =>
        OpenChest(Packed(game), (Wood, 26), ("Item5002", 2), ("Item4005", 1), ("Item1007", 4));

    [ScreenState]
    public static void SafeHouseStorageDialog(LoggedInGame game)
    {
        Packed(game).Carrying(Wood, 90);
        foreach (var item in MetaItemConfig.instance.GetMetaItemList().Take(40))
            Current.Run.storageBox.AddItemVoNumInChest(ItemVo.GetNewOne(item.ID, 0), item.stack);
        QBDialogManger.Instance.PopDialog(DialogConfig.SafeHouseStorageDialog);
    }

    [ScreenState]
    public static void BagItemSwitchUI(LoggedInGame game)
    {
        var chest = OpenChest(Packed(game), (Wood, 20));
        UIMgr.Instance.Open<BagItemSwitchUI>().SetInfo(chest.itemVoList[0], chest, 20, SwitchItemCellRender.TYPE.SEARCH_CHEST);
    }

    [ScreenState]
    public static void ItemDetailUI(LoggedInGame game) => ShowFromBag(game, Gun);

    [ScreenState]
    public static void ItemDetailUI_food(LoggedInGame game) => ShowFromBag(game, Bread);

    [ScreenState]
    public static void ItemDetailUI_clothing(LoggedInGame game) => ShowFromBag(game, Coat);

    [ScreenState]
    public static void ItemDetailUI_story(LoggedInGame game)
    {
        game.EnterStory();
        Tools.Instance.ShowItemDetailTip(WeaponConfig.Instance.weapon.MaxBy(weapon => weapon.dec.Length)!.ID, BagItemType.Weapon);
    }

    [ScreenState]
    public static void ItemInfoDialog(LoggedInGame game)
    {
        Packed(game);
        QBDialogManger.Instance.Open<ItemInfoDialog>(dialog => dialog.OnShow(Current.Account.choiceSkillMetaID, null));
    }

    [ScreenState]
    public static void BagItemInfoDialog(LoggedInGame game)
    {
        Packed(game);
        QBDialogManger.Instance.Open<BagItemInfoDialog>(dialog => dialog.OnShow(InBag(Bread)));
    }

    [ScreenState]
    public static void GainItemsUI(LoggedInGame game)
    {
        Packed(game).Carrying(Parcel);
        PlayerVoHanlder.UseItem(InBag(Parcel), 1);
        game.Step(1.5f);
    }

    [ScreenState]
    public static void GainItemsUI_of_every_kind(LoggedInGame game)
    {
        var gains = UIMgr.Instance.Open<GainItemsUI>();
        gains.SetItemList([new() { metaID = "Item4005", num = 1, reformLv = 2 }],
            StoryThings(), gold: 12000, diamond: 300, prestige: 5, cup: 80);
        gains.SetTitle(QuillBoxFacade.I18N.GetText(Parcel + "_Name"));
        game.Step(2.5f);
    }

    [ScreenState]
    public static void GiftSelectUI(LoggedInGame game)
    {
        Packed(game);
        PlayerVoHanlder.UseItem(InBag(Choice), 1);
    }

    [ScreenState]
    public static void ItemsListUI(LoggedInGame game)
    {
        var list = UIMgr.Instance.Open<ItemsListUI>();
        list.SetItemList([new() { metaID = Bread, num = 3 }], StoryThings(), cup: 80, diamond: 300, prestige: 5);
        list.SetTitle(QuillBoxFacade.I18N.GetText(Parcel + "_Name"));
    }

    private static List<BagCombineItem> StoryThings() =>
        [new(20, BagItemType.Weapon, 1), new(9, BagItemType.Equip, 1), new(28, BagItemType.Chip, 12)];

    private static void ShowFromBag(LoggedInGame game, string id)
    {
        Packed(game);
        UIMgr.Instance.Open<ItemDetailUI>().SetOldModBagItemByVo(InBag(id));
    }
}
