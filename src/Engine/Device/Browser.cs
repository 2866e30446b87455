namespace KeepTheLamp.Engine;

/// <summary>Opens web pages in the player's browser. The window connects it to the system.</summary>
[NoScripts]
public static class Browser
{
    public static Action<Uri>? Opener { get; set; }

    /// <summary>
    /// Whether a link leads to a web page. Links come from a server, and the system would open programs and files just as well.
    /// </summary>
    public static bool CanOpen(string link) => PageAt(link) != null;

    public static void Open(string link)
    {
        if (PageAt(link) is { } page) Opener?.Invoke(page);
    }

    private static Uri? PageAt(string link) =>
        Uri.TryCreate(link, UriKind.Absolute, out var address)
            && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps) ? address : null;
}
