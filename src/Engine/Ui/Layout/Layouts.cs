namespace KeepTheLamp.Engine;

/// <summary>
/// Updates all layouts and fitted sizes. This happens before each frame is drawn. Code that needs the result earlier calls it.
/// </summary>
public static class Layouts
{
    public static void Arrange(SceneObject root)
    {
        if (!root.IsActiveSelf) return;
        var group = root.GetComponent<LayoutGroup>();
        if (group is { enabled: true }) group.SizeChildren();
        for (var i = 0; i < root.Children.Count; i++) Arrange(root.Children[i]);
        // First its own size, which their places depend on.
        if (root.GetComponent<SizeFitter>() is { enabled: true } fitter) fitter.Fit();
        if (group is { enabled: true }) group.PlaceChildren();
    }
}
