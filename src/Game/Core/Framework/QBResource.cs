namespace KeepTheLamp;

/// <summary>Loads resources that may be missing.</summary>
public sealed class QBResource
{
    /// <param name="logError">Whether a missing resource is logged as an error.</param>
    public T? GetRes<T>(string path, bool logError) where T : Asset
    {
        var resource = Resources.Load<T>(path);
        if (resource == null && logError) Log.Error("Can't load res in Resource folder with path: " + path);
        return resource;
    }
}
