namespace KeepTheLamp.Tests;

/// <summary>The offers of the survival game's shop and of the till that tests and the bot buy.</summary>
public static class ShopIds
{
    // Supplies
    public const string Biscuits = "ShopItem002", Rations = "ShopItem021", Medicine = "ShopItem022", Ammunition = "ShopItem023";
    public const string BoxOfBits = "ShopItem024", SewingMachine = "NewShopItem002";

    // Blueprints
    public const string SixApologiesBlueprint = "ShopItem004", SewingMachineBlueprint = "ShopItem005", LetterBoxBlueprint = "ShopItem008";
    public const string TypewriterBlueprint = "ShopItem010";

    // Heroes
    public const string Coach = "ShopItem018";

    // Sold at the till
    public const string SixtyDiamonds = "ShopItem051", SixHundredDiamonds = "ShopItem054", MostDiamonds = "ShopItem056";
    public const string StoryYearCard = "ShopItem061", SecondBagOfTheDay = "NewShopItem062";
    public const string WalkingShoes = "NewShopItem074", SevenLeagueBoots = "NewShopItem075", BuildersPack = "Pack05";
}
