/*
 * Begins each test with a player who has made one trade of every kind, then goes back to the
 * backup, fills the disk, or moves, cuts or deletes files, and checks that the player's money,
 * goods and skills still agree with the server's books. The books are kept as text inside
 * save.data, under "books"; TakeBooksOut moves them to world.json. Trades are answered later, so
 * WaitForServer comes before a result is read, except where a trade still under way is the point
 * of the test.
 */
using static KeepTheLamp.Tests.State.Saving.PlayersFiles;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>The game and what the world on this machine knows of it stay together, whatever happens to the files.</summary>
public sealed class BooksTests : LoggedInTest
{
    private static readonly int EveryKindOfTrade = Trades.Kinds;

    private static string OldBooks => Path.Combine(App.DataFolder, "world.json");

    [SetUp]
    public void Trade() => Trades.MakeOneOfEachKind(game);

    [Test]
    public void Going_back_to_a_defence_night_keeps_what_was_bought_since()
    {
        VoManger.instance.SaveBackUp();
        game.WaitForServer();
        // A second round of as many trades as there are kinds, made after the backup, so that bag
        // and books are now of different age.
        for (var trade = EveryKindOfTrade; trade < 2 * EveryKindOfTrade; trade++) Trades.Make(game, trade);
        var money = (Current.Account.coins, Current.Account.diamond);
        // A run marked as not valid makes the next start take the backup. The bag is then the old
        // one, while skills and money must keep their later state.
        Current.Run.isValidData = false;

        game.Restart();

        Assert.That(Current.Player.bagList.Where(item => item.metaID == Goods.Biscuits).Sum(item => item.num),
            Is.EqualTo(8), "the old bag");
        Assert.That(SkillDataMgr.Instance.GetSkillServerLvByID(SkillIds.CleanPlate), Is.EqualTo(2));
        Assert.That((Current.Account.coins, Current.Account.diamond), Is.EqualTo(money));
    }

    [Test]
    public void Closing_the_window_lets_a_trade_come_to_its_end()
    {
        // There is no WaitForServer after this, so the answer is still outstanding when Restart
        // closes the game.
        ServerDataMgr.Instance.OnSkillUpgradeRequest(
            [SkillIds.CleanPlate], 1, SkillBuyType.RaiseForCoins, moneyValue: 1, showLoading: false);
        // The price comes from the table for level 2, not from the moneyValue of the request. The
        // coins are read before the answer has come, so they are still the full sum.
        var coins = Current.Account.coins - NewSkillConfig.Instance.GetUpgradeCostByID(SkillIds.CleanPlate, 2, MoneyType.Coins);

        game.Restart();

        Assert.That((SkillDataMgr.Instance.GetSkillServerLvByID(SkillIds.CleanPlate), Current.Account.coins), Is.EqualTo((2, coins)));
    }

    [Test]
    public void A_price_that_the_game_forgets_to_count_is_paid_all_the_same()
    {
        var diamonds = Current.Account.diamond;
        // The callback is empty, so nothing on the game's side takes the diamonds off. The 60 must
        // be missing after the restart all the same, because the server has charged them.
        NetworkServerVerify.instance.OnBuyShopItemWithDiamon(ShopIds.TypewriterBlueprint, () => { });
        game.WaitForServer().Restart();

        Assert.That(Current.Account.diamond, Is.EqualTo(diamonds - 60));
    }

    [Test]
    public void Money_can_be_spent_before_it_is_saved()
    {
        game.Owning(diamonds: 0);
        // Exactly the price of the blueprint, and set without a save, so the purchase succeeds
        // only if the server learns of the new sum in time.
        Current.Account.diamond = 60;
        var isBought = false;
        NetworkServerVerify.instance.OnBuyShopItemWithDiamon(ShopIds.TypewriterBlueprint, () => isBought = true);
        game.WaitForServer();

        Assert.That(isBought, Is.True);
    }

