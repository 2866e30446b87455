namespace KeepTheLamp;

/// <summary>Lets a thing in the scene turn grey for a moment when it is tapped.</summary>
public sealed class ItemClickEffect : Component
{
    private const float Seconds = 0.3f;
    private static readonly Color grey = new(0.5f, 0.5f, 0.5f);

    public void PlayClickEffect()
    {
        foreach (var sprite in SceneObject.GetComponentsBelow<Sprite>())
        {
            sprite.color = grey;
            sprite.TweenColor(Color.White, Seconds);
        }
    }
}
