namespace KeepTheLamp;

/// <summary>Shows short messages that vanish by themselves.</summary>
public sealed class TipsMgr : Singleton<TipsMgr>
{
    private readonly ObjectTemplate? tipsPrefab = Resources.Load<ObjectTemplate>("ServerGame/Prefabs/Base/Tips");
    private readonly ObjectTemplate? artTipsPrefab = Resources.Load<ObjectTemplate>("ServerGame/Prefabs/Base/TipsArc");
    private readonly SceneObject tipsRoot = UIRoot.Layer("DialogRoot/TipsUI");
    private readonly SceneObject strip = UIRoot.Layer("DialogRoot/Strip");
    private double stripIsFreeAt;

    /// <param name="delay">In seconds. Several messages at once get different delays, so that each can be read.</param>
    public void OpenTips(string msg, float delay = 0) => Open(tipsPrefab, tipsRoot, msg, null, delay);

    /// <param name="row">The number of a tip in <see cref="LanguageConfig"/>.</param>
    public void OpenTipOfRow(int row) => OpenTips(LanguageConfig.Instance.GetTipsStr(row));

    /// <summary>Shows a message below the floor of the scene, where it covers no fighters. Several are shown one after the other.</summary>
    /// <param name="fontName">The end of a font's path, which begins with "Font/TipsFont/tips". An empty one keeps the usual font.</param>
    public void OpenArtTips(string msg, string fontName, float delay = 0)
    {
        var wait = Math.Max(stripIsFreeAt - Time.RealNow, delay);
        var font = fontName == "" ? null : Resources.Load<Font>("Font/TipsFont/tips" + fontName);
        var seconds = Open(artTipsPrefab, strip, msg, font, (float)wait);
        stripIsFreeAt = Time.RealNow + wait + seconds;
    }

    public void Clear()
    {
        tipsRoot.DestroyChildren();
        strip.DestroyChildren();
        stripIsFreeAt = 0;
    }

    /// <returns>For how many seconds the message is shown: 0 without a template.</returns>
    private static float Open(ObjectTemplate? template, SceneObject parent, string msg, Font? font, float delay) =>
        PoolMgr.Instance.GetObject(template, Vector2.Zero, parent) is { } tip ? tip.GetComponent<Tips>()!.SetMassage(msg, delay, font) : 0;
}
