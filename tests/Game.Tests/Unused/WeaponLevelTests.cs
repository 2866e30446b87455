/*
 * Checks that weapons of one kind are counted and taken by their reform level.
 */
namespace KeepTheLamp.Tests.Unused;

public sealed class WeaponLevelTests : LoggedInTest
{
    /// <summary>
    /// As a filter, lists weapons of all levels.
    /// </summary>
    private const int AnyLevel = -1;

    [Test]
    public void Weapons_of_one_level_are_counted_and_taken()
    {
        game.NewRun();
        foreach (var level in new[] { 0, 1, 1, 2 }) PlayerVoHanlder.GainItem(Goods.Bat, 1, level, showTip: false);
        Assert.That(Current.Player.GetOwnItemNumByReformLv(Goods.Bat, 1), Is.EqualTo(2));

        // Asks for five where two are owned: both go, and levels 0 and 2 aren't used to make up
        // the rest.
        PlayerVoHanlder.SubOwnItem(Goods.Bat, 5, reformLv: 1);
        Assert.That(PlayerVoHanlder.GetItemOwnList(Goods.Bat, AnyLevel).Select(bat => bat.reformLv), Is.EquivalentTo(new[] { 0, 2 }));
    }
}
