using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>The window of the game.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    private const string Title = "守灯 · Keep the Lamp";
    private const double UsualBeat = 1 / 60.0;

    private readonly SDL_Window* window;
    private readonly WindowPlace place;
    private readonly WindowSurface surface;
    private readonly PlayerInput input;
    private readonly FrameBrake brake = new();
    private readonly SceneSettler settler = new();
    private bool isLeftForAnother;

    /// <summary>Opens the window. The game loads at the same time on another thread, so this changes nothing that it reads.</summary>
    public GameWindow(WindowPlace place)
    {
        this.place = place;
        GraphicsCardSurface.Prepare();
        window = Open(SDL_WindowFlags.SDL_WINDOW_OPENGL);
        var card = window == null ? null : GraphicsCardSurface.TryOpen(window);
        if (card == null)
        {
            Log.Warning($"OpenGL doesn't work here ({SDL_GetError()}). The game draws without it, which is slower.");
            SDL_DestroyWindow(window);
            window = Open(0);
            if (window == null) throw new PlatformNotSupportedException($"The window can't be opened ({SDL_GetError()}).");
        }
        surface = card ?? (WindowSurface)new PlainSurface(window);
        input = new PlayerInput(window);

        Beat = BeatOfDisplay();
        surface.KeepBeat();
        Rehearsal.RunShortly(surface.Begin(SizeInPixels));
    }

    /// <summary>Seconds from one picture to the next, on the display that the window is on.</summary>
    public double Beat { get; private set; }

    /// <summary>True when the player has closed the window.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>True when the player uses another window, or this one can't be seen.</summary>
    public bool IsAway => isLeftForAnother || !IsVisible;

    public bool IsVisible => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) == 0;

    /// <summary>A clock in seconds, to measure how much time has passed.</summary>
    public static double Now => SDL_GetTicksNS() / 1e9;

    private SKSizeI SizeInPixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new SKSizeI(width, height);
        }
    }

    /// <summary>Finds the display, the player's language and where the window stood the last time. It has to be called first.</summary>
    /// <exception cref="PlatformNotSupportedException">There is no display.</exception>
    public static WindowPlace FindPlace()
    {
        SDL_SetAppMetadata(Title, App.Version, "keep-the-lamp");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new PlatformNotSupportedException($"The game needs a display to open its window on ({SDL_GetError()}).");
        App.Language = PlayerLanguage.Find();
        return new WindowPlace();
    }

    /// <summary>Tells the player why the game can't start. This works without a window.</summary>
    public static void ShowFault(string message)
    {
        Console.Error.WriteLine(message);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, Title, message, null);
    }

    public void TakeEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Take(happened);
        input.OfferWriting();
    }

    /// <summary>Does what closing the window by hand does. Any thread may call this.</summary>
    /// <returns>False when there is no window yet.</returns>
    public static bool Close()
    {
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        return SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0 && SDL_PushEvent(&quit);
    }

    /// <summary>Sleeps until something happens to the window.</summary>
    public static void WaitForEvents() => SDL_WaitEvent(null);

    public void Draw()
    {
        Screen.DrawMoving(BeginPicture(), App.ScreenSize);
        ShowPicture();
    }

    /// <summary>Shows the drawn picture, and returns when it is time for the next one.</summary>
    public void ShowPicture()
    {
        surface.Show();
        settler.CountPicture();
        SDL_DelayPrecise((ulong)(brake.Wait(Now, Beat) * 1e9));
    }

    public void ShowIcon() => WindowIcon.Show(window);

    /// <summary>Draws one of everything without showing it, so that the first time in the game doesn't stutter.</summary>
    public void Rehearse() => Rehearsal.Run(BeginPicture());

    public void Dispose()
    {
        place.Remember(window);
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    private SDL_Window* Open(SDL_WindowFlags drawing) =>
        place.Open(Title, drawing | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);

    public SKCanvas BeginPicture()
    {
        var size = SizeInPixels;
        App.ScreenSize = new Vector2(size.Width, size.Height);
        return surface.Begin(size);
    }

    private void Take(in SDL_Event happened)
    {
        // By this event and not by asking for the focus: without a window manager, the window may never have it.
        if (happened.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST) isLeftForAnother = true;
        else if (happened.Type is SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN
            or SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_WINDOW_SHOWN
            or SDL_EventType.SDL_EVENT_WINDOW_RESTORED) isLeftForAnother = false;

        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                IsLeaving = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED or SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
                place.Follow(window);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED or SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED:
                Beat = BeatOfDisplay();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsFullScreenKey(happened.key):
                SDL_SetWindowFullscreen(window, !SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
                break;
            default:
                input.Take(happened);
                break;
        }
    }

    private static bool IsFullScreenKey(in SDL_KeyboardEvent key) =>
        !key.repeat && (key.scancode == SDL_Scancode.SDL_SCANCODE_F11
            || key.scancode == SDL_Scancode.SDL_SCANCODE_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    private double BeatOfDisplay()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        return mode != null && mode->refresh_rate >= 30 ? 1 / mode->refresh_rate : UsualBeat;
    }
}
