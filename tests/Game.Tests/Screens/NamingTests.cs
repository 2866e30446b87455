/*
 * Plays through the first naming of the hero and the later change of name, and tests which names
 * are fit. The methods with ScreenState serve twice: ScreenState finds them by reflection and
 * opens them as screens, and the tests here call them as their starting point. They must therefore
 * stay static, take only the game, and leave the screen open that they are called after.
 */
using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.Screens;

public sealed class NamingTests : LoggedInTest
{
    private static string Name => Current.Hero.playerName;

    [ScreenState]
    public static void NamingUI(LoggedInGame game)
    {
        game.NewRun().Enter(GlobalConfig.SCENE_MAP).WaitUntil(() => Talking.IsTalking);
        game.Listen();
        game.Step(0.4f);
    }

    [ScreenState]
    public static void ChangeNameUI(LoggedInGame game)
    {
        // The rename to "Fork" uses up the free change, and the dialog is then opened again. Of
        // the 25 diamonds all are left at this point.
        game.NewRun().Named().Owning(diamonds: 25).EnterEmptyRoom().Press(Key.Tab);
        game.Step(0.4f);
        game.Tap("ChangeNameBtn");
        Rename(game, "Fork");
        game.Tap("ChangeNameBtn");
    }

    /// <summary>
    /// Seven wide letters, as long as the longest name that the cases of Fit accept.
    /// </summary>
    [ScreenState]
    public static void BagDialog_with_a_name(LoggedInGame game) => game.NewRun().Named("WWWWWWW").EnterEmptyRoom().Press(Key.Tab);

    /// <summary>
    /// "Mo_th77" has seven characters and fits, "Mothball" has eight and does not. The last name
    /// shows four characters, but takes eight UTF-16 units.
    /// </summary>
    [TestCase("Mo_th77", ExpectedResult = true)]
    [TestCase("烧水壶", ExpectedResult = true)]
    [TestCase("", ExpectedResult = false)]
    [TestCase("Mothball", ExpectedResult = false)]
    [TestCase("Big Wei", ExpectedResult = false)]
    [TestCase("Wei.", ExpectedResult = false)]
    [TestCase("卫。", ExpectedResult = false)]
    [TestCase("𠀀𠀀𠀀𠀀", ExpectedResult = false)]
    public bool Fit(string name) => PlayerNames.IsFit(name);

    [Test]
    public void The_map_asks_for_a_name_until_there_is_one()
    {
        NamingUI(game);
        // Whoever hurries through the talk also types "e". None of these letters may end up in the
        // name.
        for (var taps = 0; taps < 4; taps++)
        {
            game.Press(Key.E);
            game.Write("e");
            game.Step(0.6f);
        }
        game.Step(0.5f);
        // Spaces must leave no trace, and Escape must neither close the dialog nor drop "Mo",
        // since "_th" is added to it afterwards.
        game.Write("  ");
        game.Write("Mo");
        game.Press(Key.Escape);
        game.Step();
        game.Write("_th");
        game.Press(Key.Enter);
        game.WaitForServer();
        Assert.That(game.Listen()[0], Does.StartWith("Mo_th. Got it."));

        game.CloseAndContinue().Step(2);
        game.Listen();
        Assert.That((Name, UIMgr.Instance.CheckUIIsOpen(nameof(NamingUI))), Is.EqualTo(("Mo_th", false)));
    }

    [Test]
    public void The_first_new_name_is_free_and_later_ones_cost_what_the_player_must_have()
    {
        ChangeNameUI(game);
        Rename(game, "Moth");
        // The second change costs 20: 25 - 20 = 5, which is too little for a third, so the button
        // below is off.
        Assert.That((Name, Current.Account.diamond), Is.EqualTo(("Moth", 5)));

        Assert.That(UIMgr.Instance.Open<ChangeNameUI>().btnConfirm.interactable, Is.False);
    }

    private static void Rename(LoggedInGame game, string name)
    {
        game.Step(0.4f);
        game.Write(name);
        game.Tap("ChangeNameUI/ContentPanel/OkBtn");
        // Callers read the name and the diamonds right after this, so the answer must be in.
        game.WaitForServer();
    }
}
