namespace KeepTheLamp;

/// <summary>Shows short messages that rise and vanish by themselves.</summary>
public sealed class TipsMgr : Singleton<TipsMgr>
{
    private readonly ObjectTemplate? tipsPrefab = Resources.Load<ObjectTemplate>("ServerGame/Prefabs/Base/Tips");
    private readonly ObjectTemplate? artTipsPrefab = Resources.Load<ObjectTemplate>("ServerGame/Prefabs/Base/TipsArc");
    private readonly SceneObject tipsRoot = UIRoot.Layer("DialogRoot/TipsUI");

    /// <param name="delay">In seconds: several at once are told apart by growing delays.</param>
    public void OpenTips(string msg, float delay = 0) => Open(tipsPrefab, msg, null, delay);

    /// <param name="row">Of the tips in <see cref="LanguageConfig"/>.</param>
    public void OpenTipOfRow(int row) => OpenTips(LanguageConfig.Instance.GetTipsStr(row));

    /// <param name="fontName">Of a font "Font/TipsFont/tips" + name; nothing keeps that of the template.</param>
    public void OpenArtTips(string msg, string fontName = "", float delay = 0) =>
        Open(artTipsPrefab, msg, fontName == "" ? null : Resources.Load<Font>("Font/TipsFont/tips" + fontName), delay);

    public void Clear() => tipsRoot.DestroyChildren();

    private void Open(ObjectTemplate? template, string msg, Font? font, float delay)
    {
        if (PoolMgr.Instance.GetObject(template, Vector2.Zero, tipsRoot) is { } tip) tip.GetComponent<Tips>()!.SetMassage(msg, delay, font);
    }
}
