namespace KeepTheLamp;

/// <summary>A piece of a hero that clothes can cover.</summary>
/// <param name="size">The hero's build, as the pictures' names have it.</param>
/// <param name="key">Which of a garment's pictures belongs here.</param>
public sealed class FashionClothPart(Sprite target, string size, string key)
{
    private readonly Picture? mDefaultSkin = target.image;
    private string? mCurrentMetaID;

    /// <summary>Null takes it off. Where a garment has no picture, as a jacket has none for the legs, the hero's own shows.</summary>
    public void Refresh(string? metaID)
    {
        if (metaID == mCurrentMetaID) return;

        mCurrentMetaID = metaID;
        target.image = (metaID is null ? null : Resources.Load<Picture>(PathOf(metaID))) ?? mDefaultSkin;
    }

    private string PathOf(string metaID)
    {
        var isPlainSuit = metaID is ItemIds.LighthouseTop or ItemIds.LighthouseBottom && !GameValueConfig.Instance.CheckUseRealIronMan();
        return $"Img/Fashion/{metaID}_{size}_{key}{(isPlainSuit ? "_b" : "")}";
    }
}
