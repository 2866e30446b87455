namespace KeepTheLamp;

// In the game, the screen itself chooses a pack that the player hasn't seen.
public sealed partial class GiftPackUI
{
    /// <summary>Shows one of the packs on offer.</summary>
    public void SetGiftPackID(int packId, int triggerId)
    {
        var packs = VoManger.instance.giftPackVo.giftPackList;
        if (packs.Find(pack => (pack.curGiftPackID, pack.curTriggerID) == (packId, triggerId)) is { } chosen) Select(chosen);
    }
}
