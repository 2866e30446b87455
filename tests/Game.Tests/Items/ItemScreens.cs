namespace KeepTheLamp.Tests.Items;

/// <summary>Chests, the details of items and what was gained.</summary>
public static class ItemScreens
{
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
        game.NewRun().Carrying(Goods.Planks, 7).Carrying(Goods.PistolRounds, 24).Carrying(Goods.Bread, 3).Carrying(Goods.Broom)
            .Carrying(Goods.SewingMachine)
            .Carrying(Goods.NightCap).Carrying(Goods.GroomsSuit).Carrying(Goods.SchoolBag).Carrying(Goods.MailWithAChoice).EnterSafeHouse();
        InBag(Goods.Broom).durability /= 5;
        return game;
    }

    [ScreenState]
    public static void SearchChestDialog(LoggedInGame game) =>
        OpenChest(Packed(game), (Goods.Planks, 26), (Goods.Tin, 2), (Goods.Axe, 1), (Goods.Tape, 4));

    [ScreenState]
    public static void SearchChestDialog_too_heavy(LoggedInGame game)
    {
        OpenChest(Packed(game), (Goods.Planks, 99), (Goods.Planks, 99), (Goods.Axe, 1));
        game.Press(Key.Enter);
        game.Step(1);
    }

    [ScreenState]
    public static void SafeHouseStorageDialog(LoggedInGame game)
    {
        Packed(game).Carrying(Goods.Planks, 90);
        foreach (var item in MetaItemConfig.instance.GetMetaItemList().Take(40))
            Current.Run.storageBox.AddItemVoNumInChest(ItemVo.GetNewOne(item.ID, 0), item.stack);
        QBDialogManger.Instance.PopDialog(DialogConfig.SafeHouseStorageDialog);
    }

    [ScreenState]
    public static void BagItemSwitchUI(LoggedInGame game)
    {
        var chest = OpenChest(Packed(game), (Goods.Planks, 20));
        UIMgr.Instance.Open<BagItemSwitchUI>().SetInfo(chest.itemVoList[0], chest, 20, SwitchItemCellRender.TYPE.SEARCH_CHEST);
    }

    [ScreenState]
    public static void ItemDetailUI(LoggedInGame game) => ShowFromBag(game, Goods.SewingMachine);

    [ScreenState]
    public static void ItemDetailUI_food(LoggedInGame game) => ShowFromBag(game, Goods.Bread);

    [ScreenState]
    public static void ItemDetailUI_clothing(LoggedInGame game) => ShowFromBag(game, Goods.GroomsSuit);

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
        QBDialogManger.Instance.Open<BagItemInfoDialog>(dialog => dialog.OnShow(InBag(Goods.Bread)));
    }

    [ScreenState]
    public static void GainItemsUI(LoggedInGame game)
    {
        Packed(game).Carrying(Goods.Parcel);
        PlayerVoHanlder.UseItem(InBag(Goods.Parcel), 1);
        game.Step(1.5f);
    }

    [ScreenState]
    public static void GainItemsUI_of_every_kind(LoggedInGame game)
    {
        var gains = UIMgr.Instance.Open<GainItemsUI>();
        gains.SetItemList([new() { metaID = Goods.Axe, num = 1, reformLv = 2 }],
            StoryThings(), gold: 12000, diamond: 300, prestige: 5, cup: 80);
        gains.SetTitle(QuillBoxFacade.I18N.GetText(Goods.Parcel + "_Name"));
        game.Step(2.5f);
    }

    [ScreenState]
    public static void GiftSelectUI(LoggedInGame game)
    {
        Packed(game);
        PlayerVoHanlder.UseItem(InBag(Goods.MailWithAChoice), 1);
    }

    [ScreenState]
    public static void ItemsListUI(LoggedInGame game)
    {
        var list = UIMgr.Instance.Open<ItemsListUI>();
        list.SetItemList([new() { metaID = Goods.Bread, num = 3 }], StoryThings(), cup: 80, diamond: 300, prestige: 5);
        list.SetTitle(QuillBoxFacade.I18N.GetText(Goods.Parcel + "_Name"));
    }

    private static List<BagCombineItem> StoryThings() =>
        [new(20, BagItemType.Weapon, 1), new(9, BagItemType.Equip, 1), new(28, BagItemType.Chip, 12)];

    private static void ShowFromBag(LoggedInGame game, string id)
    {
        Packed(game);
        UIMgr.Instance.Open<ItemDetailUI>().SetOldModBagItemByVo(InBag(id));
    }
}
