namespace KeepTheLamp.Engine;

/// <summary>
/// Something that was loaded from a file of the content, such as a picture or a sound. There is one shared object for each path.
/// </summary>
public abstract class Asset
{
    /// <summary>The last part of its path.</summary>
    public string Name { get; set; } = "";
}
