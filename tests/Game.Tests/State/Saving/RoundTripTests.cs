/*
 * Puts values into the records that VoManger holds, saves them, restarts, and compares each record
 * with its loaded counterpart, so that a value lost on the way shows up as a difference. Fill
 * leaves plain records to Filler and builds gift packs, bag, buff and weapons through the game's
 * own methods. Compare then hands both sides to Filler.Differences, along with the names that may
 * differ.
 */
namespace KeepTheLamp.Tests.State.Saving;

public sealed class RoundTripTests
{
    /// <summary>What the server tells at each login, what follows from the rest, and what a scene knows.</summary>
    private static readonly HashSet<string> unsaved =
    [
        "AppVo.Diamonds",
        "AppVo.playerID", "AppVo.playerDisplayID", "AppVo.playerNickName", "AppVo.isAlreadyPay", "AppVo.checkInDays",
        "AppVo.isGainBluePrintReward", "AppVo.isGainVideoRewardToday", "AppVo.isGainShareRewardToday",
        "GameVo.defendGamePass", "GiftPackVo.onlineDay", "ItemVo.sortIndex",
        "ItemVo.row", "ActorVo.enhanceHpValue", "ActorVo.enhanceATKValue",
        "MapVo.<CurrentEnterBuildVo>k__BackingField", "PlayerVo.JustReborn", "PlayerVo.PlayerEntity", "ItemVo.isBroughtAlong",
    ];

    [Test]
    public void Everything_is_there_again_after_a_restart()
    {
        using var machine = new SavedGame();
        var game = VoManger.instance;
        Fill(game);
        game.Save();
        machine.Restart();

        // Must be read again after the restart, since the variable above still holds the old
        // object. Comparing that object with itself would pass whatever the save had lost.
        var loaded = VoManger.instance;
        Assert.That(loaded, Is.Not.SameAs(game));
        Assert.Multiple(() =>
        {
            Compare(game.appVo, loaded.appVo);
            Compare(game.gameVo, loaded.gameVo);
            Compare(game.mapVo, loaded.mapVo);
            Compare(game.playerVo, loaded.playerVo);
            Compare(game.adVo, loaded.adVo);
            Compare(game.giftPackVo, loaded.giftPackVo);
            Compare(game.roundVo, loaded.roundVo);
            Compare(game.ironManVo, loaded.ironManVo);
        });
    }

    /// <summary>
    /// The type's name goes along as the start of the path, the form in which unsaved lists its
    /// entries, such as "AppVo.Diamonds".
    /// </summary>
    private static void Compare(object saved, object loaded) =>
        Assert.That(Filler.Differences(saved, loaded, unsaved, saved.GetType().Name), Is.Empty);

    private static void Fill(VoManger game)
    {
        var filler = new Filler();
        object[] records = [game.appVo, game.gameVo, game.mapVo, game.adVo, game.roundVo, game.ironManVo, game.playerVo.property];
        foreach (var record in records) filler.Fill(record);
        game.gameVo.date.Recalculate();

        var trigger = GiftPackConfig.Instance.GetAllTriggersByType(GiftPackTriggerInfo.TriggerType.GameDay)![0];
        game.giftPackVo.PutInWaitQueue(trigger.ID, trigger.pool[0]);
        game.giftPackVo.SetGiftPackActive(trigger.ID, trigger.pool[0], null);
        game.giftPackVo.killBossCount = 7;

        var player = game.playerVo;
        player.AddItemVoNumInBag(Goods.Bat, 2, durability: 17, reformLv: 1, ItemVo.FromCity);
        player.AddItemVoNumInBag(Goods.Planks, 30, durability: 1, reformLv: 0, ItemVo.FromCity);
        player.AddBuffVo(new BuffVo { buffID = GlobalConfig.BUFF_NPC_KILLER, finishTime = 90000, durationTime = 600 });
        player.UpAttackValue = 12;
        player.selectWeaponIndex = 2;
        // The weapon slot and the bag share one object. The slot number 2 has to agree in
        // selectWeaponIndex, weaponList and wearIndex.
        player.weaponList[2] = player.bagList[0];
        (player.bagList[0].isWear, player.bagList[0].wearIndex) = (true, 2);
    }
}
