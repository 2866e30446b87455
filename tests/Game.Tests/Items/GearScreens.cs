using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Modes.Fights;

namespace KeepTheLamp.Tests.Items;

/// <summary>The bag, the hero and the equipment room of the story mode, reached from its home.</summary>
public static class GearScreens
{
    public const int ChairLeg = 2, Knife = 3, Mop = 4, Pistol = 12;
    public const int WoollyHat = 1, Coat = 2, Colander = 5;
    public const int Cracker = 1, Sauce = 7, Coffee = 19, ChairLegChips = 28, KnifeChips = 29, MopChips = 30, TarBrushChips = 35;

    /// <summary>Gives the hero a chair leg, a hat and a coat, and money for a little of everything.</summary>
    public static LoggedInGame WellOff(this LoggedInGame game)
    {
        var (bag, outfit) = (game.Server.The<StoryBag>(), game.Server.The<KeepTheLamp.LocalServer.Outfit>());
        foreach (var id in new[] { ChairLeg, Knife, Pistol, 20 }) bag.weapons[id] = new Piece { level = id / 3, stars = id / 10 };
        foreach (var id in new[] { WoollyHat, Coat, 3, 4, Colander, 11, 24 })
            bag.clothes[id] = new Piece { level = id / 2, stars = id / 10 };
        foreach (var id in new[] { Cracker, Sauce, 15, 16, Coffee }) bag.items[id] = 3;
        foreach (var id in new[] { ChairLegChips, MopChips, 35, 58, 59, 60, 61, 89, 90, 91 }) bag.items[id] = 40;
        (outfit.weapons, outfit.clothes, outfit.items) = ([ChairLeg], [WoollyHat, Coat], [Sauce]);
        game.Server.The<Purse>().gold = 3000;
        return game.AtStoryHome(won: 4, level: 14);
    }

    [ScreenState]
    public static void SetUpSceneUI_with_red_dots(LoggedInGame game) => game.WellOff();

    [ScreenState]
    public static void BagUI(LoggedInGame game) => game.WellOff().Press("Bottom/Bag");

    [ScreenState]
    public static void BagItemTipsUI(LoggedInGame game) => game.WellOff().Press("Bottom/Bag").Press("Content/Chip30/View");

    [ScreenState]
    public static void BagItemTipsUI_worthless(LoggedInGame game)
    {
        game.WellOff();
        UIMgr.Instance.Open<BagItemTipsUI>().SetItemId(DropConfig.Instance.GetDrawInfo()!.tickets, BagItemType.Item);
        game.Step(0.4f);
    }

    [ScreenState]
    public static void BagItemSellUI(LoggedInGame game)
    {
        BagItemTipsUI(game);
        game.Press("Buttons/SellBtn").Press("ContentPanel/MoreBtn");
    }

    [ScreenState]
    public static void HeroInfoUI(LoggedInGame game) => game.WellOff().Press("SetUpSceneUI/NextBtn").Press("ContentPanel/ReadyBtn");

    [ScreenState]
    public static void HeroInfoUI_swapping(LoggedInGame game) => game.WellOff().Press("Bottom/Hero").Press("ContentPanel/Clothes");

    [ScreenState]
    public static void HeroInfoUI_swapping_a_weapon(LoggedInGame game) => game.WellOff().Press("Bottom/Hero").Press("ContentPanel/Hand1");

    [ScreenState]
    public static void HeroInfoUI_swapping_an_item(LoggedInGame game) => game.WellOff().Press("Bottom/Hero").Press("ContentPanel/Pocket1");

    [ScreenState]
    public static void EquipInfoUI(LoggedInGame game) => game.WellOff().Press("Bottom/Hero").Press("Content/Equip24/View");

    [ScreenState]
    public static void EquipItemInfoUI(LoggedInGame game) =>
        game.WellOff().Press("Bottom/Hero").Press("ContentPanel/Pocket2").Press("Content/Item1/View");

    [ScreenState]
    public static void EquipControlUI(LoggedInGame game) => game.WellOff().Press("Bottom/Equipment");

    [ScreenState]
    public static void EquipControlUI_with_a_spare_weapon(LoggedInGame game)
    {
        game.WellOff();
        ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Weapon, Pistol, 0);
        game.WaitForServer().Press("Bottom/Equipment").Press("Content/Weapon2/View");
    }

    [ScreenState]
    public static void EquipControlUI_short_of_gold(LoggedInGame game)
    {
        game.WellOff();
        Current.Hero.coin = 7;
        game.Press("Bottom/Equipment");
    }

    [ScreenState]
    public static void EquipControlUI_taking_apart(LoggedInGame game) =>
        game.WellOff().Press("Bottom/Equipment").Press("Tabs/TakeApart").Press("Content/Equip24/View");

    [ScreenState]
    public static void EquipControlUI_nothing_to_take_apart(LoggedInGame game)
    {
        game.Server.The<StoryBag>().weapons[ChairLeg] = new Piece();
        game.Server.The<KeepTheLamp.LocalServer.Outfit>().weapons = [ChairLeg];
        game.AtStoryHome(won: 4).Press("Bottom/Equipment").Press("Tabs/TakeApart");
    }

    [ScreenState]
    public static void TipsUI_taking_apart(LoggedInGame game)
    {
        EquipControlUI_taking_apart(game);
        game.Press("EquipControlUI/ContentPanel/ActionBtn");
    }

    [ScreenState]
    public static void EquipStarUpUI(LoggedInGame game) =>
        game.WellOff().Press("Bottom/Equipment").Press("EquipControlUI/ContentPanel/StarBtn");

    [ScreenState]
    public static void EquipStarUpSuccessUI(LoggedInGame game)
    {
        EquipStarUpUI(game);
        game.Press("EquipStarUpUI/ContentPanel/StarBtn").WaitFor("EquipStarUpSuccessUI");
        game.Step(0.6f);
    }
}
