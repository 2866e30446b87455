namespace KeepTheLamp;

/// <summary>A piece of a hero that clothes can cover.</summary>
/// <param name="size">The hero's build, as the pictures' names have it.</param>
/// <param name="key">Which of a garment's pictures belongs here.</param>
public sealed class FashionClothPart(Sprite target, string size, string key)
{
    private readonly Picture? mDefaultSkin = target.image;
    private string? mCurrentMetaID;
    private SceneObject? lastEffectObject;

    /// <summary>Null takes it off. Where a garment has no picture, as a jacket has none for the legs, the hero's own shows.</summary>
    public void Refresh(string? metaID)
    {
        if (metaID == mCurrentMetaID) return;

        RemoveEffect();
        mCurrentMetaID = metaID;
        target.image = (metaID is null ? null : Resources.Load<Picture>(PathOf(metaID))) ?? mDefaultSkin;
    }

    /// <summary>Shows the picture through the garment's effect, until something else is put on.</summary>
    /// <returns>False for a garment without an effect: then nothing shows here.</returns>
    public bool SetEffectCloth(Picture picture)
    {
        RemoveEffect();
        target.image = null;
        if (Resources.Load<ObjectTemplate>(GlobalConfig.CLOTH_EFFECT_PATH + mCurrentMetaID) is not { } effect) return false;

        lastEffectObject = effect.Copy(target.SceneObject, Vector2.Zero);
        lastEffectObject.GetComponent<Sprite>()!.image = picture;
        return true;
    }

    private void RemoveEffect()
    {
        if (lastEffectObject != null) lastEffectObject.Destroy();
    }

    private string PathOf(string metaID)
    {
        var isPlainSuit = metaID is ItemIds.LighthouseTop or ItemIds.LighthouseBottom && !GameValueConfig.Instance.CheckUseRealIronMan();
        return $"Img/Fashion/{metaID}_{size}_{key}{(isPlainSuit ? "_b" : "")}";
    }
}
