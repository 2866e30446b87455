namespace KeepTheLamp.Engine;

/// <summary>
/// Goes through the objects of a canvas: from back to front to draw them, from front to back to find what is under a finger.
/// </summary>
internal static class CanvasTree
{
    public static void Draw(SceneObject at, Painter painter)
    {
        if (!at.IsActiveSelf) return;
        var (opacity, onlyGetsReady) = (painter.Opacity, painter.OnlyGetsReady);
        var isMask = false;
        // By index, since foreach over an interface would make garbage.
        for (var i = 0; i < at.Components.Count; i++)
        {
            if (at.Components[i] is CanvasGroup { enabled: true } group)
            {
                painter.OnlyGetsReady |= group.OnlyGetsReady;
                if (!painter.OnlyGetsReady) painter.Opacity *= group.alpha;
            }
            isMask |= at.Components[i] is Mask { enabled: true };
        }
        if (painter.Opacity > 0) DrawVisible(at, painter, isMask);
        (painter.Opacity, painter.OnlyGetsReady) = (opacity, onlyGetsReady);
    }

    public static SceneObject? ObjectAt(SceneObject at, Vector2 world)
    {
        if (!at.IsActiveSelf) return null;
        var isTouched = false;
        for (var i = 0; i < at.Components.Count; i++)
        {
            switch (at.Components[i])
            {
                case CanvasGroup { enabled: true, isTouchable: false }: return null;
                case Mask { enabled: true } when !at.Rect.Contains(world): return null;
                case Graphic { enabled: true, isTouchable: true } graphic: isTouched |= Holds(graphic, world); break;
            }
        }
        for (var i = at.Children.Count - 1; i >= 0; i--)
        {
            if (ObjectAt(at.Children[i], world) is { } found) return found;
        }
        return isTouched ? at : null;
    }

    private static void DrawVisible(SceneObject at, Painter painter, bool isMask)
    {
        for (var i = 0; i < at.Components.Count; i++)
        {
            if (at.Components[i] is Graphic { enabled: true } graphic)
                painter.Show(graphic, static (graphic, painter) => graphic.Draw(painter));
        }
        if (isMask) painter.PushClip(at.Rect.LocalArea, at.Transform.ToWorld);
        for (var i = 0; i < at.Children.Count; i++) Draw(at.Children[i], painter);
        if (isMask) painter.PopClip();
    }

    private static bool Holds(Graphic graphic, Vector2 world)
    {
        // With a scale of 0 every point would map to its middle and count as a hit.
        if (graphic.Transform.ToWorld.GetDeterminant() == 0) return false;

        var point = graphic.Transform.PointToLocal(world);
        return graphic.Rect.LocalArea.Contains(point) && graphic.IsAt(point);
    }
}
