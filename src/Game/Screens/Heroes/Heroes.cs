namespace KeepTheLamp;

/// <summary>The three heroes of the survival game, by their numbers.</summary>
public static class Heroes
{
    private static readonly string[] keys = ["Hero_David", "Hero_RedGirl", "Hero_Coach"];

    public static int Count => keys.Length;

    public static string NameOf(int hero) => QuillBoxFacade.I18N.NameOf(keys[hero]);

    public static string DescriptionOf(int hero) => QuillBoxFacade.I18N.DescriptionOf(keys[hero]);

    public static bool IsUnlocked(int hero) =>
        hero == GlobalConfig.CHARACTER_DAVID || Current.Account.characterUnlockVo.HasSwitch(hero);
}
