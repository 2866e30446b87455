namespace KeepTheLamp;

/// <summary>Finds out whether the guide can point at a target: whether it is visible, and what covers it.</summary>
public static class GuideSight
{
    public static bool IsOnScreen(SceneObject target) =>
        target.IsActive && (target.Transform is RectTransform || IsBeforeHero(target.Transform.Position));

    /// <summary>A control with what hangs on it, such as its key and a price, as seen from its pivot.</summary>
    public static Area WholeOf(RectTransform control)
    {
        var (min, max) = (control.LocalArea.Min, control.LocalArea.Max);
        foreach (var part in control.SceneObject.Children)
        {
            if (!part.IsActive || part.GetComponent<Image>() == null) continue;

            var area = Canvases.AreaIn(control, part.Rect);
            (min, max) = (Vector2.Min(min, area.Min), Vector2.Max(max, area.Max));
        }
        return new Area(min, max - min);
    }

    public static bool CanBeTapped(SceneObject target) =>
        target.IsActive && target.GetComponent<Button>() is not { interactable: false }
        && Canvases.ObjectAt(Canvases.LocalToScreen(target.Rect, target.Rect.LocalArea.Center)) is { } top && top.IsWithin(target);

    /// <summary>Whether the target is a tab or a list entry that is chosen already.</summary>
    public static bool IsChosen(SceneObject target) =>
        target.GetComponent<ItemView>() is { selectImg.IsActive: true }
        || target.GetComponentAbove<ListControlView>() is { } tabs && tabs.tagBtns[tabs.Chosen].SceneObject == target;

    /// <returns>The button that closes the screen over a target; null if no screen covers it.</returns>
    public static SceneObject? WayOutTo(SceneObject target)
    {
        if (!target.IsActive || TopScreen() is not { } screen || target.IsWithin(screen)) return null;

        var exit = screen.GetComponentsBelow<Shortcut>().Find(static shortcut => shortcut.key == Key.Escape && shortcut.IsInReach);
        return exit != null ? exit.SceneObject : null;
    }

    /// <summary>In sight, and on his floor: the one below lies behind the controls.</summary>
    private static bool IsBeforeHero(Vector2 place) =>
        Camera.Main is { } camera && camera.View.Contains(place)
        && Tools.Instance.GetPlayer() is { } hero && BDUtils.IsOverFloorAt(place, hero.Position.Y);

    private static SceneObject? TopScreen() => UIMgr.Instance.UIRoot.Children.LastOrDefault(static screen => screen.IsActive);
}
