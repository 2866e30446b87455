using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Puts cannons on the platforms at home, and improves them.</summary>
public static class Arming
{
    private const float SecondsToBuild = 3;

    public static SafeHouseWeaponPlatform Platform(int index) => All<SafeHouseWeaponPlatform>().Single(platform => platform.index == index);

    /// <summary>Builds a cannon on an empty platform, or replaces another one.</summary>
    /// <returns>Whether the cannon is there now.</returns>
    public static bool BuildCannon(this Bot bot, int platform, string cannon)
    {
        bot.ChooseCannon(platform, cannon);
        bot.Confirm(platform);
        return DFServerDataMgr.Instance.GetWeaponId(platform) == cannon;
    }

    /// <returns>Whether it has gained a level.</returns>
    public static bool UpgradeCannon(this Bot bot, int platform)
    {
        var level = DFServerDataMgr.Instance.GetWeaponLv(platform);
        bot.ReadUpgrade(platform);
        bot.Confirm(platform);
        return DFServerDataMgr.Instance.GetWeaponLv(platform) > level;
    }

    /// <summary>Opens the screen with the price of a cannon.</summary>
    public static void ChooseCannon(this Bot bot, int index, string cannon)
    {
        bot.Note($"wants {cannon} on platform {index}");
        var platform = Platform(index);
        if (platform.haveWeapon) bot.AskAt(platform, Key.T);
        else bot.Use(platform, until: () => IsOpen(nameof(CannonBuildUI)));
        bot.Wait(0.5f);

        var card = All<CannonBuildItem>().Find(card => card.metaID == cannon && card.openBtn.interactable);
        if (card == null) bot.Press(Key.Escape);
        else if (!card.select.IsActive) bot.Press(card.openKey.key);
        bot.Wait(0.5f);
    }

    /// <summary>Opens the screen with the price of an upgrade.</summary>
    public static void ReadUpgrade(this Bot bot, int index)
    {
        bot.Note($"wants a better cannon on platform {index}");
        bot.AskAt(Platform(index), Key.R);
    }

    /// <summary>Pays what the open screen asks, if it can, and waits for the cannon.</summary>
    public static void Confirm(this Bot bot, int index)
    {
        if (TopWindow != null) bot.Press(Key.Enter);
        bot.Wait(0.5f);
        bot.AnswerDialogs();
        bot.WaitUpTo(SecondsToBuild, () => !Platform(index).haveWeapon || Platform(index).weaponStuff != null);
    }

    /// <param name="key">The key of a button over the cannon.</param>
    private static void AskAt(this Bot bot, SafeHouseWeaponPlatform platform, Key key)
    {
        bot.WalkTo(platform);
        bot.WaitUpTo(SecondsToBuild, () => platform.weaponStuff != null && DFGameMgr.Instance.nearWeapon == platform.weaponStuff);
        bot.Wait();
        bot.Press(key);
        bot.Wait(0.5f);
    }
}
