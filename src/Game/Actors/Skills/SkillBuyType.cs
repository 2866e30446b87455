namespace KeepTheLamp;

/// <summary>What is bought and with which money, as the server numbers it.</summary>
public enum SkillBuyType
{
    RaiseForDiamonds = 1,
    RaiseForCoins = 2,
    LearnForDiamonds = 3,
    LearnForCoins = 4,
}
