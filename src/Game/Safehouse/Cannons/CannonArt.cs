namespace KeepTheLamp;

/// <summary>How screens and panels show a cannon.</summary>
public static class CannonArt
{
    public static Picture? Picture(AmmunitionInfo cannon) => ItemArt.At($"{GlobalConfig.CANNON_IMG_PATH}/{cannon.ID}");

    public static Picture? SmallPicture(int weaponIndex) => ItemArt.At($"{GlobalConfig.CANNON_IMG_PATH}/L_{weaponIndex}");

    public static string Description(AmmunitionInfo cannon) => LanguageConfig.Instance.GetUIStr(cannon.ID + "_Desc");

    public static string Level(int level) => $"Lv.{level}";

    public static string InGreen(int number) => $"<color=#4cd346>{number}</color>";
}
