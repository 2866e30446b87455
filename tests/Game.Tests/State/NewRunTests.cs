/*
 * Checks how a run begins, goes on to the next city and comes back from a backup. A new run needs
 * the server's consent: AskForNewRun sends the request, answers it from a made-up server and tells
 * whether the game's callback ran. Choices on the blackboard must be made before that call,
 * because the new run is built from them. The other tests change the run and the account and then
 * check which of the changes survive.
 */
using Google.Protobuf;
using KeepTheLamp.Tests.Net;
using Pb;

namespace KeepTheLamp.Tests.State;

public sealed class NewRunTests : WithGame
{
    private static PlayerProperty Property => Player.property;

    /// <summary>
    /// The numbers are blood, energy, weight limit, attack percent and the count of things in the
    /// bag; hero 1 begins with two things.
    /// </summary>
    [TestCase(0, ExpectedResult = "300 300 200 100 0")]
    [TestCase(1, ExpectedResult = "280 300 200 110 2")]
    [TestCase(2, ExpectedResult = "380 270 220 100 0")]
    public string Heroes_differ(int hero)
    {
        Game.blackBoard.choiceHereIndex = hero;
        AskForNewRun();
        return $"{Property.currentBlood} {Property.currentEnergy} {Property.maxWeight} {Property.baseAttackPercent} {Player.bagList.Count}";
    }

    [Test]
    public void Chosen_tools_lie_in_the_bag_and_stack()
    {
        // Takes the first tool whose box starts with something that can stack, since the test
        // needs two of them to end in one entry.
        var tool = MetaItemConfig.instance.itemList.First(item =>
            item.boxItemInfo is [var content, ..] && MetaItemConfig.instance.IsItemCanOverlay(content.metaID));
        // An empty place between two equal choices must be skipped, and the tool counts twice.
        Game.blackBoard.choiceToolSelectMetaIDs = [tool.ID, null, tool.ID];
        AskForNewRun();

        var stack = Player.bagList.Single(item => item.metaID == tool.boxItemInfo[0].metaID);
        Assert.That(stack.num, Is.EqualTo(2 * tool.boxItemInfo[0].num));
        Assert.That(Game.blackBoard.choiceToolSelectMetaIDs, Is.All.Null);
    }

    /// <summary>
    /// Consent resets the workbench and uses up the tool. A refusal must leave the level at 3 and
    /// the tool with the account.
    /// </summary>
    [TestCase(ServerError.None, ExpectedResult = "begun, workbench 0, 0 tools")]
    [TestCase(ServerError.NotOwned, ExpectedResult = "not begun, workbench 3, 1 tools",
        TestName = "A run that the server refuses costs neither the old one nor a tool")]
    public string Answer(ServerError refusal)
    {
        Run.toolWorkshopLevel = 3;
        Current.Account.AddItemNum(1, Goods.PackedLunch);
        Game.blackBoard.choiceToolSelectMetaIDs[0] = Goods.PackedLunch;
        var begun = AskForNewRun(refusal) ? "begun" : "not begun";
        return $"{begun}, workbench {Run.toolWorkshopLevel}, {Current.Account.GetItemVoNum(Goods.PackedLunch)} tools";
    }

    [Test]
    public void The_next_city_keeps_the_account_and_what_is_worn()
    {
        Current.Account.coins = 70;
        Run.toolWorkshopLevel = 3;
        // Only worn things go along, so the cardigan stays in its place while the planks are lost.
        PutOn(Carry(Goods.Cardigan), Player.equipmentList, 1);
        Carry(Goods.Planks, 5);
        Player.AddBuffVo(new BuffVo { buffID = "any" });
        Property.currentBlood = 1;
        Game.EnterNextRound();

        Assert.That((Current.Account.coins, Run.toolWorkshopLevel, Run.date.day, Run.date.hour), Is.EqualTo((70, 0, 0, 6)));
        Assert.That(Player.bagList, Is.EqualTo(new[] { Player.equipmentList[1] }));
        Assert.That(Player.buffVoList, Is.Empty);
        Assert.That(Property.currentBlood, Is.EqualTo(Property.maxBlood));
    }

    /// <summary>
    /// NUnit combines the values, which gives nine pairs, including a hero who takes over from
    /// himself.
    /// </summary>
    [Test]
    public void A_hero_is_the_same_whether_he_begins_or_takes_over_and_in_each_city(
        [Values(0, 1, 2)] int first, [Values(0, 1, 2)] int next)
    {
        Game.blackBoard.choiceHereIndex = next;
        AskForNewRun();
        // The measure for all that follows: the hero's values when he begins the run himself.
        var usual = Able();

        Game.blackBoard.choiceHereIndex = first;
        AskForNewRun();
        for (var city = 0; city < 3; city++)
        {
            // From the second city on he is in charge already, so this also shows that changing to
            // the same hero adds nothing twice.
            Game.ChangePlayer(next);
            Assert.That(Able(), Is.EqualTo(usual));
            Game.EnterNextRound();
            Assert.That((Run.playerCharacterType, Able()), Is.EqualTo((next, usual)));
        }

        static (int, int, int, int, int) Able() =>
            (Property.maxBlood, Property.maxEnergy, Property.maxHungry, Property.maxWeight, Property.baseAttackPercent);
    }

    [Test]
    public void The_last_defence_night_comes_back_without_touching_the_account()
    {
        Current.Account.coins = 10;
        Current.Account.unlockItemArray.Add(Goods.SixApologies);
        Game.roundVo.roundChest.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Planks, 0), 1);
        Carry(Goods.Scrap, 4);
        Game.SaveBackUp();
        // Completes the saving before the values below change and the backup is read.
        Game.FinishSaving();

        Current.Account.coins = 25;
        // The bag and the flag belong to the run and must come back from the backup; the 25 coins
        // belong to the account and must not fall back to 10.
        Player.bagList.Clear();
        Run.isValidData = false;
        Assert.That(Game.LoadBackUpData(isLoadData: false), Is.True);
        Game.NewData();
        Assert.That(Game.LoadBackUpData(isLoadData: true), Is.True);

        Assert.That((Run.isValidData, Player.bagList.Single().num), Is.EqualTo((true, 4)));
        Assert.That((Current.Account.coins, Current.Account.unlockItemArray.Count, Game.roundVo.roundChest.itemVoList.Count),
            Is.EqualTo((25, 1, 1)));
    }

    private static bool AskForNewRun(ServerError refusal = ServerError.None)
    {
        // Without a context, continuations aren't posted to the one of the test runner.
        SynchronizationContext.SetSynchronizationContext(null);
        var server = new MadeUpServer();
        Web.ConnectTo(server);
        GlobalConfig.GAME_SERVER_URL = "https://made.up/game";
        var hasBegun = false;
        Game.CreateNewGameData(() => hasBegun = true);
        // The request has to go out before it can be answered; the second step lets the game take
        // in the answer.
        World.Step(0.1f);
        var answer = new GameBeginResponse { Status = RefusedStatus.For(refusal) }.ToByteArray();
        server.Answer(new GameResponseFrame(0, GameConst.GameBeginRequest, answer).ToBytes());
        World.Step(0.1f);
        return hasBegun;
    }
}
