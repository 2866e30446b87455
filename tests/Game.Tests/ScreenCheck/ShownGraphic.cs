namespace KeepTheLamp.Tests.ScreenCheck;

/// <summary>A text or picture of the UI as it is drawn now. All areas are in pixels of the screen.</summary>
/// <param name="Opacity">Its opacity on the screen: its own times that of the groups that hold it.</param>
/// <param name="Window">The part of the screen in which it can be seen, within its masks and the edges of the screen.</param>
/// <param name="Scrolls">Whether the player can scroll it into view.</param>
internal sealed record ShownGraphic(Graphic Graphic, float Opacity, Area Window, bool Scrolls)
{
    private const float Faintest = 0.05f;

    /// <summary>All texts and pictures of the UI, from the lowest to the topmost.</summary>
    public static List<ShownGraphic> All() =>
    [
        .. Scenes.Roots.SelectMany(root => root.GetComponentsBelow<Canvas>())
            .Where(canvas => canvas.IsActive && ReferenceEquals(Canvases.Of(canvas.SceneObject), canvas))
            .OrderBy(canvas => canvas.order)
            .SelectMany(canvas => Below(canvas.SceneObject, 1, new Area(Vector2.Zero, App.ScreenSize), scrolls: false)),
    ];

    /// <summary>The area that two areas share. Its width or height is 0 where they don't touch.</summary>
    public static Area Shared(Area a, Area b)
    {
        var min = Vector2.Max(a.Min, b.Min);
        return new Area(min, Vector2.Max(Vector2.Zero, Vector2.Min(a.Max, b.Max) - min));
    }

    /// <param name="local">An area as seen from the graphic's pivot.</param>
    public Area OnScreen(Area local) => OnScreen(Graphic.Rect, local);

    /// <summary>
    /// Whether it hides or dims a point of a text on purpose. A button that lies on a part of the text covers it by mistake.
    /// </summary>
    public bool Covers(Area text, Vector2 point)
    {
        if (Graphic is not (Fill or GuideMask or Image { picture: not null }) || Opacity < 0.5f) return false;

        var area = Shared(OnScreen(Graphic.Rect.LocalArea), Window);
        return Graphic.GetComponent<Selectable>() == null ? area.Contains(point) : area.Contains(text.Min) && area.Contains(text.Max);
    }

    private static Area OnScreen(RectTransform rect, Area local)
    {
        var (a, b) = (Canvases.LocalToScreen(rect, local.Min), Canvases.LocalToScreen(rect, local.Max));
        return new Area(Vector2.Min(a, b), Vector2.Abs(b - a));
    }

    private static IEnumerable<ShownGraphic> Below(SceneObject at, float opacity, Area window, bool scrolls)
    {
        if (!at.IsActiveSelf) yield break;
        if (at.GetComponent<CanvasGroup>() is { enabled: true } group) opacity *= group.alpha;
        foreach (var graphic in at.Components.OfType<Graphic>().Where(graphic => graphic.enabled && opacity * graphic.Alpha > Faintest))
            yield return new ShownGraphic(graphic, opacity * graphic.Alpha, window, scrolls);

        if (at.GetComponent<Mask>() is { enabled: true }) window = Shared(window, OnScreen(at.Rect, at.Rect.LocalArea));
        scrolls |= at.GetComponent<ScrollView>() != null || at.GetComponent<InputField>() != null;

        // These hang over things in the scene, and move with it.
        scrolls |= at.GetComponent<HUDBase>() != null || at.GetComponent<NumEffectUI>() != null;
        foreach (var shown in at.Children.SelectMany(child => Below(child, opacity, window, scrolls))) yield return shown;
    }
}
