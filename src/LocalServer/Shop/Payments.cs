using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Orders at the pretend till. What was paid for is kept until the game has it.</summary>
internal sealed class Payments : Topic
{
    private const int AskForUndelivered = 1;

    /// <summary>All that was ever paid, in the units of the price list, for the stages and for the survival game.</summary>
    public int totalForStages;
    public int totalForSurvival;
    public List<string> undeliveredPacks = [];

    internal int Total => totalForStages + totalForSurvival;

    [Answers(GameConst.ShopOrderRequest)]
    private ShopOrderResponse Deliver(ShopOrderRequest request)
    {
        if (request.Oper == AskForUndelivered)
            return new ShopOrderResponse { Oper = request.Oper, Productid = undeliveredPacks.FirstOrDefault("") };

        if (undeliveredPacks.Count > 0) undeliveredPacks.RemoveAt(0);
        return new ShopOrderResponse { Oper = request.Oper };
    }
}
