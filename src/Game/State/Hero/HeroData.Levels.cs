namespace KeepTheLamp;

// The hero's level and the experience that it takes.
public sealed partial class HeroData
{
    public string name => heroInfo.hero;

    public static string LevelText(int level) => $"Lv.{level}";

    /// <summary>The progress to the next level, from 0 to 1.</summary>
    public static float ShareOfLevel(int level, int exp) =>
        Math.Clamp(exp / (float)Math.Max(1, HeroConfig.Instance.GetHeroUpgradeByLevel(level).UpgradeExp), 0, 1);
}
