namespace KeepTheLamp;

/// <summary>Shows the picture of a workshop or garden bed in a dialog: standing on the floor, as large as possible.</summary>
public sealed class Nook : Component
{
    private const float LargestScale = 1.25f;

    public Image thing;
    public Vector2 room;

    public void Show(Picture? picture)
    {
        thing.picture = picture;
        if (picture == null) return;

        var fit = room / picture.Size;
        ((RectTransform)thing.Transform).SizeDelta = picture.Size * Math.Min(LargestScale, Math.Min(fit.X, fit.Y));
    }
}
