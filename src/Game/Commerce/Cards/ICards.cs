namespace KeepTheLamp;

/// <summary>The two passes of a mode, for the page that shows them.</summary>
public interface ICards
{
    /// <summary>Each pass with the shop's offer for it.</summary>
    IReadOnlyList<(int Card, string Offer)> OnSale { get; }

    string PurchaseEvent { get; }

    /// <summary>Called with each answer of the server.</summary>
    Signal Changed { get; }

    int GetYMCardEndTime(int cardId);

    bool HadGiftToday(int cardId);

    void AskForTimes();

    void AskForGift(int cardId);
}
