namespace KeepTheLamp;

/// <summary>
/// A piece of scenery with several pictures, of which a <see cref="RoomDressing"/> or <see cref="StreetDressing"/> chooses one.
/// </summary>
public sealed class OneOf : Component
{
    public List<Picture> images = [];

    /// <summary>Shows a picture on all sprites of this object and below it.</summary>
    public void Show(int choice)
    {
        foreach (var sprite in SceneObject.GetComponentsBelow<Sprite>()) sprite.image = images[choice % images.Count];
    }
}
