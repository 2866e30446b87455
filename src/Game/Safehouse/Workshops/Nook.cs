namespace KeepTheLamp;

/// <summary>Shows a thing of the house in a dialog: standing on the floor, and as large as there is room for.</summary>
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
