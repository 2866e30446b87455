namespace KeepTheLamp;

// In the game, a blow shows its own effect.
public sealed partial class IronmanMgr
{
    /// <param name="effectIndex">The number of the blow, from 0 to 2.</param>
    public void PlayHitEffect(Vector2 pos, int effectIndex)
    {
        string[] effects = [Suit.Hit1, Suit.Hit2, Suit.Hit3];
        GeneralUtils.QBCloneFromPool(Load(effects[effectIndex]), pos);
    }
}
