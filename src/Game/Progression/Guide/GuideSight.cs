namespace KeepTheLamp;

/// <summary>Finds out whether the guide can point at a target: whether it is visible, and what covers it.</summary>
public static class GuideSight
{
    public static bool IsOnScreen(SceneObject target) =>
        target.IsActive
            && (target.Transform is RectTransform || Camera.Main is { } camera && camera.View.Contains(target.Transform.Position));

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

    private static SceneObject? TopScreen() => UIMgr.Instance.UIRoot.Children.LastOrDefault(static screen => screen.IsActive);
}
