namespace KeepTheLamp.Tests.Commerce;

/// <summary>Compares what a screen of offers promises with what the player owns afterwards.</summary>
public abstract class OfferTest : LoggedInTest
{
    /// <summary>How many the player has of each item, by the names that the cells show.</summary>
    protected static Dictionary<string, int> Owned()
    {
        var (account, texts) = (Current.Account, QuillBoxFacade.I18N);
        var owned = Current.Player.bagList
            .GroupBy(item => ReformDataMgr.Instance.GetItemNameByReformLv(item.metaID, item.reformLv))
            .ToDictionary(same => same.Key, same => same.Sum(item => item.num));
        owned[texts.GetText(GlobalConfig.DIAMOND_META_ID + "_Name")] = account.diamond;
        owned[texts.GetText(GlobalConfig.COINS_META_ID + "_Name")] = account.coins;
        owned[texts.GetText(GlobalConfig.PRESTIGE_META_ID + "_Name")] = Current.Hero.prestigeCoin;
        return owned;
    }

    protected static Dictionary<string, int> GainedSince(Dictionary<string, int> before) => GainedSince(before, Owned());

    protected static Dictionary<string, int> GainedSince(Dictionary<string, int> before, Dictionary<string, int> after) => after
        .Select(now => (now.Key, Gain: now.Value - before.GetValueOrDefault(now.Key))).Where(one => one.Gain != 0).ToDictionary();

    /// <summary>What a screen shows, by name. A cell without a count, such as a surprise, is left out.</summary>
    protected static Dictionary<string, int> ShownIn(SceneObject place) => place.GetComponentsBelow<TaskAwardItem>()
        .Where(cell => cell.SceneObject.IsActive && cell.num.text != "")
        .ToDictionary(cell => cell.nameTxt!.text, cell => int.Parse(cell.num.text));

    /// <summary>Pays at the till, and checks that the till and the list of purchases name the price of the label.</summary>
    protected void Pay(string priceShown)
    {
        var (price, before) = (int.Parse(priceShown.Split(' ')[^1]), Current.Hero.totalPay);
        Assert.That(game.PayAtTheTill(), Does.Contain($"{price}.00"));
        ServerDataMgr.Instance.HeroAttributeReq();
        game.WaitForServer();
        Assert.That(Current.Hero.totalPay - before, Is.EqualTo(price));
    }

    protected string TextOf(string path) => game.Find<Text>(path).text;
}
