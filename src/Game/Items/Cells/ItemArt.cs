namespace KeepTheLamp;

/// <summary>Finds the icons and frames of items.</summary>
public static class ItemArt
{
    public const string Gold = "Img/PropItem/pic_0002";
    public const string Coins = Folder + GlobalConfig.COINS_META_ID;
    public const string Diamond = "Img/PropItem/pic_0001";
    public const string Prestige = "Img/PropItem/icon_1";
    public const string Cash = "Img/PropItem/pic_cash";
    public const string Folder = "Img/Item/";
    public const int BestLevel = 6;

    /// <summary>The number in the name of the plainest frame's picture. The better ones follow it.</summary>
    private const int PlainFrame = 49;

    public static Picture? At(string path) => QuillBoxFacade.RES?.GetRes<Picture>(path, logError: true);

    /// <param name="name">The id of an item of the survival game, or the icon of a row of the story mode.</param>
    public static Picture? Icon(string name) => name == "" ? null : At(Folder + name);

    /// <summary>The frame for a quality in the story mode. Level 0 has none.</summary>
    public static Picture? Frame(int level) =>
        level < 1 ? null : At(Invariant($"itemViewUI/pic_{PlainFrame + Math.Min(level, BestLevel) - 1:0000}"));

    /// <summary>The quality of an item of the survival game, which only rebuilt weapons have.</summary>
    public static int QualityOf(string metaID, int reformLv) =>
        reformLv >= 1 && ReformConfig.Instance.GetArmReformInfoByMetaId(metaID) is { } reform ? Math.Max(0, reform.quality - 1) : 0;
}