    [Test, Platform("Linux")]
    public void What_is_traded_on_a_full_disk_is_undone_on_both_sides()
    {
        var wealth = Trades.Wealth(game);
        var beside = FileNamed("save.data") + ".new";
        // A new save is first written beside the old one under this name. The device /dev/full can
        // be opened but refuses writes for lack of space, so saving fails while save.data itself
        // stays whole.
        File.CreateSymbolicLink(beside, "/dev/full");
        for (var trade = EveryKindOfTrade; trade < 2 * EveryKindOfTrade; trade++) Trades.Make(game, trade);
        AssertTold("Save_Failed");

        // The link goes before the next start, so that the game can save again. The second round
        // of trades must have vanished from both the player and the books.
        game.RestartAfterCrash(() => File.Delete(beside));
        Assert.That(Trades.Wealth(game), Is.EqualTo(wealth));
    }

    [Test]
    public void Books_in_a_file_of_their_own_are_taken_over()
    {
        var wealth = Trades.Wealth(game);
        game.RestartAfterCrash(TakeBooksOut);
        // The first start takes the books over from world.json; the second has to find them in
        // save.data, without a message.
        game.Restart();

        AssertTold(null);
        Assert.That(Trades.Wealth(game), Is.EqualTo(wealth));
        Assert.That(OldBooks, Does.Not.Exist);
    }

    [Test]
    public void Without_the_old_file_the_save_tells_the_server_what_the_player_has([Values("cut", "deleted")] string damage)
    {
        // A cut file is set aside, which is logged. A deleted one leaves nothing to set aside, so
        // no log line may be expected.
        if (damage == "cut") LogWatch.Expect("The file is kept as");
        var coins = Current.Account.coins;
        game.RestartAfterCrash(() =>
        {
            TakeBooksOut();
            Damages[damage](OldBooks);
        });
        AssertTold("Save_NoBooks");
        // Another start shows that what the server was told has also been saved.
        game.Restart();

        Assert.That(Current.Account.coins, Is.EqualTo(coins));
    }

    [Test]
    public void A_night_that_is_all_that_is_left_brings_back_the_diamonds_the_house_and_the_skills()
    {
        var wealth = Trades.Wealth(game);
        VoManger.instance.SaveBackUp();
        game.WaitForServer();

        // Leaves only the backup, which was made after the trades and therefore holds the same
        // wealth.
        game.RestartAfterCrash(() => Array.ForEach(["save.data", "save.data.old"], name => File.Delete(FileNamed(name))));

        AssertTold("Save_OnlyCopy");
        Assert.That(Trades.Wealth(game), Is.EqualTo(wealth));
    }

    [Test]
    public void A_save_of_a_newer_game_is_refused_and_stays_as_it_is()
    {
        var left = new Dictionary<string, byte[]>();
        game.RestartAfterCrash(() =>
        {
            ChangeSave(record => record["version"] = VoSaveWrap.VERSION + 1);
            left = Saves();
        });
        AssertTold("Save_Newer");

        // Both ways of saving are tried on purpose: after the refusal neither may change a byte of
        // the files.
        VoManger.instance.Save();
        VoManger.instance.SaveBackUp();
        // Enter answers the message, upon which the game quits instead of going on.
        game.WaitForServer().Press(Key.Enter);
        VoManger.instance.FinishSaving();

        Assert.That(App.IsQuitting);
        Assert.That(Saves(), Is.EqualTo(left));

        Dictionary<string, byte[]> Saves() => Files.Where(file => file.Contains("save")).ToDictionary(file => file, File.ReadAllBytes);
    }

    [Test]
    public void Null_in_the_preferences_does_not_stop_the_start()
    {
        // The file is valid JSON and can be read, so the missing id has to be noticed by whoever
        // asks for it, and a new one made.
        game.RestartAfterCrash(() => File.WriteAllText(FileNamed("preferences.json"), """{"InstallationId": null}"""));

        Assert.That(App.InstallationId, Is.Not.Empty);
    }

    /// <summary>Leaves the files as earlier versions wrote them.</summary>
    private static void TakeBooksOut()
    {
        ChangeSave(record =>
        {
            // The books are a string of JSON within the record, so two of their keys can be given
            // their earlier names by plain replacement before the text becomes a file of its own.
            File.WriteAllText(
                OldBooks, ((string)record["books"]!).Replace("\"Skills\"", "\"Lessons\"").Replace("\"PrestigeItems\"", "\"Favours\""));
            record.Remove("books");
        });
        // The previous save can still have the books inside, which would let the game do without
        // world.json.
        File.Delete(SafeFile.Previous(FileNamed("save.data")));
    }
}
