using System.Text;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>The game and what the world on this machine knows of it stay together, whatever happens to the files.</summary>
public sealed class BooksTests : LoggedInTest
{
    private static readonly int EveryKindOfTrade = Trades.Kinds;
    private const string Dialog = DialogConfig.CommonMsgOneBtnDialog;

    private static readonly Dictionary<string, Action<string>> damages = new()
    {
        ["cut"] = file => File.WriteAllBytes(file, File.ReadAllBytes(file)[..(int)(new FileInfo(file).Length / 2)]),
        ["garbled"] = file => File.WriteAllBytes(file, [.. File.ReadAllBytes(file).Select((value, at) => (byte)(at % 7 == 0 ? ~value : value))]),
        ["deleted"] = File.Delete,
    };

    /// <summary>Every file of the folder, with the key of what the player reads when it is lost. The others cost him nothing.</summary>
    private static readonly Dictionary<string, string?> files = new()
    {
        ["save.data"] = "Save_Damaged",
        ["save.data.old"] = null,
        ["save1.data"] = null,
        ["save1.data.old"] = null,
        ["preferences.json"] = "Save_Preferences",
        ["preferences.json.old"] = null,
    };

    private static string[] Files => Directory.GetFiles(App.DataFolder, "*", SearchOption.AllDirectories);

    private static string OldBooks => Path.Combine(App.DataFolder, "world.json");

    private static string? Told => SceneObject.FindActive($"Wrap_{Dialog}/{Dialog}/Msg")?.GetComponent<Text>()?.text;

    [SetUp]
    public void Trade()
    {
        Trades.Prepare(game);
        for (var trade = 0; trade < EveryKindOfTrade; trade++) Trades.Make(game, trade);
    }

    [Test]
    public void One_lost_file_costs_nothing_but_the_last_moment([ValueSource(nameof(FileNames))] string name, [Values("cut", "garbled", "deleted")] string damage)
    {
        VoManger.instance.SaveBackUp();
        var (wealth, installation) = (Trades.Wealth(game), App.InstallationId);
        Preferences.Save();
        game.Restart();
        SaveFile.FinishWriting();
        Assert.That(Files.Select(Path.GetFileName), Is.EquivalentTo(files.Keys));

        if (files[name] != null && damage != "deleted") LogWatch.Expect("The file is kept as");
        game.RestartAfterCrash(() => damages[damage](FileNamed(name)));
        AssertTold(files[name]);
        Assert.That((Trades.Wealth(game), App.InstallationId), Is.EqualTo((wealth, installation)));
        if (name == "save1.data" && damage != "deleted") LogWatch.Expect("The file is kept as");
        Assert.That(VoManger.instance.LoadBackUpData(isLoadData: false), Is.True, "the defence night");

        game.Restart();
        AssertTold(null);
    }

    [Test]
    public void Going_back_to_a_defence_night_keeps_what_was_bought_since()
    {
        VoManger.instance.SaveBackUp();
        game.WaitForServer();
        for (var trade = EveryKindOfTrade; trade < 2 * EveryKindOfTrade; trade++) Trades.Make(game, trade);
        var money = (VoManger.instance.appVo.coins, VoManger.instance.appVo.diamond);
        VoManger.instance.gameVo.isValidData = false;

        game.Restart();

        Assert.That(VoManger.instance.playerVo.bagList.Where(item => item.metaID == "Item5003").Sum(item => item.num), Is.EqualTo(8), "the old bag");
        Assert.That(SkillDataMgr.Instance.GetSkillServerLvByID("Skill02"), Is.EqualTo(2));
        Assert.That((VoManger.instance.appVo.coins, VoManger.instance.appVo.diamond), Is.EqualTo(money));
    }

    [Test]
    public void Closing_the_window_lets_a_trade_come_to_its_end()
    {
        ServerDataMgr.Instance.OnSkillUpgradeRequest(["Skill02"], 1, buyType: 2, moneyValue: 1, showLoading: false);
        var coins = VoManger.instance.appVo.coins - NewSkillConfig.Instance.GetUpgradeCostByID("Skill02", 2, payType: 2);

        game.Restart();

        Assert.That((SkillDataMgr.Instance.GetSkillServerLvByID("Skill02"), VoManger.instance.appVo.coins), Is.EqualTo((2, coins)));
    }

