namespace KeepTheLamp;

// Signals for work in the safe house.
public sealed partial class DelegateMgr
{
    /// <summary>A workshop was built, raised or repaired, or a garden bed repaired, so another advert may be offered.</summary>
    public readonly Signal finishAdCondition = new();

    /// <summary>The server has told what building materials the player has, after a purchase and whenever some were spent.</summary>
    public readonly Signal onBuyPrestigeItem = new();

    /// <summary>The server has agreed to raise, break or repair a workshop.</summary>
    public readonly Signal onWorkShopUpRet = new();

    /// <summary>True when the builders begin to make the safe house anew, false when they are done.</summary>
    public readonly Signal<bool> upGradeSafehouse = new();

    /// <summary>A cannon: the number of its platform, and whether its health or its bullets have changed.</summary>
    public readonly Signal<int, int> updateWeaponInfo = new();
}
