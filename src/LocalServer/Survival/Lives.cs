using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// A life of the survival game, from its start to its end. The game takes and gives everything itself, and only goes on
/// once it has been told that it may.
/// </summary>
internal sealed class Lives : Topic
{
    [Answers(GameConst.GameBeginRequest)]
    private GameBeginResponse Begin(GameBeginRequest _)
    {
        The<Account>().saved.hasPlayed = true;
        return new GameBeginResponse();
    }

    [Answers(GameConst.GameConsumeRequest)]
    private GameConsumeResponse Buy(GameConsumeRequest request)
    {
        var items = MetaItemConfig.instance;
        var isForSale = items.shopList.Any(offer => offer.ID == request.ShopItem) || items.itemList.Any(item => item.ID == request.ShopItem);
        return isForSale ? new GameConsumeResponse() : throw new Refusal(ServerError.NotForSale);
    }

    [Answers(GameConst.GameReviveRequest)]
    private GameReviveResponse StandUp(GameReviveRequest _) => new();

    [Answers(GameConst.GameEndRequest)]
    private GameEndResponse End(GameEndRequest _) => new();
}
