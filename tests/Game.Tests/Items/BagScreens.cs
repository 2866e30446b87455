using static KeepTheLamp.Tests.Items.ItemScreens;

namespace KeepTheLamp.Tests.Items;

/// <summary>The bag, and the screens on which the hero is shown.</summary>
public static class BagScreens
{
    public static void Wear(params string[] ids)
    {
        foreach (var id in ids) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BAG_DIALOG_CLICK_ITEM_CELLRENDER_CHANNGE_WEAR, InBag(id));
    }

    public static void OpenBag(LoggedInGame game)
    {
        game.Press(Key.Tab);
        game.Step(0.4f);
    }

    [ScreenState]
    public static void BagDialog(LoggedInGame game)
    {
        Packed(game);
        Wear(Goods.SewingMachine, Goods.Broom, Goods.NightCap, Goods.SchoolBag, Goods.Bread);
        OpenBag(game);
    }

    [ScreenState]
    public static void BagDialog_choosing_clothes(LoggedInGame game)
    {
        Packed(game).Carrying(Goods.Cardigan).Carrying(Goods.Tracksuit).Carrying(Goods.SofaJacket);
        Wear(Goods.Broom, Goods.Tracksuit);
        OpenBag(game);
        game.Tap("BagDialog/Shirt");
        game.Step(2);
    }

    [ScreenState]
    public static void BagDialog_where_nothing_fits(LoggedInGame game)
    {
        game.NewRun().Enter(GlobalConfig.SCENE_MAP);
        QBDialogManger.Instance.PopDialog(DialogConfig.BagDialog);
        game.Step(0.4f);
        game.Tap("BagDialog/Hat");
        game.Step(2);
    }

    [ScreenState]
    public static void ChangeRoleUI(LoggedInGame game)
    {
        BagDialog(game);
        game.Tap("BagDialog/ChangeRoleBtn");
        game.Step(0.4f);
    }

    [ScreenState]
    public static void ChangeRoleUI_locked(LoggedInGame game)
    {
        ChangeRoleUI(game);
        game.Press(Key.D);
    }

    [ScreenState]
    public static void WeaponRevealUI(LoggedInGame game)
    {
        Packed(game);
        UIMgr.Instance.Open<WeaponRevealUI>().SetWeaponOld(Goods.SewingMachine, 1);
        game.Step(0.7f);
    }
}
