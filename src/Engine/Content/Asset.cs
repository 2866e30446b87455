namespace KeepTheLamp.Engine;

/// <summary>Something loaded from the content: one shared object for each path.</summary>
public abstract class Asset
{
    /// <summary>The last part of its path.</summary>
    public string Name { get; set; } = "";
}
