using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KeepTheLamp.Desktop;

/// <summary>Passes mouse, fingers and keys from the window to the game, and opens an input method where the player writes.</summary>
internal sealed unsafe class PlayerInput
{
    private readonly SDL_Window* window;
    private Area? textArea;

    public PlayerInput(SDL_Window* window)
    {
        this.window = window;
        // Else each finger would also be reported as the mouse.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        Clipboard.Read = () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = text => SDL_SetClipboardText(text);
        Browser.Opener = page => SDL_OpenURL(page.AbsoluteUri);
    }

    public void Take(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.Move(Input.Mouse, Pixel(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Press(Input.Mouse, Pixel(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Release(Input.Mouse, Pixel(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.TurnWheel(happened.wheel.y);
                break;

            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Input.Press(NumberOf(happened.tfinger), PixelOf(happened.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Input.Move(NumberOf(happened.tfinger), PixelOf(happened.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Input.Release(NumberOf(happened.tfinger), PixelOf(happened.tfinger));
                break;

            case SDL_EventType.SDL_EVENT_KEY_DOWN when Keys.Find(happened.key.key) is var key and not Key.None:
                Input.KeyDown(key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when Keys.Find(happened.key.key) is var key and not Key.None:
                Input.KeyUp(key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Write(Marshal.PtrToStringUTF8((IntPtr)happened.text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.Compose(Marshal.PtrToStringUTF8((IntPtr)happened.edit.text) ?? "");
                break;

            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Input.ReleaseAll();
                break;
        }
    }

    /// <summary>
    /// Opens the input method of the system at the text field in use. Without one it stays closed, since it would swallow the keys.
    /// </summary>
    public void OfferWriting()
    {
        if (textArea == Input.TextArea) return;
        textArea = Input.TextArea;
        if (textArea is not { } area)
        {
            SDL_StopTextInput(window);
            return;
        }

        var density = SDL_GetWindowPixelDensity(window);
        var rect = new SDL_Rect
        {
            x = (int)(area.Min.X / density),
            y = (int)((App.ScreenSize.Y - area.Max.Y) / density),
            w = (int)(area.Size.X / density),
            h = (int)(area.Size.Y / density),
        };
        SDL_SetTextInputArea(window, &rect, 0);
        SDL_StartTextInput(window);
    }

    private Vector2 Pixel(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        return new Vector2(x * density, App.ScreenSize.Y - y * density);
    }

    /// <summary>The game's number of a finger, from 1 on. Smaller ones belong to the mouse.</summary>
    private static int NumberOf(in SDL_TouchFingerEvent finger) => 1 + (int)((ulong)finger.fingerID % int.MaxValue);

    /// <summary>Turns the place of a finger, which is a share of the window, into pixels.</summary>
    private static Vector2 PixelOf(in SDL_TouchFingerEvent finger) => new Vector2(finger.x, 1 - finger.y) * App.ScreenSize;
}
