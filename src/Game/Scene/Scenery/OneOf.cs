namespace KeepTheLamp;

/// <summary>A piece of scenery that has several looks. Its <see cref="RoomDressing"/> or <see cref="StreetDressing"/> chooses.</summary>
public sealed class OneOf : Component
{
    public List<Picture> images = [];

    /// <summary>On all sprites of this object and below it.</summary>
    public void Show(int choice)
    {
        foreach (var sprite in SceneObject.GetComponentsBelow<Sprite>()) sprite.image = images[choice % images.Count];
    }
}
