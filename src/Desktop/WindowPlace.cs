using SDL;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>Remembers where the window stands and how large it is, for the next start.</summary>
internal sealed unsafe class WindowPlace
{
    private const int SmallestWidth = 640;
    private const int SmallestHeight = 360;
    private const SDL_WindowFlags FillsTheScreen = SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;

    private readonly SDL_WindowFlags filledAtLastEnd = (SDL_WindowFlags)Preferences.GetInt("WindowFills") & FillsTheScreen;
    private readonly bool wasPlaced = Preferences.Has("WindowX");
    private SDL_Rect bounds;

    public WindowPlace()
    {
        // A new window looks equally large on every display.
        var scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        bounds = new SDL_Rect
        {
            x = Preferences.GetInt("WindowX"),
            y = Preferences.GetInt("WindowY"),
            w = Math.Max(SmallestWidth, Preferences.GetInt("WindowWidth", (int)(1280 * scale))),
            h = Math.Max(SmallestHeight, Preferences.GetInt("WindowHeight", (int)(720 * scale))),
        };
    }

    public SDL_Window* Open(string title, SDL_WindowFlags flags)
    {
        var window = SDL_CreateWindow(title, bounds.w, bounds.h, flags | filledAtLastEnd);
        if (window == null) return null;

        SDL_SetWindowMinimumSize(window, SmallestWidth, SmallestHeight);
        if (wasPlaced && IsOnDisplay()) SDL_SetWindowPosition(window, bounds.x, bounds.y);
        return window;
    }

    /// <summary>Notes a new place or size of the window. While it fills the screen, the place before that is kept.</summary>
    public void Follow(SDL_Window* window)
    {
        if ((SDL_GetWindowFlags(window) & FillsTheScreen) != 0) return;
        fixed (SDL_Rect* to = &bounds)
        {
            SDL_GetWindowPosition(window, &to->x, &to->y);
            SDL_GetWindowSize(window, &to->w, &to->h);
        }
    }

    public void Remember(SDL_Window* window)
    {
        Preferences.Set("WindowX", bounds.x);
        Preferences.Set("WindowY", bounds.y);
        Preferences.Set("WindowWidth", bounds.w);
        Preferences.Set("WindowHeight", bounds.h);
        Preferences.Set("WindowFills", (int)(SDL_GetWindowFlags(window) & FillsTheScreen));
        Preferences.Save();
    }

    /// <summary>Whether the place is on a display. The one on which the window stood may have been unplugged.</summary>
    private bool IsOnDisplay()
    {
        using var displays = SDL_GetDisplays();
        for (var i = 0; i < displays?.Count; i++)
        {
            SDL_Rect display, seen;
            SDL_GetDisplayUsableBounds(displays[i], &display);
            fixed (SDL_Rect* own = &bounds)
            {
                if (SDL_GetRectIntersection(own, &display, &seen) && seen.w > 100 && seen.h > 100) return true;
            }
        }
        return false;
    }
}
