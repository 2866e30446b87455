namespace KeepTheLamp;

/// <summary>A part of the hero's body whose picture changes with his clothes.</summary>
/// <param name="size">The word for the hero's build in the names of the pictures.</param>
/// <param name="key">The word for this part in the names of a garment's pictures.</param>
public sealed class FashionClothPart(Sprite target, string size, string key)
{
    private readonly Picture? ownSkin = target.image;
    private string? wornID;
    private SceneObject? lastEffectObject;

    /// <summary>
    /// Shows a garment; null for none. If it has no picture for this part, as a jacket for the legs, the hero's own picture stays.
    /// </summary>
    public void Refresh(string? metaID)
    {
        if (metaID == wornID) return;

        RemoveEffect();
        wornID = metaID;
        target.image = (metaID is null ? null : Resources.Load<Picture>(PathOf(metaID))) ?? ownSkin;
    }

    /// <summary>Shows the picture with the special effect of the garment, until something else is put on.</summary>
    /// <returns>False for a garment without an effect.</returns>
    public bool SetEffectCloth(Picture picture)
    {
        RemoveEffect();
        target.image = null;
        if (Resources.Load<ObjectTemplate>(GlobalConfig.CLOTH_EFFECT_PATH + wornID) is not { } effect) return false;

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
        // The tables choose between two looks of the power suit. The pictures of the second one end in "_b".
        var isSecondLook = metaID is ItemIds.LighthouseTop or ItemIds.LighthouseBottom && !GameValueConfig.Instance.CheckUseRealIronMan();
        return $"Img/Fashion/{metaID}_{size}_{key}{(isSecondLook ? "_b" : "")}";
    }
}
