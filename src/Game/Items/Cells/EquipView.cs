namespace KeepTheLamp;

/// <summary>A weapon or clothing that the hero of the story mode owns, with its stars and how often it was strengthened.</summary>
public sealed class EquipView : ItemView
{
    private const int LeastQualityToShine = 4;
    private const int Coloured = 1;
    private const int Glowing = 2;

    /// <summary>The width of a cell for which the glows were drawn. In others they are scaled.</summary>
    private const float GlowWidth = 95 / 1.5f;

    public Image qualityBg;
    public Text intensify;
    public SceneObject[] stars = [];

    private int effectLv;
    private SceneObject? effect;

    public void SetStarView(int count)
    {
        for (var i = 0; i < stars.Length; i++) stars[i].SetActive(i < count);
    }

    protected override void UpdateView()
    {
        if (effect != null) effect.Destroy();
        effect = null;

        var isWeapon = PItemType == BagItemType.Weapon;
        var piece = BagMgr.Instance.GetPiece(Id, PItemType);
        effectLv = isWeapon && piece != null ? GameValueConfig.Instance.GetWeaponEffectShowLv(piece.intensify) : 0;
        base.UpdateView();

        intensify.text = piece is { intensify: > 0 } ? Invariant($"+{piece.intensify}") : "";
        SetStarView(piece?.star ?? 0);
        if (Quality >= LeastQualityToShine && effectLv == Glowing) SetEquipEffect(Quality);
    }

    protected override void UpdateQuality(int level)
    {
        base.UpdateQuality(level);
        var colour = level >= LeastQualityToShine && effectLv >= Coloured ? Math.Min(level, ItemArt.BestLevel) - 1 : 0;
        qualityBg.picture = ItemArt.At(Invariant($"itemViewUI/ItemBg_0{colour}"));
    }

    private void SetEquipEffect(int quality)
    {
        if (Resources.Load<ObjectTemplate>(Invariant($"{GlobalConfig.ITEM_QUALITY_EFFECT}/UITX_ICON_{quality}")) is not { } glow) return;

        effect = glow.Copy(SceneObject);
        effect.Transform.LocalScale = new Vector2(SceneObject.Rect.Size.X / GlowWidth);
        effect.SiblingIndex = 0;
    }
}
