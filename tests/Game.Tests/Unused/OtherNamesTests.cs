/*
 * Evaluates Lua expressions against the game's managers and checks the results as text. The script
 * leaves its answer in the static GlobalConfig.CHANNEL_NAME, from which the test reads it back.
 */
namespace KeepTheLamp.Tests.Unused;

public sealed class OtherNamesTests : LoggedInTest
{
    [TestCase("game.ShopMgr.Instance:GetShopInfoByIdx(2).id", ExpectedResult = "2")]
    [TestCase("game.ShopMgr.Instance:GetShopDiamondByIdx(1).id", ExpectedResult = "1")]
    [TestCase("game.ShopMgr.Instance:GetShopRdmInfoByIdx(1)", ExpectedResult = "nil")]
    [TestCase("game.SkillDataMgr.Instance:GetSkillDataByID('Skill')", ExpectedResult = "nil")]
    [TestCase("game.DFGameMgr.Instance:GetPickUpItemLength()", ExpectedResult = "2")]
    [TestCase("game.DFGameMgr.Instance:GetDFPickUpItemByIndex(2)", ExpectedResult = "nil")]
    [TestCase("game.Tools.Instance:GetWeaponPath(2, 'HitFX', 0)", ExpectedResult = "Prefab/Actor/Weapon/Common/HitFX/Hit_Blunt")]
    [TestCase("game.Tools.Instance:GetPlayerMoveCost(1, 3)[2]", ExpectedResult = "15")]
    public string A_script_finds(string what)
    {
        // tostring turns a missing result into the word nil, so that it can be compared like any
        // other.
        HotFixes.Run("test", $"game.GlobalConfig.CHANNEL_NAME = tostring({what})");
        return GlobalConfig.CHANNEL_NAME;
    }
}
