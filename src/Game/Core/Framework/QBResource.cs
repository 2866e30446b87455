namespace KeepTheLamp;

/// <summary>Resources for code that can do without one.</summary>
public sealed class QBResource
{
    /// <param name="logError">Says so in the log when nothing has this path.</param>
    public T? GetRes<T>(string path, bool logError) where T : Asset
    {
        var res = Resources.Load<T>(path);
        if (res == null && logError) Log.Error("Can't load res in Resource folder with path: " + path);
        return res;
    }
}
