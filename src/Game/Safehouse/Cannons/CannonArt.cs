namespace KeepTheLamp;

/// <summary>The pictures and texts with which screens and panels show a cannon.</summary>
public static class CannonArt
{
    public static Picture? Picture(AmmunitionInfo cannon) => ItemArt.At($"{GlobalConfig.CANNON_IMG_PATH}/{cannon.ID}");

    public static Picture? SmallPicture(int weaponIndex) => ItemArt.At($"{GlobalConfig.CANNON_IMG_PATH}/L_{weaponIndex}");

    public static string Description(AmmunitionInfo cannon) => LanguageConfig.Instance.GetUIStr(cannon.ID + "_Desc");

    /// <summary>The text that says which enemies the cannon can hit.</summary>
    public static string Aim(AmmunitionInfo cannon) => QuillBoxFacade.I18N.GetText(cannon.Kind switch
    {
        CannonKind.Rocket => "CannonBuildUI_AimsDown",
        CannonKind.Bow => "CannonBuildUI_AimsUp",
        _ => "CannonBuildUI_AimsLevel",
    });

    public static string Level(int level) => $"Lv.{level}";

    public static string InGreen(int number) => $"<color=#4cd346>{number}</color>";
}
