namespace KeepTheLamp;

/// <summary>Whether a skill is bought or raised, and with which money, in the server's numbers.</summary>
public enum SkillBuyType
{
    RaiseForDiamonds = 1,
    RaiseForCoins = 2,
    LearnForDiamonds = 3,
    LearnForCoins = 4,
}
