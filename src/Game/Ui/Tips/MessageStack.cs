namespace KeepTheLamp;

/// <summary>Holds the newest message at the bottom. The older ones rise to make room for it.</summary>
public sealed class MessageStack : Component
{
    private const float Gap = 6, Quickness = 12;

    protected override void OnLateFrame()
    {
        var (bottom, step) = (0f, Math.Min(1, Quickness * Time.RealDelta));
        for (var i = SceneObject.Children.Count - 1; i >= 0; i--)
        {
            var message = SceneObject.Children[i];
            if (!message.IsActiveSelf) continue;
            var (at, height) = (message.Transform.LocalPosition, message.Rect.Size.Y);
            message.Transform.LocalPosition = at with { Y = at.Y + (bottom + height / 2 - at.Y) * step };
            bottom += height + Gap;
        }
    }
}
