namespace KeepTheLamp;

/// <summary>Stacks several messages: the newest is at the bottom, and the older ones move up.</summary>
public sealed class MessageStack : Component
{
    private const float Gap = 6, Quickness = 12;

    private SceneObject? newest;

    protected override void OnLateFrame()
    {
        var (latest, height) = (default(SceneObject), 0f);
        // By index: an enumerator of the interface would be garbage.
        for (var i = 0; i < SceneObject.Children.Count; i++)
        {
            var message = SceneObject.Children[i];
            if (!message.IsActiveSelf) continue;
            latest = message;
            height += message.Rect.Size.Y + Gap;
        }
        if (latest != null) Place(latest, BottomFor(height));
        newest = latest;
    }

    private void Place(SceneObject latest, float bottom)
    {
        var step = Math.Min(1, Quickness * Time.RealDelta);
        if (latest != newest) latest.Transform.LocalPosition = latest.Transform.LocalPosition with { Y = bottom };
        for (var i = SceneObject.Children.Count - 1; i >= 0; i--)
        {
            var message = SceneObject.Children[i];
            if (!message.IsActiveSelf) continue;
            var (at, height) = (message.Transform.LocalPosition, message.Rect.Size.Y);
            message.Transform.LocalPosition = at with { Y = at.Y + (bottom + height / 2 - at.Y) * step };
            bottom += height + Gap;
        }
    }

    private float BottomFor(float height)
    {
        if (TitleBar.Latest is not { } bar) return 0;

        var area = bar.SceneObject.Rect.LocalArea;
        var (left, right) = (Here(area.Min with { Y = area.Max.Y }), Here(area.Max));
        // A window at the side leaves the middle free.
        return left.X > 0 || right.X < 0 ? 0 : Math.Min(right.Y + 2 * Gap, SceneObject.Rect.LocalArea.Max.Y - height);

        Vector2 Here(Vector2 corner) => Transform.PointToLocal(bar.Transform.PointToWorld(corner));
    }
}
