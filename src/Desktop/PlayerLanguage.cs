/*
 * Asks SDL for the system's preferred locales and turns the first into a SystemLanguage: Find
 * reads its two strings, and Of matches them from the narrowest case to the widest.
 */
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>Reads which language the player's system uses.</summary>
internal static unsafe class PlayerLanguage
{
    public static SystemLanguage Find()
    {
        using var preferred = SDL_GetPreferredLocales();
        if (preferred is not { Count: > 0 }) return SystemLanguage.Other;

        // The strings lie in the list's memory, so they are copied before it is freed on return.
        var first = preferred[0];
        return Of(Marshal.PtrToStringUTF8((IntPtr)first.language), Marshal.PtrToStringUTF8((IntPtr)first.country));
    }

    /// <param name="language">As in ISO 639.</param>
    /// <param name="country">As in ISO 3166.</param>
    internal static SystemLanguage Of(string? language, string? country) => (language, country) switch
    {
        ("zh", "TW" or "HK" or "MO") => SystemLanguage.ChineseTraditional,
        ("zh", "CN" or "SG") => SystemLanguage.ChineseSimplified,
        ("zh", _) => SystemLanguage.Chinese,
        _ => SystemLanguage.Other,
    };
}
