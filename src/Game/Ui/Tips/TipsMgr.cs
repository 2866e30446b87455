namespace KeepTheLamp;

/// <summary>Shows short messages that vanish by themselves.</summary>
public sealed class TipsMgr : Singleton<TipsMgr>
{
    private readonly ObjectTemplate? tipsPrefab = Resources.Load<ObjectTemplate>("ServerGame/Prefabs/Base/Tips");
    private readonly ObjectTemplate? artTipsPrefab = Resources.Load<ObjectTemplate>("ServerGame/Prefabs/Base/TipsArc");
    private readonly SceneObject tipsRoot = UIRoot.Layer("DialogRoot/TipsUI");
    private readonly SceneObject strip = UIRoot.Layer("DialogRoot/Strip");
    private double stripIsFreeAt;

    /// <param name="delay">In seconds: several at once are told apart by growing delays.</param>
    public void OpenTips(string msg, float delay = 0) => Open(tipsPrefab, tipsRoot, msg, null, delay);

    /// <param name="row">Of the tips in <see cref="LanguageConfig"/>.</param>
    public void OpenTipOfRow(int row) => OpenTips(LanguageConfig.Instance.GetTipsStr(row));

    /// <summary>In the strip below the floor, where it covers nobody who fights. One message waits for the other.</summary>
    /// <param name="fontName">Of a font "Font/TipsFont/tips" + name.</param>
    public void OpenArtTips(string msg, string fontName)
    {
        var wait = Math.Max(stripIsFreeAt - Time.RealNow, 0);
        var seconds = Open(artTipsPrefab, strip, msg, Resources.Load<Font>("Font/TipsFont/tips" + fontName), (float)wait);
        stripIsFreeAt = Time.RealNow + wait + seconds;
    }

    public void Clear()
    {
        tipsRoot.DestroyChildren();
        strip.DestroyChildren();
        stripIsFreeAt = 0;
    }

    /// <returns>For how many seconds it will be there.</returns>
    private static float Open(ObjectTemplate? template, SceneObject parent, string msg, Font? font, float delay)
    {
        var tip = PoolMgr.Instance.GetObject(template, Vector2.Zero, parent)!.GetComponent<Tips>()!;
        return tip.SetMassage(msg, delay, font);
    }
}
