using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Buys in the shop, from any building or street.</summary>
public static class Shopping
{
    public static void Buy(this Bot bot, ShopItemType page, string id)
    {
        bot.AnswerDialogs();
        bot.Note($"buys {id}");
        if (!IsInReach(All<InGameShopBtn>()[0].SceneObject)) bot.Press(Key.F);
        foreach (var key in new[] { Key.G, Key.Digit1 + (int)page })
        {
            bot.Press(key);
            bot.Wait();
        }
        bot.Tap("Viewport/Content/" + id);
        bot.Press(Key.E);
        bot.WaitUpTo(1, () => !IsOpen(nameof(PrestigeShopUI)));
        bot.Wait();
        if (QBDialogManger.Instance.CheckDialogIsOpen(nameof(StoreDialog))) bot.Press(Key.Enter);
        bot.Wait(1);
        bot.AnswerDialogs();
    }
}
