namespace KeepTheLamp.Engine;

/// <summary>
/// The art of a moving scene: an album for each step of the zoom, two steps to a doubling. What one frame shows thus lies
/// close together, however often the player has zoomed. The old album is shown stretched until the new one is ready.
/// </summary>
internal sealed class ZoomAlbums(Atlas atlas)
{
    private const int FramesKept = 60;

    /// <summary>How much larger than it was drawn a picture may be shown, as a share of a step. It is too little to be seen.</summary>
    private const float Leeway = 0.25f;

    private readonly Dictionary<int, Album> albums = [];

    public Dictionary<int, Album>.ValueCollection All => albums.Values;

    /// <inheritdoc cref="Order"/>
    public Spot Find(Picture picture, Vector2 size, float zoom)
    {
        var spot = Order(picture, size, zoom);
        var step = StepOf(zoom);
        if (spot.IsOnPage && albums[step].IsReady) return spot;
        return FindStandIn(picture, spot.Size, step) ?? spot;
    }

    /// <param name="size">At which the picture is shown, in pixels.</param>
    /// <param name="zoom">Pixels of the screen for each one of the art, where an object has no scale of its own.</param>
    public Spot Order(Picture picture, Vector2 size, float zoom)
    {
        var step = StepOf(zoom);
        if (!albums.TryGetValue(step, out var album)) albums[step] = album = new Album(atlas);
        return album.Order(picture, Atlas.WholePixels(Stepped(picture, size / zoom) * ScaleOf(step)));
    }

    /// <summary>Drops the albums of other zooms. While no scene is shown at all, all are kept for its return.</summary>
    public void DropUnused()
    {
        var latest = 0;
        foreach (var album in albums.Values) latest = Math.Max(latest, album.LastFrame);
        foreach (var (step, album) in albums)
        {
            if (album.LastFrame > latest - FramesKept) continue;
            album.Dispose();
            albums.Remove(step);
        }
    }

    /// <summary>The nearest of a few fixed sizes, so that a picture that grows or shrinks isn't drawn anew in each frame.</summary>
    public static Vector2 Stepped(Picture picture, Vector2 size) =>
        picture.Size * new Vector2(ScaleOf(StepOf(size.X / picture.Size.X)), ScaleOf(StepOf(size.Y / picture.Size.Y)));

    private static int StepOf(float scale) => (int)MathF.Ceiling(2 * MathF.Log2(Math.Clamp(scale, 0.001f, 1000)) - Leeway);

    private static float ScaleOf(int step) => MathF.ScaleB((step & 1) == 0 ? 1 : MathF.Sqrt(2), step >> 1);

    /// <summary>A picture from the nearest album that is ready, to be shown until the right one is drawn.</summary>
    private Spot? FindStandIn(Picture picture, Vector2 size, int wanted)
    {
        (Spot? Spot, int Distance) best = (null, int.MaxValue);
        foreach (var (step, album) in albums)
        {
            var distance = Math.Abs(step - wanted) + (album.IsReady ? 0 : 100);
            if (distance < best.Distance && album.FindNearest(picture, size) is { } spot) best = (spot, distance);
        }
        return best.Spot;
    }
}