    [Test]
    public void A_price_that_the_game_forgets_to_count_is_paid_all_the_same()
    {
        var diamonds = VoManger.instance.appVo.diamond;
        NetworkServerVerify.instance.OnBuyShopItemWithDiamon("ShopItem010", () => { });
        game.WaitForServer().Restart();

        Assert.That(VoManger.instance.appVo.diamond, Is.EqualTo(diamonds - 60));
    }

    [Test]
    public void Money_can_be_spent_before_it_is_saved()
    {
        game.Owning(diamonds: 0);
        VoManger.instance.appVo.diamond = 60;
        var isBought = false;
        NetworkServerVerify.instance.OnBuyShopItemWithDiamon("ShopItem010", () => isBought = true);
        game.WaitForServer();

        Assert.That(isBought, Is.True);
    }

    [Test, Platform("Linux")]
    public void What_is_traded_on_a_full_disk_is_undone_on_both_sides()
    {
        var wealth = Trades.Wealth(game);
        var beside = FileNamed("save.data") + ".new";
        File.CreateSymbolicLink(beside, "/dev/full");
        for (var trade = EveryKindOfTrade; trade < 2 * EveryKindOfTrade; trade++) Trades.Make(game, trade);
        AssertTold("Save_Failed");

        game.RestartAfterCrash(() => File.Delete(beside));
        Assert.That(Trades.Wealth(game), Is.EqualTo(wealth));
    }

    [Test]
    public void Books_in_a_file_of_their_own_are_taken_over()
    {
        var wealth = Trades.Wealth(game);
        game.RestartAfterCrash(TakeBooksOut);
        game.Restart();

        AssertTold(null);
        Assert.That(Trades.Wealth(game), Is.EqualTo(wealth));
        Assert.That(OldBooks, Does.Not.Exist);
    }

    [Test]
    public void Without_the_old_file_the_save_tells_the_server_what_the_player_has([Values("cut", "deleted")] string damage)
    {
        if (damage == "cut") LogWatch.Expect("The file is kept as");
        var coins = VoManger.instance.appVo.coins;
        game.RestartAfterCrash(() =>
        {
            TakeBooksOut();
            damages[damage](OldBooks);
        });
        AssertTold("Save_NoBooks");
        game.Restart();

        Assert.That(VoManger.instance.appVo.coins, Is.EqualTo(coins));
    }

    [Test]
    public void Null_in_the_preferences_does_not_stop_the_start()
    {
        game.RestartAfterCrash(() => File.WriteAllText(FileNamed("preferences.json"), """{"InstallationId": null}"""));

        Assert.That(App.InstallationId, Is.Not.Empty);
    }

    private static IEnumerable<string> FileNames() => files.Keys;

    private static string FileNamed(string name) => Files.Single(file => Path.GetFileName(file) == name);

    private static void AssertTold(string? key) => Assert.That(Told, Is.EqualTo(key == null ? null : QuillBoxFacade.I18N.GetText(key)));

    /// <summary>Leaves the files as earlier versions wrote them.</summary>
    private static void TakeBooksOut()
    {
        var (seal, save) = (new Seal(Settings.Current.SavePassword), FileNamed("save.data"));
        var record = System.Text.Json.Nodes.JsonNode.Parse(seal.Open(File.ReadAllBytes(save)))!.AsObject();
        File.WriteAllText(OldBooks, ((string)record["books"]!).Replace("\"Skills\"", "\"Lessons\"").Replace("\"PrestigeItems\"", "\"Favours\""));
        record.Remove("books");
        File.WriteAllBytes(save, seal.Close(Encoding.UTF8.GetBytes(record.ToJsonString())));
        File.Delete(SafeFile.Previous(save));
    }
}
