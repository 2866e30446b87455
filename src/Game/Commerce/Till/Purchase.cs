using Pb;

namespace KeepTheLamp;

/// <summary>One order at the till. Its goods are handed out once, however often the store or the server say that it is paid.</summary>
public sealed class Purchase(string shopMetaID, string orderID, Action<int> finishCallback)
{
    public const uint Confirmed = 1;

    /// <summary>What the store said about the payment; the server checks it.</summary>
    public string Receipt { get; set; } = "";

    public bool IsDelivered { get; private set; }

    /// <summary>Asks the server whether it is paid, and delivers if so.</summary>
    /// <param name="isByHand">The player has asked: he sees that he is waiting, and may try again after a failure.</param>
    /// <param name="then">Follows a yes, a no and a failure alike.</param>
    public void Check(bool isByHand, Action then)
    {
        var request = new GamePayStatusRequest { Uuid = Current.Account.playerID, OrderId = orderID, OrderData = Receipt };
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: isByHand, isUseRetry: isByHand);
        proxy.SendRequest(GameConst.GamePayStatusRequest, request, GamePayStatusResponse.Parser, answer =>
        {
            if (answer.Status == Confirmed) Deliver((int)answer.AllCash);
            then();
        }, then);
    }

    private void Deliver(int allDiamonds)
    {
        if (IsDelivered) return;

        IsDelivered = true;
        finishCallback(allDiamonds);
        GameStatistics.instance.CustomEvent("FinishBuyItemWithCash", ("MetaID", shopMetaID));
    }
}
