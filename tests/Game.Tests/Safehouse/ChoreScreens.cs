using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Sight;
using static KeepTheLamp.Tests.Safehouse.ChoreTest;

namespace KeepTheLamp.Tests.Safehouse;

public static class ChoreScreens
{
    private const int Best = 4;

    [ScreenState]
    public static void FixWorkshopDialog(LoggedInGame game)
    {
        game.NewRun().Carrying(Goods.Planks, 7).Carrying(Goods.Nails, 3).EnterSafeHouse();
        QBDialogManger.Instance.PopDialog(DialogConfig.FixWorkshopDialog, "Tool");
    }

    [ScreenState]
    public static void ToolWorkShopDialog(LoggedInGame game) => AtWorkshop(game, "Tool", 2);

    [ScreenState]
    public static void ToolWorkShopDialog_blueprint(LoggedInGame game)
    {
        AtWorkshop(game, "Tool", Best);
        new Bot(game).LookUp(Goods.Typewriter);
    }

    [ScreenState]
    public static void CommonMsgDialog_good_weapons(LoggedInGame game)
    {
        AtWorkshop(game, "Tool", Best, () =>
        {
            Survivor.AddItemVoNumInBag(Goods.Broom, 1, 10, reformLv: 2, ItemVo.FromCity);
            Survivor.AddItemVoNumInBag(Goods.Knife, 1, 10, reformLv: 1, ItemVo.FromCity);
        });
        new Bot(game).LookUp(Goods.KnifeOnAMop);
        game.Press(Key.Enter);
    }

    [ScreenState]
    public static void FoodWorkShopDialog(LoggedInGame game) => AtWorkshop(game, "Food", 3);

    [ScreenState]
    public static void BedWorkShopDialog(LoggedInGame game) => AtWorkshop(game, "Bed", 3);

    [ScreenState]
    public static void BedWorkShopDialog_rested(LoggedInGame game) =>
        AtWorkshop(game, "Bed", 1, () => Survivor.AddBuffVo(new BuffVo { buffID = GlobalConfig.BUFF_ID_NO_SLEEP }));

    [ScreenState]
    public static void BedWorkShopDialog_no_room(LoggedInGame game)
    {
        Stocked(game).LivingAtLevel(1).EnterSafeHouse();
        Housekeeping.Workshop("Bed").Interactive(Hero.SceneObject);
    }

    [ScreenState]
    public static void FixGardenDialog(LoggedInGame game) => AtPlot(game, _ => { });

    [ScreenState]
    public static void GardenPlantDialog(LoggedInGame game) => AtPlot(game, plot => plot.isAlreadyFixed = true);

    [ScreenState]
    public static void GardenHarvestDialog(LoggedInGame game) => AtPlot(game, plot => Plant(plot, Goods.Coffee, hoursLeft: 12));

    [ScreenState]
    public static void GardenHarvestDialog_with_an_advert(LoggedInGame game) => AtPlot(game, plot =>
    {
        Plant(plot, Goods.Coffee, hoursLeft: 12);
        GameVariable.IsHasLoadedAd = true;
    });

    [ScreenState]
    public static void GardenHarvestDialog_ripe(LoggedInGame game) => AtPlot(game, plot => Plant(plot, Goods.Sunflower, hoursLeft: 0));

    [ScreenState]
    public static void MainScene_garden(LoggedInGame game)
    {
        Stocked(game);
        Plant(Run.GetOrCreateGardenVo(0), Goods.Tomato, hoursLeft: 0);
        Plant(Run.GetOrCreateGardenVo(1), Goods.Coffee, hoursLeft: 40);
        game.EnterSafeHouse().PutHeroAt(All<SafeHouseGarden>()[0].Transform.Position + Vector2.UnitX).Step(1);
    }

    [ScreenState]
    public static void ReformTalkUI(LoggedInGame game)
    {
        Stocked(game).Carrying(Goods.Bat).Carrying(Goods.Axe).Carrying(Goods.Rifle).EnterSafeHouse();
        UIMgr.Instance.Open<ReformTalkUI>();
        game.Step(0.4f);
    }

    [ScreenState]
    public static void ReformUI_nothing_chosen(LoggedInGame game)
    {
        ReformTalkUI(game);
        game.Press(Key.Enter);
        game.Step(0.4f);
    }

    [ScreenState]
    public static void ReformUI_list(LoggedInGame game)
    {
        ReformUI_nothing_chosen(game);
        game.Press(Key.W);
    }

    [ScreenState]
    public static void ReformUI(LoggedInGame game)
    {
        ReformUI_list(game);
        game.Step();
        game.Tap(All<ReformUI>()[0].WeaponListContent.Find(Goods.Rifle)!);
    }

    [ScreenState]
    public static void ReformSuccesstUI(LoggedInGame game)
    {
        Stocked(game).EnterSafeHouse();
        ReformDataMgr.Instance.OnDoReformRet(Goods.Rifle, 1);
        UIMgr.Instance.Open<ReformSuccesstUI>().SetWeaponInfo(Goods.Rifle);
        game.Step(1.2f);
    }

    private static void AtWorkshop(LoggedInGame game, string type, int level, Action? prepare = null)
    {
        Stocked(game).EnterSafeHouse();
        Run.SetWorkshopLevelByType(type, level);
        prepare?.Invoke();
        Housekeeping.Workshop(type).Interactive(Hero.SceneObject);
    }

    private static void AtPlot(LoggedInGame game, Action<GardenVo> prepare)
    {
        Stocked(game).EnterSafeHouse();
        var garden = All<SafeHouseGarden>().First(garden => garden.index == 0);
        prepare(garden.Plot);
        garden.Interactive(Hero.SceneObject);
    }

    private static void Plant(GardenVo plot, string crop, int hoursLeft) =>
        (plot.isAlreadyFixed, plot.isDuringUse, plot.fruitMetaID, plot.finishTime)
            = (true, true, crop, Run.date.secondFromStart + hoursLeft * GameDateTime.HOUS_SECOND);
}
