namespace KeepTheLamp.Engine;

/// <summary>
/// Gives an object an <see cref="Appearance"/>. A canvas group takes the alpha; without one, the object's own graphic does.
/// </summary>
internal sealed class Skin
{
    private readonly SceneObject shown;
    private readonly PieceChanges changes;
    private readonly CanvasGroup? group;
    private readonly IColored? graphic;
    private readonly Sprite? sprite;
    private readonly Image? image;

    public Skin(SceneObject shown, PieceChanges changes)
    {
        (this.shown, this.changes) = (shown, changes);
        (group, graphic) = (shown.GetComponent<CanvasGroup>(), shown.GetComponent<IColored>());
        (sprite, image) = (shown.GetComponent<Sprite>(), shown.GetComponent<Image>());
        Rest = new Appearance(
            group != null ? group.alpha : graphic?.Color.A, graphic?.Color, shown.IsActiveSelf,
            sprite != null ? sprite.image : image != null ? image.picture : null);
    }

    public Appearance Rest { get; }

    /// <summary>What the clips change about the looks of this object although it has no component that could show it.</summary>
    public PieceChanges Missing => changes & (
        (Rest.Alpha is null ? PieceChanges.Alpha : 0)
        | (graphic is null ? PieceChanges.Color : 0)
        | (sprite == null && image == null ? PieceChanges.Picture : 0));

    public void Show(in Appearance appearance)
    {
        if ((changes & PieceChanges.Color) != 0 && graphic is not null) graphic.Color = (appearance.Color ?? Rest.Color)!.Value;
        if ((changes & PieceChanges.Alpha) != 0 && (appearance.Alpha ?? Rest.Alpha) is { } alpha) Fade(alpha);
        if ((changes & PieceChanges.Picture) != 0) Swap(appearance.Picture ?? Rest.Picture);
        if ((changes & PieceChanges.Active) != 0) shown.SetActive((appearance.IsActive ?? Rest.IsActive) == true);
    }

    private void Fade(float alpha)
    {
        if (group != null) group.alpha = alpha;
        else if (graphic is not null) graphic.Color = graphic.Color.WithAlpha(alpha);
    }

    private void Swap(Picture? picture)
    {
        if (sprite != null) sprite.image = picture;
        else if (image != null) image.picture = picture;
    }
}
