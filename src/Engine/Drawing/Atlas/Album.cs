namespace KeepTheLamp.Engine;

/// <summary>The atlas pages for pictures that are shown together, such as those of a scene at one zoom.</summary>
internal sealed class Album(Atlas atlas) : IDisposable
{
    /// <summary>A larger picture gets a page of its own. A few walls would else push half of the actors onto a second page.</summary>
    private const int MostSharedPixels = AtlasPage.Side * AtlasPage.Side / 32;

    private readonly List<AtlasPage> pages = [];
    private readonly Dictionary<Picture, List<Spot>> spots = [];
    private readonly Queue<Spot> ordered = [];

    /// <summary>The last frame that used one of its pictures.</summary>
    public int LastFrame { get; private set; }

    /// <summary>Whether all ordered pictures have been drawn at least once, so that a frame can be drawn from this album alone.</summary>
    public bool IsReady { get; private set; }

    /// <param name="size">In whole pixels.</param>
    public Spot? Find(Picture picture, Vector2 size)
    {
        if (!spots.TryGetValue(picture, out var known)) return null;
        foreach (var spot in known)
        {
            if (spot.Size == size) return Need(spot);
        }
        return null;
    }

    /// <summary>The picture in the most similar size that is already on a page.</summary>
    public Spot? FindNearest(Picture picture, Vector2 size)
    {
        if (!spots.TryGetValue(picture, out var known)) return null;
        Spot? nearest = null;
        foreach (var spot in known)
        {
            if (spot.IsOnPage && (nearest == null || spot.Misfit(size) < nearest.Misfit(size))) nearest = spot;
        }
        return nearest == null ? null : Use(nearest);
    }

    /// <summary>Orders the picture in this size. It is drawn in the background, unless it is there already.</summary>
    public Spot Order(Picture picture, Vector2 size)
    {
        if (Find(picture, size) is { } found) return found;

        var (page, at) = FindPlace(size, picture.IsOfFigure);
        var spot = new Spot(picture, size, page, at);
        if (!spots.TryGetValue(picture, out var known)) spots[picture] = known = [];
        known.Add(spot);
        ordered.Enqueue(spot);
        return Need(spot);
    }

    /// <summary>Copies the pictures that are drawn by now onto their pages.</summary>
    /// <param name="pixels">How many more this frame has time for.</param>
    public void TakeDelivery(ref float pixels)
    {
        while (pixels > 0 && ordered.TryPeek(out var spot) && spot.IsDrawn)
        {
            if (!spot.IsOnPage) pixels -= spot.Size.X * spot.Size.Y;
            // Opening a page takes as long as filling it, so the pixels of this picture are counted twice.
            if (!spot.IsOnPage && spot.Page.TryOpen()) continue;
            ordered.Dequeue();
            spot.PutOnPage();
            spot.Page.PutAwaited();
        }
        IsReady |= ordered.Count == 0;
    }

    /// <summary>Forgets the pictures on pages that the atlas has dropped.</summary>
    public void ForgetGonePages()
    {
        if (pages.RemoveAll(page => page.IsGone) == 0) return;
        foreach (var (picture, known) in spots)
        {
            if (known.RemoveAll(spot => spot.Page.IsGone) > 0 && known.Count == 0) spots.Remove(picture);
        }
        for (var left = ordered.Count; left > 0; left--)
        {
            var spot = ordered.Dequeue();
            if (!spot.Page.IsGone) ordered.Enqueue(spot);
            else if (!spot.IsOnPage) spot.Discard();
        }
    }

    public void Dispose()
    {
        pages.ForEach(atlas.Drop);
        ForgetGonePages();
    }

    private Spot Need(Spot spot)
    {
        spot.Page.LastNeeded = atlas.Frame;
        return Use(spot);
    }

    private Spot Use(Spot spot)
    {
        LastFrame = spot.Page.LastFrame = atlas.Frame;
        return spot;
    }

    // Actors have pages of their own. Among the furniture, the limbs of a crowd would be spread over several pages, which is slow to draw.
    private (AtlasPage, Vector2) FindPlace(Vector2 size, bool isOfFigure)
    {
        var isShared = size.X * size.Y <= MostSharedPixels;
        for (var i = pages.Count - 1; isShared && i >= 0; i--)
        {
            if (pages[i].HoldsFigures == isOfFigure && pages[i].FindPlace(size) is { } place) return (pages[i], place);
        }
        var page = atlas.AddPage(isShared ? new Vector2(AtlasPage.Side) : size + AtlasPage.Margin, isOfFigure);
        pages.Add(page);
        return (page, page.FindPlace(size)!.Value);
    }
}
