using Pb;

namespace KeepTheLamp;

/// <summary>One purchase for money. Its goods are given once, however often the store or the server say that it is paid.</summary>
public sealed class Purchase(string shopMetaID, string orderID, Action<int> finishCallback)
{
    public const uint Confirmed = 1;

    /// <summary>The store's proof of the payment, which the server checks.</summary>
    public string Receipt { get; set; } = "";

    public bool IsDelivered { get; private set; }

    /// <summary>Asks the server whether the purchase is paid, and gives the goods if it is.</summary>
    /// <param name="isByHand">Whether the player has pressed the button. Then the screen is covered meanwhile, and a failure offers to try
    /// again.</param>
    /// <param name="then">Called at the end in any case.</param>
    public void Check(bool isByHand, Action then)
    {
        var request = new GamePayStatusRequest { Uuid = Current.Account.playerID, OrderId = orderID, OrderData = Receipt };
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: isByHand, isByHand ? IfLost.AskPlayer : IfLost.TellPlayer);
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
